namespace Canglan.Game.Items;

/// <summary>What happens when the player uses an item. Taking it from the bag is the caller's part.</summary>
public static class ItemJsonUseHandler
{
    public const string HuoZheZiId = "火折子", TiShenChaId = "提神茶", QingXinCaoId = "清心草", KaiSuoQiId = "开锁器", ChanZiId = "铲子";

    /// <summary>The five tools that work only inside a maze.</summary>
    public static bool IsAdventureOnlyItemId(string id) =>
        id is HuoZheZiId or TiShenChaId or QingXinCaoId or KaiSuoQiId or ChanZiId;

    /// <summary>Says whether it acted; only then does it cost the item.</summary>
    public static bool Use(ItemJsonData data, bool tip) => throw new NotImplementedException();

    public static bool ApplyHeal(int amount, string itemName) => throw new NotImplementedException();

    public static bool CanUseDiscoverItem(ItemJsonData data, out string message) => throw new NotImplementedException();
}
