namespace Canglan.Game.World;

/// <summary>What constables took from the player, behind one lock.</summary>
[MessagePackObject(true)]
public sealed class StorageChestData
{
    const int DefaultLevel = 2, HighestLevel = 5;

    /// From 1 to 5.
    public int difficultyLevel;

    /// Failures since the storage room was last on alert.
    public int lockPickFailCount;
    public string chestId = "";

    /// The month in which the goods came here.
    public int createRound;
    public List<MiJiItem> mijiItems = [];
    public List<EquiomentData> equipments = [];
    public List<ItemByAmount> stackItems = [];

    [IgnoreMember] public bool IsEmpty => GetTotalItemCount() == 0;

    /// <summary>A stack counts as one thing.</summary>
    public int GetTotalItemCount() => mijiItems.Count + equipments.Count + stackItems.Count;

    public int GetDifficultyLevel() => NormalizeDifficultyLevel(difficultyLevel);

    public static int NormalizeDifficultyLevel(int level) => level < 1 ? DefaultLevel : Math.Min(level, HighestLevel);
}
