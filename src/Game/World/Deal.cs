namespace Canglan.Game.World;

/// <summary>
/// What the player and a town's shop want to exchange. Both fill their baskets; nothing changes hands before
/// <see cref="Strike"/>, and then everything does.
/// </summary>
public sealed class Deal
{
    readonly Shelves shop, bag;

    public Deal(CityData city)
    {
        city.allSaleEquipments.SortOb(piece => piece.rarity);
        city.allMiJiItems.SortOb(manual => manual.gongFaData.rarity);
        (shop, bag) = (Shelves.Of(city), Shelves.Of(GameData.Player));
        (Shop, Inventory) = ([.. shop.Wares()], [.. bag.Wares()]);
    }

    /// <summary>What can be bought, and what can be sold.</summary>
    public IReadOnlyList<Ware> Shop { get; }
    public IReadOnlyList<Ware> Inventory { get; }

    /// <summary>What the shop gives for the player's goods.</summary>
    public int sellAmount => Inventory.Sum(ware => ware.SellPrice(ware.Offered));

    /// <summary>What the player gets in the end; below 0 it is what they pay.</summary>
    public int totalAmount => sellAmount - Shop.Sum(ware => ware.Price(ware.Offered));

    public bool ChechPlayerMoney() => GameData.Player.money >= -totalAmount;

    /// <summary>
    /// Whether everything offered is still there: the month can end while the player chooses, and bring new goods.
    /// </summary>
    public bool IsStillPossible() => shop.Have(Shop) && bag.Have(Inventory);

    /// <summary>Why it can't be struck; empty when it can.</summary>
    public string Refusal()
    {
        if (!ChechPlayerMoney()) return "本店概不赊账,还请凑齐银两再来吧";
        return totalAmount == 0 && !Inventory.Any(ware => ware is { Offered: > 0, Id: "" }) ? "当前还未有交易品" : "";
    }

    /// <summary>Offers everything of these grades and families.</summary>
    public void SellAll(IReadOnlyCollection<Rarity> grades, IReadOnlyCollection<string> families)
    {
        foreach (var ware in Inventory)
            if (grades.Contains(ware.Grade) && families.Contains(ware.Family)) ware.Offer(ware.Count);
    }

    /// <summary>Exchanges goods and money at once. Ask for a <see cref="Refusal"/> first.</summary>
    public void Strike()
    {
        const float Practice = 0.01f;
        var (player, sold, total) = (GameData.Player, sellAmount, totalAmount);
        foreach (var ware in Inventory.Where(ware => ware.Offered > 0))
        {
            bag.Give(ware, shop);
            ware.Launder();
        }
        foreach (var ware in Shop.Where(ware => ware.Offered > 0)) shop.Give(ware, bag);
        player.OnSellItem(total);

        var experience = MathF.Pow(sold, 0.75f) * Practice;
        player.OnGianJiYiExp(JiYiData.TRADE, experience);
        AchivementData.I.totalSellMoney += total;
        Host.Current.Log.Message($"交易经验={experience} 卖出={sold} 收支={total}");
    }
}
