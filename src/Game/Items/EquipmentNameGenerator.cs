namespace Canglan.Game.Items;

/// <summary>
/// Names pieces of equipment from a word for the grade and one for the kind, such as 清·飞雪扇. It remembers the last names, so that
/// they seldom come again.
/// </summary>
public static class EquipmentNameGenerator
{
    const int RecentLimit = 200, MaxRetry = 8;

    public static string BuildName(string subType, int rarity)
    {
        var recent = Host.Current.The(() => new RecentNames());
        var name = "";
        for (var tries = MaxRetry; tries > 0; tries--)
        {
            name = BuildNameByRarityAndType(subType, rarity);
            if (!recent.Contains(name)) break;
        }
        recent.Remember(name);
        return name;
    }

    static string BuildNameByRarityAndType(string subType, int rarity)
    {
        var fronts = EquipmentNameWords.Fronts(rarity);
        var backs = EquipmentNameWords.Backs(subType);
        var (shortest, longest, separatorChance) = rarity < 3 ? (3, 4, 20) : (4, 5, 35);

        var length = Helper.Between(shortest, longest);
        var pairs = Pairs(fronts, backs, length, length);
        if (pairs.Count == 0) pairs = Pairs(fronts, backs, shortest, longest);
        if (pairs.Count == 0) return fronts.MinBy(words => words.Key)!.First() + backs.MinBy(words => words.Key)!.First();

        var lengths = pairs.Random();
        var front = fronts[lengths.Front].ToArray().Random();
        var separator = Host.Current.Random.Next(100) < separatorChance ? "·" : "";
        // 青青锋剑 would read like a slip of the brush.
        return front + separator + backs[lengths.Back].Where(back => back[0] != front[^1]).ToArray().Random();
    }

    /// <summary>The lengths of two words that together are neither too short nor too long.</summary>
    static List<(int Front, int Back)> Pairs(
        ILookup<int, string> fronts, ILookup<int, string> backs, int shortest, int longest) =>
    [
        .. from front in fronts
           from back in backs
           where front.Key + back.Key >= shortest && front.Key + back.Key <= longest
           select (front.Key, back.Key),
    ];

    sealed class RecentNames
    {
        readonly Queue<string> queue = [];
        readonly HashSet<string> set = [];

        public bool Contains(string name) => set.Contains(name);

        public void Remember(string name)
        {
            if (!set.Add(name)) return;
            queue.Enqueue(name);
            if (queue.Count > RecentLimit) set.Remove(queue.Dequeue());
        }
    }
}
