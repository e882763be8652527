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

    protected override void Awake()
    {
        base.Awake();
        foreach (var experience in Host.Current.Content.Assets<ExperienceAsset>("JingLi", experience => experience.id))
            expDic.Add(experience.id, experience);
        foreach (var grade in expDic.Values.GroupBy(experience => experience.rarity))
            rarityAssets.Add(grade.Key, [.. grade.Select(experience => experience.id)]);
        foreach (var group in expDic.Values.Where(experience => experience.group != "0").GroupBy(experience => experience.group))
            allAssetsBygroup.Add(group.Key, [.. group]);
        allTarget.AddRange(expDic.Values.Select(experience => experience.group == "0" ? experience.id : experience.group).Distinct());
        allAdsGroup.AddRange(allAssetsBygroup.Where(group => group.Value.Any(experience => experience.rarity >= Rarity.ErPin)).Select(group => group.Key));
    }

    /// <summary>The experience of that id, or any of that group.</summary>
    public ExperienceAsset? GetAssets(string key) =>
        expDic.GetValueOrDefault(key) ?? allAssetsBygroup.GetValueOrDefault(key)?.Random();
    public ExperienceAsset GetRandomExp() => expDic.Values.Random();

    /// <summary>One to put in the place of another, among those that were dealt.</summary>
    public ExperienceAsset? GetAssets_Ads(List<string> dealt) => throw new NotImplementedException();
}
