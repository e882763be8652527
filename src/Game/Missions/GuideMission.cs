namespace Canglan.Game.Missions;

/// <summary>A step of the main story.</summary>
[MessagePackObject(true)]
public class GuideMission : MissionBase
{
    /// What the story does when it is done, and when the player gets there.
    public string actionType = "", arrived_actionType = "";

    /// The reward is shown later, with others.
    public bool mergeRewardPanel;

    public GuideMission() => (exsitTime, isMainMission) = (999, true);

    public override void RoundPass() { }
}
