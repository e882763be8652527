/*
 * Shows any mission's text and rewards, and offers the button that fits the place it was opened
 * from. MissionUI calls Show for a notice on the wall, MissionViewUI for a mission already held.
 * Show sets Shown first, because the reward and the buttons read it through current. Accept goes
 * through MissionWindow.Offer and then takes the mission off the town's list; GiveUp leaves the
 * work to the mission itself.
 */
namespace Canglan.Game.Missions;

/// <summary>All about a mission, and the one decision: in the tavern to take it, later on to give it up.</summary>
public sealed class MissionDetial : WindowInstance<MissionDetial>
{
    readonly Sheet sheet = new() { Width = 1020, Top = 128, Padding = new(56, 44, 56, 40), Gap = 16 };
    readonly Text nAme = new("", TextStyle.Title), loc = new("", TextStyle.Lead);
    readonly Text detial = new("", TextStyle.Lead with { Size = 25 });
    readonly Seal dangeousSign = new("险", 52);
    readonly RewardDataUI rewardView = new(132);
    readonly Column rewardRoot = new() { Grow = 1, Gap = 10 };
    readonly PushButton btn, funtionBtn, giveUpItem;
    readonly Column decision = new() { Gap = 16 };
    readonly Veil veil = new();

    public MissionDetial()
    {
        exitButton = new CloseButton();
        // The reward is looked up at the click, not now, when there is no mission yet. ShowReward
        // shows this button only if there is a reward.
        btn = new("查看奖励", () => current!.reward!.OnBtnClick(), TextStyle.Body) { Shortcut = Key.I };
        funtionBtn = new("接取任务", Accept) { IsMain = true, Shortcut = Key.Space };
        giveUpItem = new(ColorMgr.Package("放弃任务", Palette.Cinnabar), GiveUp);
        this.With(veil, sheet.With(
            new Row { Gap = 26 }.With(nAme, dangeousSign),
            detial, loc, new Rule(),
            new Row { Gap = 40 }.With(rewardView, rewardRoot, btn),
            decision.With(new Rule(), new Row { Along = Align.End }.With(funtionBtn, giveUpItem)),
            exitButton));
    }

    /// <summary>The mission shown.</summary>
    public MissionBase? Shown { get; private set; }

    /// <summary>
    /// Null for a mission of another kind than MissionData: such a one is shown without reward cell
    /// and without the button to give it up.
    /// </summary>
    MissionData? current => Shown as MissionData;

    /// <param name="isInCity">It hangs on the board, and can be taken.</param>
    public void Show(MissionBase mission, bool isInCity)
    {
        Shown = mission;
        CancelClosing();
        Open();
        veil.SetActive(isInCity);
        sheet.Right = isInCity ? null : 40;     // beside the list, which stays in use
        (nAme.Content, loc.Content) = (mission.GetName(), mission.GetWhereabouts());
        string[] lines = [mission.GetSubdes(), mission.GetDes(), BuildPrisonStatusText(mission)];
        detial.Content = string.Join("\n", lines.Where(line => line != ""));
        dangeousSign.SetActive(mission.IsDangerous());
        funtionBtn.SetActive(isInCity);
        giveUpItem.SetActive(!isInCity && current != null);
        // A held mission that can't be given up has neither button, so the dividing line above
        // them goes too.
        decision.SetActive(funtionBtn.ActiveSelf || giveUpItem.ActiveSelf);
        ShowReward(mission);
    }

    void ShowReward(MissionBase mission)
    {
        rewardView.Show(current?.reward);
        rewardView.SetActive(current?.reward != null);
        btn.SetActive(rewardView.ActiveSelf);
        rewardRoot.Clear();
        foreach (var line in mission.GetRewardLines().DefaultIfEmpty("奖励：无")) rewardRoot.Add(new Text(line, TextStyle.Lead));
    }

    /// <summary>Whoever asked for it may sit in a prison by now.</summary>
    static string BuildPrisonStatusText(MissionBase mission)
    {
        // A mission of another kind, or a giver who isn't found, ends in null, and null != true
        // returns the empty text, which Show leaves out of its lines.
        var giver = CharacterMgr.Instance.GetCharacterById((mission as CharacterMission)?.targetCharacterSnc ?? "");
        if (giver?.IsInPrison() != true) return "";
        var prison = GameData.World.cityDatas.GetValueOrDefault(giver.GetPrisonCityId());
        return "目标状态 监狱中" + (prison == null ? "" : $"（{MissionWhereabouts.Coloured(prison.CityName)}）");
    }

    async Task Accept()
    {
        // Taken before the question is asked: Show may put another mission here while the player
        // thinks, and the answer must still count for this one.
        var (game, mission, city) = (GameData.I, current!, CityWindow.I.current);
        if (mission is ProtectMissionData && game.ProtectMission)
        {
            WarningWindow.Tell("押镖任务同时只能接收一个\r\n请先完成第一个");
            return;
        }
        // False if the player declines or TryTakeOn refuses; then the notice stays on the wall and
        // this window open.
        if (!await MissionWindow.Offer(mission)) return;
        city.RemoveMissionAndEnsureBarSupply(mission);
        Close();
    }

    void GiveUp()
    {
        current!.GiveUp();
        Close();
    }
}
