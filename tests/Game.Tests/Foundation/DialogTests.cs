/*
 * Plays modal windows the way a player meets them: a window is put on the stage, given messages or
 * questions with callbacks, and answered by clicked words or pressed keys. The callbacks append to
 * the shared list, so its contents and order show which answers counted. The waits are part of
 * each scenario, because texts need a moment to appear and an answer given too soon after another
 * is refused. Several tests therefore vary the pause, or answer twice in one place, to pin down
 * when the next message may be answered.
 */
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Play;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;
using SkiaSharp;

namespace Canglan.Game.Tests.Foundation;

public class DialogTests : WindowTest
{
    /// <summary>
    /// xUnit builds a new instance for each test case, so the list starts empty and holds only what
    /// that case's callbacks added.
    /// </summary>
    readonly List<string> told = [];

    [Fact]
    public void TheWarningBoxShowsEveryMessageInTurnWithItsOwnAnswers()
    {
        var box = Put<WarningWindow>();
        // The first answer shows a further message while the second is still waiting. Messages are
        // taken in the order they were shown, so this late one comes third, after 第二句.
        box.Show("提示", "第一句", () => { told.Add("一"); box.Show("提示", "后来的一句"); });
        box.Show("事件", "第二句", () => told.Add("进城"), "进城", () => told.Add("绕开"), "绕开");
        Assert.DoesNotContain("第一句", Player.Look());   // invisible until its texts have settled
        Player.Wait(0.2);
        Picture("WarningWindow");

        Player.Click("确认");
        Player.Wait(0.2);
        Assert.Contains("第二句", Player.Look());
        // With the 0.2 before it, this puts 1.2 seconds between the two answers, long enough for
        // the second one to count.
        Player.Wait(1);
        Player.Click("绕开");
        Player.Wait(0.2);
        Assert.Contains("后来的一句", Player.Look());
        Assert.DoesNotContain("绕开", Player.Look());
        // The last message has no callback, so closing it with Escape leaves the list at two
        // entries.
        Player.Press(Key.Escape);
        Player.Wait(0.2);

        Assert.False(box.OpenSelf);
        Assert.Equal(["一", "绕开"], told);
    }

    [Fact]
    public void AClosedSheetIsSeenForAMomentAndNothingMore()
    {
        var below = 0;
        // Large enough to lie beneath the window's sheet, so a click on its middle tells whether
        // the closed sheet still takes input.
        var button = new PushButton("在下面") { Width = 1900, Height = 1000 };
        button.Clicked += () => below++;
        Host.Scenes.Add(button);
        var box = Put<WarningWindow>();
        // The pixel before the box has appeared; later samples are compared with it to tell
        // whether the sheet is painted.
        var bare = Ink();
        box.Show("提示", "第一句", () => told.Add("一"));
        Player.Wait(0.5);
        Assert.NotEqual(bare, Ink());

        box.Close();
        // One frame after Close the two states differ: the box is already inactive and lets clicks
        // through, yet its sheet is still drawn while it fades.
        Host.Frame();
        Assert.False(box.IsActive);
        Assert.NotEqual(bare, Ink());
        Player.Click("在下面");
        Assert.Equal(1, below);

        Player.Wait(0.5);
        // The click left the pointer resting on the large button. It is moved away so that the
        // button can return to the look it had when the first sample was taken.
        Host.Input.Move(default);
        Player.Wait(0.5);
        Assert.Equal(bare, Ink());

        // The colour between the words and the edge of the sheet.
        SKColor Ink()
        {
            using var picture = Player.Draw();
            using var pixels = picture.PeekPixels();
            return pixels.GetPixelColor(picture.Width / 2, picture.Height / 2 - 60);
        }
    }

    [Fact]
    public void TwoQuickClicksOnOneAnswerCountOnceAndSpareTheNextMessage()
    {
        var box = Put<WarningWindow>();
        box.Show("提示", "第一句", () => told.Add("一"));
        box.Show("提示", "第二句", () => told.Add("二"));
        Player.Wait(0.2);

        // The button is fetched once and clicked twice with no time between, so the second click
        // reaches the same control after the first has already answered. Were it counted, 二 would
        // be in the list as well.
        var confirm = box.Find<Stage.Controls.PushButton>(evenHidden: false)!;
        confirm.Click();
        confirm.Click();
        Player.Wait(0.5);

        Assert.Equal(["一"], told);
        Assert.Contains("第二句", Player.Look());
    }

