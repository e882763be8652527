using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Play;
using Canglan.Stage;
using Canglan.Stage.Controls;

namespace Canglan.Game.Tests;

/// <summary>
/// Windows on bare paper, clicked on the same path as the mouse. Each picture that a test takes lands in artifacts/, for the eye.
/// An error that the game logs fails the test.
/// </summary>
public abstract class WindowTest : IDisposable
{
    const string Scene = "Test";

    readonly string data = Directory.CreateTempSubdirectory("canglan-").FullName;
    readonly OwnContent? content;

    protected WindowTest(bool workshop = false, OwnContent? content = null)
    {
        this.content = content;
        GameData.I = null!;     // what an earlier test played is no part of this one
        Player = new(new(content?.Folder ?? ContentFolder.Find(), data, Seed: 1, workshop));
        Host.Scenes.Register(Scene, () => new Ground());
        Host.Scenes.Load(Scene);
        Host.Frame();
    }

    protected Player Player { get; }

    protected Host Host => Player.Host;

    protected T Put<T>() where T : WindowUI, new() => Put(new T());

    protected T Put<T>(T window) where T : WindowUI
    {
        foreach (var part in window.Subtree().OfType<WindowUI>().ToArray()) part.WindowInit();
        Host.Scenes.Add(window);
        return window;
    }

    /// <summary>Puts up every window of the game that isn't there yet.</summary>
    protected void PutAllWindows()
    {
        var there = Host.Root.Subtree().OfType<WindowUI>().Select(window => window.GetType()).ToHashSet();
        foreach (var window in new GameScene().Children.OfType<WindowUI>().ToArray())
            if (there.Add(window.GetType())) Put(window);
    }

    /// <summary>Begins a new life at the title, as the play tool's own script does.</summary>
    protected void BeginAtTheTitle()
    {
        Host.Scenes.Load(Game.GameFlow.Game.Title);
        Player.Wait(0.1);
        Play(Lines("new-life.txt"));
    }

    /// <summary>The lines of a script that lies beside the play tool.</summary>
    protected static IEnumerable<string> Lines(string script) =>
        File.ReadLines(Path.Combine(ContentFolder.Find(), "../tools/Play", script));

    /// <summary>Plays lines of a script, each of which has to succeed.</summary>
    protected void Play(params IEnumerable<string> lines)
    {
        var said = new StringWriter();
        var script = new Script(Player, said);
        foreach (var line in lines) script.Obey(line);
        Assert.True(script.Failures == 0, said.ToString());
    }

    protected void Picture(string name)
    {
        var folder = Path.Combine(Path.GetDirectoryName(ContentFolder.Find())!, "artifacts", "windows");
        Directory.CreateDirectory(folder);
        Player.Shot(Path.Combine(folder, name + ".png"));
    }

    public void Dispose()
    {
        Player.Dispose();
        Directory.Delete(data, recursive: true);
        content?.Dispose();
        Assert.True(Player.Exceptions.Count == 0, string.Join('\n', Player.Exceptions));
        GC.SuppressFinalize(this);
    }
}
