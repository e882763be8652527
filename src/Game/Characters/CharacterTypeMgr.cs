namespace Canglan.Game.Characters;

/// <summary>The ladder of titles, which people climb by their martial score. An unknown title is the lowest.</summary>
public sealed class CharacterTypeMgr : MonoSingleton<CharacterTypeMgr>
{
    /// Lowest first.
    public readonly List<CharacterTypeAsset> allTitleAssets =
        [.. Host.Current.Content.Assets<CharacterTypeAsset>("CharacterType", step => step.title).OrderBy(step => step.totalSource)];

    /// <summary>The highest title that the score reaches.</summary>
    public string GetTitle(int score) => (allTitleAssets.FindLast(step => step.totalSource <= score) ?? allTitleAssets[0]).title;

    /// <summary>The title that the score doesn't reach yet; at the top it is the last one.</summary>
    public string GetNextTitle(int score) => (allTitleAssets.Find(step => step.totalSource > score) ?? allTitleAssets[^1]).title;

    /// <summary>-1 for an unknown title.</summary>
    public int GetIndex(string title) => allTitleAssets.FindIndex(step => step.title == title);
    public bool IsBigger(string cur, string other) => GetIndex(cur) >= GetIndex(other);
    public Rarity GetRarity(string title) => allTitleAssets.Find(step => step.title == title)?.rarity ?? Rarity.Qipin;
    public SKColor GetColor(string title) => ColorMgr.GetRarityColor(GetRarity(title));
    public int GetWuXue(string title) => allTitleAssets.Find(step => step.title == title)?.totalSource ?? 0;
}
