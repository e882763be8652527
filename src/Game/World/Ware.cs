namespace Canglan.Game.World;

/// <summary>Something that can change hands in a shop: a stack of one item, a piece of equipment, or a manual.</summary>
public sealed class Ware
{
    readonly int unitPrice;

    public Ware(string id, int count)
    {
        var item = ItemAssetMgr.Instance.GetItem(id)!;
        (Type, Id, Count, Grade) = (ShopWindow.ItemType.Item, id, count, item.GetRarity());
        (Kind, Family) = (item.type, item.subType is "菜肴" or "药品" ? item.subType : "物品");
        unitPrice = PriceMgr.GetPrice(id);
    }

    public Ware(EquiomentData piece)
    {
        (Type, Equipment, Count, Grade) = (ShopWindow.ItemType.Equipmemnt, piece, 1, (Rarity)piece.rarity);
        Kind = Family = "装备";
        unitPrice = PriceMgr.ApplyStolenDiscount(PriceMgr.GetPrice(piece), piece.isStolen);
    }

    public Ware(MiJiItem manual)
    {
        (Type, Manual, Count, Grade) = (ShopWindow.ItemType.Miji, manual, 1, manual.gongFaData.rarity);
        (Kind, Family) = (manual.gongFaData.gongfaType, "秘籍");
        unitPrice = PriceMgr.ApplyStolenDiscount(PriceMgr.GetPrice(manual), manual.isStolen);
    }

    public ShopWindow.ItemType Type { get; }

    /// <summary>Of an item; the others are themselves.</summary>
    public string Id { get; } = "";
    public EquiomentData? Equipment { get; }
    public MiJiItem? Manual { get; }

    /// <summary>How many there are, in the basket and beside it.</summary>
    public int Count { get; }

    /// <summary>How many of them lie in the basket.</summary>
    public int Offered { get; private set; }
    public int Left => Count - Offered;

    public Rarity Grade { get; }

    /// <summary>What it is, in a word.</summary>
    public string Kind { get; }

    /// <summary>物品, 装备, 秘籍, 菜肴 or 药品: what can be sold in bulk.</summary>
    public string Family { get; }

    public ThingFace Face => Equipment != null ? ThingFace.Of(Equipment)
        : Manual != null ? ThingFace.Of(Manual)
        : ThingFace.Of(new ItemByAmount { id = Id, amount = Count });

    /// <summary>Into the basket; less than nothing takes out of it.</summary>
    public void Offer(int count) => Offered = Math.Clamp(Offered + count, 0, Count);

    /// <summary>Nobody asks any more where it came from.</summary>
    public void Launder()
    {
        if (Equipment != null) Equipment.isStolen = false;
        if (Manual != null) Manual.isStolen = false;
    }

    /// <summary>What a shop asks for so many.</summary>
    public int Price(int count = 1) => unitPrice * count;

    /// <summary>
    /// What a shop gives the player for so many. It is rounded once, so a stack can bring more than its pieces.
    /// </summary>
    public int SellPrice(int count = 1) => (int)MathF.Round(GameData.PriceFix(Type) * Price(count));
}
