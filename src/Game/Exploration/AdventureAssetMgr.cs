namespace Canglan.Game.Exploration;

/// <summary>All adventures and all mazes, by their ids.</summary>
public sealed class AdventureAssetMgr : MonoSingleton<AdventureAssetMgr>
{
    public readonly OrderedDictionary<string, DiscoverData> discoverDic = [];
    public readonly OrderedDictionary<Rarity, DiscoverData> discoverByRarity = [];
    public readonly OrderedDictionary<string, Adventure> adventureById = [];

    public Adventure? Get(string id) => adventureById.GetValueOrDefault(id);
}