    [Fact]
    public void ADoubleClickAnswersOnlyTheFirstOfWhatComesInOnePlace()
    {
        // Each window is closed and given a second to rest before the next is tried, so an earlier
        // answer can't make a later one come too soon.
        var (box, dialog, popup) = (Put<WarningWindow>(), Put<FuntionWindows>(), Put<SelectFuntionWindow>());
        box.Show("提示", "第一句", () => told.Add("一"));
        box.Show("提示", "第二句", () => told.Add("二"));
        DoubleClick("确认");
        Assert.Equal(["一"], told);
        box.Close();
        Player.Wait(1);

        // The answer opens the same window again, which puts a new button under the resting
        // pointer. If the second click counted, 再问 would be the last entry instead of 先问.
        dialog.Show("先问", "", () =>
        {
            told.Add("先问");
            dialog.Show("再问", "", () => told.Add("再问"));
        });
        DoubleClick("确定");
        Assert.Equal("先问", told[^1]);
        dialog.Close();
        Player.Wait(1);

        popup.Show("先选", "", new FuntionData("走", () =>
        {
            told.Add("先选");
            popup.Show("再选", "", new FuntionData("留", () => told.Add("再选")));
        }));
        DoubleClick("走");
        Assert.Equal("先选", told[^1]);
        popup.Close();
        Player.Wait(1);

        // With a single option, Space is enough to choose it.
        popup.Show("只有一条路", "", new FuntionData("走", () => told.Add("走了")));
        Player.Wait(0.5);
        Player.Press(Key.Space);
        Assert.Equal("走了", told[^1]);
        popup.Close();

        var rewards = Put<RewardPanel>();
        // Neither flow is awaited, so both are pending at once. The double click may close only
        // the first reward, which leaves 再得 on view.
        _ = Session.I.Flows.Start(() => rewards.Tell("先得", []));
        _ = Session.I.Flows.Start(() => rewards.Tell("再得", []));
        DoubleClick("关闭");
        Assert.Contains("再得", Player.Look());

        // The second click goes to the pointer's position and not to a word, so it hits whatever
        // has come to stand there 0.1 seconds later.
        void DoubleClick(string word)
        {
            Player.Wait(0.5);
            Player.Click(word);
            Player.Wait(0.1);
            Player.ClickAt(Host.Input.Position);
        }
    }

    /// <summary>
    /// The pause is the time in seconds between the answer to the first question and the key
    /// pressed for the second. At 0.6 the key is ignored and at 1.1 it counts, so the limit has to
    /// stay between the two.
    /// </summary>
    [Theory]
    [InlineData(0.6, false)]    // a slow double click
    [InlineData(1.1, true)]
    public void ASecondQuestionIsReadBeforeItIsAnswered(double pause, bool counts)
    {
        var (box, dialog, popup) = (Put<WarningWindow>(), Put<FuntionWindows>(), Put<SelectFuntionWindow>());
        // The second question opens in another window than the first, so the waiting time has to
        // hold across windows and not just within one.
        dialog.Show("先问", "", () => box.Show("提示", "再问", () => told.Add("再问"), "确认", null, "取消"));
        Player.Wait(0.2);
        Player.Press(Key.Enter);
        Player.Wait(pause);
        if (!counts) Picture("second-question");
        Player.Press(Key.Enter);
        Assert.Equal(counts, told.Contains("再问"));

        // After the short pause the box still holds its unanswered question, so it is closed by
        // hand before the second half begins.
        Player.Wait(1);
        box.Close();
        Player.Wait(1);
        // Now the other way round, from the box to a popup with two options, where the key 1 picks
        // the first.
        box.Show("提示", "先告诉", () => popup.Show("再选", "", new FuntionData("走", () => told.Add("走")), new FuntionData("留", null)));
        Player.Wait(0.2);
        Player.Press(Key.Enter);
        Player.Wait(pause);
        Player.Press(Key.D1);
        Assert.Equal(counts, told.Contains("走"));
    }

