/*
 * Checks what the player is told over the map: the cover while a month is made, the name of a
 * region, and the history. The month's events are raised by hand, so the cover appears and goes
 * without a month being passed.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.World;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.GameFlow;

public class NewsTests : HudScene
{
    [Theory]
    [InlineData(2, true)]
    [InlineData(12, true)]
    [InlineData(13, false)]
    public void TheNewMonthCoversTheMapWhileItIsMade(int month, bool isSaving)
    {
        Life.roundCount = month;
        PlayerManager.Instance.ToNewRoundEvent!();
        Player.Wait(2);
        Assert.Contains("一月三十天，走一步少一步。", Player.Look());
        Assert.Equal(isSaving, Player.Look().Contains("存档中时间较长"));
        Picture("NewRoundMaskUI");

        // The cover still takes keys for a moment after the month has begun, so the first H is
        // swallowed and only the one after 0.6 seconds opens the history.
        PlayerManager.Instance.OnNewRound!();
        Player.Press(Key.H);        // could be meant for what was there before
        Assert.DoesNotContain("江湖史册", Player.Look());
        Player.Wait(0.6);
        Assert.DoesNotContain("一月三十天", Player.Look());
        Player.Press(Key.H);
        Assert.Contains("江湖史册", Player.Look());
    }

    [Fact]
    public void ANewRegionIsNamedWhenThePlayerComesIntoIt()
    {
        var here = MapData.I[Life.currentPos].areaName;
        var beyond = MapData.I.cellData.Cast<CellData>().First(cell => cell.areaName != "" && cell.areaName != here);
        // Waits out a title that may be shown at the start, so that the one seen later comes from
        // the move.
        Player.Wait(4);
        Assert.False(IsNamed());

        Life.currentPos = beyond.index;
        Player.Wait(1);
        Assert.True(IsNamed());
        Picture("EnterTitle");
        Player.Wait(3);
        Assert.False(IsNamed());

        bool IsNamed() => EnterTitle.Instance.Children[0].IsActive;
    }

    [Fact]
    public void TheHistoryIsToldInItsOrderAndOpensAtItsEnd()
    {
        // Round 0 reads as 第1年1月, and the line break within an entry is shown as a space.
        Life.worldHistoryDatas = [.. Enumerable.Range(0, 40).Select(i => new HistoryData { round = i * 5, content = $"第{i}桩\r\n大事" })];
        Player.Press(Key.H);
        Player.Wait(0.5);
        var look = Player.Look();
        Assert.Contains("第1年1月:第0桩 大事", look);
        Assert.True(look.IndexOf("第0桩", StringComparison.Ordinal) < look.IndexOf("第1桩", StringComparison.Ordinal));
        Assert.True(HistoryWindow.I.Find<ScrollArea>()!.IsAtEnd);
        Picture("HistoryWindow");
    }
}
