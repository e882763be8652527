using Canglan.Game.World;
using Canglan.Game.Online;
using Canglan.Stage;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;
using Canglan.Stage.Theme;
using Canglan.Stage.World;
using SkiaSharp;

namespace Canglan.Play;

/// <summary>
/// Plays the whole game without a window, as a person would: reads what is visible, clicks what can be clicked, and lets time
/// pass. A call that a player could not make throws a <see cref="PlayException"/>.
/// </summary>
public sealed class Player : IDisposable
{
    const double LongestWork = 60, Moment = 0.25;
    const int LongestWait = 600, FrameOfOthers = 17;

    /// A pull of the map, in logical units, and how many of them reach from edge to edge.
    const float LongestPull = 400;
    const int MostPulls = 40;

    /// Where a cell can be clicked, in units of the world from its middle. Signs of other cells may cover some of it.
    static readonly SKPoint[] inACell = [default, new(0.5f, 0), new(-0.5f, 0), new(0, -0.5f), new(0, 0.5f)];

    readonly List<string> exceptions = [];

    public Player(HostOptions options, int width = 1920, int height = 1080, string? server = null)
    {
        Host = new(options);
        Host.Log.Written += line =>
        {
            if (line.Kind is LogKind.Exception or LogKind.Error) exceptions.Add($"{line.Message}\n{line.StackTrace}");
        };
        Host.Screen.Resize(width, height);
        if (server != null) Host.Preferences.Set(ServerAddress.Key, server);
        Game.GameFlow.Game.Boot(Host);
        Settle();
    }

    public Host Host { get; }

    /// <summary>Errors that the game has logged so far.</summary>
    public IReadOnlyList<string> Exceptions => exceptions;

    public string Look() => Sight.Describe(Host);

    /// <summary>Clicks the one control that shows or is named so, where a mouse would reach it.</summary>
    public void Click(string text)
    {
        var found = Sight.ToClick(Host, text);
        if (found.Count == 0) throw new PlayException($"nothing to click is \"{text}\"");
        if (found.Count > 1) throw new PlayException($"{found.Count} controls are \"{text}\"");
        ClickAt(Sight.Reachable(Host, found[0])!.Value);
    }

    /// <summary>Clicks it if it is there.</summary>
    public bool TryClick(string text)
    {
        if (Sight.ToClick(Host, text).Count != 1) return false;
        Click(text);
        return true;
    }

    /// <summary>Lets time pass until that can be clicked.</summary>
    public void WaitFor(string text)
    {
        for (var second = 0; Sight.ToClick(Host, text).Count == 0; second++)
        {
            if (second == LongestWait) throw new PlayException($"\"{text}\" doesn't come:\n{Look()}");
            Wait(1);
        }
    }

    /// <summary>Lets frames pass until that is so.</summary>
    /// <param name="what">What it is the end of.</param>
    public void WaitUntil(Func<bool> isSo, string what)
    {
        for (var latest = Host.Clock.RealTime + LongestWork; !isSo(); Host.Frame())
        {
            if (Host.Workers.IsBusy) Settle();
            if (Host.Clock.RealTime > latest) throw new PlayException($"{what} doesn't end:\n{Look()}");
        }
    }

    /// <summary>Rests the pointer on what has these words, until a tip would come.</summary>
    public void Hover(string text)
    {
        var found = Sight.Showing(Host, text) ?? throw new PlayException($"nothing is \"{text}\"");
        var place = found.ScreenBounds();
        Host.Input.Move(new(place.MidX, place.MidY));
        Wait(1);
    }

