/*
 * Turns the words of the command line into settings. Read takes them from one queue from left to
 * right, and an option that needs a value takes the next word from that same queue. Bad input, and
 * a data folder that can't be found, end in a FormatException, so the caller has one kind of error
 * to explain. An option given twice keeps its last value.
 */
using System.Globalization;
using Canglan.Game.Online;
using Canglan.Stage.Storage;
using SkiaSharp;

namespace Canglan.Desktop;

/// <summary>What can be said on the command line.</summary>
sealed class StartOptions
{
    public const string Usage = "canglan [--data DIR] [--server ADDRESS] [--size WxH] [--software] [--workshop] [--shot FILE.png --after SECONDS]";

    public string DataFolder { get; private set; } = "";

    /// <summary>Where friends meet from now on; empty to play alone again.</summary>
    public string? Server { get; private set; }

    public SKSizeI? Size { get; private set; }

    public bool Software { get; private set; }

    /// <summary>Whether F12 opens the tools of those who build the game.</summary>
    public bool Workshop { get; private set; }

    /// <summary>Where to put a picture of the window, after which the game ends.</summary>
    public string? Shot { get; private set; }

    /// <summary>
    /// In seconds of the host's clock. It matters only together with Shot.
    /// </summary>
    public double ShotAfter { get; private set; } = 2;

    /// <exception cref="FormatException">An option is unknown, or what belongs to it is missing or wrong.</exception>
    public static StartOptions Read(string[] words)
    {
        var options = new StartOptions();
        var rest = new Queue<string>(words);
        while (rest.TryDequeue(out var option))
        {
            switch (option)
            {
                case "--data": options.DataFolder = NextPath(option); break;
                case "--server": options.Server = ReadServer(Next(option)); break;
                case "--size": options.Size = ReadSize(Next(option)); break;
                case "--software": options.Software = true; break;
                case "--workshop": options.Workshop = true; break;
                case "--shot": options.Shot = NextPath(option); break;
                // The invariant culture makes 2.5 read the same on a system that writes decimals
                // with a comma.
                case "--after": options.ShotAfter = double.Parse(Next(option), CultureInfo.InvariantCulture); break;
                default: throw new FormatException($"Unknown option {option}.");
            }
        }
        // NextPath refuses an empty path, so an empty folder here means that --data wasn't given.
        // Searching only then lets --data help where the search would fail.
        if (options.DataFolder == "") options.DataFolder = FindFolder();
        return options;

        string Next(string option) =>
            rest.TryDequeue(out var word) ? word : throw new FormatException($"{option} needs a value.");

        // A relative path is made full here, against the folder the game was started from.
        string NextPath(string option) =>
            Next(option) is { Length: > 0 } path ? Path.GetFullPath(path) : throw new FormatException($"{option} needs a path.");
    }

    static string FindFolder()
    {
        try { return Game.GameFlow.DataFolder.Find(); }
        catch (Exception fault) when (Files.IsRefusal(fault))
        {
            // Thrown as a FormatException so that it is explained like a wrong option, with the
            // usage below it.
            throw new FormatException($"There is no folder to keep lives in: {fault.Message}\nName one with --data.", fault);
        }
    }

    static string ReadServer(string text)
    {
        // The result of Read isn't used; the text goes on as it was typed. Empty text skips the
        // call, because it stands for playing alone.
        if (text != "") ServerAddress.Read(text);
        return text;
    }

    /// <summary>
    /// 1280x720 splits into two numbers above 0 and passes. 1280X720 stays one part, 1x2x3 makes
    /// three and 0x720 has a zero, so these are refused.
    /// </summary>
    static SKSizeI ReadSize(string text) =>
        text.Split('x') is [var width, var height]
        && int.TryParse(width, out var w) && int.TryParse(height, out var h) && w > 0 && h > 0
            ? new(w, h)
            : throw new FormatException($"{text} isn't a size such as 1280x720.");
}
