/*
 * Plays the menu and the question asked on closing the window, by keys and clicks in a running
 * world. Every test begins a life, saves it and goes on from that file, so one save exists
 * beforehand and a count of 2 means that exactly one was added. Game time passes through
 * Player.Wait, which lets a test look at the moment between a click and its effect. The private
 * Press and CanSave click without waiting for that reason.
 */
using Canglan.Game.Exploration;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Missions;
using Canglan.Game.Online;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.GameFlow;

public class MenuTests : LifeScene
{
    [Fact]
    public void NothingCanBePressedUntilTheFileIsThere()
    {
        BeginLife();
        GoOn(Save());
        Player.Press(Key.Escape);
        Picture("MenuWindow");

        // No time passes between this click and the checks below, so they see the save while it is
        // still under way.
        Press("存档");
        Assert.True(GameData.I.isSaving);
        Assert.Contains("稍候片刻", Player.Look());
        // Escape would close the menu at any other time; during a save the window must stay.
        Host.Input.PressKey(new(Key.Escape));
        Assert.True(MenuWindow.I.IsActive);
        Picture("MenuWindow-saving");
        Player.Wait(0.6);
        Assert.Equal(2, SaveSlots.Saves(Folder).Count);
        Assert.DoesNotContain("稍候片刻", Player.Look());

        Press("存档并返回标题");
        Player.Wait(1);
        Assert.Equal(Game.GameFlow.Game.Title, Host.Scenes.Active);
        // One file from the start, one from the first button and one from the button that returns
        // to the title.
        Assert.Equal(3, SaveSlots.Saves(Folder).Count);
    }

    [Fact]
    public void WhoCantBeSavedStaysInTheWorld()
    {
        BeginLife();
        GoOn(Save());
        // A file now bears the folder's name, so the folder can't be created again and the save
        // must fail.
        Directory.Delete(Folder, recursive: true);
        File.WriteAllText(Folder, "Now there can be no folder.");
        Player.Press(Key.Escape);
        Press("存档并返回标题");
        Player.Wait(1);
        Picture("save-refused");
        Assert.Contains($"位置：{Folder}", Player.Look());

        // Enter puts away the message and Escape the menu. The history opening on H then proves
        // that the player is still in the world and that keys reach it again.
        Player.Press(Key.Enter);
        Player.Press(Key.Escape);
        Player.Wait(0.2);
        Player.Press(Key.H);
        Assert.Contains("江湖史册", Player.Look());
    }

    [Fact]
    public void AnUnreadableStatisticCostsNoSave()
    {
        // Written before the life begins, so that the statistics are already unreadable when they
        // are first needed.
        File.WriteAllText(Path.Combine(Host.Options.DataFolder, "general.sav"), "no records");
        BeginLife();
        GoOn(Save());
        Player.Press(Key.Escape);
        Press("存档");
        Player.Wait(1);

        Picture("MenuWindow-begun-anew");
        Assert.Contains("生平统计无法读取，从头记起。", Player.Look());
        Assert.Equal(2, SaveSlots.Saves(Folder).Count);
    }

    [Fact]
    public void WhoClosesTheWindowCanSaveFirst()
    {
        BeginLife();
        GoOn(Save());
        // Closing twice must not lay two questions over each other: a single Escape has to be
        // enough to get rid of it.
        Host.Closing();
        Host.Closing();
        Player.Wait(0.1);
        Picture("LeavingQuestion");
        Player.Press(Key.Space);
        Player.Press(Key.Escape);
        Player.Press(Key.Escape);       // a doubled press answers nothing below
        // Month 28 is the one BeginLife sets, so Space has passed no month beneath the question.
        // The clock runs again, and the second Escape has not opened the menu.
        Assert.Equal((false, 28, false, false), (Host.IsQuitting, GameData.I.roundCount, Host.Clock.IsStopped, MenuWindow.I.OpenSelf));

        Host.Closing();
        Player.Wait(0.1);
        Player.Click("存档后离去");
        Player.Wait(0.1);
        Assert.Equal((true, 2), (Host.IsQuitting, SaveSlots.Saves(Folder).Count));
    }

