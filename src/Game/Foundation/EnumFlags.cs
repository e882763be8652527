namespace Canglan.Game.Foundation;

/// <summary>Several values of this field's enumeration can hold at once.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class EnumFlags : Attribute;
