/*
 * Tests how saves travel to and from the cloud, with an in-memory ICloudSaves in place of a
 * server. One test fetches copies beside local saves and asks which is newest; another checks when
 * an upload is due; the rest leave the game while an upload hangs. Leave brings the game to that
 * point and returns the task source that decides when the copy arrives. The preference "upload"
 * records a finished upload.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Online;
using Canglan.Game.Tests.GameFlow;
using Canglan.Stage.Input;
using Canglan.Wire;

namespace Canglan.Game.Tests.Online;

/// <summary>Copies of one life that is played on two machines.</summary>
public sealed class CloudTests : LifeScene
{
    const int ManySaves = 9;

    readonly Cloud cloud = new();

    public CloudTests() => NetWorkPlyaerMgr.I.OpenCloud(cloud);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheSaveThatWasPlayedLaterIsTheNewest(bool isCopyLater)
    {
        var life = BeginLife();
        // The copy is written to a folder of its own, so that it reaches the folder under test
        // only through the cloud.
        life.folderName = "别处";
        if (!isCopyLater) Copy();
        life.folderName = "[云端]林远";
        for (var i = 0; i < ManySaves; i++) Write(life);
        life.folderName = "别处";
        if (isCopyLater) Copy();

        // The copy is fetched after the local saves in both rows, so the order of arrival on disk
        // can't decide which is newest; the time of play must.
        Host.Root.Start(NetWorkPlyaerMgr.I.GetCloudSaves);
        Player.Wait(0.2);

        var newest = SaveSlots.Newest(Path.Combine(DataManager.path, "[云端]林远"))!;
        Assert.Equal(isCopyLater, Path.GetFileName(newest) == "[云端]林远_第4年.sav");
        Assert.True(File.Exists(newest));

        void Copy() => cloud.Copies.Add((new(1, "林远", "林远_第4年", default, 36), File.ReadAllBytes(Write(life))));
    }

    /// The clock was set back since.
    [Fact]
    public void AnUploadInTheFutureIsLongAgo()
    {
        var file = Write(BeginLife());
        Host.Preferences.Set("upload", DateTime.Now.AddYears(1).ToString("s"));
        // Six calls must bring one copy: the date a year ahead may not hold the upload back, and
        // the upload may not repeat with each call.
        for (var i = 0; i < 6; i++)
        {
            NetWorkPlyaerMgr.I.UpLoadSave(file, new(0, "林远", "林远_第3年5月", default, 28));
            Player.Wait(0.1);
        }
        Assert.Single(cloud.Copies);
    }

    [Theory]
    [InlineData("存档后离去")]
    [InlineData("直接离去")]
    [InlineData("离去")]
    public void WhoeverLeavesWaitsForTheCopyOnItsWay(string way)
    {
        var arrival = Leave(way);
        Player.Wait(1);
        Picture($"Farewell-{way}");
        Assert.Equal((false, true), (Host.IsQuitting, Host.Clock.IsStopped));
        Assert.DoesNotContain("存档中", Player.Look());
        // Posted to the loop, so that the arrival is handled there in a frame, as the next wait
        // runs it.
        Host.Loop.Post(arrival.SetResult);
        Player.Wait(0.1);
        Assert.Equal((true, true), (Host.IsQuitting, Host.Preferences.Has("upload")));
    }

    [Theory]
    [InlineData(false, 10)]
    [InlineData(true, 1)]
    public void ACopyThatTakesTooLongIsCutOffAndDoesNotCount(bool isClosedAgain, double seconds)
    {
        Leave("离去");
        Host.Closing();     // a doubled click
        // Without another close the game is still open after 9.6 seconds and gone by 10.1. With
        // one it is still open at 0.6, is closed again, and is gone by 1.1. The doubled click just
        // before doesn't count as that second close.
        Player.Wait(seconds - 0.4);
        Assert.False(Host.IsQuitting);
        if (isClosedAgain) Host.Closing();
        Player.Wait(0.5);
        Assert.Equal((true, false), (Host.IsQuitting, Host.Preferences.Has("upload")));
    }

    /// <summary>Leaves the game while a copy is on its way, which the answer lets arrive.</summary>
    TaskCompletionSource Leave(string way)
    {
        var file = Write(BeginLife());
        GoOn(file);
        for (var i = 0; i < 3; i++) NetWorkPlyaerMgr.I.UpLoadSave(file, new(0, "", "", default, 0));
        // Set before the save below, since Cloud.Save looks at Arrival when it is called; a copy
        // begun earlier would be finished at once.
        cloud.Arrival = new();
        Player.Press(Key.Escape);
        Player.Click(way == "离去" ? "存档并返回标题" : "存档");
        Player.Wait(1);
        if (way != "离去") Host.Closing();
        Player.Wait(0.2);
        // These questions may or may not come up, so a missing button is no failure.
        Player.TryClick("知道了");
        Player.TryClick("都留着");
        Player.Wait(0.2);
        Player.Click(way);
        return cloud.Arrival;
    }

    string Write(GameData life)
    {
        var written = SaveSlots.Write(life);
        // Lets frames run before Result blocks this thread; a write that still needed the loop
        // could otherwise not finish.
        Player.Wait(0.1);
        return written.Result;
    }

    sealed class Cloud : ICloudSaves
    {
        public List<(CloudSave About, byte[] File)> Copies { get; } = [];

        public Task<IReadOnlyList<CloudSave>> List() => Task.FromResult<IReadOnlyList<CloudSave>>([.. Copies.Select(copy => copy.About)]);

        /// <summary>Until then, copies are on their way.</summary>
        public TaskCompletionSource? Arrival { get; set; }

        public Task Save(CloudSave save, string file)
        {
            // Added at once, even while Arrival is open: Copies counts uploads that have begun,
            // not those that have arrived.
            Copies.Add((save, File.ReadAllBytes(file)));
            return Arrival?.Task ?? Task.CompletedTask;
        }

        public Task Delete(CloudSave save) => Task.FromResult(Copies.RemoveAll(copy => copy.About == save));

        public Task<byte[]> Download(CloudSave save) => Task.FromResult(Copies.Find(copy => copy.About == save).File);
    }
}
