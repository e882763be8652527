namespace Canglan.Game.Items;

/// <summary>How grades of rewards are drawn.</summary>
public static class RarityHelper
{
    static readonly Dictionary<int, Odds> targets = new()
    {
        [1] = new(0, (20, 1)),
        [2] = new(0, (8, 2), (35, 1)),
        [3] = new(0, (6, 3), (19, 2), (55, 1)),
        [5] = new(0, (6, 4), (12, 3), (25, 2), (70, 1)),
        [6] = new(0, (6, 6), (12, 5), (25, 4), (45, 3), (70, 2), (85, 1)),
    };

    static readonly Dictionary<string, (Odds Low, Odds Usual, Odds High)> titles = new()
    {
        ["习武布衣"] = (new(0, (2, 2), (55, 1)), new(1, (5, 2)), new(1, (15, 2))),
        ["初学弟子"] = (new(0, (3, 3), (15, 2), (85, 1)), new(1, (3, 3), (35, 2)), new(1, (8, 3), (35, 2))),
        ["江湖新秀"] = (new(0, (5, 3), (45, 2), (85, 1)), new(1, (5, 3), (65, 2)), new(2, (15, 3))),
        ["门派内传"] = (new(1, (10, 3), (70, 2)), new(2, (10, 3)), new(2, (35, 3))),
        ["门派长老"] = (new(2, (6, 4), (55, 3)), new(2, (6, 4), (55, 3)), new(3, (25, 4))),
        ["一代大师"] = (new(3, (10, 4)), new(3, (10, 4)), new(3, (10, 5), (45, 4))),
        ["苍岚豪客"] = (new(1, (3, 4), (28, 3), (80, 2)), new(2, (3, 4), (35, 3)), new(2, (10, 4), (50, 3))),
        ["苍岚传奇"] = (new(3, (3, 5), (35, 4)), new(3, (3, 5), (35, 4)), new(3, (25, 5), (85, 4))),
        ["当世绝才"] = (new(4, (5, 6), (35, 5)), new(4, (5, 6), (35, 5)), new(4, (20, 6), (50, 5))),
        ["逍遥神龙"] = (new(5, (20, 6)), new(5, (20, 6)), new(5, (50, 6))),
        ["在世传奇"] = (new(5, (50, 6)), new(5, (50, 6)), new(6)),
    };

    public static int GetRarityAdd_1(int rarity) => Clamp(rarity + 1);
    public static int GetRarityRandom_1_1(int rarity) => Clamp(rarity + Host.Current.Random.Next(-1, 2));
    public static int GetRarityRandom_0(int rarity) => Clamp(rarity - Host.Current.Random.Next(2));
    public static int GetRarityRandom_1(int rarity) => Clamp(Helper.GetChance(20) ? rarity + 1 : rarity);

    /// <summary>A grade up to a maximum, mostly a low one. The maxima 5 and 6 are a step apart, and 4 means the lowest.</summary>
    public static int GetTargetRarity(int maxRarity) => targets.GetValueOrDefault(maxRarity).Draw();

    public static int GetRarityByTitle(string title) => titles.GetValueOrDefault(title).Usual.Draw();
    public static int GetRarityByTitle_Low(string title) => titles.GetValueOrDefault(title).Low.Draw();
    public static int GetRarityByTitle_High(string title) => titles.GetValueOrDefault(title).High.Draw();

    /// <summary>One roll below the limit: under the first bound it is 一品, under the last 六品, and beyond 七品.</summary>
    public static int Roll(int limit, ReadOnlySpan<int> bounds)
    {
        var roll = Host.Current.Random.Next(limit);
        var grade = 6;
        foreach (var bound in bounds)
        {
            if (roll < bound) break;
            grade--;
        }
        return grade;
    }

    static int Clamp(int rarity) => Math.Clamp(rarity, 0, 6);

    /// <summary>One roll of 0 to 100 gives the first grade whose bound it stays below. No odds mean the lowest grade.</summary>
    readonly struct Odds(int otherwise, params (int Below, int Grade)[] grades)
    {
        public int Draw()
        {
            var roll = Host.Current.Random.Next(101);
            foreach (var (below, grade) in grades ?? [])
                if (roll < below) return grade;
            return otherwise;
        }
    }
}
