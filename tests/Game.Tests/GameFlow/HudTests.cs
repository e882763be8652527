/*
 * Plays the map's display as a player would, by clicks and keys, and checks what is shown and what
 * a month or a day is spent on. Most tests start from HudScene's round 30, so a roundCount of 31
 * means that exactly one month was ended. Player.Wait lets time pass between inputs, and its
 * length matters: input that follows too soon after a change of windows or months is meant to be
 * ignored. Many tests therefore pair a hasty input that must do nothing with a later one that must
 * work.
 */
using Canglan.Game.Characters;
using Canglan.Game.Exploration;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Items;
using Canglan.Game.Missions;
using Canglan.Game.Online;
using Canglan.Game.World;
using Canglan.Play;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;
using SkiaSharp;

namespace Canglan.Game.Tests.GameFlow;

public class HudTests : HudScene
{
    /// <summary>
    /// From HudScene's cell (32, 23) the target lies 6 + 2 = 8 cells away, the 8里 looked for below.
    /// The object is static, so a change made to it in one test would reach the others.
    /// </summary>
    static readonly CarrireMissionData letter =
        new() { missionName = "寒江信使", sncCode = "letter", targetLoc = new(38, 25), exsitTime = 3 };

    [Fact]
    public void ItShowsWhatTheRulesHaveChanged()
    {
        Assert.Contains("暂无", Player.Look());
        Assert.DoesNotContain("通缉", Player.Look());

        var player = Life.playerCharacter;
        // An injured part is listed with its rate, 0.3 as 30%, while one at 0 is left out.
        // Fractions are cut off in the display: 7.9 days read 7, and 12.7 reads 12.
        player.shangBingRate[BodyPart.ZuoTui] = 0.3f;
        player.shangBingRate[BodyPart.Fei] = 0;
        (player.lastWuXue, Life.currentRoundLeft) = (150, 7.9f);
        player.AddItem("残卷_1", 99_900);
        Life.characterEvent.badFrame = 12.7f;
        Life.currentMissions.Add(letter);
        Life.CurrentFollowMission = letter;
        Player.Wait(5);

        var look = Player.Look();
        foreach (var words in new[] { "通缉 / 12", "左腿", "30%", "武学 150/", "余  7  天", "寒江信使  8里" }) Assert.Contains(words, look);
        Assert.DoesNotContain("肺", look);
        Picture("MainUI-night");
    }

    [Fact]
    public void ClosingAWindowTwiceCostsNoMonth()
    {
        HelpMgr.I.Open();
        Player.Wait(1);
        HelpMgr.I.Close();
        Player.Wait(0.1);
        // A tenth of a second after the window closed, this click must be lost; the same click a
        // second later ends the month.
        Player.Click("过 月");
        Assert.Equal(30, Life.roundCount);

        Player.Wait(1);
        Player.Click("过 月");
        Assert.Equal(31, Life.roundCount);
    }

    [Fact]
    public void ADoubledClickThatClosesTheChatDoesNotReachTheMap()
    {
        NetChatWindow.I.Open();
        Player.Wait(0.5);
        // Measured while the window is open, because the second click has to land on the same spot
        // after the first has closed it. If it reached the map, a cell would be chosen and 启 程
        // would appear.
        var exit = NetChatWindow.I.Find<CloseButton>()!.ScreenBounds();
        Player.ClickAt(new(exit.MidX, exit.MidY));
        Player.Wait(0.1);
        Player.ClickAt(new(exit.MidX, exit.MidY));
        Player.Wait(0.3);
        Assert.False(NetChatWindow.I.IsActive);
        Assert.DoesNotContain("启 程", Player.Look());
    }

    [Fact]
    public void AMonthCanEndWhileAWayIsChosen()
    {
        // Three days are too few for the eight cells, so the panel announces a month's end on the
        // way. Passing the month by hand keeps the chosen way and removes that notice.
        Life.currentRoundLeft = 3;
        Player.ClickCell(38, 25);
        Player.Wait(1);
        Assert.Contains("途中过月", Player.Look());

        Player.Click("过 月");
        Player.Wait(2);
        Assert.Equal(31, Life.roundCount);
        Assert.Contains("启 程", Player.Look());
        Assert.DoesNotContain("途中过月", Player.Look());
    }

    [Fact]
    public void AfterTheWarningAboutTheBagTheMonthLeadsOn()
    {
        Player.ClickCell(38, 25);
        // With no day left, setting out must wait for the next month, and the overloaded bag
        // brings its warning first. Space merely dismisses the warning; the wish to travel has to
        // survive until the month is ended.
        Life.currentRoundLeft = 0;
        Life.playerCharacter.AddItem("残卷_1", 99_900);
        Player.Press(Key.Enter);
        Player.Wait(1);
        Assert.Contains("背包重量超限", Player.Look());
        Player.Press(Key.Space);
        Player.Wait(1);

        Player.Click("过 月");
        Player.Wait(8);
        Assert.Equal((31, new Loc(38, 25)), (Life.roundCount, Life.currentPos));
    }

