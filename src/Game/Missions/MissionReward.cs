namespace Canglan.Game.Missions;

/// <summary>What a mission, or a favour, brings beside money.</summary>
[Kinds(typeof(MijiReward), typeof(EquipmentReward), typeof(BookReward), typeof(ItemReward))]
[MessagePackObject(true)]
public abstract class MissionReward
{
    public string rewardType = "";

    /// <summary>Gives it to the player.</summary>
    public abstract void OnComplet();
    public abstract int GetRarity();
    public virtual void SetGainWay(string content) { }
}

[MessagePackObject(true)]
public sealed class MijiReward : MissionReward
{
    public MiJiItem result = null!;

    public override void OnComplet() => GameData.Player.AddItem(result);
    public override int GetRarity() => (int)result.gongFaData.rarity;
    public override void SetGainWay(string content) => result.gainWay = content;
}

[MessagePackObject(true)]
public sealed class EquipmentReward : MissionReward
{
    public EquiomentData result = null!;

    public override void OnComplet() => GameData.Player.AddItem(result);
    public override int GetRarity() => result.rarity;
    public override void SetGainWay(string content) => result.gainWay = content;
}

[MessagePackObject(true)]
public sealed class BookReward : MissionReward
{
    public BookItem result = null!;

    public override void OnComplet() => GameData.Player.AddItem(result);
    public override int GetRarity() => (int)result.rarity;
    public override void SetGainWay(string content) => result.gainWay = content;
}

[MessagePackObject(true)]
public sealed class ItemReward : MissionReward
{
    public string itemID = "";
    public int amount;

    [IgnoreMember] public ItemJsonData? result => ItemAssetMgr.Instance.GetItem(itemID);

    public override void OnComplet() => GameData.Player.AddItem(itemID, amount);
    public override int GetRarity() => (int)(result?.GetRarity() ?? Rarity.Qipin);
}
