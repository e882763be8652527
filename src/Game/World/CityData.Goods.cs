namespace Canglan.Game.World;

/// What the shops sell: items of all kinds, manuals from the world's stock, and new equipment.
partial class CityData
{
    const int ShopStackMin = 10, ShopStackMax = 30, FoodStackMin = 8, FoodStackMax = 30;
    const int MostDraws = 100, UnwantedMedicine = 30;

    /// Of how many a good grade has to be drawn. Once the world is old, it is a matter of more luck.
    const int OpeningRolls = 2000, LaterRolls = 4000;

    /// Below which roll a grade comes, from 一品 down; 七品 takes the rest.
    static readonly int[] grades = [15, 100, 200, 310, 430, 560];

    static Random Random => Host.Current.Random;

    /// <summary>How many of an item come at a time, by its type.</summary>
    public static int GetShopStackAmount(string type) => type switch
    {
        "菜肴" or "食物" => Helper.Between(FoodStackMin, FoodStackMax),
        "药品" or "材料" => Helper.Between(ShopStackMin, ShopStackMax),
        _ => 1,
    };

    /// <summary>Fills the shops and the board of a new world.</summary>
    public void Init()
    {
        Stock(OpeningRolls, type == CellData.Village ? Helper.Between(10, 24) : 10);
        RefreshMission();
    }

    /// <summary>The old goods go and new ones come. Manuals that nobody wanted return to the world's stock.</summary>
    public void Refresh()
    {
        GameData.World.allGongFaMiji.AddRange(allMiJiItems);
        Stock(LaterRolls, type switch
        {
            CellData.Village => Helper.Between(10, 24),
            CellData.Town => Helper.Between(20, 79),
            _ => 10,
        });
        if (ItemAssetMgr.Instance.allFoods.GetValueOrDefault((Rarity)Random.Next(7)) is { } dish)
            AddItem(dish, GetShopStackAmount("食物"));
    }

    void Stock(int rolls, int stacks)
    {
        allMiJiItems.Clear();
        allSaleEquipments.Clear();
        allItems.Clear();
        nextRefreshCount = Helper.Between(5, 12);

        var (manuals, pieces) = type switch
        {
            CellData.Village => (Helper.Between(3, 9), Helper.Between(3, 9)),
            CellData.Town => (Helper.Between(10, 39), Helper.Between(5, 19)),
            _ => (10, 10),
        };
        for (var i = 0; i < stacks; i++) AddRandomItem(rolls);
        for (var i = 0; i < manuals; i++) TakeManual(GameData.World.allGongFaMiji);
        for (var i = 0; i < pieces; i++) allSaleEquipments.Add(EquipmentFactory.GenerateEquipment(OpeningRolls));
    }

    void AddRandomItem(int rolls)
    {
        var items = ItemAssetMgr.Instance;
        for (var draws = 0; draws < MostDraws; draws++)
        {
            var roll = Random.Next(rolls);
            var rarity = Rarity.Yipin - grades.Count(limit => roll >= limit);
            if (items.GetItemBySubTypeAndRarity(items.type.Random(), rarity) is not { } item) continue;
            if (rolls == LaterRolls && item.type == "药品" && Helper.GetChance(UnwantedMedicine)) continue;
            AddItem(item.itemID, GetShopStackAmount(item.type));
            return;
        }
        Host.Current.Log.Warning($"The shops of {cityId} find no goods.");
    }

    void TakeManual(List<MiJiItem> stock)
    {
        if (stock.Count == 0) return;
        var index = Random.Next(stock.Count);
        allMiJiItems.Add(stock[index]);
        stock.RemoveAt(index);
    }
}
