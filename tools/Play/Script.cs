/*
 * Turns single lines of text into deeds of the player and writes what comes of them to the output.
 * Obey passes over blank lines and notes, splits off the verb, puts values in place of braces and
 * hands both parts to Do, which chooses the deed. A deed that fails with one of the expected
 * exceptions is printed and counted, and the caller can go on with the next line. Failures and the
 * number of exceptions already printed are carried from line to line.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Canglan.Game.GameFlow;
using Canglan.Stage.Input;

namespace Canglan.Play;

/// <summary>
/// Plays the game line by line: what to do, then with what. A path in braces stands for its value, as in
/// <c>click {GameData.Player.allMiji[0].itemName}</c>. A line that begins with # is a note.
/// </summary>
public sealed partial class Script(Player player, TextWriter output)
{
    /// <summary>
    /// Shown only when a verb is unknown. Do has its own list of cases and Obey handles quit, so a
    /// new verb must be added here as well.
    /// </summary>
    const string Verbs =
        "look, click, try, cell, drag, go, follow, read, adventure, maze, months, reload, great, rich, roam, dynasty, hover, type, key, wait, pause, expect, until, size, shot, get, quit";

    /// <summary>
    /// How many of the player's logged exceptions have been printed, so that each is printed once.
    /// </summary>
    int reported;

    /// <summary>Lines that could not be done.</summary>
    public int Failures { get; private set; }

    /// <summary>False when the line ends the game.</summary>
    public bool Obey(string line)
    {
        if (line.Trim() is not { Length: > 0 } command || command[0] == '#') return true;
        if (command == "quit") return false;
        // Splits at the first space only, so "click Old Sword" gives "click" and "Old Sword". A
        // verb that stands alone gets an empty rest.
        var (verb, rest) = command.Split(' ', 2) is [var first, var second] ? (first, second.Trim()) : (command, "");
        // Braces are filled in inside the try, so a path that can't be read fails like any other
        // deed. A value of null becomes empty text.
        try { Do(verb, Value().Replace(rest, path => $"{player.Get(path.Groups[1].Value)}")); }
        catch (Exception problem) when (problem is PlayException or FormatException or TargetInvocationException or IOException)
        {
            Failures++;
            output.WriteLine($"! {command}: {problem.Message}");
        }
        // The game can log an exception though the deed itself succeeded, so this runs after
        // failures and successes alike. It doesn't raise Failures.
        foreach (var exception in player.Exceptions.Skip(reported)) output.WriteLine($"! the game logged {exception}");
        reported = player.Exceptions.Count;
        return true;
    }

    void Do(string verb, string rest)
    {
        // Stops these verbs with a plain message before they start without a life.
        if (GameData.I == null && verb is "go" or "follow" or "months" or "great" or "rich") throw new PlayException("no life is being played");
        switch (verb)
        {
            case "look": output.WriteLine(player.Look()); break;
            case "click": player.Click(rest); break;
            case "try": player.TryClick(rest); break;
            case "cell": ClickCell(rest.Split(' ')); break;
            case "drag": Drag([.. rest.Split(' ').Select(float.Parse)]); break;
            case "go": player.GoTo(rest); break;
            case "follow": player.Follow(); break;
            case "read": player.ReadOn(); break;
            case "adventure": player.PlayAdventure(); break;
            case "maze": player.PlayMaze(); break;
            case "months": LetPass(int.Parse(rest)); break;
            case "reload": Reload(); break;
            case "great": GreatLife.Begin(new(int.Parse(rest))); break;
            case "roam": Roam([.. rest.Split(' ').Select(int.Parse)]); break;
            case "dynasty": Found([.. rest.Split(' ').Select(int.Parse)]); break;
            case "rich": GreatLife.FillBag(); break;
            case "hover": player.Hover(rest); break;
            case "type": player.Type(rest); break;
            case "key": player.Press(KeyOf(rest)); break;
            case "wait": player.Wait(double.Parse(rest)); break;
            case "pause": player.Pause(double.Parse(rest)); break;
            case "expect": player.Expect(rest); break;
            case "until": player.WaitFor(rest); break;
            case "size": Resize(rest.Split(' ')); break;
            case "shot": player.Shot(rest); break;
            case "get": output.WriteLine(player.Get(rest) ?? "nothing"); break;
            default: throw new PlayException($"unknown: {verb}. Known: {Verbs}");
        }
    }

    /// <summary>
    /// Takes the shortest stretch between two braces, without nesting. An empty pair doesn't match
    /// and stays in the text.
    /// </summary>
    [GeneratedRegex(@"\{([^}]+)\}")]
    private static partial Regex Value();

    /// <summary>
    /// A digit gets a D in front, so "1" looks for D1, because Enum.TryParse would otherwise take
    /// "1" as the number behind a key. Case doesn't matter, and an empty name ends in the
    /// exception.
    /// </summary>
    static Key KeyOf(string name) =>
        Enum.TryParse<Key>(char.IsDigit(name.FirstOrDefault()) ? $"D{name}" : name, ignoreCase: true, out var key) ? key : throw new PlayException($"no key {name}");

    void LetPass(int months)
    {
        player.LetPass(months);
        // Held is read after the months have passed and forces a full collection first, so the
        // figure shows what is still referenced and no garbage.
        output.WriteLine($"{months} months later {Held}");
    }

    /// An old world must not weigh more and more.
    static string Held => $"the game holds {GC.GetTotalMemory(forceFullCollection: true) / 1e6:0} MB";

    void Reload()
    {
        // Differences are printed but not counted in Failures.
        foreach (var difference in player.Reload()) output.WriteLine($"! after loading {difference}");
    }

    /// <summary>Months, fights, and the seed of what is done.</summary>
    void Roam(int[] wanted)
    {
        // "roam 12 3 7" means 12 months, 3 fights and seed 7. Numbers left out are 0, so "roam 12"
        // asks for no fights and uses seed 0.
        var roamer = new RandomPlayer(player, wanted.ElementAtOrDefault(2));
        // Play throws when nothing goes on any more. The finally still prints what was found until
        // then, and the exception goes on to Obey, which counts it.
        try { roamer.Play(wanted[0], wanted.ElementAtOrDefault(1)); }
        finally
        {
            output.WriteLine($"{roamer}, {Held}\n{string.Join(", ", roamer.Windows)}");
            foreach (var warning in roamer.Warnings) output.WriteLine($"? {warning}");
            foreach (var fault in roamer.Faults) output.WriteLine($"! {fault}");
        }
    }

    /// <summary>Lives to end, and the seed of what is done.</summary>
    void Found(int[] wanted)
    {
        // The seed is 0 if only the number of lives is given.
        var dynasty = new Dynasty(player, wanted.ElementAtOrDefault(1));
        try { dynasty.Play(wanted[0]); }
        finally { output.WriteLine(dynasty); }
    }

    /// <summary>
    /// Takes the first and the last number, so "size 600" uses 600 for both.
    /// </summary>
    void Resize(string[] size) => player.Host.Screen.Resize(int.Parse(size[0]), int.Parse(size[^1]));

    /// <summary>From a point of the screen to another; without another it is a click.</summary>
    void Drag(float[] way)
    {
        if (way.Length is not (2 or 4)) throw new PlayException("a drag has an x and a y, and where it leads");
        // Counting from the end lets two numbers serve as start and goal: "drag 10 20" goes from
        // (10, 20) to (10, 20), while "drag 10 20 30 40" ends at (30, 40).
        player.Drag(new(way[0], way[1]), new(way[^2], way[^1]));
    }

    void ClickCell(string[] at)
    {
        if (at.Length != 2) throw new PlayException("a cell has an x and a y");
        player.ClickCell(int.Parse(at[0]), int.Parse(at[1]));
    }
}
