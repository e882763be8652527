/*
 * Opens a sword manual from the character sheet and reads, locks or discards it by clicks. The
 * constructor gives the hero one manual whose cost matches his aptitude exactly, and each test
 * shifts one condition from there before it calls Open. Learning takes effect at the confirmation
 * while the window goes on showing the reading, so the order of checks and waits matters.
 */
using Canglan.Game.Characters;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Tests.Characters;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Items;

public class ManualWindowTests : SheetScene
{
    readonly MiJiItem manual;

    public ManualWindowTests()
    {
        // The name is set by hand, as Open and the later clicks find the manual by its text.
        manual = new(GongFaGenerate.Instance.GetWuGong(2, "剑法", 0)) { gainWay = "偷窃自莫三更" };
        manual.gongFaData.dataName = "秋水剑";
        player.AddItem(manual);
        // Limit and cost are both 60, which is just enough; the test on lacking aptitude raises
        // the cost to 61.
        player.maxZiZhi = 60;
        manual.gongFaData.ziZhiCost = 60;
    }

    static PlayerCharacter player => Life.playerCharacter;

    [Fact]
    public void AManualIsLearnedForFiveDays()
    {
        (Life.currentRoundLeft, var told) = (5, 0);
        // Counts the calls, as the listeners have to be told exactly once.
        MiJiDetial.I.OnLeaned.Add(() => told++);
        Open();
        Picture("MiJiDetial");
        Player.Click("读");
        Player.Wait(0.3);
        Player.Click("确定");

        // Checked before any further waiting: the art is learned, the manual used up and the five
        // days spent as soon as he confirms.
        Assert.Equal([manual.gongFaData], player.learnedGongFaDatas);    // whatever becomes of the window
        Assert.Empty(player.allMiji);
        Assert.Equal((0, 1), (PlayerManager.Instance.RoundLefe, told));
        // Escape may not close the window during the reading; it closes by itself within the next
        // second and a half.
        Player.Press(Key.Escape);
        Assert.True(MiJiDetial.I.OpenSelf);     // he is reading
        Player.Wait(1.5);
        Picture("LearnedMijiMask");
        Assert.False(MiJiDetial.I.OpenSelf);
        Player.Press(Key.Space);
        Player.Wait(0.1);
        Assert.Contains("60 / ", Player.Look());
    }

    [Fact]
    public void WhoLacksTheAptitudeLearnsNothing()
    {
        manual.gongFaData.ziZhiCost = 61;
        Open();
        Player.Click("读");
        Player.Wait(0.3);

        Assert.Contains("自身资质有待提高", Player.Look());
        Assert.Empty(player.learnedGongFaDatas);
    }

    [Fact]
    public void WithoutFiveDaysTheMonthEndsInstead()
    {
        // Just short of the five days needed. The 34 at the end fits 4.9 days carried over and 30
        // new ones, without the fraction.
        Life.currentRoundLeft = 4.9f;
        Open();
        Player.Click("读");
        Player.Wait(0.3);
        Player.Click("过月");
        Player.Wait(1);

        // The manual must still be there unread, although the month has passed and closed the
        // sheet.
        Assert.Equal([manual], player.allMiji);
        Assert.Equal((31, 34), (Life.roundCount, PlayerManager.Instance.RoundLefe));
        Assert.False(CharacterInfoViewUI.I.OpenSelf);
    }

    [Fact]
    public void AManualIsLockedAndThrownAway()
    {
        Open();
        Player.Click("锁");
        Assert.True(manual.isLocked);
        Player.Click("解");
        Assert.False(manual.isLocked);

        // After the refusal the manual is clicked again, so the second attempt starts from its
        // details like the first.
        ThrowAway("取消");
        Assert.Single(player.allMiji);
        Player.Click("秋水剑");
        Player.Wait(0.3);
        ThrowAway("确认");
        Assert.Empty(player.allMiji);
        Assert.Contains("已丢弃“秋水剑”", Player.Look());

        void ThrowAway(string answer)
        {
            Player.Click("弃");
            Player.Wait(0.3);
            Player.Click(answer);
            Player.Wait(0.3);
        }
    }

    [Fact]
    public void FarTooMuchToTellIsScrolledWithTheButtonsInReach()
    {
        var art = manual.gongFaData;
        art.dataName = "欧阳世家·九天十地寒江断浪剑";
        // Sixty times 11 characters, 660 in all, far more than the window can show at once.
        art.writer = string.Concat(Enumerable.Repeat("江湖路远，话也说得长。", 60));
        (manual.gainWay, manual.isCopy, manual.isStolen) = ("从一位不愿留下姓名的老前辈的旧箱子里偷偷抄来", true, true);
        art.ToFamily();
        // Set once more after ToFamily, so the long name stands whatever that call does to it.
        art.dataName = "欧阳世家·九天十地寒江断浪剑";
        // The manual is marked as stolen and is listed with its tag, so the plain name would not
        // do for the click.
        Open(manual.GetDisplayNameWithStolenTag());
        Picture("MiJiDetial-long");

        Assert.Contains("此抄本非原传", Player.Look());
        // The real proof: the button can still be reached and works below all that text.
        Player.Click("锁");
        Assert.True(manual.isLocked);
    }

    void Open(string name = "秋水剑")
    {
        Player.Press(Key.C);
        Player.Wait(0.3);
        Player.Click(name);
        Player.Wait(0.3);
    }
}
