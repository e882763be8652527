/*
 * Runs one lesson at a time by name. Teach waits for a quiet screen, raises IsTeaching and picks
 * the method for the name. Those methods chain awaited steps with &&, so the first step that
 * yields false skips the rest and its false comes back to Teach. Steps that need another window
 * open or close it first, so their order matters.
 */
namespace Canglan.Game.Missions;

/// <summary>
/// Lessons light one control after the other. The player acts in them, so they are no scenes: a month may end in one. A lesson is
/// over as soon as something that it wants to show isn't there.
/// </summary>
static partial class Lessons
{
    static GuideManager Guide => GuideManager.Instance;

    static CharacterInfoViewUI Person => CharacterInfoViewUI.I;

    /// <summary>When nothing else goes on. Whoever has chosen to do without lessons gets none.</summary>
    public static async Task Teach(string name)
    {
        if (GameData.I.skipTeach) return;
        // GuideSystem starts a lesson from within a scene and doesn't wait for it. That lets the
        // scene end while this line waits; if the scene awaited the lesson, neither would finish.
        await Wait.Until(() => Session.I.Director.Playing == null && !AdventureReward.I.OpenSelf && !CityWindow.I.OpenSelf);
        // GuideSystem holds back its hints as long as this is set, hence the finally below: a step
        // that throws must not leave them waiting forever.
        Guide.IsTeaching = true;
        try
        {
            // An unknown name yields false and so is logged like a lesson that broke off.
            var isLearned = await (name switch
            {
                "装备" => PutOnArmour(),
                "秘籍" => LearnManual(),
                "气血" => EatWell(),
                "功法" => KnowArts(),
                "交际" => MeetPeople(),
                "江湖头衔" => ClimbLadder(),
                _ => Task.FromResult(false),
            });
            if (!isLearned) Host.Current.Log.Message($"The lesson {name} has ended early.");
        }
        finally { Guide.IsTeaching = false; }
    }

    /// Whoever comes back after a defeat wears it all already.
    static async Task<bool> PutOnArmour() =>
        (GameData.Player.equiomentData.Count == 0 || await ChangeGear())
        && await Press("副本", "点击“遭遇”,展示信息检视")
        && await Press("开始副本", "点击进入遭遇,并消耗时间\r\n进入遭遇需要消耗时间\r\n一个月拥有30天");

    /// <summary>
    /// The information window is closed last because PutOnArmour goes on with controls outside it.
    /// </summary>
    static async Task<bool> ChangeGear() =>
        await Press("人物信息", "点击头像展示人物信息")
        && await Press("装备", "点击装备信息栏,检视或更换装备")
        && await Guide.Press(() => EquipmentViewUI.I.root.Find<EquipmentUI>(), "点击装备,展示详情")
        && await Guide.Press(() => EquipmentDetial.I.funtionBtn, "点击“装”,装上此装备")
        && await Close(Person);

    /// <summary>
    /// HasLearned stands between the button and the explanations, so a player who leaves without
    /// reading the manual isn't led through what follows from it. The window is closed before the
    /// last step, whose button belongs to MainUI.
    /// </summary>
    static async Task<bool> LearnManual() =>
        await Press("人物信息", "点击头像,查看人物信息")
        && await Guide.Press(() => InventoryUI.I.Reveal(IsBodyArt), "点击“秘籍”物品")
        && await Guide.Press(() => MiJiDetial.I.useBtn, "点击“读”,学习秘籍")
        && await HasLearned()
        && await Explain("人物资质", "学习功法需要占用人物的“资质”\r\n“资质”上限决定人物功法上限")
        && await Explain("人物历练", "进一步修习功法需要使用“历练”")
        && await Press("技艺", "点击“技艺详情”,查看人物的技艺情况")
        && await Guide.Explain(() => JiYiViewUI.I.Find<JiyiUI>(), "“内修”等级影响人物的“资质”上限")
        && await Press("武功", "点击武功,查看您的“武功”详情")
        && await Guide.Explain(() => Part(WoGongListView.I, "武功"), "武功,是会在战斗中释放的主动技能")
        && await Guide.Explain(() => Part(WoGongListView.I, "炼体"), "炼体,是会被动增加角色属性的技能")
        && await Guide.Explain(() => Part(WoGongListView.I, "轻功"), "轻功,是在战前开始架势的增益技能")
        && await Close(Person)
        && await Guide.Press(() => Part(MainUI.Instance, "过 月"), "每个月的时间是有限的\r\n时间不足时需跳过本月");

    /// <summary>
    /// The dish is found by its exact id and its description by the start of its label, so changing
    /// either in the item data ends the lesson at that step.
    /// </summary>
    static async Task<bool> EatWell() =>
        await Explain("人物血量", "战斗中角色会失去气血\r\n在战斗中气血不足则会重伤失败")
        && await Press("人物信息", "点击头像进入信息界面")
        && await Explain("人物血量_人像", "此处也可查看血量")
        && await Explain("属性面板", "这里是人物的综合属性面板")
        && await Guide.Press(() => InventoryUI.I.Reveal(thing => thing is ItemByAmount { id: "菜肴_1" }), "点击“包子")
        && await Guide.Explain(() => Part(ItemDetial.I, "七品·菜肴"), "菜肴是用来回复气血的物品")
        && await Guide.Press(() => Part(ItemDetial.I, "使用"), "点击“使用”恢复气血");

