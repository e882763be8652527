/*
 * Plays the game's online windows with the local peer: chat, gift codes, the account panel and
 * prayer. The constructor sets up a life and puts all windows in place; the tests then act through
 * Player, which clicks, types and lets time pass, and look at the screen or at GameData. Tests
 * that need finer input send it straight to Host. The last one listens to the runtime's network
 * events to show that none of this opens a connection.
 */
using System.Collections.Concurrent;
using System.Diagnostics.Tracing;
using Canglan.Game.GameFlow;
using Canglan.Game.Online;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Online;

/// <summary>Who plays alone misses only the other people.</summary>
public class AloneTests : WindowTest
{
    public AloneTests()
    {
        // Month 130 lies past 120, from which on the chat lets one speak.
        GameData.I = new() { roundCount = 130 };
        GameData.Player.cNamhe = "沈清和";
        NetWorkPlyaerMgr.I.isInGame = true;
        PutAllWindows();
    }

    [Fact]
    public void OwnLinesComeBackAmongThoseOfPassersBy()
    {
        NetChatWindow.I.Open();
        Player.Wait(0.2);
        var input = NetChatWindow.I.Find<TextInput>()!;
        // The tags have to come back as plain text; if they were read as markup, the search below
        // wouldn't find them.
        input.Content = "<b>有人吗？</b>";
        Player.Click("发送");
        Player.Wait(0.2);

        Assert.Contains("<b>有人吗？</b>", Player.Look());
        Assert.Equal("", input.Content);
        // Six more lines in the same moment are too many, which brings up the notice that is
        // confirmed below.
        for (var i = 0; i < 6; i++)
        {
            input.Content = $"第{i}句";
            Player.Click("发送");
        }
        Player.Wait(0.2);
        Assert.Contains("发送消息过于频繁", Player.Look());
        Player.Click("确认");
        Player.Wait(0.2);
        Picture("NetChatWindow");

        NetChatWindow.I.Close();
        // Nobody writes while the window is closed, so the sign can only come from the passers-by.
        Player.Wait(300);
        Assert.True(NetChatWindow.I.chatSign);
    }

    [Fact]
    public void WhatIsSaidWhileALifeIsLoadingIsHeard()
    {
        var life = GameData.I;
        // OnChat has to get by without a life and keep the line until the window opens.
        GameData.I = null!;
        NetChatWindow.I.OnChat(new() { accountName = "阿满", iconID = "nobody", content = "雨停了" });
        GameData.I = life;
        NetChatWindow.I.Open();
        Player.Wait(0.2);
        Assert.Contains("雨停了", Player.Look());
    }

    [Fact]
    public void TheCursorStaysWhereOneWrites()
    {
        NetChatWindow.I.Open();
        Player.Wait(0.2);
        // No click on the field comes before this: opening the window gives it the cursor, and
        // sending has to give it back.
        Player.Type("在吗");
        Player.Click("发送");
        Player.Type("zai ma");
        Assert.Equal("zai ma", NetChatWindow.I.Find<TextInput>()!.Content);

        // Sending nothing brings up a notice, which takes the focus from the field.
        NetChatWindow.I.Find<TextInput>()!.Content = "";
        Player.Click("发送");
        Player.Wait(0.2);
        Assert.Null(Host.Input.Focused);    // a notice lies above
        Player.Press(Key.Space);
        // The first Space answered the notice. Its repeat and a second press must leave no blanks
        // in the field, which gets the cursor back: the text ends as "aa在", with both a's, the
        // held one too.
        Press(Key.Space, " ", isHeld: true);
        Press(Key.Space, " ");      // doubled
        Player.Wait(0.2);
        Press(Key.A, "a");
        Press(Key.A, "a", isHeld: true);
        Player.Type("在");
        Assert.Equal("aa在", NetChatWindow.I.Find<TextInput>()!.Content);

        void Press(Key key, string text, bool isHeld = false)
        {
            Host.Input.PressKey(new(key, IsRepeat: isHeld));
            Host.Frame();       // in the window a text comes after the answer to its key
            Host.Input.Type(text);
        }
    }

