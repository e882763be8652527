namespace Canglan.Game.Characters;

/// <summary>How somebody, or some faction, stands to the player.</summary>
[MessagePackObject]
public record struct RelationDataInfo
{
    [Key(0)] public RelationType relationType;
    [Key(1)] public short relation;

    /// The favour owed, 0 to 100.
    [Key(2)] public short enqing;
}