    /// <summary>Clicks a cell of the world map, which is pulled along until the cell can be reached.</summary>
    public void ClickCell(int x, int y)
    {
        var map = Host.Root.Find<WorldMap>(evenHidden: false)?.View ?? throw new PlayException("there is no map on the screen");
        var middle = new SKPoint(Host.Screen.Width / 2, Host.Screen.Height / 2);
        for (var pulls = 0; ; pulls++)
        {
            SKPoint[] places = [.. inACell.Select(beside => map.ToScreen(WorldMap.ToPos(new(x, y)) + beside))];
            var free = places.Where(MeansTheCell).ToArray();
            if (free.Length > 0)
            {
                ClickAt(free[0]);
                return;
            }
            if (!IsOnMap(Host.Input.ControlAt(middle)) || pulls == MostPulls) throw new PlayException($"cell {x} {y} can't be reached");
            var way = middle - places[0];
            Drag(middle, middle + new SKPoint(Pull(way.X), Pull(way.Y)));
        }

        bool IsOnMap(Control? control) => control == map || control?.FindAbove<WorldView>() == map;
        bool MeansTheCell(SKPoint place) => Host.Input.ControlAt(place) is { } met
            && (met == map || (met is MapSign sign && sign.Loc == new Loc(x, y)));
        static float Pull(float way) => Math.Clamp(way, -LongestPull, LongestPull);
    }

    public void ClickAt(SKPoint position, PointerButton button = PointerButton.Left)
    {
        Host.Input.Move(position);
        Host.Frame();
        Host.Input.Press(button);
        Host.Input.Release(button);
        Settle();
    }

    public void Drag(SKPoint from, SKPoint to)
    {
        Host.Input.Move(from);
        Host.Input.Press(PointerButton.Left);
        Host.Input.Move(to);
        Host.Input.Release(PointerButton.Left);
        Settle();
    }

    public void Type(string text)
    {
        if (Host.Input.Focused == null) throw new PlayException("no text field has the focus");
        Host.Input.Type(text);
        Settle();
    }

    public void Press(Key key)
    {
        Host.Input.PressKey(new(key));
        Settle();
        Host.Input.ReleaseKey(key);
    }

    public void Wait(double seconds)
    {
        for (; seconds > 0; seconds -= Moment)
        {
            Host.Advance(Math.Min(seconds, Moment));
            if (Host.Workers.IsBusy) Settle();      // a busy machine must not cost game time
        }
        Settle();
    }

    /// <summary>Lets time pass as slowly as it does for others, since somebody else's computer may need some.</summary>
    public void Pause(double seconds)
    {
        for (var end = Host.Clock.RealTime + seconds; Host.Clock.RealTime < end; Thread.Sleep(FrameOfOthers)) Host.Frame();
        Settle();
    }

    /// <summary>Lets real time pass until the screen shows that.</summary>
    public void Expect(string text)
    {
        for (var watch = System.Diagnostics.Stopwatch.StartNew(); !Look().Contains(text); Pause(Moment))
            if (watch.Elapsed.TotalSeconds > LongestWork) throw new PlayException($"\"{text}\" doesn't come:\n{Look()}");
    }

    bool IsAwaitingOthers => Host.Workers.IsBusy || Host.Resources.PicturesLoading > 0;

    /// <summary>The screen as the player would see it.</summary>
    public SKImage Draw()
    {
        var size = Host.Screen.Pixels;
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        Host.Draw(surface.Canvas);
        while (IsAwaitingOthers)    // a picture that was missing may have to be fitted, too
        {
            Settle();
            Host.Draw(surface.Canvas);
        }
        return surface.Snapshot();
    }

    public void Shot(string file)
    {
        LetSheetsCome();
        using var picture = Draw();
        using var pixels = picture.PeekPixels();
        using var stream = File.Create(file);
        pixels.Encode(stream, new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 1));   // quick rather than small
    }

    public object? Get(string path) => StatePath.Read(path);

    public void Dispose() => Host.Dispose();

    /// <summary>A moment in which the game itself stands still.</summary>
    void LetSheetsCome()
    {
        var pace = Host.Clock.Scale;
        Host.Clock.Scale = 0;
        Host.Advance(Motion.SheetIn);
        Host.Clock.Scale = pace;
    }

    /// <summary>Lets work on other threads come back, and what follows from it happen, while game time hardly moves.</summary>
    void Settle()
    {
        var started = System.Diagnostics.Stopwatch.StartNew();
        Host.Frame();
        Host.Frame();
        while (IsAwaitingOthers)
        {
            if (started.Elapsed.TotalSeconds > LongestWork) throw new PlayException("work on another thread doesn't end");
            Thread.Yield();
            Host.Frame(0);
        }
        Host.Frame();
    }
}

/// <summary>The player can't do that now.</summary>
public sealed class PlayException(string message) : Exception(message);