    [Theory]
    [InlineData(119, true)]
    [InlineData(120, false)]
    public void TheChatSaysFirstWhetherOneMaySpeak(int month, bool isLocked)
    {
        GameData.I.roundCount = month;
        NetChatWindow.I.Open();
        Player.Wait(0.2);
        Picture($"NetChatWindow-{month}");
        Assert.Equal(isLocked, NetChatWindow.I.Find<TextInput>()!.Label.Contains("才能开口"));
        // While speaking is locked nothing has the focus, and Escape must still close the window.
        Assert.Equal(isLocked, Host.Input.Focused == null);

        Player.Press(Key.Escape);
        Assert.False(NetChatWindow.I.IsActive);
    }

    [Theory]
    [InlineData("云开雾散", "小福袋")]
    [InlineData("多谢诸位捧场", "预约礼包")]
    public void ACodeWorksOnceALife(string code, string item)
    {
        Assert.True(GameData.I.gifts.OnEnter(code));
        Assert.False(GameData.I.gifts.OnEnter(code));
        // A blank at the end doesn't make a new code of it, so the item is still held once.
        Assert.False(GameData.I.gifts.OnEnter(code + " "));
        Assert.Equal(1, GameData.Player.itemByCount[item]);
    }

    [Fact]
    public void TheAccountShowsItsCoinsAndTakesCodes()
    {
        NetWorkPlyaerMgr.I.OpenUserInfo();
        Player.Wait(0.2);
        Player.Click("礼包");
        Player.Wait(0.1);
        Player.Type("骑马快多了");
        Picture("UserInfoPanel");
        Assert.Contains("过客", Player.Look());
        Player.Click("领取");
        Player.Wait(0.2);

        Assert.Contains(GameData.Player.equiomentData, piece => piece.nAme == "红鬃马");
        Assert.DoesNotContain("领取", Player.Look());
    }

    [Fact]
    public void PrayerMakesTheLawForgetButNeverOwe()
    {
        // The first prayer leaves 4 - 3 = 1; the second would give -2 and has to stop at 0.
        GameData.I.characterEvent.badFrame = 4;
        PraySystem.I.Open();
        Player.Wait(0.3);
        Picture("PraySystem");
        Player.Click("减少3通缉");
        Player.Wait(0.2);
        Player.Click("确认");
        Player.Wait(0.2);
        Player.Click("减少3通缉");

        Assert.Equal(0, GameData.I.characterEvent.BadFrame);
    }

    [Fact]
    public void NoConnectionIsOpened()
    {
        // The listener has to exist before the actions below, as it hears only what happens
        // afterwards.
        using var network = new Network();
        NetWorkPlyaerMgr.I.Use(new LocalPeer());
        NetWorkPlyaerMgr.I.onLineItem.HandleAdsRewardSuccess(1);
        NetChatWindow.I.Open();
        NetWorkPlyaerMgr.I.OpenUserInfo();
        AdsButton.Instance.OnAdsReady(null);
        // Time for whatever starts with a delay.
        Player.Wait(20);

        Assert.Empty(network.Events);
    }

    /// <summary>Hears of every connection and every name that the program looks up.</summary>
    sealed class Network : EventListener
    {
        /// <summary>
        /// Events are written on the thread where they happen, hence a concurrent queue. Its
        /// initializer runs before the base constructor, which may already call
        /// OnEventSourceCreated.
        /// </summary>
        public ConcurrentQueue<string?> Events { get; } = new();

        protected override void OnEventSourceCreated(EventSource source)
        {
            // Sources that aren't enabled here send nothing, so an empty queue speaks for sockets
            // and name lookups alone.
            if (source.Name is "System.Net.Sockets" or "System.Net.NameResolution") EnableEvents(source, EventLevel.Informational);
        }

        protected override void OnEventWritten(EventWrittenEventArgs written) => Events.Enqueue(written.EventName);
    }
}
