/*
 * Loads adventures and mazes from the game's content when the instance is made, and serves them
 * from dictionaries afterwards.
 */
namespace Canglan.Game.Exploration;

/// <summary>All adventures and all mazes, by their ids.</summary>
public sealed class AdventureAssetMgr : MonoSingleton<AdventureAssetMgr>
{
    public readonly OrderedDictionary<string, DiscoverData> discoverDic = [];
    public readonly OrderedDictionary<Rarity, DiscoverData> discoverByRarity = [];
    public readonly OrderedDictionary<string, Adventure> adventureById =
        Host.Current.Content.AssetsById("Adventure", (Adventure adventure) => adventure.advenTureID);

    public AdventureAssetMgr()
    {
        foreach (var maze in Host.Current.Content.Assets<DiscoverDataSO>("DiscoverData", maze => maze.data.id))
        {
            // Add throws on a repeated id, while TryAdd keeps the first maze of a rarity and
            // passes over later ones.
            discoverDic.Add(maze.data.id, maze.data);
            discoverByRarity.TryAdd(maze.data.targetRarity, maze.data);
        }
    }

    /// <summary>
    /// An unknown id gives null.
    /// </summary>
    public Adventure? Get(string id) => adventureById.GetValueOrDefault(id);
}
