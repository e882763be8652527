namespace Canglan.Game.GameFlow;

/// <summary>One line of the history of the world, or of a sect.</summary>
[MessagePackObject]
public record struct HistoryData
{
    [Key(0)] public int round;
    [Key(1)] public string content;

    [IgnoreMember] public readonly string CurrentTimeText => GameData.TimeText(round);
}
