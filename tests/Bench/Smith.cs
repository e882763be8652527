using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.World;

namespace Canglan.Bench;

/// <summary>A player who makes whatever can be made, and sells it. Everything goes by the rules of shop and forge.</summary>
static class Smith
{
    static readonly Rarity[] grades = Enum.GetValues<Rarity>();

    /// <summary>Buys the material that is worth it, with its catalysts, then works it up and sells the pieces.</summary>
    public static void TradeIn(CityData city)
    {
        var deal = new Deal(city);
        foreach (var ware in deal.Shop.Where(IsWorthIt).OrderByDescending(ware => ware.Grade))
            ware.Offer(Math.Min(ware.Count, (GameData.Player.money + deal.totalAmount) / ware.Price()));
        if (deal.Refusal() == "") deal.Strike();
        ForgeAll();
        Sell(city, "装备");
    }

    /// <summary>Makes equipment of every material that there is enough of, and food of the rest.</summary>
    public static void MakeAll()
    {
        ForgeAll();
        foreach (var id in GameData.Player.itemByCount.Keys.ToArray())
            while (Cooking.Cook(ItemAssetMgr.Instance.GetItem(id)!) != null) { }
    }

    /// <summary>What a shop gives for everything of these families.</summary>
    public static int Sell(CityData city, params string[] families)
    {
        var deal = new Deal(city);
        deal.SellAll(grades, families);
        var income = deal.totalAmount;
        if (deal.Refusal() == "") deal.Strike();
        return income;
    }

    /// <summary>The player's money, and what was paid for the material that is left.</summary>
    public static int Worth() => GameData.Player.money + GameData.Player.itemByCount
        .Where(stack => stack.Value > 0 && WorkOf(stack.Key) != "").Sum(stack => PriceMgr.GetPrice(stack.Key) * stack.Value);

    /// <summary>Material of a grade that pays, and the catalysts for it, which are a grade below.</summary>
    static bool IsWorthIt(Ware ware) =>
        ware.Kind == "引子" ? Pays(ware.Grade + 1) : ware.Id != "" && WorkOf(ware.Id) != "" && Pays(ware.Grade);

    /// <summary>Whether a piece brings more than its material costs.</summary>
    static bool Pays(Rarity grade)
    {
        var quality = Forging.Quality(GameData.Player.GetJiYiLevel(JiYiData.ZHIZUO)).Best;
        var material = ItemAssetMgr.Instance.GetItemBySubTypeAndRarity("木材", grade)!.itemID;
        var cost = Forging.Needed * PriceMgr.GetPrice(material);
        return new Ware(new WeaponData { rarity = (int)grade, quality = quality }).SellPrice() > cost;
    }

    /// <summary>The lower grades first, since they leave the catalysts for the higher ones.</summary>
    static void ForgeAll()
    {
        var materials = GameData.Player.itemByCount.Keys.Where(id => WorkOf(id) != "").OrderBy(ItemAssetMgr.Instance.GetRarity);
        foreach (var id in materials.ToArray())
        {
            var material = ItemAssetMgr.Instance.GetItem(id)!;
            while (Forging.Refusal(material) == "") Forging.Forge(WorkOf(id), material);
        }
    }

    /// <summary>What is made of the item; nothing of most.</summary>
    static string WorkOf(string id) =>
        Array.Find(["剑", "帽", "玉佩"], work => Forging.Materials(work).Contains(ItemAssetMgr.Instance.GetItem(id)!.subType)) ?? "";
}
