/*
 * Starts the land editor as a separate process, feeds it hundreds of saves through standard input
 * and kills it once a temporary file shows that one is under way. The content file must then be
 * byte for byte what it was before. Both cases share this path and differ in the button and the
 * file.
 */
using System.Diagnostics;

namespace Canglan.Lives.Tests;

/// <summary>The editor of the land as a process of its own, killed in the middle of a save.</summary>
public sealed class KilledWhileEditingTests : IDisposable
{
    const int Saves = 300;

    readonly OwnContent content = new();

    [Theory]
    [InlineData("保存", "world.json")]
    [InlineData("保存光源", "lights.json")]
    public void TheLandIsWhole(string button, string file)
    {
        var path = content.PathOf(file);
        var before = File.ReadAllBytes(path);

        using var editor = Open();
        editor.StandardInput.WriteLine("click 知道了\nwait 1\nclick 都留着\nwait 1\nkey F12\nwait 1");
        // Queued in advance, so the editor is still busy saving when the kill comes.
        for (var i = 0; i < Saves; i++) editor.StandardInput.WriteLine($"click {button}\nwait 1\nclick 确认\nwait 1");
        editor.StandardInput.Flush();
        var wasWriting = SpinWait.SpinUntil(
            () => Directory.EnumerateFiles(Path.GetDirectoryName(path)!, "*.tmp").Any(), TimeSpan.FromSeconds(60));
        editor.Kill();
        editor.WaitForExit();

        // Without a save under way the comparison below would prove nothing.
        Assert.True(wasWriting);
        Assert.Equal(before, File.ReadAllBytes(path));
    }

    public void Dispose() => content.Dispose();

    Process Open() => Process.Start(new ProcessStartInfo("dotnet", ["Canglan.Play.dll", "--workshop", "--content", content.Folder])
    {
        WorkingDirectory = AppContext.BaseDirectory,
        RedirectStandardInput = true,
        RedirectStandardOutput = true,
    })!;
}
