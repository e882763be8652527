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
