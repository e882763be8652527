namespace Canglan.Game.Exploration;

/// <summary>The file DiscoverMap.json: the strength that players bring, and what happens to them.</summary>
public sealed class DiscoverMapAsset
{
    /// Half of the energy of a player without any skill.
    public int defaultAmount;

    /// Relief by what lies about or by a better way, and danger from people or from traps.
    public List<string> resourceEventContents = [], exploreEventContents = [], combatEventContents = [], trapEventContents = [];
    public List<RandomStoryContent> allStorys = [];

    public static DiscoverMapAsset I => Host.Current.The(() => Host.Current.Content.Read<DiscoverMapAsset>("DiscoverMap"));
}

/// <summary>A story at the wayside: what stays in the journal, and all of it.</summary>
public sealed class RandomStoryContent
{
    public string shortContent = "", detial = "";
}
