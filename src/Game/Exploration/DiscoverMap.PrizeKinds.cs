/*
 * Carries out the prizes that need a choice or several steps, each started by
 * HandleNormalFinalReward. The Choose methods run as scenes of their own, so what they give is
 * settled only once the player has answered. Catalysts and the treasure of a sect are gained at
 * once, and only the telling is queued. Each of them leaves a card for its kind and at least one
 * line in the journal.
 */
using Canglan.Game.Online;

namespace Canglan.Game.Exploration;

/// The prizes among which the player chooses, and those that need more than a word.
partial class DiscoverMap
{
    const int BookDraws = 24, Few = 5;

    /// How many catalysts of each grade there can be, and one more.
    static readonly int[] catalystCaps = [80, 65, 55, 45, 35, 25, 10];

    async Task ChooseWuXing(MiJiItem manual)
    {
        const string Text = "道路的尽头出现了一副五行八卦图，冥冥中似乎有声音在告诉你，让你选择一路相性";
        // The index of the answer is cast straight to the enum, so the order of the five labels
        // decides what the player gets.
        manual.gongFaData.wuXing = (WuXingXiangXing)await screen.Choose(Text, "金", "木", "水", "火", "土");
        TellOfPrize(MiJi, Gain(manual).Name);
    }

    async Task ChooseEquipment(int grade)
    {
        // Rolled once before the choice, so the quality is the same whichever mechanism is picked.
        var quality = Helper.Between(50, 89);
        EquiomentData piece = await screen.Choose("转过最后一道阻碍后，三个远古机关出现在你面前，隐隐约约你觉得只能选择其中一个",
            EquipmentFactory.Weapon, EquipmentFactory.Armor, EquipmentFactory.Jewelry) switch
        {
            0 => EquipmentFactory.GenerateWeapon("", EquipmentMaterial.None, grade, quality),
            1 => EquipmentFactory.GenerateArmor("", EquipmentMaterial.None, grade, quality),
            _ => EquipmentFactory.GenerateJewelry("", EquipmentMaterial.None, grade, quality),
        };
        TellOfPrize(Equipment, Gain(piece).Name);
    }

    /// <summary>One of two different classics.</summary>
    async Task ChooseBook()
    {
        // Drawing stops as soon as two different books are found. If all 24 draws give the same
        // one, only that book is offered.
        BookItem[] books = [.. Enumerable.Range(0, BookDraws).Select(_ => BookItem.GetBook(currentData.targetRarity, "")!)
            .DistinctBy(book => book.bookID).Take(2)];
        // Pictures and labels come from the same array in the same order, so the answer is also
        // the index into books.
        var chosen = await screen.Choose("石台上并列摆着两本古书，你决定择其一带走。", [.. books.Select(book => new ViewData(book, "书籍"))],
            [.. books.Select(book => $"选择《{book.Name} - {Localization.GetStr(book.targetSkill)}》")]);
        rewardCards.Add(Book);
        AddContent($"获得书籍{Gain(books[chosen]).Name}");
    }

    /// <summary>Two kinds, the second at most one grade below the best.</summary>
    bool GainCatalysts()
    {
        var (items, grade) = (ItemAssetMgr.Instance, currentData.targetRarity);
        // A grade without catalysts of its own falls back to ErPin.
        var first = items.GetItem(items.allYinZi.GetValueOrDefault(grade) ?? items.allYinZi[Rarity.ErPin])!;
        var second = items.GetItem(items.allYinZi[(Rarity)Math.Min((int)grade + 1, (int)Rarity.ErPin)])!;
        var (some, more) = (DrawUpToCap(first), DrawUpToCap(second));
        // Draws the second amount again, nearer to five: 20 becomes 5 to 19, 2 becomes something
        // between 3 and 5, and 5 stays.
        if (more != Few) more = more > Few ? Host.Current.Random.Next(Few, more) : Helper.Between(more + 1, Few);
        Gain(first, some);
        Gain(second, more);
        rewardCards.Add(Catalysts);
        AddContent($"获得{first.itemName}x{some}");
        AddContent($"获得{second.itemName}x{more}");
        Tip("似乎你找到了某位有着鬼斧神工的工匠遗迹,有着他生平的一些手记以及一些素材引子的剩余"
            + $"\r\n{Colored(first.itemName, first.GetRarity())}x{some}"
            + $"\r\n{Colored(second.itemName, second.GetRarity())}x{more}", Depart);
        return true;

        static int DrawUpToCap(ItemJsonData item) => Host.Current.Random.Next(1, catalystCaps[(int)item.GetRarity()]);
    }

    /// <summary>It leaves the place with the player, and nothing else is to be found there.</summary>
    void HandleSectTreasureFinalReward(SectTreasureQiYuData place, EquiomentData piece)
    {
        // Emptied first, so the guard in HandleNormalFinalReward can't match this place again and
        // the piece is given only once.
        place.treasureEquipment = null;
        var (name, grade) = Gain(piece);
        TellOfPrize("至宝", name);
        NetWorkPlyaerMgr.I.UnLockAc("chuan1");
        Tip($"你获得门派至宝{Colored(name, grade)}", Take);
        // This closes the maze, and Act stops at a closed maze, so the collecting that OnGetFinal
        // queues behind it is never shown.
        Then(() => LeaveWithRewards("门派至宝", collects: true));
    }

    void TellOfPrize(string kind, string name)
    {
        rewardCards.Add(kind);
        AddContent($"获得{name}");
    }
}
