/*
 * Heals the player with carried dishes in three ways: from the bag's window, one click at a time
 * in camp, or in a run until health is full. What can be eaten comes from Carried, which asks the
 * player's bag anew. In camp, eating a dish leads back to ChooseInCamp, so the panel stays in use
 * until the dishes run out.
 */
namespace Canglan.Game.Items;

/// <summary>What the player eats to be well again.</summary>
public static class Dishes
{
    const string Dish = "菜肴", NoDish = "背包中没有可用的菜肴";

    /// <summary>Lets the player choose what to eat.</summary>
    public static void Choose()
    {
        if (Carried().Count == 0) MessageUI.Tell(NoDish);
        else ItemRootUI.I.Show(id => ItemDetial.I.Show(ItemAssetMgr.Instance.GetItem(id)!, GameData.Player.GetItemCount(id), canUse: true), Dish);
    }

    public static bool HasAny => Carried().Count > 0;

    /// <summary>The same among enemies, where there is no time for the bag: every click eats one.</summary>
    public static void ChooseInCamp()
    {
        ViewData[] dishes = [.. Carried().OrderBy(dish => dish.GetRarity())
            .Select(dish => new ViewData(new ItemByAmount { id = dish.itemID, amount = GameData.Player.GetItemCount(dish.itemID) }, "物品"))];
        // EatInCamp comes back here after each dish: with some left the list is shown with new
        // counts, with none left the open panel closes, and only without a panel is the player
        // told.
        if (dishes.Length > 0) PreviewPanel.I.ShowSelectable("选择食物", chosen => EatInCamp(((ItemByAmount)chosen.obj!).id), dishes);
        else if (PreviewPanel.I.OpenSelf) PreviewPanel.I.Close();
        else MessageUI.Tell(NoDish);
    }

    /// <summary>Eats until nothing is missing, the plainest dishes first.</summary>
    public static void FillUp()
    {
        var player = GameData.Player;
        if (player.Statu.currrentHpRate >= 1)
        {
            MessageUI.Tell("气血已满，无需补满");
            return;
        }
        var carried = Carried();
        if (carried.Count == 0) MessageUI.Tell(NoDish);
        foreach (var dish in carried.OrderBy(dish => dish.GetRarity()))
        {
            var eaten = 0;
            // Health and count are read again on each pass, since both change inside. If the
            // second of 3 dishes fills the health, eaten ends at 2, and later kinds are passed
            // over without a message.
            for (; player.Statu.currrentHpRate < 1 && player.GetItemCount(dish.itemID) > 0; eaten++)
            {
                ItemJsonUseHandler.Heal(ItemJsonUseHandler.DishHeal(dish.GetRarity()));
                player.MinusItem(dish.itemID, 1);
            }
            if (eaten > 0) MessageUI.Tell($"已使用{dish.itemName}x{eaten}");
        }
    }

    static void EatInCamp(string id)
    {
        // Checked before anything is used, so a click at full health costs no dish.
        if (GameData.Player.Statu.currrentHpRate >= 1)
        {
            MessageUI.Tell("气血已满，无法使用");
            return;
        }
        var dish = ItemAssetMgr.Instance.GetItem(id)!;
        var amount = ItemJsonUseHandler.DishHeal(dish.GetRarity());
        ItemJsonUseHandler.Heal(amount);
        GameData.Player.MinusItem(id, 1);
        MessageUI.Tell($"已使用{dish.itemName}恢复气血{amount}");
        ChooseInCamp();
    }

    static List<ItemJsonData> Carried() =>
        ItemAssetMgr.Instance.GetAllItemBySubType(Dish).FindAll(dish => GameData.Player.GetItemCount(dish.itemID) > 0);
}