    [Fact]
    public void WordsForALockedChatAreNoWishesForTheMap()
    {
        Player.ClickCell(38, 25);
        NetChatWindow.I.Open();
        Player.Wait(1);
        // The chat stays open through the whole test. Here the keys neither end the month nor
        // start the chosen walk, yet a question asked over the chat still takes its key, and the
        // month's button still works by click.
        foreach (var key in new[] { MainUI.MonthKey, Key.Space, Key.Enter }) Player.Press(key);
        Assert.Equal((30, false), (Life.roundCount, PlayerControl.Instance.isMoving));

        PlayerControl.Instance.RequestMoveAfterNewRound(new(38, 25));
        Player.Wait(0.5);
        Player.Press(MainUI.MonthKey);      // a question keeps its key
        Assert.Equal(31, Life.roundCount);

        Player.Wait(8);
        Player.Click("过 月");
        Assert.Equal(32, Life.roundCount);
    }

    [Theory]
    [InlineData("采集")]
    [InlineData("过 月")]
    [InlineData("过月")]      // where it becomes 采集
    public void ASlowDoubleClickSpendsNoDayThatTheFirstDidNotMean(string deed)
    {
        if (deed == "过月")
        {
            // Gathering costs 5 days, so with 3 left the gather window offers 过月 instead. After
            // that click the month is new and the same spot reads 采集, which the second click must
            // not trigger.
            Life.currentRoundLeft = 3;
            GatherWindow.I.Show(PlayerManager.Instance.currentCell);
            Player.Wait(0.5);
        }
        var button = Host.Root.Subtree().OfType<Clickable>().Single(button => button.Label == deed).ScreenBounds();
        Player.ClickAt(new(button.MidX, button.MidY));
        Player.Wait(0.6);
        // Taken after the first click, which may spend what it likes; the comparison concerns the
        // second one alone.
        var before = (Life.roundCount, Life.currentRoundLeft);
        Player.ClickAt(new(button.MidX, button.MidY));
        Player.Wait(2);
        Assert.Equal(before, (Life.roundCount, Life.currentRoundLeft));
    }

    [Fact]
    public void NoOtherKeyEndsAMonth()
    {
        CityGenerate.Generate();
        Life.worldData.AddAdventure(new AdventureData { currentPos = Life.currentPos, roundLeft = 3 });
        Key[] others = [.. Enum.GetValues<Key>().Where(key => key is not (MainUI.MonthKey or Key.Escape))];
        foreach (var open in new Action[]
        {
            () => { },
            () => TalkMgr.I.Show(Life.playerCharacter, "路还长", isLeft: true, interaction: true),
            () => TalkMgr.I.Show(Life.playerCharacter, "路还长", isLeft: true, interaction: false),
            () => GatherWindow.I.Show(PlayerManager.Instance.currentCell),
            () => InteractionViewUI.I.Show(Life.worldData.allAdventures[0]),
            () => PlayerControl.Instance.RequestMoveAfterNewRound(new(38, 25)),
        })
        {
            // Set again for each opener, as earlier keys may have spent days. Three days are too
            // few to gather, so the gather window stands ready to pass the month, which makes an
            // unwanted key most likely to show.
            Life.currentRoundLeft = 3;
            open();
            Player.Wait(0.5);
            foreach (var key in others)
            {
                // The second press reaches whatever the first one opened or selected.
                Player.Press(key);
                Player.Press(key);
            }
            Assert.Equal(30, Life.roundCount);
            Player.BackToTheMap();
        }
    }

    [Fact]
    public void ALessonAboutTheMonthWantsItsOwnKey()
    {
        var month = Host.Root.Subtree().OfType<PushButton>().Single(button => button.Text == "过 月");
        // The lesson takes a function that finds its button. Space and Enter must neither complete
        // it nor end the month; the month key does both at once.
        var lesson = GuideManager.Instance.Press(() => month, "时间不足时需跳过本月");
        Player.Wait(2);
        Picture("lesson-month");
        Player.Press(Key.Space);
        Player.Press(Key.Enter);
        Player.Wait(1);
        Assert.Equal((30, false), (Life.roundCount, lesson.IsCompleted));

        Player.Press(MainUI.MonthKey);
        Player.Wait(1);
        Assert.Equal((31, true), (Life.roundCount, lesson.IsCompleted));
    }

