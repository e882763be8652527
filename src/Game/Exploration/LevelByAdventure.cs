namespace Canglan.Game.Exploration;

/// <summary>The ladder of adventures: the same titles as people bear, with the strength of whom one meets there.</summary>
public sealed class LevelByAdventure : MonoSingleton<LevelByAdventure>
{
    readonly AdventureLadder ladder = Host.Current.Content.Read<AdventureLadder>("LevelByAdventure");

    /// <summary>An index beyond the top means the top; one below 0 the bottom.</summary>
    public string GetTitle(int index) => ladder.allDatas[Math.Clamp(index, 0, ladder.allDatas.Count - 1)].title;

    public RangeOfTitle GetRange(string title) => ladder.ranges.Find(range => range.title == title) ?? ladder.ranges[0];

    /// <summary>The last title whose first adventure isn't stronger.</summary>
    public string GetTitleByStreath(int score) =>
        ladder.allDatas.TakeWhile(step => FirstStreath(step) <= score).LastOrDefault(ladder.allDatas[0]).title;

    public List<Adventure> GetAdventures(string title) =>
        [.. ladder.allDatas[GetIndex(title)].adventures.Select(id => AdventureAssetMgr.Instance.adventureById[id])];

    /// <summary>An unknown title counts as the lowest.</summary>
    public int GetIndex(string title) => Math.Max(0, ladder.allDatas.FindIndex(step => step.title == title));

    /// <summary>Mostly the same title, sometimes the one below, rarely the one above.</summary>
    public string GetRandomTiTle_1(string title) =>
        GetTitle(GetIndex(title) + Host.Current.Random.Next(100) switch { < 60 => 0, < 90 => -1, _ => 1 });

    /// <summary>The same title or the next.</summary>
    public string GetRandomTiTle_Add1(string title) => GetTitle(GetIndex(title) + Host.Current.Random.Next(2));

    static int FirstStreath(TitleByAdventures step) => AdventureAssetMgr.Instance.adventureById[step.adventures[0]].streath;
}
