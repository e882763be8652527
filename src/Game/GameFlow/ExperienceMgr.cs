namespace Canglan.Game.GameFlow;

/// <summary>All experiences, and how they are drawn.</summary>
public sealed class ExperienceMgr : MonoSingleton<ExperienceMgr>
{
    public readonly OrderedDictionary<string, ExperienceAsset> expDic = [];
    public readonly OrderedDictionary<Rarity, List<string>> rarityAssets = [];
    public readonly OrderedDictionary<string, List<ExperienceAsset>> allAssetsBygroup = [];

    /// What cards are drawn from: lone experiences by id, and groups by name.
    public readonly List<string> allTarget = [];

    /// Groups with a member of 二品 or 一品.
    public readonly List<string> allAdsGroup = [];

    /// <summary>The experience of that id, or any of that group.</summary>
    public ExperienceAsset? GetAssets(string key) => throw new NotImplementedException();
    public ExperienceAsset GetRandomExp() => throw new NotImplementedException();

    /// <summary>One to put in the place of another, among those that were dealt.</summary>
    public ExperienceAsset? GetAssets_Ads(List<string> dealt) => throw new NotImplementedException();
}
