/*
 * Pays out an opened chest. OpenChest tries for a maze tool first, and only without one does
 * GrantChestReward roll for something of the cell's grade. The Gain overloads hand the thing to
 * the player, record it in tempReward, and return the name and grade that TellOfChest shows.
 */
namespace Canglan.Game.Exploration;

/// Chests, and whatever else is wrapped up whole.
partial class DiscoverMap
{
    const string Chest = "宝箱奖励", Take = "收下";
    const float ChestRewardBookChance = 0.01f, ChestRewardSpecialChance = 0.3f;

    void OpenChest(CellDiscover cell)
    {
        // Cleared before anything is rolled, so the chest is spent even if its reward turns out to
        // be missing.
        cell.isChest = false;
        if (GrantTool(Chest) is { } tool) Tip($"你打开宝箱获得{Colored(tool.itemName, tool.GetRarity())}", Take);
        else GrantChestReward(cell.ra);
    }

    void GrantChestReward(Rarity grade)
    {
        // One roll decides the band: below 0.01 a book, from there to 0.31 one of three special
        // rewards, and above that experience or money. A roll of 0.2 is thus special, at about one
        // in ten for each of the three.
        var roll = Host.Current.Random.NextSingle();
        if (roll < ChestRewardBookChance) TellOfChest("书籍", Gain(BookItem.GetBook(grade, "")!));
        else if (roll >= ChestRewardBookChance + ChestRewardSpecialChance)
        {
            if (Helper.GetChance(50)) LiLian_Reward(grade);
            else Money_Reward(grade);
        }
        else
            switch (Host.Current.Random.Next(3))
            {
                case 0: GrantChestItemReward(grade); break;
                case 1: TellOfChest("秘籍", Gain(new MiJiItem(GongFaGenerate.Instance.GetWuGong((int)grade, "no", 0)))); break;
                default: TellOfChest("装备", Gain(EquipmentFactory.GenerateEquipment((int)grade, quality: 0))); break;
            }
    }

    void GrantChestItemReward(Rarity grade)
    {
        // Without a configured item the player gets a notice and nothing is added.
        if (ItemAssetMgr.Instance.GetItem(ItemAssetMgr.Instance.GetItemByRarity(grade)) is not { } item)
        {
            ShowRewardMissing(Chest);
            return;
        }
        var amount = Helper.Between(3, 10);
        Gain(item, amount);
        AddContent($"打开宝箱获得{item.itemName}x{amount}");
        Tip($"你打开宝箱获得{Colored(item.itemName, item.GetRarity())}x{amount}", Take);
    }

    void TellOfChest(string kind, (string Name, Rarity Grade) thing)
    {
        AddContent($"打开宝箱获得{kind}{thing.Name}");
        Tip($"你打开宝箱获得{kind}{Colored(thing.Name, thing.Grade)}", Take);
    }

    (string Name, Rarity Grade) Gain(BookItem book)
    {
        Player.AddItem(book);
        tempReward.Add(new(book, "书籍"));
        return (book.Name, book.rarity);
    }

    (string Name, Rarity Grade) Gain(MiJiItem manual)
    {
        Player.AddItem(manual);
        tempReward.Add(new(manual, "秘籍"));
        return (manual.itemName, manual.gongFaData.rarity);
    }

    (string Name, Rarity Grade) Gain(EquiomentData piece)
    {
        Player.AddItem(piece);
        tempReward.Add(new(piece, "装备"));
        return (piece.nAme, (Rarity)piece.rarity);
    }

    static string Colored(string name, Rarity grade) => ColorMgr.Package(name, ColorMgr.GetRarityColor(grade));
}
