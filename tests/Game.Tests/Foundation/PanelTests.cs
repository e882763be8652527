/*
 * Drives the panels that show things or tell news: the preview with selectable cards, the reward,
 * the toasts, the timed banner and the help pages. Each test puts one panel on the stage, lets
 * time pass so that it appears, and compares the words in view with what was asked for. Some
 * settings are handed over before a panel is shown and hold for that showing alone, so their order
 * before the call matters.
 */
using Canglan.Game.Foundation;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Foundation;

public class PanelTests : WindowTest
{
    readonly List<string> told = [];

    [Fact]
    public void APreviewKeepsCountWhileThePlayerPicks()
    {
        var panel = Put<PreviewPanel>();
        var picked = new HashSet<ViewData>();
        // The panel does not keep the selection itself. Remove returns false for a thing not yet
        // picked, which is then added; afterwards the card's state and the count have to be told
        // to the panel.
        void Pick(ViewData thing)
        {
            if (!picked.Remove(thing)) picked.Add(thing);
            panel.UpdateSelectableState(thing, picked.Contains(thing));
            panel.UpdateDetailText($"已选:{picked.Count}/10");
        }
        // These three hold for the next showing only. The later Show has the usual close button,
        // no extra button, and no callback on closing.
        panel.SetNextCloseButtonText("离开");
        panel.SetNextExtraActionButton("研读(10天)", () => told.Add($"研读{picked.Count}"));
        panel.SetOnCloseOnce(() => told.Add("关上"));
        var things = Things.Dishes(5);
        panel.ShowSelectable("已选:0/10", Pick, things);
        Player.Wait(0.2);

        // The second card is picked, then the fourth, then the second is put back, so one stays
        // picked and the extra action records 研读1.
        Player.Click(ThingFace.Of(things[1]).Name);
        Player.Click(ThingFace.Of(things[3]).Name);
        Player.Click(ThingFace.Of(things[1]).Name);
        Picture("PreviewPanel");
        Assert.Contains("已选:1/10", Player.Look());
        Player.Click("研读(10天)");
        Assert.True(panel.OpenSelf);
        Player.Press(Key.Escape);
        panel.Show("再看", []);
        Player.Wait(0.2);

        Assert.Equal(["研读1", "关上"], told);
        Assert.DoesNotContain("研读", Player.Look());
        Player.Click("关闭");
        Assert.Equal(2, told.Count);
    }

    /// <summary>
    /// With 0 no card is looked for, and the case checks that an empty reward still opens and
    /// closes.
    /// </summary>
    [Theory]
    [InlineData(4)]
    [InlineData(0)]
    [InlineData(7)]
    public void ARewardShowsWhatWasReceived(int count)
    {
        var panel = Put<RewardPanel>();
        panel.Show("采集收获", Things.Dishes(count));
        Player.Wait(0.2);
        Picture($"RewardPanel-{count}");

        foreach (var thing in Things.Dishes(count)) Assert.Contains(ThingFace.Of(thing).Name, Player.Look());
        Player.Press(Key.Space);
        Assert.False(panel.OpenSelf);
    }

    [Fact]
    public void ToastsStackFadeAndMakeRoomForTheNext()
    {
        var toasts = Put<MessageUI>();
        toasts.Show("你在 <b>阳溪城</b> 的通缉降到 <b>12</b>");
        // The queue is shared, so it is locked while adding; the panel takes the messages from it
        // in its own frames.
        lock (MessageUI.cacah)
        {
            MessageUI.cacah.Enqueue("从别处来的一句");
            MessageUI.cacah.Enqueue("又一句");
        }
        Host.Frame();
        Assert.DoesNotContain("又一句", Player.Look());
        Player.Wait(0.1);
        Picture("MessageUI");
        Assert.Contains("又一句", Player.Look());
        Assert.Contains("你在 阳溪城 的通缉降到 12", Player.Look());

        Player.Wait(6);
        Assert.DoesNotContain("又一句", Player.Look());
        toasts.Show("新的一句");
        toasts.ClearAll();
        Assert.DoesNotContain("新的一句", Player.Look());
        // Four messages were shown, but the fourth came after the first three had faded and took
        // over one of their nodes.
        Assert.Equal(3, toasts.Subtree().OfType<MessageText>().Count());   // used again, not made anew
    }

    [Fact]
    public void ANewMonthTakesOnlyWhatHasBeenSeen()
    {
        var toasts = Put<MessageUI>();
        // Only six toasts fit at once, so 7 and 8 wait. ClearAll removes the six in view and
        // leaves the waiting ones to appear.
        for (var n = 1; n <= 8; n++) toasts.Show($"没收第{n}件");
        Player.Wait(0.1);
        Assert.DoesNotContain("没收第7件", Player.Look());
        toasts.ClearAll();
        Player.Wait(0.1);
        Assert.DoesNotContain("没收第6件", Player.Look());
        Assert.Contains("没收第7件", Player.Look());
        Assert.Contains("没收第8件", Player.Look());
    }

    [Theory]
    [InlineData("采集中")]
    [InlineData("没有图标的事")]
    public void TheBannerStaysForItsTime(string deed)
    {
        var banner = Put<StatuCanvas>();
        banner.Show(deed, 1.5f);
        Player.Wait(0.5);
        Picture("StatuCanvas-" + deed);
        Assert.Contains(deed, Player.Look());

        // Together with the wait before, 1.6 seconds have passed, just over the 1.5 asked for.
        Player.Wait(1.1);
        Assert.False(banner.OpenSelf);
    }

    [Fact]
    public void HelpShowsOnePageAtATime()
    {
        var help = Put<HelpMgr>();
        help.Open();
        Player.Wait(0.2);
        Player.Click("武学与头衔");
        Picture("HelpMgr");
        Assert.Contains("学会一门功法", Player.Look());
        Assert.DoesNotContain("点地图上一处", Player.Look());
        Assert.DoesNotContain("玩家论坛", Player.Look());

        // An unknown page name clears the page shown before and leaves the window open.
        help.Show("没有这一页");
        Assert.DoesNotContain("学会一门功法", Player.Look());
        Player.Press(Key.Escape);
        Assert.False(help.OpenSelf);
    }
}
