/*
 * Takes lives through real save files: loading, leaving, refused files, a full disk and the game's
 * own saves. Most tests begin a life in round 28, write it with Save and go on from the file with
 * GoOn. Names of saves follow from the round, so raising it by one gives 第3年6月 instead of 第3年5月.
 * Leave goes back to the title and hands out weak references to what must be gone by then.
 */
using System.Runtime.CompilerServices;
using Canglan.Game.Exploration;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Play;
using Canglan.Stage;
using Canglan.Stage.Input;
using Canglan.Stage.Storage;

namespace Canglan.Lives.Tests;

/// <summary>A life between the disk and the stage, with real files.</summary>
public class SavingTests : LifeScene
{
    [Fact]
    public void ALifeGoesOnExactlyWhereItWasLeft()
    {
        var left = BeginLife();
        NewWorld.Fill();
        GoOn(Save());
        Picture("load-done");

        Assert.NotSame(left, GameData.I);
        // Made equal on purpose, so that this difference doesn't count in the comparison.
        left.guideData = GameData.I.guideData;      // hints are laid ready at each load
        Assert.Equal([], Sample.Differences(left, GameData.I).Where(Journey.IsNoWorkOfLoads));
    }

    [Fact]
    public void NobodyPlaysUnderTheCover()
    {
        BeginLife();
        DataManager.LoadGameFile(Save());
        Host.Scenes.Load(Game.GameFlow.Game.Play);
        Player.Wait(0.1);
        Assert.Equal(28, GameData.I.roundCount);

        // The cover still lies over the stage, so the key must not end the month; half a second
        // later the same key does.
        Player.Press(MainUI.MonthKey);
        Assert.Equal(28, GameData.I.roundCount);
        Player.Wait(0.5);
        Player.Press(MainUI.MonthKey);
        Assert.Equal(29, GameData.I.roundCount);
    }

    [Fact]
    public void NothingOfALifeIsLeftAtTheTitle()
    {
        BeginLife();
        // The life is played and left inside another method, so that no local of this one keeps it
        // alive.
        var remains = Leave(Save());
        GC.Collect();
        GC.WaitForPendingFinalizers();
        // The second run collects what the finalizers of the first have let go.
        GC.Collect();

        Assert.Null(GameData.I);
        Assert.DoesNotContain(WindowUI.currentOpenWindow, window => !window.IsAlive);
        // Lists the survivors themselves, so a failure shows what is still held.
        Assert.Equal([], remains.Where(one => one.IsAlive).Select(one => one.Target));
    }

    [Theory]
    [InlineData("empty", "是空的")]
    [InlineData("foreign", "不是这个游戏的存档")]
    [InlineData("damaged", "已经损坏，无法读取")]
    [InlineData("newer", "出自更新的版本，要先更新游戏才能读取")]
    public void AfterAFileThatCantBeReadTheOneBeforeItIsOffered(string problem, string told)
    {
        BeginLife();
        var older = Save();
        // The newest file gets a name and a round of its own, which shows later which of the two
        // was loaded.
        GameData.I.roundCount++;
        // Written with a higher version and read with version 1 again, as if by an older game.
        if (problem == "newer") Host.Records.Version = 99;
        var newest = Save();
        Host.Records.Version = 1;
        if (problem == "empty") File.WriteAllText(newest, "");
        if (problem == "foreign") File.WriteAllText(newest, "A letter to a friend.");
        // Cuts off the last five bytes, so the beginning still looks like a save.
        if (problem == "damaged") File.WriteAllBytes(newest, File.ReadAllBytes(newest)[..^5]);
        var content = File.ReadAllBytes(newest);

        GoOn(newest);
        Picture("load-refused");
        Assert.Contains($"存档“林远_第3年6月”{told}。", Player.Look());
        Player.Click("继续");
        Player.Wait(1);

        Assert.Equal((28, "林远"), (GameData.I.roundCount, GameData.I.folderName));
        // A file from a newer version stays in the list, because an updated game can read it; the
        // others give way to the older save.
        Assert.Equal(problem == "newer" ? newest : older, SaveSlots.Newest(Folder));
        // Looks at each file in the folder, whatever its name, for the refused bytes.
        Assert.Contains(Directory.GetFiles(Folder), file => File.ReadAllBytes(file).SequenceEqual(content));   // not lost
    }

