namespace Canglan.Game.Missions;

/// <summary>A cell for one reward: its picture and grade. A click shows all about it.</summary>
public sealed class RewardDataUI : Slot
{
    MissionReward? rewardData;

    public RewardDataUI(float side = Space.Slot) : base(side: side) => Clicked += () => rewardData?.OnBtnClick();

    /// <summary>Without a reward the cell is empty.</summary>
    public void Show(MissionReward? reward)
    {
        rewardData = reward;
        var face = reward == null ? new("") : ThingFace.Of(reward.GetReward());
        (Name, Icon, Grade, Count, IsGhost) = (face.Name, face.Icon, face.Grade, face.Amount, reward == null);
    }
}
