/*
 * Hands the player an amount of one item, which is kept by its id and looked up anew whenever
 * result is read.
 */
namespace Canglan.Game.Missions;

[MessagePackObject(true)]
public sealed class ItemReward : MissionReward
{
    public string itemID = "";
    public int amount;

    [IgnoreMember] public ItemJsonData? result => ItemAssetMgr.Instance.GetItem(itemID);

    public override void OnComplet() => GameData.Player.AddItem(itemID, amount);
    public override ViewData GetReward() => new(new ItemByAmount { id = itemID, amount = amount }, "物品");
    /// <summary>
    /// An id without item data counts as Qipin.
    /// </summary>
    public override int GetRarity() => (int)(result?.GetRarity() ?? Rarity.Qipin);
}
