/*
 * Builds a tournament's prize as a list of views, and adds the objects behind them to the winner.
 * BuildRewards gives either a book, a manual and equipment of one set grade, or a single prize
 * that Draw picks by weight. A maker that finds nothing returns null, so the list may be shorter
 * or empty.
 */
namespace Canglan.Game.Factions;

/// <summary>What the winner of a tournament takes home. It is made once, and handed over once.</summary>
static class DaHuiPrize
{
    const int LeastQuality = 60, MostQuality = 99, ItemTries = 6;

    public static List<ViewData> BuildRewards(WuLinDaHuiConfig config)
    {
        if (config.UseLegacyTripleRewards)
        {
            var grade = config.LegacyRewardRarity;
            return [.. new[] { Book(grade), Manual(grade), Equipment(grade) }.OfType<ViewData>()];
        }
        // A draw that finds no book or mount of its grade falls back to an item.
        return (Draw(config) ?? Item(config.Items)) is { } prize ? [prize] : [];
    }

    public static void GrantRewardsToCharacter(IEnumerable<ViewData> prize, Character winner)
    {
        // The object's type decides how it is added; one that matches no case is passed over
        // silently.
        foreach (var view in prize)
            switch (view.obj)
            {
                case BookItem book: winner.AddItem(book); break;
                case MiJiItem manual: winner.AddItem(manual); break;
                case EquiomentData equipment: winner.AddItem(equipment); break;
                case ItemByAmount stack: winner.AddItem(stack.id, stack.amount); break;
            }
    }

    static ViewData? Draw(WuLinDaHuiConfig config)
    {
        var weights = config.Weights;
        var roll = Helper.Between(1, weights.Item + weights.MijiEquip + weights.Mount + weights.Book);
        // Each step takes off the weight it has passed: with weights of 50, 30, 10 and 10, a roll
        // of 85 becomes 35, then 5, a mount, while 95 ends at 15, a book.
        if ((roll -= weights.Item) <= 0) return Item(config.Items);
        if ((roll -= weights.MijiEquip) <= 0)
            return Host.Current.Random.Next(2) == 0 ? Manual(config.MijiEquips.Draw()) : Equipment(config.MijiEquips.Draw());
        return roll <= weights.Mount ? Mount(config.Mounts.Draw()) : Book(config.Books.Draw());
    }

    /// <summary>Of a grade drawn from the range, or of the lowest that has any.</summary>
    static ViewData? Item(GradeRange range)
    {
        // Read lazily, up to the first grade with an item: for a range of 2 to 4, six random
        // draws, then 2, 3 and 4.
        var grades = Enumerable.Range(0, ItemTries).Select(_ => range.Draw())
            .Concat(Enumerable.Range(range.Least, range.Most - range.Least + 1));
        var id = grades.Select(grade => ItemAssetMgr.Instance.GetItemByRarity((Rarity)grade)).FirstOrDefault(id => id != "");
        return id == null ? null : new(new ItemByAmount { id = id, amount = 1 }, "物品");
    }

    static ViewData? Book(int grade) => BookItem.GetBook((Rarity)grade, "") is { } book ? new(book, "书籍") : null;

    static ViewData Manual(int grade) => new(GongFaGenerate.Instance.Generate(grade, 0), "秘籍");

    static ViewData Equipment(int grade) =>
        new(EquipmentFactory.GenerateEquipment(grade, Helper.Between(LeastQuality, MostQuality)), "装备");

    static ViewData? Mount(int grade) =>
        SpeicalEquipmentMgr.Instance.GetByRarity(grade) is HorseData horse ? new(horse, "装备") : null;
}
