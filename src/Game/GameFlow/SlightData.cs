namespace Canglan.Game.GameFlow;

/// <summary>What the player knows of a cell.</summary>
[MessagePackObject]
public record struct SlightData
{
    [Key(0)] public bool hasKnown;
}