    [Fact]
    public void WhileSomebodySpeaksOnlyTheMonthWaits()
    {
        TalkMgr.I.Show(Life.playerCharacter, "今日天气不错", isLeft: false, interaction: false);
        Player.Wait(0.2);
        Player.Press(MainUI.MonthKey);
        var month = Host.Root.Subtree().OfType<PushButton>().Single(button => button.Text == "过 月").ScreenBounds();
        Player.ClickAt(new(month.MidX, month.MidY));
        Assert.Equal(30, Life.roundCount);
        Assert.True(TalkMgr.I.IsActive);

        // Speech holds back the month, by key and by button, but not a walk. By the end of the
        // walk the speech is gone, and the month key works again.
        Player.ClickCell(34, 23);
        Player.Press(Key.Enter);
        Assert.True(PlayerControl.Instance.isMoving);
        Player.Wait(5);
        Assert.False(TalkMgr.I.IsActive);
        Player.Press(MainUI.MonthKey);
        Assert.Equal(31, Life.roundCount);
    }

    [Fact]
    public void ADoubledPressEndsOneMonthAndSpendsNoDayOfTheNext()
    {
        Player.Press(MainUI.MonthKey);
        Player.Press(MainUI.MonthKey);
        Player.Wait(0.3);
        Player.Press(MainUI.MonthKey);
        Assert.Equal(31, Life.roundCount);

        Player.Wait(1);
        Life.currentRoundLeft = 3;
        GatherWindow.I.Show(PlayerManager.Instance.currentCell);
        Player.Wait(0.5);
        Player.Press(MainUI.MonthKey);
        Player.Press(MainUI.MonthKey);
        Player.Wait(1);
        // The 3 days left are carried over into the new month: 3 + 30 = 33. Had the second press
        // gathered, 5 days fewer would remain.
        Assert.Equal((32, 33f), (Life.roundCount, Life.currentRoundLeft));
    }

    [Fact]
    public void ADoubledKeyDoesNothingInTheWindowBelow()
    {
        GatherWindow.I.Show(PlayerManager.Instance.currentCell);
        Player.Wait(0.5);
        // Repeats the key frame by frame until the reward appears, so presses keep arriving after
        // the one that gathers. The count of 17 further down, 22 less 5, proves that a single
        // gathering was paid for.
        while (!RewardPanel.I.IsActive)
        {
            Host.Input.PressKey(new(Key.Space));    // gathers, and then does nothing until something new is seen
            Host.Frame();
        }
        Player.Wait(2);
        Player.Press(Key.Space);    // takes what was found
        Player.Press(Key.Space);
        Player.Wait(1);
        Assert.Equal(17f, PlayerManager.Instance.RoundLefe);

        // After the pause the key counts again and gathers a second time, from 17 down to 12.
        Player.Press(Key.Space);
        Assert.Equal(12f, PlayerManager.Instance.RoundLefe);
    }

    [Fact]
    public void AWalkWaitsInTheTownThatItReachesAtTheMonthsEnd()
    {
        CityGenerate.Generate();
        // The gate lies 3 cells from the start and the goal 4 cells beyond it, so the 3 days run
        // out exactly in the town. The walk pauses there with the town's window open and goes on
        // once Escape closes it.
        Loc gate = new(30, 23), beyond = new(34, 23);
        StandOn(new(27, 23));
        Life.currentRoundLeft = 3;
        Player.ClickCell(beyond.x, beyond.y);
        Player.Press(Key.Space);
        Player.Wait(8);
        Assert.Equal((31, gate, true), (Life.roundCount, Life.currentPos, CityWindow.I.IsActive));

        Player.Press(Key.Escape);
        Player.Wait(5);
        Assert.Equal(beyond, Life.currentPos);
    }

    [Fact]
    public void NothingCanBeDoneInPassing()
    {
        Player.ClickCell(38, 25);
        Player.Press(Key.Enter);
        // These number keys come while the walk is under way and must open nothing over the map;
        // the walk then ends at its goal undisturbed.
        Player.Press(Key.D2);
        Player.Press(Key.D3);
        Assert.False(WindowUI.IsMapCovered);
        Player.Wait(5);
        Assert.Equal(new(38, 25), Life.currentPos);
    }

