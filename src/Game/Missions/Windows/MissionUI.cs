namespace Canglan.Game.Missions;

/// <summary>A notice on the tavern's wall. A click shows all of it; its reward can be looked at by itself.</summary>
public sealed class MissionUI : Notice
{
    /// The size of each notice.
    public static readonly SKSize Paper = new(436, 212);

    const float Tilt = 0.7f;

    public MissionUI(MissionData mission) : base(Paper, mission.sncCode.Length == 0 ? 0 : (mission.sncCode[0] % 3 - 1) * Tilt)
    {
        Clicked += () => MissionDetial.I.Show(mission, isInCity: true);
        var reward = new RewardDataUI(92) { Right = 24, Bottom = 30 };
        reward.Show(mission.reward);
        reward.SetActive(mission.reward != null);
        var danger = new Seal("险", 46) { Right = 20, Top = 18 };
        danger.SetActive(mission.IsDangerous());
        Add(new Panel { Grow = 1, Height = Paper.Height }.With(
            new Picture(mission.GetIcon()) { Left = 26, Top = 36, Width = 74, Height = 74 },
            new Text(mission.GetName(), TextStyle.Title with { Size = 42 }) { Left = 116, Top = 38, MaxLines = 1 },
            new Text(Summary(mission), TextStyle.Button) { Left = 30, Bottom = 28, Width = 290, MaxLines = 1 },
            reward, danger));
    }

    /// Goods all read alike but for where they go.
    static string Summary(MissionData mission) => (mission.GetSubdes(), mission) switch
    {
        ("", CarrireMissionData goods) => $"送到 {goods.targetTownName}，{Loc.Dictence(GameData.I.currentPos, goods.GetLoc())}里",
        (var summary, _) => summary,
    };
}