    static async Task<bool> KnowArts()
    {
        // The list of arts has to be opened first, since FirstFist looks among the cards shown
        // there.
        if (!await Press("人物信息", "点击角色,查看人物信息") || !await Press("武功", "点击武功,查看武功信息")) return false;
        if (FirstFist() == null)
        {
            // Without that card there is nothing to point at, so a general text takes the place of
            // the tour and the lesson counts as ended early.
            await GuideWindow.I.Tell("功法", "每一种功法分为10个修炼等级\r\n武功需要占用角色的资质\r\n资质由技艺-内修获得\r\n废功可返还资质\r\n每个功法提供给角色的五行是不同的");
            return false;
        }
        var detail = WoGongDetial.I;
        // FirstFist is passed as a function, so the guide can look for the card itself instead of
        // getting the one found above.
        return await Guide.Press(FirstFist, "点击“功法”,查看功能详情")
            && await Guide.Explain(() => Part(detail, "资质"), "此处为此功法占用的“资质”")
            && await Guide.Explain(() => Part(detail, "五行"), "此处功法给予人物的五行")
            && await Guide.Explain(() => Part(detail, "武学"), "此处功法给予人物的武学\r\n武学决定人物的江湖地位")
            && await Guide.Explain(() => detail.Find<XiuLianProgressUI>(), "此处为当前武功的修行进度\r\n修炼到大成获得额外功能")
            && await Guide.Explain(() => Part(detail, "废功"), "“废功”可以将武功占用的资质返还")
            && await Guide.Press(() => detail.learnBtn, "“精进”消耗“历练”提升功法修行进度");
    }

    static async Task<bool> MeetPeople()
    {
        var meeting = ConverstionWindow.I;
        // The result is kept rather than returned at once, because the two messages at the end are
        // shown even when a step has failed.
        var isMet = await Press("本地人物", "点击“本地人物”,查看当前区域的人物")
            && await Guide.Explain(() => LocalCharacterWindow.I.Find<ScrollArea>(), "此处会先显示所有当前地区的人物")
            && await Guide.Press(() => LocalCharacterWindow.I.Find<CharacterUI>(), "点击\r\n查看当前人物功能界面")
            && await Guide.Explain(() => Part(meeting, "关系"), "代表与玩家的好感\r\n善意则会赠送礼物等等\r\n恶意则会找玩家寻仇")
            && await Guide.Explain(() => Part(meeting, "任务["), "用来承接此人的委托\r\n增加好感")
            && await Guide.Explain(() => Part(meeting, "交谈"), "用来与此人进行交谈\r\n增加好感")
            && await Guide.Explain(() => Part(meeting, "人物信息"), "查看当前角色的信息")
            && await Guide.Explain(() => Part(meeting, "切磋"), "与当前角色切磋武艺\r\n增加历练\r\n首次胜利时增加好感")
            && await Guide.Explain(() => Part(meeting, "人物关系"), "查看当前角色的亲友\r\n产生负好感时,亲友也会减少一定好感");
        // After a failed step the conversation window is left as it is.
        if (isMet) meeting.Close();
        await WarningWindow.Read("沿着指引任务的箭头即可到达城市");
        await WarningWindow.Read("前路凶险,建议学习更多功法,提升自身实力,结交良友,遭遇历练");
        return isMet;
    }

    static async Task<bool> ClimbLadder()
    {
        // Two controls are sought by the same word, 武学: one in the information window, one in
        // MainUI. The window is therefore opened for the first, closed for the second, and opened
        // again to reach the list of arts.
        if (!await Press("人物信息", "点击人物头像查看信息") || !await Explain("人物武学", "人物的武学决定了人物的称号")
            || !await Close(Person) || !await Explain("武学按钮", "可以在此查看人物武学")
            || !await Press("人物信息", "点击人物头像查看信息") || !await Press("武功", "点击查看武功详情")) return false;
        if (FirstFist() == null)
        {
            await WarningWindow.Read("人物武学是所有武功的武学的总和,可点击任意功法查看“武学”");
            return false;
        }
        return await Guide.Press(FirstFist, "点击少年拳查看详情")
            && await Guide.Explain(() => Part(WoGongDetial.I, "武学"), "此处为本功法提供给人物的武学");
    }

    /// The art that everybody begins with, unless it has been given up.
    static Control? FirstFist() =>
        WoGongListView.I.Subtree().OfType<GongFaUI>().FirstOrDefault(card => card.current.GetCoreName() == "少年拳");

    /// <summary>
    /// Both the kind of art and its rarity must match; a body art of another rarity isn't picked.
    /// </summary>
    static bool IsBodyArt(object thing) => thing is MiJiItem { gongFaData: LianTiData { rarity: Rarity.LiuPin } };

    /// The player may also leave it for later.
    static async Task<bool> HasLearned()
    {
        var isLearned = false;
        LearnedMijiMask.I.OnClose.Add(() => isLearned = true);
        // Closing the information window also ends the wait, otherwise a player who puts the
        // manual away would keep the lesson, and IsTeaching, going forever. The flag then tells
        // the two endings apart.
        await Wait.Until(() => isLearned || !Person.OpenSelf);
        return isLearned;
    }

    /// <summary>
    /// Returns true in every case so that it can stand in a chain of steps. It waits until the
    /// window has closed, so the next step doesn't start before that.
    /// </summary>
    static async Task<bool> Close(WindowUI window)
    {
        window.Close();
        await window.Closed();
        return true;
    }
}
