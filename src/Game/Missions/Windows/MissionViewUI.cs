namespace Canglan.Game.Missions;

/// <summary>A mission that the player holds. They can follow it, if there is a way, and read all about it.</summary>
public sealed class MissionViewUI : ListRow
{
    readonly MissionBase current;
    readonly FollowSign currentSign = new();
    readonly PushButton followBtn, desBtn;

    public MissionViewUI(MissionBase mission)
    {
        (current, Height, Padding, Gap, TakesPointer) = (mission, 102, new(8, 0, 16, 0), 28, false);
        followBtn = new("", Follow, TextStyle.Body);
        desBtn = new("详情", () => MissionDetial.I.Show(mission, isInCity: false), TextStyle.Body) { Width = 120 };
        followBtn.SetActive(mission.HasDistance());
        var name = mission.isMainMission ? ColorMgr.Package($"[主线]{mission.GetName()}", Palette.Cinnabar) : mission.GetName();
        this.With(
            new Panel { Width = 40, Height = 40 }.With(currentSign),
            new Column { Grow = 1 }.With(
                new Text(name, TextStyle.Lead with { IsBold = true }) { MaxLines = 1 },
                new Text($"{mission.TimeLeftSimple}　{Aim(mission)}".TrimEnd(), TextStyle.Body.In(Palette.HeavyInk)) { MaxLines = 1 }),
            followBtn, desBtn);
    }

    /// Many missions have one name: their place tells them apart, or else what they are about.
    static string Aim(MissionBase mission) =>
        (mission.HasDistance() ? MissionWhereabouts.Around(mission.GetLoc()) : null) ?? mission.GetSubdes();

    protected override void Update()
    {
        IsChosen = GameData.I.currentTrack == current;
        currentSign.SetActive(IsChosen);
        followBtn.Text = IsChosen ? "不再追踪" : "追踪";
        followBtn.Ground = desBtn.Ground = IsChosen ? Palette.Paper : Palette.OldPaper;
        desBtn.IsOn = MissionDetial.I.OpenSelf && MissionDetial.I.Shown == current;
    }

    void Follow() => GameData.I.CurrentFollowMission = IsChosen ? null : current;
}