    [Fact]
    public void AtNightTheFirstWindowInSightLiesOnADarkVeil()
    {
        Life.currentRoundLeft = 3;
        Player.Wait(3);
        SelectFuntionWindow.I.Show("", "", new FuntionData("好", null));
        Player.Wait(0.2);
        // Chooses the one option offered, yet the window stays in currentOpenWindow. The warning
        // told later must still get the night's veil, although it isn't the first entry there.
        Player.Press(Key.D1);
        TalkMgr.I.Show(Life.playerCharacter, "夜深了", isLeft: true, interaction: false);
        WarningWindow.Tell("一");
        Player.Wait(0.2);

        Assert.Contains(SelectFuntionWindow.I, WindowUI.currentOpenWindow);     // chosen from, but never closed
        Assert.True(WarningWindow.I.Find<Veil>()!.IsNight);
    }

    [Fact]
    public void OnlyWhatTheCellAllowsIsOffered()
    {
        Put<LocalCharacterWindow>();
        Player.Wait(0.1);
        Assert.Equal(["入城", "采集", "制作", "祈愿"], Offered());  // a town stands one cell to the left

        // Each of these adds to the display: people bring 本地人物, the encounter brings 遭遇, and three
        // gatherings make the cell read 3/5. The order of the buttons is checked too.
        PlayerManager.Instance.currentCellCharacter = [new(), new(), new()];
        Life.worldData.locGatherTime[Life.currentPos] = 3;
        Life.worldData.AddAdventure(new AdventureData { currentPos = Life.currentPos, roundLeft = 3 });
        Player.Wait(1);
        Assert.Equal(["本地人物", "入城", "采集", "制作", "祈愿", "遭遇"], Offered());
        Assert.Contains("空地 3/5", Player.Look());
        Picture("MainUI");

        StandOn(new(38, 25));
        PlayerManager.Instance.currentCellCharacter = [];
        Player.Wait(0.1);
        Assert.Equal(["采集", "制作"], Offered());

        string[] Offered() => [.. Host.Root.Subtree().OfType<Deed>().Where(deed => deed.IsActive).Select(deed => deed.Label)];
    }

    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1280, 720)]
    [InlineData(2560, 1080)]
    public void EverythingKeepsItsPlaceInAnyWindow(int width, int height)
    {
        Life.currentMissions.Add(letter);
        Life.CurrentFollowMission = letter;
        Life.characterEvent.badFrame = 5;
        // Keeps the right tenth of the screen free, which is why the rectangle below is 0.9 of the
        // width.
        Life.screenRightPercent = 0.1f;
        Host.Screen.Resize(width, height);
        Player.Wait(1);
        Picture($"MainUI-{width}x{height}");

        var screen = SKRect.Create(Host.Screen.Width * 0.9f, Host.Screen.Height);
        Control[] buttons =
            [.. Host.Root.Subtree().OfType<Clickable>().Where(button => button is { IsActive: true, TakesPointer: true })];
        // Guards the checks that follow, which would pass trivially on an empty list.
        Assert.True(buttons.Length > 6);
        Assert.All(buttons, button => Assert.True(screen.Contains(button.ScreenBounds()), button.Label));
        // No two buttons may overlap, unless one is part of the other in the tree of controls.
        Assert.All(buttons, button => Assert.DoesNotContain(buttons, other =>
            other != button && !button.Subtree().Contains(other) && !other.Subtree().Contains(button)
            && other.ScreenBounds().IntersectsWith(button.ScreenBounds())));
    }

    [Theory]
    [InlineData("史册", Key.H, "江湖史册")]
    [InlineData("帮助", Key.F1, "江湖指南")]
    [InlineData("菜单", Key.Escape, "存档并返回标题")]
    public void WindowsOpenByClickAndByKey(string button, Key key, string words)
    {
        // Both ways must open the window and Escape must close it, even for 菜单, where Escape is
        // also the opening key. The waits keep one step's input from being ignored as too close to
        // the last.
        foreach (var open in new Action[] { () => Player.Click(button), () => Player.Press(key) })
        {
            open();
            Assert.Contains(words, Player.Look());
            Player.Wait(0.3);
            Player.Press(Key.Escape);
            Assert.DoesNotContain(words, Player.Look());
            Player.Wait(0.3);
        }
    }

    [Fact]
    public void TheWayToTheGoalCanBeLookedAtAndTaken()
    {
        Life.currentMissions.Add(letter);
        Life.CurrentFollowMission = letter;
        Player.Wait(0.5);
        Player.Press(Key.T);
        Player.Wait(1);
        Assert.Equal(CurrentCamMode.Drag, CameraControl.Instance.currentCamMode);
        Picture("MainUI-route");

        // The 22 days left suffice for the 8 cells, so Space sets out at once from the view of the
        // route and no month is spent.
        Player.Press(Key.Space);

        Assert.Equal(30, Life.roundCount);
        Assert.True(PlayerControl.Instance.isMoving);
        Player.Press(MainUI.MonthKey);      // a walk doesn't end the month
        Assert.Equal(30, Life.roundCount);
    }
}
