namespace Canglan.Game.DevTools;

/// <summary>The number is a position in a list, which this method of the same class gives.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ChosenFrom(string options) : Attribute
{
    public string Options { get; } = options;
}
