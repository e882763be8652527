namespace Canglan.Game.Characters;

/// <summary>The ladder of titles, which people climb by their martial score. An unknown title is the lowest.</summary>
public sealed class CharacterTypeMgr : MonoSingleton<CharacterTypeMgr>
{
    /// Lowest first.
    public readonly List<CharacterTypeAsset> allTitleAssets = [];

    protected override void Awake()
    {
        base.Awake();
        allTitleAssets.AddRange(Host.Current.Content.Assets<CharacterTypeAsset>("CharacterType", step => step.title));
        allTitleAssets.Sort(step => step.totalSource);
    }

    public string GetTitle(int score) => throw new NotImplementedException();
    public string GetNextTitle(int score) => throw new NotImplementedException();

    /// <summary>-1 for an unknown title.</summary>
    public int GetIndex(string title) => allTitleAssets.FindIndex(step => step.title == title);
    public bool IsBigger(string cur, string other) => GetIndex(cur) >= GetIndex(other);
    public Rarity GetRarity(string title) => allTitleAssets.Find(step => step.title == title)?.rarity ?? Rarity.Qipin;
    public int GetWuXue(string title) => allTitleAssets.Find(step => step.title == title)?.totalSource ?? 0;
}
