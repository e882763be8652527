/*
 * Kills a second game process during a save and checks what remains in the folder both processes
 * share. The test writes one good save itself, lets the other process load it and save again and
 * again, and kills it when an unfinished file is seen. Older saves must still be readable, and
 * tidying must then remove the leftovers.
 */
using System.Diagnostics;
using Canglan.Game.GameFlow;

namespace Canglan.Lives.Tests;

/// <summary>The game as a process of its own, killed in the middle of a save.</summary>
public class KilledWhileSavingTests : LifeScene
{
    const int Saves = 100;

    /// <param name="written">How much of the file has reached the disk by then.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void TheOlderSavesAreWhole(int written)
    {
        BeginLife();
        NewWorld.Fill();
        var before = File.ReadAllBytes(Save());

        using var game = Play();
        game.StandardInput.WriteLine("click 知道了\nclick 都留着\nclick 旧日行迹\nclick 林远_第3年5月\nwait 1\nwait 1\nkey Escape");
        for (var i = 0; i < Saves; i++) game.StandardInput.WriteLine("click 存档\nwait 1");
        game.StandardInput.Flush();
        // With 0 an empty unfinished file is enough; with 1 at least one byte must have been
        // written.
        var wasWriting = SpinWait.SpinUntil(() => Unfinished().Any(file => file.Length >= written), TimeSpan.FromSeconds(60));
        game.Kill();
        game.WaitForExit();

        Assert.True(wasWriting);
        Assert.Equal(before, File.ReadAllBytes(Path.Combine(Folder, "林远_第3年5月.sav")));
        // The other process plays no month, so each readable save must hold round 28, which is
        // month 5 of year 3.
        Assert.All(SaveSlots.Saves(Folder), file => Assert.Equal(28, SaveSlots.Read(file).roundCount));
        Assert.NotEmpty(Unfinished());

        Host.Root.Start(DataFolder.Tidy);
        Player.Wait(1);
        Player.Wait(3);
        Player.Wait(1);
        Assert.Empty(Unfinished());
    }

    Process Play() => Process.Start(new ProcessStartInfo("dotnet", ["Canglan.Play.dll", "--data", Host.Options.DataFolder])
    {
        WorkingDirectory = AppContext.BaseDirectory,
        RedirectStandardInput = true,
        RedirectStandardOutput = true,
    })!;

    static IEnumerable<FileInfo> Unfinished() => new DirectoryInfo(Folder).EnumerateFiles("*.tmp").Where(file => file.Exists);
}
