/*
 * Checks that settings reach their file and come back, also when the file is damaged or can't be
 * written for a while. Changes are gathered in memory and written by the host's workers after some
 * time, or at once by Dispose. The tests therefore move the host's clock, wait for the disk, and
 * read the result with a second Preferences on the same path.
 */
using Canglan.Stage.Storage;

namespace Canglan.Stage.Tests.Storage;

public class PreferencesTests : StageTest
{
    /// <summary>
    /// Hides System.IO.File within this class, so calls to that one are written out in full.
    /// </summary>
    string File => Path.Combine(Folder, "data", "preferences.json");

    [Fact]
    public void SettingsReachTheDiskSoonAfterAChange()
    {
        Host.Preferences.Set("audio.master", 0.35f);
        Host.Preferences.Set("pplaytime", 3);
        Host.Preferences.Set("name", "沈砚");
        Host.Preferences.Set("gone", "x");
        Host.Preferences.Delete("gone");

        Assert.False(System.IO.File.Exists(File));
        // Setting alone writes nothing. A second on the host's clock starts the write, which ends
        // on its own time, hence the wait.
        Host.Advance(1);
        Assert.True(SpinWait.SpinUntil(() => System.IO.File.Exists(File), 5000));

        using var read = new Preferences(File, Host);
        Assert.Equal((0.35f, 3, "沈砚", false),
            (read.GetFloat("audio.master"), read.GetInt("pplaytime"), read.GetString("name"), read.Has("gone")));
        // A value of another type counts like a missing one: name holds text, so GetInt gives the
        // fallback 7.
        Assert.Equal((7, 1.5f, ""), (read.GetInt("name", 7), read.GetFloat("gone", 1.5f), read.GetString("gone")));
    }

    [Fact]
    public void TheLastChangeIsWrittenWhenTheGameEnds()
    {
        var preferences = new Preferences(File, Host);
        preferences.Set("mute", 1);
        // The file must be complete when Dispose returns, since it is read right after.
        preferences.Dispose();

        Assert.Equal(1, new Preferences(File, Host).GetInt("mute"));
    }

    [Fact]
    public void ADamagedFileIsSetAsideAndSettingsBeginAnew()
    {
        // Cut off in the middle, so it can't be read as JSON.
        Files.Write(File, stream => stream.Write("{ \"mute\": "u8));

        using (var preferences = new Preferences(File, Host))
        {
            Assert.Equal((true, false), (preferences.HaveBegunAnew, preferences.Has("mute")));
            preferences.Set("mute", 1);
        }

        Assert.Equal(1, new Preferences(File, Host).GetInt("mute"));
        Assert.True(System.IO.File.Exists(File + ".damaged"));
    }

    [Fact]
    public void WhatCantBeWrittenNowIsWrittenLater()
    {
        var told = 0;
        Host.Preferences.Refused += _ => told++;
        // A folder that isn't empty now stands where the file should go, so writing fails until it
        // is removed.
        var obstacle = Directory.CreateDirectory(Path.Combine(File, "held")).FullName;
        Host.Preferences.Set("mute", 1);
        Run(1);
        // The first failure is not told. After two more rounds Refused has been raised once, not
        // once for each try.
        Assert.Equal(0, told);
        Run(6);
        Run(6);
        Assert.Equal(1, told);

        Directory.Delete(obstacle);
        Directory.Delete(File);
        // No new change is made here: the value set before the failures must still be waiting to
        // be written.
        Run(6);

        Assert.Equal(1, new Preferences(File, Host).GetInt("mute"));

        void Run(double seconds)
        {
            Host.Advance(seconds);
            // Frames have to run while waiting, until the workers have nothing left to do.
            Assert.True(SpinWait.SpinUntil(() => { Host.Frame(); return !Host.Workers.IsBusy; }, 5000));
        }
    }
}
