namespace Canglan.Game.GameFlow;

/// <summary>All experiences, and how they are drawn.</summary>
public sealed class ExperienceMgr : MonoSingleton<ExperienceMgr>
{
    public readonly OrderedDictionary<string, ExperienceAsset> expDic =
        Host.Current.Content.AssetsById("JingLi", (ExperienceAsset one) => one.id);

    public readonly OrderedDictionary<Rarity, List<string>> rarityAssets;
    public readonly OrderedDictionary<string, List<ExperienceAsset>> allAssetsBygroup;

    /// What cards are drawn from: lone experiences by id, and groups by name.
    public readonly List<string> allTarget;

    /// Groups with a member of 二品 or 一品.
    public readonly List<string> allAdsGroup;

    public ExperienceMgr()
    {
        rarityAssets = expDic.Keys.Grouped(id => expDic[id].rarity);
        allAssetsBygroup = expDic.Values.Where(one => one.group != "0").Grouped(one => one.group);
        allTarget = [.. expDic.Values.Select(one => one.group == "0" ? one.id : one.group).Distinct()];
        allAdsGroup = [.. allAssetsBygroup.Keys.Where(name => allAssetsBygroup[name].Exists(one => one.rarity >= Rarity.ErPin))];
    }

    /// <summary>The experience of that id, or any of that group.</summary>
    public ExperienceAsset? GetAssets(string key) =>
        expDic.GetValueOrDefault(key) ?? allAssetsBygroup.GetValueOrDefault(key)?.Random();
    public ExperienceAsset GetRandomExp() => expDic.Values.Random();

    /// <summary>Draws cards for a new life, at most one of each group.</summary>
    public List<ExperienceAsset> Deal(int count)
    {
        List<string> left = [.. allTarget];
        List<ExperienceAsset> dealt = [];
        while (dealt.Count < count)
        {
            var target = left.Random();
            left.Remove(target);
            dealt.Add(GetAssets(target)!);
        }
        return dealt;
    }

    /// <summary>
    /// One to put in the place of a dealt one: any that isn't dealt, or one of a group that has great ones and isn't dealt.
    /// </summary>
    public ExperienceAsset? GetAssets_Ads(List<string> dealt)
    {
        if (Helper.GetChance(50)) return expDic.Values.Where(one => !IsDealt(one)).ToList().Random();
        var groups = allAdsGroup.Select(name => allAssetsBygroup[name]).Where(group => !group.Exists(IsDealt));
        return groups.ToList().Random()?.Random();

        bool IsDealt(ExperienceAsset experience) => dealt.Contains(experience.id);
    }
}