    [Fact]
    public void AQuestionWithFarTooMuchTextStillHasItsButtonsInReach()
    {
        var box = Put<WarningWindow>();
        // Ninety times eleven characters make 990, more than the sheet can show at once.
        box.Show("提示", string.Concat(Enumerable.Repeat("江湖路远，话也说得长。", 90)), () => told.Add("好"));
        Player.Wait(0.2);
        Picture("WarningWindow-long");

        Player.Click("确认");

        Assert.Equal(["好"], told);
    }

    [Fact]
    public void ASecondQuestionTakesThePlaceOfTheFirst()
    {
        var box = Put<FuntionWindows>();
        box.Show("与此人交谈", "需要花费3天时间", () => told.Add("交谈"));
        Player.Wait(0.2);
        Picture("FuntionWindows");
        // This window keeps no queue: showing again while a question is open drops the first one
        // without running its callback. Escape then runs the second callback of the new question.
        box.Show("确定要逃跑吗", "请三思而后行!", () => told.Add("逃跑"), () => told.Add("留下"));

        Player.Press(Key.Escape);

        Assert.Equal(["留下"], told);
        Assert.False(box.OpenSelf);
    }

    [Fact]
    public void AnAwaitedQuestionIsAnsweredHoweverItsWindowCloses()
    {
        var box = Put<FuntionWindows>();
        // 二 replaces 一, whose wait ends with False; Enter answers 二 with True; closing the window
        // ends 三 with False. No replaced or closed question may leave its flow waiting forever.
        Ask("一");
        Ask("二");
        Player.Wait(0.2);
        Player.Press(Key.Enter);
        Ask("三");
        Player.Wait(0.2);
        box.Close();
        Player.Wait(0.2);

        Assert.Equal(["一 False", "二 True", "三 False"], told);

        // The flow adds its entry only after the answer has come, so the list shows the order in
        // which questions ended.
        void Ask(string question) => Session.I.Flows.Start(async () => told.Add($"{question} {await FuntionWindows.Ask(question, "")}"));
    }

    [Fact]
    public void AChoiceHidesThePopupAndRunsOnlyItsOwnAction()
    {
        var popup = Put<SelectFuntionWindow>();
        // Never answered, only replaced by the next Show, so its action must not run.
        popup.Show("旧的", "旧的", new FuntionData("旧的", () => told.Add("旧的")));
        popup.ExitButtonVisible = false;
        popup.Show("名捕缉拿", "你的通缉为12，你打算怎么做？", new FuntionData("缴纳罚款", () => told.Add("罚款")),
            new FuntionData("据理辩解(口才成功率46%)", () => told.Add("辩解")), new FuntionData("与名捕战斗", null));
        Player.Wait(0.2);
        Picture("SelectFuntionWindow-options");
        Player.Press(Key.Escape);
        Assert.True(popup.IsActive);   // there is no way out of this one

        // Number keys count from one, so this picks the second of the three options.
        Player.Press(Key.D2);

        Assert.False(popup.IsActive);
        Assert.Equal(["辩解"], told);
        popup.ExitButtonVisible = true;
        popup.Show("再来", "再来", new FuntionData("好", null));
        Player.Wait(0.1);
        Player.Click("关闭");
        Assert.False(popup.OpenSelf);
    }

    [Fact]
    public void CardsHandTheirThingToTheCaller()
    {
        var popup = Put<SelectFuntionWindow>();
        // Two of the cards have no thing behind them, only a type, and are then named as unknown,
        // as in 未知秘籍.
        ViewData[] things = [Things.Stack("菜肴_1", 3), new(null, "秘籍"), new(null, "武功")];
        popup.ShowWithViewUI("提示", "石台上并列摆着三样东西，你决定择其一带走。", things, ["带走", ""], thing => told.Add(thing.type), appendCloseButton: true);
        Player.Wait(0.2);
        Picture("SelectFuntionWindow-cards");
        Assert.Contains("未知秘籍", Player.Look());
        // Splitting yields one piece more than there are matches, hence the minus one. Three cards
        // read 带走 although only the first has that label given: the second label is empty and the
        // third is missing.
        Assert.Equal(3, Player.Look().Split("[带走]").Length - 1);

        Assert.Throws<PlayException>(() => Player.Click("带走"));   // three are called so
        // The index counts from zero, so this is the button of the third card, 武功.
        popup.Subtree().OfType<Stage.Controls.PushButton>().ElementAt(2).Click();

        Assert.Equal(["武功"], told);
    }
}
