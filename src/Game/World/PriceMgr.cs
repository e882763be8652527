namespace Canglan.Game.World;

/// <summary>What things cost. No price is stored: it is worked out whenever it is shown or paid.</summary>
public static class PriceMgr
{
    const int Worthless = 1;

    /// By grade, from 七品 up.
    static readonly int[] items = [50, 325, 970, 2100, 3800, 6300, 9500];
    static readonly int[] works = [750, 6700, 24000, 60000, 120000, 220000, 353000];

    /// <summary>One piece of the item. Whatever is ready to eat or to take costs more.</summary>
    public static int GetPrice(string id)
    {
        var item = ItemAssetMgr.Instance.GetItem(id)!;
        var times = item.type switch { "菜肴" => 3, "药品" => 5, _ => 1 };
        return OfGrade(items, item.rarity) is { } price ? price * times : Worthless;
    }

    /// <summary>A piece of full quality costs twice as much as the worst.</summary>
    public static int GetPrice(EquiomentData equipment)
    {
        var price = OfGrade(works, (Rarity)equipment.rarity) ?? 0;
        return price + (int)Math.Round(price * (equipment.quality / 100.0));
    }

    public static int GetPrice(MiJiItem manual) => OfGrade(works, manual.gongFaData.rarity) ?? Worthless;

    /// <summary>Who sells or takes stolen goods wants two thirds for the risk.</summary>
    public static int ApplyStolenDiscount(int price, bool isStolen) =>
        isStolen ? Math.Max(1, (int)MathF.Round(price / 3f)) : price;

    static int? OfGrade(int[] prices, Rarity grade) => grade is >= Rarity.Qipin and <= Rarity.Yipin ? prices[(int)grade] : null;
}
