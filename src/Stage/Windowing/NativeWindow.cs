using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace Canglan.Stage.Windowing;

/// <param name="Size">In pixels; without it the window suits the desktop.</param>
/// <param name="Software">Leaves the graphics card alone.</param>
public sealed record WindowOptions(string Title, string Icon, SKSizeI? Size = null, bool Software = false);

/// <summary>
/// The window on the player's desktop. It gives the game its frames, the mouse and the keyboard, and shows what it draws.
/// </summary>
public sealed unsafe partial class NativeWindow : IDesktop, IDisposable
{
    const SDL_WindowFlags Flags =
        SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;

    const int HiddenPause = 200;
    const float RoomTaken = 0.9f;

    static readonly SKSizeI Best = new(1600, 900), Least = new(960, 540);

    SDL_Window* window;
    readonly IPictureSurface surface;
    readonly Typing typing;
    readonly Stillness stillness = new();
    readonly Host host;
    readonly string title;
    bool isOpen;

    /// <exception cref="NoDisplayException">There is no desktop to open a window on.</exception>
    public NativeWindow(Host host, WindowOptions options)
    {
        (this.host, title) = (host, options.Title);
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2"u8, "0"u8);      // with it, a short click counts twice under some window managers
        SDL_SetHint(SDL_HINT_APP_ID, AppDomain.CurrentDomain.FriendlyName);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new NoDisplayException(SDL_GetError());
        var scale = DesktopScale();
        var size = options.Size ?? SuitableSize(scale);
        surface = Open(options, size);
        SDL_SetWindowMinimumSize(
            window, Math.Min(size.Width, (int)(Least.Width * scale)), Math.Min(size.Height, (int)(Least.Height * scale)));
        SetIcon(options.Icon);
        typing = new(window);
        host.Desktop = this;
        FitScreen();
    }

    /// <summary>Told of every finished frame just before it is shown.</summary>
    public event Action<SKSurface>? Drawn;

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public string Card => surface.Card;

    public void Open(Uri page)
    {
        if (!SDL_OpenURL(page.AbsoluteUri)) host.Log.Warning($"{page} can't be opened: {SDL_GetError()}");
    }

    public bool IsHidden => isOpen && Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN);

    public void Remind(string words)
    {
        SDL_SetWindowTitle(window, words == "" ? title : words);
        SDL_FlashWindow(window, words == "" ? SDL_FlashOperation.SDL_FLASH_CANCEL : SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
    }

    public void FreeMemory(bool atOnce)
    {
        SKGraphics.PurgeResourceCache();
        GC.Collect(GC.MaxGeneration, atOnce ? GCCollectionMode.Aggressive : GCCollectionMode.Forced, atOnce, compacting: atOnce);
        NativeMemory.Trim();
    }

    /// <summary>Runs the game until it or the player wants to end.</summary>
    public void Run()
    {
        using var resizing = new LiveResize(() => ShowFrame(0));
        var time = Stopwatch.StartNew();
        var pace = new Pace(0);
        while (!host.IsQuitting)
        {
            HandleEvents();
            var step = pace.Step(time.Elapsed.TotalSeconds);
            if (IsHidden)
            {
                // Time stands still, but music and results of workers still want to be fetched, and a farewell to end.
                host.Frame(host.IsLeaving ? HiddenPause / 1000.0 : 0);
                SDL_WaitEventTimeout(null, HiddenPause);
                continue;
            }
            if (stillness.Skips()) host.Frame(step);
            else ShowFrame(step);
            SDL_DelayNS((ulong)(pace.Rest(time.Elapsed.TotalSeconds) * 1e9));
        }
    }

    public void Dispose()
    {
        surface.Dispose();
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>Window coordinates, in which the mouse moves, in one logical unit.</summary>
    float Scale => host.Screen.Scale / SDL_GetWindowPixelDensity(window);

    /// <summary>Whether the window is in any of these states.</summary>
    bool Has(SDL_WindowFlags states) => (SDL_GetWindowFlags(window) & states) != 0;

    void ShowFrame(double step)
    {
        FitScreen();
        host.Frame(step);
        typing.Follow(host.Input.Focused as Input.ITextTarget, Scale);
        var picture = surface.Begin(host.Screen.Pixels);
        host.Draw(picture.Canvas);
        stillness.Watch(picture);
        Drawn?.Invoke(picture);
        // The player never sees it half painted.
        if (!isOpen && host.Resources.PicturesLoading == 0) isOpen = SDL_ShowWindow(window);
        surface.Show();
    }

    void FitScreen()
    {
        int width, height;
        if (SDL_GetWindowSizeInPixels(window, &width, &height)) host.Screen.Resize(width, height);
    }

    void SetIcon(string file)
    {
        using var codec = SKCodec.Create(file);
        var info = codec.Info.WithColorType(SKColorType.Bgra8888).WithAlphaType(SKAlphaType.Unpremul);
        using var picture = SKBitmap.Decode(codec, info);
        var icon = SDL_CreateSurfaceFrom(
            picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, picture.GetPixels(), picture.RowBytes);
        SDL_SetWindowIcon(window, icon);
        SDL_DestroySurface(icon);
    }

    /// <summary>
    /// Opens the window for the graphics card, and once more without it when there is none or its driver fails.
    /// </summary>
    IPictureSurface Open(WindowOptions options, SKSizeI size)
    {
        if (!options.Software)
        {
            using var ignored = new XErrors();
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
            window = Create(SDL_WindowFlags.SDL_WINDOW_OPENGL);
            if (window != null && CardSurface.TryCreate(window) is { } card) return card;
            if (window != null) SDL_DestroyWindow(window);
            Restart();
        }
        window = Create(0);
        return window != null ? new ProcessorSurface(window) : throw new NoDisplayException(SDL_GetError());

        SDL_Window* Create(SDL_WindowFlags kind) => SDL_CreateWindow(options.Title, size.Width, size.Height, Flags | kind);
    }

    /// <summary>The system's input method would stay with the first window, even when that is gone.</summary>
    static void Restart()
    {
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO)) throw new NoDisplayException(SDL_GetError());
    }

    static float DesktopScale() => Math.Max(1, SDL_GetDisplayContentScale(SDL_GetPrimaryDisplay()));

    /// <summary>As large as is pleasant, but never more than the desktop has room for.</summary>
    static SKSizeI SuitableSize(float desktopScale)
    {
        SDL_Rect room;
        var fits = SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room)
            ? Math.Min((float)room.w / Best.Width, (float)room.h / Best.Height) * RoomTaken
            : 1;
        var scale = Math.Min(desktopScale, fits);
        return new((int)(Best.Width * scale), (int)(Best.Height * scale));
    }
}

/// <summary>There is no desktop on which a window could open.</summary>
public sealed class NoDisplayException(string? reason) : Exception(reason);
