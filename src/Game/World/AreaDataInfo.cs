namespace Canglan.Game.World;

/// <summary>The region that a faction calls home.</summary>
[MessagePackObject]
public record struct AreaDataInfo
{
    [Key(0)] public string areaName;
    [Key(1)] public int control;
}