    [Fact]
    public void WithNoFileLeftTheWayLeadsToTheTitle()
    {
        BeginLife();
        var only = Save();
        File.Delete(only);

        GoOn(only);
        Player.Click("返回标题");
        Player.Wait(0.2);

        Assert.Equal(Game.GameFlow.Game.Title, Host.Scenes.Active);
    }

    [Fact]
    public void TestersFindTheirNotesWhenTheGameEnds()
    {
        BeginLife();
        GoOn(Save());
        DataManager.Add("一");
        PlayerManager.Instance.Setup.testMode = true;
        // Only this note is expected in the log, since the first came before test mode was on.
        DataManager.Add("二");

        DataManager.I.BackToMenu();
        Player.Wait(0.1);

        var notes = Assert.Single(Directory.GetFiles(Host.Options.DataFolder, "TestLog-*"));
        Assert.Equal("习武布衣-0:二\r\n", File.ReadAllText(notes));
    }

    [Fact]
    public void AFolderKeepsTheNewestSavesUnderNamesOfTheirOwn()
    {
        BeginLife();
        // Each later save gets an earlier date, so an order by write time would be the reverse of
        // the expected one. Nine saves leave seven.
        for (var day = 9; day > 0; day--) File.SetLastWriteTimeUtc(Save(), new(2020, 1, day, 0, 0, 0, DateTimeKind.Utc));   // a clock set back

        // The ninth has the name of the first, which had to go.
        string[] numbers = ["", "_7", "_6", "_5", "_4", "_3", "_2"];
        var names = SaveSlots.Saves(Folder).Select(Path.GetFileNameWithoutExtension);
        Assert.Equal(numbers.Select(number => $"林远_第3年5月{number}"), names);
    }

    [Fact]
    public void AFullDiskIsToldAndCostsNothing()
    {
        if (!OperatingSystem.IsLinux()) return;
        BeginLife();
        Put<MessageUI>();
        Put<WarningWindow>();
        var before = Save();
        GameData.I.roundCount++;
        var next = Path.Combine(Folder, "林远_第3年6月.sav");
        // The link sits where the unfinished file will be written, and /dev/full answers each
        // write with the error of a full disk. It exists on Linux, hence the early return
        // elsewhere.
        File.CreateSymbolicLink(Path.Combine(Folder, Files.UnfinishedName(next)), "/dev/full");

        GameData.I.Save();
        Player.Wait(0.1);
        Player.Wait(0.2);

        Picture("save-disk-full");
        Assert.Contains("磁盘已经写满", Player.Look());
        Assert.Contains("保存失败,请重试!!!!", Player.Look());
        Assert.Equal((false, GameData.SaveFailed), (GameData.I.isSaving, GameData.I.saveResult));
        // The link must be gone as well, or the next save would run into it again.
        Assert.Equal([before], Directory.GetFiles(Folder));
        Assert.Equal(next, Save());   // there is room again
    }

    /// <summary>A den's prizes are in the bag before the den is gone: a save in between would give them twice.</summary>
    [Fact]
    public void TheGameSavesItselfWhenTheStoryIsOver()
    {
        BeginLife();
        GoOn(Save());
        GameData.I.roundCount = 35;
        AdventureReward.I.Open();
        Player.Wait(0.5);

        PlayerManager.Instance.ToNewRound(tipweight: false, isPlayerControl: true);
        Player.Wait(5);
        // The month has passed, but with the reward window open there is still just the save made
        // by hand.
        Assert.Single(SaveSlots.Saves(Folder));

        AdventureReward.I.Close();
        Player.Wait(2);
        // Closing the window lets the waiting save go ahead.
        Assert.Equal(2, SaveSlots.Saves(Folder).Count);
    }

    /// <summary>Plays and goes back to the title, and tells what must be gone then.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference[] Leave(string file)
    {
        GoOn(file);
        var told = 0;
        // Would count after one second; the session ends before that, and the wait of two seconds
        // below shows that the flow has ended with it.
        Session.I.Flows.Start(async () => { await Wait.Seconds(1); told++; });
        // Weak references let the objects be collected while still telling whether they were.
        WeakReference[] remains = [new(GameData.I), new(GameData.World), new(Session.I)];
        DataManager.I.BackToMenu();
        Player.Wait(2);
        Assert.Equal((0, Game.GameFlow.Game.Title), (told, Host.Scenes.Active));
        return remains;
    }
}
