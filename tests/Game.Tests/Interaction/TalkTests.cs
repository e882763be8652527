/*
 * Checks how TalkMgr shows spoken lines: those that wait for the player, passing remarks that
 * leave by themselves, and scripts read from a table or a story. The last flag of Show makes the
 * difference between the first two, and the callback runs when a line has ended. The tests collect
 * callbacks in told to see which lines ended and in what order.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.GameFlow.CanglanTable;
using Canglan.Game.Interaction;
using Canglan.Game.Missions;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Interaction;

public class TalkTests : WindowTest
{
    static readonly Character player = new PlayerCharacter { cNamhe = "沈清和", iconID = "男_07" };
    static readonly Character other = new PlayerCharacter { cNamhe = "裴照雪", iconID = "女_01" };
    readonly List<string> told = [];

    [Fact]
    public void AConversationGoesOnLineByLineAndEndsOnce()
    {
        var talk = Put<TalkMgr>();
        // The second line is started from within the callback of the first. The window must finish
        // the first before it calls back, or closing it would take the new line away as well.
        talk.Show(player, "唉,这群贼人闹的百姓无法安居乐业,我要多努力了!", true, true, () =>
        {
            told.Add("一");
            talk.Show(other, "此物随我许久,今日我就将此物赠送与你,礼轻情意重！", false, true, () => told.Add("二"));
        });
        Player.Wait(10);
        Picture("TalkMgr-player");
        Assert.Empty(told);   // it waits for a click

        Player.ClickAt(new(900, 400));
        Player.Wait(0.5);
        Picture("TalkMgr-other");
        Assert.Contains("裴照雪", Player.Look());
        Assert.DoesNotContain("沈清和", Player.Look());
        Player.Press(Key.Escape);   // can't be waved away
        Assert.True(talk.IsActive);
        Player.Press(Key.Space);

        Assert.Equal(["一", "二"], told);
        Assert.False(talk.IsActive);
    }

    [Fact]
    public void APassingRemarkLeavesByItselfAndANewLineDropsIt()
    {
        var talk = Put<TalkMgr>();
        // This remark would go after a while, but it is replaced first, and its callback must
        // never run.
        talk.Show(other, "先走一步", false, false, () => told.Add("旧"));
        Player.Wait(1.5);
        talk.Show(player, "慢走", true, false, () => told.Add("新"));
        Player.ClickAt(new(900, 400));
        // The new line is still there after 1.2, although 2.7 have passed since the old one began.
        // The clock therefore starts afresh with the new line, and the click did not cut it short.
        // After 1 more it is gone.
        Player.Wait(1.2);
        Assert.Contains("慢走", Player.Look());

        Player.Wait(1);

        Assert.False(talk.IsActive);
        Assert.Equal(["新"], told);
    }

    [Fact]
    public void AScriptedTalkPlaysItsLinesInOrderAndEndsWithTheLastClick()
    {
        GameData.I = new() { playerCharacter = (PlayerCharacter)player };
        var talk = Put<TalkMgr>();
        // The lines are out of order on purpose, and two share index 1. They must be sorted by
        // index, with equal ones left in the order of the table.
        TalkExcelData[] script = [Line(3, "县令", "退堂"), Line(1, "玩家", "冤枉"), Line(2, "县令", "肃静"), Line(1, "玩家", "当真冤枉")];
        var ending = Session.I.Flows.Start(() => talk.EnterTalking(script));

        foreach (var expected in new[] { "冤枉", "当真冤枉", "肃静", "退堂" })
        {
            Player.Wait(0.1);
            // Whole lines are compared, because 冤枉 is also part of 当真冤枉 and a plain search would
            // pass on the wrong line.
            Assert.Contains(expected, Player.Look().Split('\n').Select(line => line.Trim()));
            Assert.False(ending.IsCompleted);
            Player.Press(Key.Space);
        }
        Player.Wait(0.1);

        Assert.True(ending.IsCompleted);
        Assert.False(talk.IsActive);
    }

    [Fact]
    public void AStorySaysThePlayersNameAsItWasTyped()
    {
        // The typed name contains what looks like a tag. It must replace {玩家} in the story and be
        // shown as text, not read as formatting.
        GameData.I = new() { playerCharacter = new() { cNamhe = "<b>沈", iconID = "男_07" } };
        Put<TalkMgr>();
        var scene = new JuQingContent { alldatas = [new() { isPlayer = true, content = "在下{玩家}" }] };

        // The flow waits for a click that never comes, so its task is dropped and the test looks
        // at the screen meanwhile.
        _ = Session.I.Flows.Start(scene.Play);
        Player.Wait(0.1);

        Assert.Contains("在下<b>沈", Player.Look());
    }

    /// <summary>
    /// Id and GroupIndex get the same number, so the order is the same by either of them.
    /// </summary>
    static TalkExcelData Line(int index, string speaker, string words) =>
        new() { Id = index, GroupID = 1, GroupIndex = index, TalkEntity = speaker, Content = words, FinishAction = "", FinishData = "" };
}
