/*
 * Walks through the title screen as a player would: the first notices, the list of old lives,
 * deletion and the gate before a new game. The constructor loads the title scene, and most tests
 * then call Accept, since the notices come before the menu. Life lays down save folders with empty
 * files, which is enough because the list is checked by file name and folder.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Online;
using Canglan.Game.Tests.Online;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.GameFlow;

/// <summary>The first minutes of a new player, and the return of an old one.</summary>
public class TitleTests : WindowTest
{
    public TitleTests()
    {
        Host.Scenes.Load(Game.GameFlow.Game.Title);
        Player.Wait(0.1);
    }

    [Fact]
    public void TheFirstVisitShowsTheNoticesOnceAndRemembersTheAnswers()
    {
        Picture("StartMenu-yinsi");
        Player.Click("知道了");
        Picture("StartMenu-PreformanceCheck");
        Player.Click("都留着");
        Player.Wait(0.1);
        Picture("StartMenu");
        // The default of -1 tells a stored 0 from an answer that was never written down.
        Assert.Equal(0, Host.Preferences.GetInt("effectiveMode", -1));

        Host.Scenes.Load(Game.GameFlow.Game.Title);
        Player.Wait(0.2);
        Assert.DoesNotContain("隐私告示", Player.Look());
        Player.Click("告示");
        Picture("StartMenu-delevelpMask");
        Player.Press(Key.Escape);
        Assert.DoesNotContain("告玩家书", Player.Look());
    }

    [Fact]
    public void AnOldLifeGoesOnWithItsNewestSaveOrGoesWhole()
    {
        Accept();
        // The tmp_ file is written last and has the latest time, yet the list must pass it over
        // and offer the one from the third year.
        var lin = Life("林远", "林远_第1年1月", "林远_第3年5月", "tmp_林远_第9年9月");
        Life("tmp谁", "无名_第2年2月");
        Life("空", []);
        Player.Click("旧日行迹");
        Picture("StartMenu-save-list");
        var rows = Player.Look();
        Assert.Contains("林远_第3年5月", rows);
        Assert.DoesNotContain("第1年1月", rows);
        Assert.DoesNotContain("第9年9月", rows);
        Assert.Contains("无名_第2年2月", rows);   // its folder's name says nothing about the save

        // Two lives are listed, so there are several such buttons; any will do, because Escape
        // must call the deletion off.
        var delete = Host.Root.Subtree().OfType<Stage.Controls.PushButton>().First(button => button is { IsActive: true, Label: "删去" });
        delete.Click();
        Player.Wait(0.1);
        Picture("StartMenu-delete-panel");
        Player.Press(Key.Escape);
        Assert.True(Directory.Exists(lin));
        Player.Click("林远_第3年5月");
        Player.Wait(0.5);

        Assert.Equal(Path.Combine(lin, "林远_第3年5月.sav"), DataManager.currentPath);
        Assert.True(DataManager.hasFile);
        Assert.Contains("江湖传闻", Player.Look());
    }

    [Fact]
    public void ADeletedLifeIsGoneFromTheListAndTheDisk()
    {
        Accept();
        var lin = Life("林远", "林远_第1年1月");
        Player.Click("旧日行迹");
        Player.Click("删去");
        // The confirmation adds a second button with the same label. The first click opened the
        // panel, so the last active button is the one that confirms.
        Host.Root.Subtree().OfType<Stage.Controls.PushButton>().Last(button => button is { IsActive: true, Label: "删去" }).Click();
        Player.Wait(0.1);

        // The whole data folder must be empty, so a life that was only moved aside would fail here
        // too.
        Assert.Empty(Directory.GetFileSystemEntries(DataManager.path));
        Assert.False(Directory.Exists(lin));
        Assert.DoesNotContain("林远", Player.Look());
        Player.Press(Key.Escape);
        Assert.DoesNotContain("云端", Player.Look());
    }

    [Fact]
    public void ALifeThatCantBeMovedStaysWholeAndIsNamed()
    {
        Accept();
        var lin = Life("林远", "林远_第1年1月", "林远_第1年2月");
        // A plain file takes the name under which a folder is needed, which makes the deletion
        // fail.
        File.WriteAllText(Path.Combine(DataManager.path, ".deleted"), "Now there can be no folder.");
        Player.Click("旧日行迹");
        Player.Click("删去");
        Host.Root.Subtree().OfType<Stage.Controls.PushButton>().Last(button => button is { IsActive: true, Label: "删去" }).Click();
        Player.Wait(0.3);

        Picture("StartMenu-not-deleted");
        Assert.Contains("“林远_第1年2月”没有删去", Player.Look());
        // Both saves must still be there: a failed deletion may not take a part of the life.
        Assert.Equal(2, Directory.GetFiles(lin).Length);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheGateLetsInOrEndsTheGame(bool passes)
    {
        Accept();
        NetWorkPlyaerMgr.I.Platform = new FakePlatform { Passes = passes };
        NetWorkPlyaerMgr.I.SendLocal(true);
        Player.Click("新的江湖");
        Player.Wait(0.5);
        // The first press stays on the title either way. After a pass it takes a second press to
        // leave; after a refusal the message shows and the game quits about a second later.
        Assert.Equal(Game.GameFlow.Game.Title, Host.Scenes.Active);
        if (passes)
        {
            Player.Click("新的江湖");
            Player.Wait(0.5);
            Assert.NotEqual(Game.GameFlow.Game.Title, Host.Scenes.Active);
        }
        else
        {
            Assert.Contains("需要验证防沉迷才可游玩", Player.Look());
            Player.Wait(1);
            Assert.True(Host.IsQuitting);
        }
    }

    /// <summary>
    /// Answers both first-visit notices; the menu's buttons are used only after this.
    /// </summary>
    void Accept()
    {
        Player.Click("知道了");
        Player.Click("都留着");
        Player.Wait(0.1);
    }

    /// <summary>A playthrough's folder; the later a save is named, the newer it is.</summary>
    static string Life(string folder, params string[] saves)
    {
        var path = Path.Combine(DataManager.path, folder);
        Directory.CreateDirectory(path);
        for (var i = 0; i < saves.Length; i++)
        {
            var file = Path.Combine(path, saves[i] + ".sav");
            File.WriteAllText(file, "");
            // Files written in quick succession could share a time, so each gets its own day: the
            // first save 1 January, the second 2 January. The day is 1 + i, so a life can have at
            // most 31 saves.
            File.SetLastWriteTimeUtc(file, new DateTime(2020, 1, 1 + i, 0, 0, 0, DateTimeKind.Utc));
        }
        return path;
    }
}
