namespace Canglan.Game.Missions;

/// <summary>A step of the main story. When it is done, the story goes on.</summary>
[MessagePackObject(true)]
public class GuideMission : MissionBase
{
    /// What the story does when it is done, and when the player gets there.
    public string actionType = "", arrived_actionType = "";

    /// Manuals that it brings.
    public List<MiJiItem> extraManuals = [];

    /// The reward is shown later, with others.
    public bool mergeRewardPanel;

    public GuideMission() => (exsitTime, isMainMission) = (999, true);

    public override string GetDes() => missionDes;
    public override void RoundPass() { }

    public override void MissionComplet()
    {
        CompleteBaseMission();
        foreach (var manual in extraManuals) GameData.Player.AddItem(manual);
        if (mergeRewardPanel) GuideSystem.Instance.CacheGuideMissionReward(GetRewardPanelContent(), BuildRewardViewDatas());
        else ShowRewardPanelIfNeeded();
        GuideSystem.Instance.Invoke(actionType);
    }

    public override string GetRewardPanelContent() =>
        base.GetRewardPanelContent() + (extraManuals.Count > 0 ? "\r\n获得秘籍奖励" : "");

    public override IEnumerable<ViewData> BuildRewardViewDatas() =>
        [.. base.BuildRewardViewDatas(), .. extraManuals.Select(manual => new ViewData(manual, "秘籍"))];
}
