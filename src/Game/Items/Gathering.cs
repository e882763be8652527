namespace Canglan.Game.Items;

/// <summary>Looking around on the player's land for what can be used: the kind of land says what, the skill how good.</summary>
public static class Gathering
{
    public const int Days = 5, Grabs = 10, Full = 5, HighAmount = 5, HighPerDay = 3;

    /// The odds of the grades from 一品 to 六品, of so many.
    const int Odds = 800;
    static readonly int[] bounds = [10, 35, 75, 125, 175, 325];

    const int NothingOnOpenLand = 60, Blessing = 2, Practice = 10;

    static readonly Dictionary<string, string[]> offers = new()
    {
        [CellData.Forest] = ["食物", "木材", "皮质"],
        [CellData.Mountain] = ["药材", "金属", "宝石"],
        [""] = ["食物", "药材", "宝石"],
    };

    /// <summary>The finer kinds of material that such land has.</summary>
    public static IReadOnlyList<string> Offers(string land) => offers.GetValueOrDefault(land, []);

    /// <summary>How often one can still gather there.</summary>
    public static int Left(Loc cell) => Math.Max(0, GameData.World.locGatherTime.GetValueOrDefault(cell, Full));

    /// <summary>The best that somebody of that skill finds.</summary>
    public static Rarity BestGrade(int level) => (Rarity)Math.Clamp((int)(0.95f * MathF.Pow(level, 0.45f) + 1), 0, 6);

    /// <summary>Spends the days, wears out the land and gives the player everything that is found.</summary>
    /// <param name="times">Multiplies every find.</param>
    public static Harvest Gather(CellData cell, int times = 1)
    {
        var player = GameData.Player;
        PlayerManager.Instance.RoundLefe -= Days;
        GameData.World.locGatherTime[cell.index] = GameData.World.locGatherTime.GetValueOrDefault(cell.index, Full) - 1;

        var level = player.GetJiYi(JiYiData.SHENGCUN).level;
        var harvest = new Harvest([.. Enumerable.Range(0, Grabs).Select(_ => Take(cell.type, level, times))]);

        player.AddLiLian(Practice);
        foreach (var (id, amount) in harvest.Finds)
        {
            player.AddItem(id, amount);
            player.OnGianJiYiExp(JiYiData.SHENGCUN, (int)ItemAssetMgr.Instance.GetRarity(id) * 0.35f + 0.5f);
        }
        return harvest;
    }

    static Grab Take(string land, int level, int times)
    {
        if (land == "" && Helper.GetChance(NothingOnOpenLand)) return new("空地没什么东西,其他地方看看?");

        var grade = RollGrade(level);
        var isGolden = Helper.GetChance((int)(MathF.Pow(level, 0.4f) * 0.05f * 100)) && grade <= Rarity.SanPin;
        if (Offers(land).Random() is not { } kind || ItemAssetMgr.Instance.GetItemBySubTypeAndRarity(kind, grade) is not { } item)
            return new("空空如也", IsGolden: isGolden);

        var amount = Host.Current.Random.Next(1, Math.Max(2, (int)MathF.Pow(level, 0.32f))) * times * Blessing;
        AchivementData.I.gratherCount++;
        return new(
            $"在{land}搜索到“{ColorMgr.Package($"{item.itemName}x{amount}个", ColorMgr.GetRarityColor(grade))}”",
            new() { id = item.itemID, amount = amount }, isGolden);
    }

    static Rarity RollGrade(int level)
    {
        var best = BestGrade(level);
        while (true)
        {
            var grade = (Rarity)RarityHelper.Roll(Odds, bounds);
            if (grade <= best) return grade;
        }
    }
}

/// <summary>One reach into the land: what is said of it, and what was found.</summary>
/// <param name="IsGolden">A touch that turns stone into gold, or so they say.</param>
public sealed record Grab(string Words, ItemByAmount? Found = null, bool IsGolden = false);

/// <summary>What one gathering has brought.</summary>
public sealed record Harvest(IReadOnlyList<Grab> Grabs)
{
    /// <summary>How many of each item, in the order in which they were found.</summary>
    public OrderedDictionary<string, int> Finds { get; } = Count(Grabs);

    static OrderedDictionary<string, int> Count(IReadOnlyList<Grab> grabs)
    {
        var finds = new OrderedDictionary<string, int>();
        foreach (var found in grabs.Select(grab => grab.Found).OfType<ItemByAmount>())
            finds[found.id] = finds.GetValueOrDefault(found.id) + found.amount;
        return finds;
    }
}
