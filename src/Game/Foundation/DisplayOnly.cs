namespace Canglan.Game.Foundation;

/// <summary>The test console shows this field, but nobody can change it there.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DisplayOnly(string? text = null) : Attribute
{
    public string? text { get; } = text;
}
