namespace Canglan.Game.Exploration;

/// <summary>Things that lie about in a maze, at better places more of them.</summary>
/// <param name="Card">What their card says.</param>
/// <param name="Item">The id of one of that grade.</param>
sealed record WaysideFind(string Card, string Story, int Least, int Most, Func<Rarity, string?> Item)
{
    public static readonly WaysideFind
        Material = new("材料", "意外发现蕴藏大量素材的材脉", 3, 9, grade => Items.materialByRarity.GetValueOrDefault(grade)?.Random().itemID),
        Food = new("食物", "竟有一处篝火正烧着菜肴", 2, 4, grade => Items.allFoods.GetValueOrDefault(grade)),
        Med = new("药品", "破旧陶罐中发现数个药品", 2, 4, grade => Items.allMed.GetValueOrDefault(grade)),
        YinZi = new("引子", "破炉中竟有冶炼痕迹", 1, 2, grade => Items.allYinZi.GetValueOrDefault(grade, "引子_1"));

    static ItemAssetMgr Items => ItemAssetMgr.Instance;
}
