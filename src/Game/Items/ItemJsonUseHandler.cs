namespace Canglan.Game.Items;

/// <summary>What happens when the player uses an item. Taking it from the bag is the caller's part.</summary>
public static class ItemJsonUseHandler
{
    public const string HuoZheZiId = "火折子", TiShenChaId = "提神茶", QingXinCaoId = "清心草", KaiSuoQiId = "开锁器", ChanZiId = "铲子";

    /// What the player reads when a tool for mazes has been used.
    static readonly Dictionary<string, string> toolTips = new()
    {
        [HuoZheZiId] = "火折子照亮了周围三格。",
        [TiShenChaId] = "提神茶已生效。",
        [QingXinCaoId] = "罗盘已重新定位大奖方位。",
        [KaiSuoQiId] = "开锁器已使用（效果开发中）。",
        [ChanZiId] = "铲子已使用（效果开发中）。",
    };

    /// <summary>The five tools that work only inside a maze.</summary>
    public static bool IsAdventureOnlyItemId(string id) => toolTips.ContainsKey(id);

    /// <summary>Says whether it acted; only then does it cost the item.</summary>
    /// <param name="tip">Tools for mazes tell how it went.</param>
    public static bool Use(ItemJsonData data, bool tip)
    {
        if (toolTips.TryGetValue(data.itemID, out var toolTip))
        {
            var hasActed = DiscoverMap.Instance?.TryUseDiscoverItemById(data.itemID);
            if (tip) MessageUI.Tell(hasActed switch
            {
                true => toolTip,
                false => $"当前无法使用{data.itemName}。",
                null => "奇遇地图未初始化，无法使用该道具。",
            });
            return hasActed == true;
        }
        var player = GameData.Player;
        switch (data.classType)
        {
            case "MoneyPack":
                player.money += data.amount;
                MessageUI.Tell($"获得{data.amount}文钱");
                return true;
            case "LiLianItem":
                player.AddLiLian(data.liLianAmount);
                MessageUI.Tell($"获得{data.liLianAmount}历练");
                return true;
            case "CaiYaoItem":
                return ApplyHeal(data.healAmount, data.itemName);
            case "GiftPackItem":
                foreach (var gift in data.items)
                {
                    player.AddItem(gift.id, gift.amount);
                    MessageUI.Tell($"获得{ItemAssetMgr.Instance.GetItemName(gift.id)}");
                }
                return data.items.Count > 0;
            default:
                return data.subType == "菜肴" && ApplyHeal(DishHeal(data.GetRarity()), data.itemName);
        }
    }

    public static bool ApplyHeal(int amount, string itemName)
    {
        if (CampDiscoverState.IsActive)
        {
            MessageUI.Tell("营地中无法使用食物恢复气血");
            return false;
        }
        if (GameData.Player.Statu.currrentHpRate >= 1)
        {
            MessageUI.Tell("气血已满，无法使用");
            return false;
        }
        Heal(amount);
        MessageUI.Tell($"已使用{itemName}恢复气血{amount}");
        return true;
    }

    public static void Heal(int amount)
    {
        var statu = GameData.Player.Statu;
        statu.currrentHpRate = Math.Min(1, statu.currrentHpRate + (float)amount / statu.hpLimit);
        statu.SetHpWithRate();
    }

    public static int DishHeal(Rarity rarity) => (int)MathF.Pow((int)rarity + 1, 2.5f) * 300;

    /// <summary>Asked before the item's window uses it; the message says why not.</summary>
    public static bool CanUseDiscoverItem(ItemJsonData data, out string message)
    {
        message = IsAdventureOnlyItemId(data.itemID) && DiscoverMap.Instance == null ? "当前不在奇遇地图中，无法使用该道具。" : "";
        return message == "";
    }
}
