namespace Canglan.Game.Factions;

/// <summary>One in the line of a sect's leaders.</summary>
[MessagePackObject]
public record struct ChuanRenData
{
    [Key(0)] public string characterId;
    [Key(1)] public string characterName;
}
