namespace Canglan.Game.Missions;

/// <summary>
/// Leads the player through the main story. Each main mission names the step that follows it. A step first changes what has to
/// change, the next mission above all, and is then told as a scene.
/// </summary>
public sealed partial class GuideSystem : MonoSingleton<GuideSystem>
{
    const string Beginning = "初出茅庐";

    readonly List<ViewData> pendingGuideRewardDatas = [];
    string pendingGuideRewardContent = "";

    public Story Story { get; } = new();

    /// <summary>Begins the story in a new life.</summary>
    public void OnStart()
    {
        var first = Story.Steps[Beginning];
        if (GameData.I.currentMissions.Exists(mission => mission.sncCode == first.next!.sncCode)) return;
        OnLoadDataDone();
        first.Issue();
        Session.I.Director.Play(Beginning, () => Introduce(first));
    }

    /// <summary>Lives that began before there was a story get it now.</summary>
    public void CheckMission()
    {
        if (GameData.I.lastMainMission == "") OnStart();
    }

    /// <summary>Does what a mission's end, or an arrival at its goal, means for the story. Unknown steps mean nothing.</summary>
    /// <param name="frame">A scene that lends the first its first and last lines.</param>
    public void Invoke(string step, string frame = "")
    {
        if (!Story.Steps.TryGetValue(step, out var next)) return;
        if (next.lastMainMission != "") GameData.I.lastMainMission = next.lastMainMission;
        next.Issue();
        var gifts = next.gifts?.Grant() ?? [];
        Session.I.Director.Play(step, () => Tell(next, gifts, frame));
    }

    /// <summary>Keeps what a mission has brought, to be shown together with the gifts of the step that follows.</summary>
    public void CacheGuideMissionReward(string content, IEnumerable<ViewData> rewards)
    {
        pendingGuideRewardContent = content;
        pendingGuideRewardDatas.Clear();
        pendingGuideRewardDatas.AddRange(rewards);
    }

    async Task Introduce(StoryStep first)
    {
        const double FirstLook = 2;
        await Wait.Seconds(FirstLook);
        await Tell(first, []);
        await WarningWindow.Read("游戏数据需要保存,退出前请记得保存!\r\n游戏内每半年也会自动保存一次", "重要");
        await WarningWindow.Read("点击地图上的区格使玩家角色移动");
        if (Host.Current.Preferences.GetInt(DataManager.NewLives) > 0) await OfferToSkipLessons();
    }

    /// <summary>Whoever has begun a life before may know it all.</summary>
    static async Task OfferToSkipLessons()
    {
        if (await WarningWindow.Ask("请问侠客是否需要教程", "需要", "跳过")) return;
        GameData.I.skipTeach = await FuntionWindows.Ask("强烈建议新手玩家游玩教程", "是否继续跳过");
    }

    async Task Tell(StoryStep step, List<ViewData> gifts, string frame = "")
    {
        await Story.Play(step.scene, frame);
        if (step.leastTitle != "" && !CharacterTypeMgr.Instance.IsBigger(GameData.Player.title, step.leastTitle))
        {
            await Tell(Story.Steps[step.otherwise], []);
            return;
        }
        if (step.gifts is { title: not "" } given)
        {
            if (given.note != "") MessageUI.Tell(given.note);
            await ShowGuideRewardPanel(given.title, gifts);
        }
        await Story.Play(step.after);
        if (step.closesTown && CityWindow.IsReady) CityWindow.I.Close();
        foreach (var tip in step.tips) await WarningWindow.Read(tip);
        if (step.fightTips.Count > 0) TellAtTheNextFight(step.fightTips);
        if (step.hint is not { } hint || hint.key == "" || GameData.I.guideData.TryAdd(hint.key)) await Teach(step);
    }

    static async Task Teach(StoryStep step)
    {
        if (step.hint is { } hint) await GuideWindow.I.Tell(hint.title, hint.text);
        if (step.lesson != "") _ = Session.I.Flows.Start(() => Lessons.Teach(step.lesson));
    }

    /// The fight waits until they have been read, and they until the first words have been heard.
    static void TellAtTheNextFight(List<string> tips)
    {
        var fight = CombatSystem.Instance;
        fight.onStartTrigger.actions.Clear();
        fight.onStartTrigger.Add(() =>
        {
            fight.isWaiting = true;
            Session.I.Flows.Start(async () =>
            {
                await Wait.Until(() => !TalkMgr.IsReady || !TalkMgr.I.IsActive);
                foreach (var tip in tips) await WarningWindow.Read(tip);
                fight.isWaiting = false;
            });
        });
    }

    async Task ShowGuideRewardPanel(string content, List<ViewData> gifts)
    {
        if (pendingGuideRewardDatas.Count > 0) content = $"{pendingGuideRewardContent}\r\n{content}";
        ViewData[] all = [.. pendingGuideRewardDatas, .. gifts];
        pendingGuideRewardDatas.Clear();
        if (all.Length > 0 && RewardPanel.IsReady) await RewardPanel.I.Tell(content, all);
    }
}
