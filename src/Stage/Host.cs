using Canglan.Stage.Sound;
using Canglan.Stage.Windowing;

namespace Canglan.Stage;

/// <summary>
/// Where a game finds its content and keeps its files, the seed of its chances, and whether the tools of those who build the game
/// are at hand.
/// </summary>
public sealed record HostOptions(string ContentFolder, string DataFolder, int? Seed = null, bool Workshop = false);

/// <summary>
/// One running game with everything it stands on. The window, the play tool and the tests each make one and tell it when a frame
/// has passed; there is one at a time.
/// </summary>
public sealed class Host : IDisposable
{
    const double DoubledClick = 0.5;

    static Host? current;
    readonly Dictionary<Type, object> singles = [];
    readonly Lazy<Fonts> fonts;
    double? leavingSince;
    long? drawn;

    public Host(HostOptions options)
    {
        if (current != null) throw new InvalidOperationException("Another game is still running.");
        current = this;
        NativeMemory.GiveBackPictures();
        Options = options;
        Loop = new(Clock);
        Log = new(Loop);
        Loop.Failed += Log.Exception;
        Workers = new(Loop, Log);
        Resources = new(options.ContentFolder, this);
        Content = new(Resources);
        Preferences = new(Path.Combine(options.DataFolder, "preferences.json"), this);
        Records = new(Workers, Log);
        Tweens = new(Clock);
        Speakers = new(this);
        Random = options.Seed is { } seed ? new(seed) : new();
        Root = new() { Name = "Root" };
        Root.MakeRoot();
        var scenes = new Panel { Name = "Scenes" };
        scenes.Fill();
        Root.Add(scenes);
        Root.Add(Tooltips = new());
        Scenes = new(scenes);
        Input = new(Root);
        fonts = new(() => new(Path.Combine(options.ContentFolder, "fonts")));
        Screen.Resized += OnResized;
    }

    public static Host Current => current ?? throw new InvalidOperationException("No game is running.");

    public HostOptions Options { get; }
    public Clock Clock { get; } = new();
    public MainLoop Loop { get; }
    public Log Log { get; }
    public Workers Workers { get; }
    public Resources Resources { get; }
    public ContentReader Content { get; }
    public Preferences Preferences { get; }
    public RecordStore Records { get; }
    public Tweens Tweens { get; }
    public Speakers Speakers { get; }
    public Scenes Scenes { get; }
    public Screen Screen { get; } = new();
    public Tooltips Tooltips { get; }
    public InputRouter Input { get; }
    public KeptPictures Kept { get; } = new();
    public Fonts Fonts => fonts.Value;

    /// <summary>The clipboard and the browser; an open window puts itself here.</summary>
    public IDesktop Desktop { get; set; } = new NoDesktop();

    /// <summary>The one source of chance.</summary>
    public Random Random { get; }

    /// <summary>All that is shown. What is added here itself stays when the scene changes.</summary>
    public Panel Root { get; }

    /// <summary>Set when the player or the game wants to leave; whoever runs the frames ends then.</summary>
    public bool IsQuitting { get => field || Scenes.Fault != null; private set; }

    /// <summary>Somebody wants to end the game, and it is saying farewell.</summary>
    internal bool IsLeaving => leavingSince != null;

    internal bool LayoutNeeded { get; set; } = true;

    /// <summary>One of the last frames was drawn; of a still picture the others aren't.</summary>
    internal bool IsWatched => Clock.Frame - drawn <= Stillness.Pause;

    /// <summary>Begins on another thread what the first picture needs, so that it is ready when the window is.</summary>
    public void Prepare() => _ = Workers.Run("first picture", () =>
    {
        _ = Fonts;
        TornSheet.Paint(1, 1, seed: 0).Dispose();   // makes the paper that all sheets are cut from
    });

    /// <summary>Ends the game after its <see cref="Farewell"/>. Whoever asks again doesn't want to wait for that.</summary>
    public void Quit()
    {
        if (leavingSince is { } since) IsQuitting |= Clock.RealTime - since > DoubledClick;
        else
        {
            leavingSince = Clock.RealTime;
            _ = Root.Start(Leave);
        }
    }

