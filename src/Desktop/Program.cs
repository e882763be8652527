/*
 * Runs the game from the command line to its exit code. The words become StartOptions; Play builds
 * the host and its window, boots the game and stays in window.Run until the end. The code is 2 for
 * a wrong option, 1 when there is no display or the game broke down, and 0 otherwise. A fault that
 * Play returns is only shown, while a thrown one goes through Fail, which adds it to the error
 * record first.
 */
using System.Runtime.InteropServices;
using Canglan.Desktop;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Online;
using Canglan.Stage;
using Canglan.Stage.Windowing;
using SkiaSharp;

StartOptions options;
try { options = StartOptions.Read(args); }
catch (FormatException mistake)
{
    Explain("启动选项有误。", $"{mistake.Message}\n{StartOptions.Usage}");
    return 2;
}
AppDomain.CurrentDomain.UnhandledException += (_, end) => Fail((Exception)end.ExceptionObject);     // on any other thread
try { return Play(options) is { } fault ? GiveUp(fault) : 0; }
catch (NoDisplayException missing)
{
    Explain("打不开游戏的窗口。", $"The game needs a desktop to open its window on, and found none: {missing.Message}\n"
        + "On a bare Linux, install libx11-6 and libxext6 first.");
    return 1;
}
catch (Exception fault) { return Fail(fault); }

int Fail(Exception fault)
{
    new ErrorRecord(options.DataFolder).Add($"{fault}");
    return GiveUp(fault);
}

// Answers why the game could not go on, if it ended for that.
static Exception? Play(StartOptions options)
{
    // The using declarations end in reverse order: the signal handlers go first, then the window,
    // and the host that they all use goes last.
    using var host = new Host(new(ContentFolder.Find(), options.DataFolder, Workshop: options.Workshop));
    host.Prepare();
    // Null means the option wasn't given and leaves the stored preference alone. An empty address
    // does overwrite it.
    if (options.Server is { } server) host.Preferences.Set(ServerAddress.Key, server);
    var icon = Path.Combine(host.Options.ContentFolder, "pictures/window/canglan.ico");
    using var window = new NativeWindow(host, new("苍岚", icon, options.Size, options.Software));
    if (options.Shot is { } file) window.Drawn += picture =>
    {
        // Both must hold, the time and no picture still loading, or the shot could show a
        // half-filled screen.
        if (host.Clock.RealTime >= options.ShotAfter && host.Resources.PicturesLoading == 0) SaveAndQuit(host, picture, file);
    };
    using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Leave);
    using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Leave);
    host.Speakers.Open();
    Game.Boot(host);
    window.Run();
    return host.Scenes.Fault;

    void Leave(PosixSignalContext signal)
    {
        // Without this the runtime would end the process at once, and the quit posted to the
        // game's loop would never run.
        signal.Cancel = true;
        host.Loop.Post(host.Quit);
    }
}

// Windows gives the game no console.
static void Explain(string headline, string reason)
{
    Console.Error.WriteLine(reason);
    if (OperatingSystem.IsWindows()) MessageBox.Show("苍岚", $"{headline}\n\n{reason}");
}

static int GiveUp(Exception fault)
{
    Console.Error.WriteLine(fault);
    MessageBox.Show("苍岚", $"游戏无法继续。\n{FaultWords.For(fault)}\n\n请重新下载整个游戏，存档不会受影响。");
    return 1;
}

static void SaveAndQuit(Host host, SKSurface picture, string file)
{
    using var bitmap = new SKBitmap(new SKImageInfo(host.Screen.Pixels.Width, host.Screen.Pixels.Height));
    picture.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes, 0, 0);
    using var stream = File.Create(file);
    bitmap.Encode(stream, SKEncodedImageFormat.Png, 100);
    host.Quit();
}