    [Theory]
    [InlineData("留下")]
    [InlineData("确认")]
    public async Task ALessonWaitsForAnAnswer(string answer)
    {
        BeginLife();
        GoOn(Save());
        var month = Host.Root.Subtree().OfType<PushButton>().Single(button => button.Text == "过 月");
        var lesson = GuideManager.Instance.Press(() => month, "时间不足时需跳过本月");
        Player.Wait(2);
        // Either a question or a warning comes in between. Answering it must not count as the
        // press that the lesson waits for.
        if (answer == "留下") Host.Closing();
        else NetWorkPlyaerMgr.I.ShowWarning("网络连接已恢复");
        Player.Wait(3);
        Player.Click(answer);
        Player.Wait(0.5);
        Assert.False(lesson.IsCompleted);
        // This does what the lesson asks for, by key instead of by the button it points to.
        Player.Press(MainUI.MonthKey);
        Player.Wait(1);
        Assert.True(await lesson);
    }

    [Fact]
    public void TheQuestionLiesAboveEverythingAndGoesWithItsLife()
    {
        BeginLife();
        GoOn(Save());
        var account = NetWorkPlyaerMgr.I;
        // Login, warning, waiting mask and loading window are piled up first; the click on 留下 only
        // succeeds if the question lies above them all.
        account.ShowLogin();
        account.ShowWarning("请填写密码");
        account.waitingMask.Show("登录中");
        LoadingWindow.I.OnLoad();
        Player.Wait(0.5);
        Host.Closing();
        Player.Wait(0.1);
        Player.Click("留下");
        Assert.False(Host.Clock.IsStopped);

        Host.Closing();
        // The life ends with the question still open. If the question stayed, the clock would
        // remain stopped on the title screen.
        DataManager.I.BackToMenu();
        Player.Wait(0.5);
        Assert.Equal((false, false), (Host.Clock.IsStopped, Player.Look().Contains("就此离去")));
    }

    [Fact]
    public void InTheMiddleOfAStoryOneCanOnlyLeave()
    {
        BeginLife();
        GoOn(Save());
        // With interaction true the line belongs to a story that waits for the player, and a save
        // in the middle of it is not offered.
        TalkMgr.I.Show(GameData.Player, "且慢。", isLeft: true, interaction: true);
        Player.Wait(1);
        Host.Closing();
        Player.Wait(0.1);
        Picture("LeavingQuestion-story");
        Assert.DoesNotContain("存档后离去", Player.Look());

        Player.Click("直接离去");
        Assert.True(Host.IsQuitting);
    }

    [Fact]
    public void APassingLineIsSoonNoLongerInTheWay()
    {
        BeginLife();
        GoOn(Save());
        TalkMgr.I.Show(GameData.Player, "承让。", isLeft: true, interaction: false);
        // A line without interaction goes by itself; after three seconds it no longer stands in
        // the way of saving.
        Player.Wait(3);
        Host.Closing();
        Player.Wait(0.1);
        Player.Click("存档后离去");
        Player.Wait(0.1);
        Assert.Equal((true, 2), (Host.IsQuitting, SaveSlots.Saves(Folder).Count));
    }

    /// What was won there would be saved, and the place be there once more.
    [Fact]
    public void AWonPlaceIsSavedOnlyWithItsEnd()
    {
        BeginLife();
        GoOn(Save());
        var isOver = false;
        // The callback marks the end of the place. Until it has run, no step of the reward may
        // offer a save: not the opening, not the choice of a card, not the click on 离开.
        AdventureReward.I.Show(new() { streath = 20 }, 0, 0, () => isOver = true);
        Assert.False(CanSave());
        Player.Wait(0.5);
        Assert.False(CanSave());
        Player.Click("第1张");
        Player.Wait(1);
        Assert.False(CanSave());
        AdventureReward.I.Subtree().OfType<Stage.Controls.PushButton>().Single(button => button.Label == "离开").Click();
        // The click alone ends nothing yet. The callback comes with the next bit of time, and
        // saving becomes possible together with it.
        Assert.Equal((false, false), (isOver, CanSave()));
        Player.Wait(0.1);
        Assert.Equal((true, true), (isOver, CanSave()));
    }

    /// <summary>Whether somebody who closes the window at this very moment is offered a save.</summary>
    bool CanSave()
    {
        Host.Closing();
        var canSave = Player.Look().Contains("存档后离去");
        // Answers the question again, so that asking leaves nothing behind and the next call finds
        // the same situation. Only an active button counts, as hidden ones may bear the same
        // label.
        Host.Root.Subtree().OfType<Stage.Controls.PushButton>().Single(button => button is { IsActive: true, Label: "留下" }).Click();
        return canSave;
    }

    /// <summary>Clicks without waiting for what follows.</summary>
    static void Press(string button) =>
        MenuWindow.I.Subtree().OfType<Stage.Controls.PushButton>().Single(other => other.Label == button).Click();
}