    /// <summary>What the game still has to finish, however it is left.</summary>
    public Func<Task>? Farewell { get; set; }

    /// <summary>What happens when the player closes the window. Unless the game wants to ask first, it ends.</summary>
    public Action Closing { get => IsLeaving ? Quit : field ?? Quit; set; }

    /// <summary>The one object of that type in this running game, made when it is first asked for.</summary>
    public T The<T>(Func<T> make) where T : class
    {
        if (!singles.TryGetValue(typeof(T), out var single)) singles[typeof(T)] = single = make();
        return (T)single;
    }

    /// <summary>Drops the one object of that type; who asks next gets a new one.</summary>
    public void Forget<T>() where T : class => singles.Remove(typeof(T));

    /// <summary>Opens a web page. The address may come from outside, so anything but http and https is refused.</summary>
    public bool OpenAddress(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var page) && page.Scheme is "http" or "https")
        {
            Desktop.Open(page);
            return true;
        }
        Log.Warning($"Not a web address: {address}");
        return false;
    }

    /// <summary>One frame: time, whatever has become due, every node, movements, and the layout that follows from them.</summary>
    public void Frame(double seconds = Clock.FrameLength)
    {
        using var context = new OwnContext();
        Clock.Tick(seconds);
        Scenes.Run(Loop);
        Loop.Run();
        Root.Run(Loop);
        Tweens.Run(Loop);
        Speakers.Run();
        Layout();
        Input.Run();
    }

    /// <summary>Lets time pass in whole frames, as fast as the machine can.</summary>
    public void Advance(double seconds)
    {
        for (var frames = (int)Math.Ceiling(seconds / Clock.FrameLength - 1e-6); frames > 0 && !IsQuitting; frames--) Frame();
    }

    /// <summary>Gives back the room of all that was shown before.</summary>
    /// <param name="atOnce">Whether all of it. That takes a few frames: only while nothing moves.</param>
    public void Tidy(bool atOnce)
    {
        Kept.ForgetUnseen();
        Resources.Forget(mostBytes: 0);
        Desktop.FreeMemory(atOnce);
    }

    public void Draw(SKCanvas canvas)
    {
        using var context = new OwnContext();
        drawn = Clock.Frame;
        Kept.NextFrame();
        Layout();
        canvas.Clear(Palette.Paper);
        using var painter = new Painter(canvas, Screen.Scale, Kept);
        painter.DrawTree(Root);
    }

    /// <summary>A control as it looks now, with its shadow, and where that lies on the screen.</summary>
    internal (SKImage Picture, SKRect Place)? Picture(Control control)
    {
        const float Shadow = 40;
        var place = SKRect.Inflate(control.ScreenBounds(), Shadow, Shadow);
        place.Intersect(SKRect.Create(Screen.Width, Screen.Height));
        var pixels = SKRectI.Round(SKMatrix.CreateScale(Screen.Scale, Screen.Scale).MapRect(place));
        if (pixels.Width <= 0 || pixels.Height <= 0) return null;
        return (KeptPictures.Paint(pixels.Size, (canvas, _) =>
        {
            canvas.Translate(-pixels.Left, -pixels.Top);
            using var painter = new Painter(canvas, Screen.Scale, Kept);
            painter.DrawAlone(control);
        }), place);
    }

    public void Dispose()
    {
        Root.Destroy();
        Speakers.Dispose();
        Workers.Dispose();
        Preferences.Dispose();
        Kept.Dispose();
        if (fonts.IsValueCreated) fonts.Value.Dispose();
        current = null;
    }

    async Task Leave()
    {
        try { if (Farewell is { } farewell) await farewell(); }
        finally { IsQuitting = true; }
    }

    void Layout()
    {
        // A control may learn only from its layout that it needs another, such as a list that shows its bar.
        for (var passes = 3; LayoutNeeded && passes > 0; passes--)
        {
            LayoutNeeded = false;
            Root.Arrange(SKRect.Create(Screen.Width, Screen.Height));
        }
    }

    void OnResized()
    {
        Kept.Clear();
        foreach (var control in Root.Subtree().OfType<Control>()) control.InvalidateLayout();   // texts have another size now
    }
}
