namespace Canglan.Game.Characters;

/// <summary>One thing that a person remembers of the player.</summary>
[MessagePackObject]
public record struct NpcMemoryRecord
{
    [Key(0)] public int round;

    /// A <see cref="PlayerMemoryActionType"/> or a <see cref="NpcMemoryActionType"/>, as <see cref="source"/> says.
    [Key(1)] public int interactionId;
    [Key(2)] public NpcMemorySourceType source;
    [Key(3)] public string playerName;
    [Key(4)] public NpcMemoryMoodType mood;

    /// Which of the texts for this deed and mood tells it.
    [Key(5)] public int templateIndex;
}
