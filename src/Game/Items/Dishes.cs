namespace Canglan.Game.Items;

/// <summary>Lets the player eat until nothing hurts, the plainest dishes first.</summary>
public static class Dishes
{
    public const string Dish = "菜肴";

    public static void FillUp()
    {
        var player = GameData.Player;
        if (player.Statu.currrentHpRate >= 1)
        {
            MessageUI.Tell("气血已满，无需补满");
            return;
        }
        List<ItemJsonData> carried = ItemAssetMgr.Instance.GetAllItemBySubType(Dish).FindAll(dish => player.GetItemCount(dish.itemID) > 0);
        if (carried.Count == 0) MessageUI.Tell("背包中没有可用的菜肴");
        foreach (var dish in carried.OrderBy(dish => dish.GetRarity()))
        {
            var eaten = 0;
            for (; player.Statu.currrentHpRate < 1 && player.GetItemCount(dish.itemID) > 0; eaten++)
            {
                ItemJsonUseHandler.Heal(ItemJsonUseHandler.DishHeal(dish.GetRarity()));
                player.MinusItem(dish.itemID, 1);
            }
            if (eaten > 0) MessageUI.Tell($"已使用{dish.itemName}x{eaten}");
        }
    }
}
