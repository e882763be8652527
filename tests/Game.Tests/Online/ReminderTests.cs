/*
 * Checks what the game does when its window is hidden or shown again, through a Desktop whose
 * IsHidden the tests set. Each change is followed by a frame, in which the game can notice it.
 */
using Canglan.Game.Online;
using Canglan.Stage.Windowing;

namespace Canglan.Game.Tests.Online;

public class ReminderTests : WindowTest
{
    readonly Desktop desktop = new();

    public ReminderTests() => Host.Desktop = desktop;

    [Fact]
    public void OnlyWhoIsAwayIsCalledAndOnlyOnce()
    {
        LocalNotificationService.Instance.AddReminder("侠客令已准备好", 1);
        PassASecond();
        Assert.Equal("", desktop.Words);

        desktop.IsHidden = true;
        Host.Frame(0);
        PassASecond();
        Assert.EndsWith("侠客令已准备好", desktop.Words);

        foreach (var isHidden in (bool[])[false, true])
        {
            desktop.IsHidden = isHidden;
            Host.Frame(0);
        }
        PassASecond();
        Assert.Equal("", desktop.Words);    // the next one is due in two hours
    }

    [Fact]
    public void WhoeverComesBackIsLoggedInAgain()
    {
        var peer = new FakePeer().Begin(isLoggedIn: false);
        Assert.Empty(peer.Calls);
        foreach (var isHidden in (bool[])[true, false])
        {
            desktop.IsHidden = isHidden;
            Host.Frame();
        }
        Assert.Equal(["GetInfo(GetInfo)"], peer.Calls);
    }

    void PassASecond()
    {
        // Lets 1.1 seconds of real time pass and then draws one frame of 0, so a reminder comes
        // due without the game's own time moving.
        Thread.Sleep(1100);
        Host.Frame(0);
    }

    sealed class Desktop : IDesktop
    {
        public string Clipboard { get; set; } = "";
        public bool IsHidden { get; set; }
        public string Words { get; private set; } = "";
        public void Open(Uri page) { }
        /// <summary>
        /// Keeps the last words only, so an empty Words after a reminder means that the game called
        /// again with an empty text.
        /// </summary>
        public void Remind(string words) => Words = words;
        public void FreeMemory(bool atOnce) { }
    }
}
