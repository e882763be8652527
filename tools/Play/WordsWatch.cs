using System.Text.RegularExpressions;
using Canglan.Stage;
using Canglan.Stage.Controls;

namespace Canglan.Play;

/// <summary>Knows words on the screen that are meant for no player: identifiers, numbers that are none, names that are missing.</summary>
public sealed partial class WordsWatch(Host host)
{
    readonly HashSet<string> seen = [];
    readonly List<string> faults = [];

    /// <summary>Each odd text once, with the window that shows it.</summary>
    public IReadOnlyList<string> Faults => faults;

    public static bool IsOdd(string text) => Oddity().IsMatch(text);

    public void Read()
    {
        foreach (var control in Sight.Visible(host.Root))
            foreach (var text in new[] { control.Label, control.Tooltip ?? "" })
                if (seen.Add(text) && IsOdd(text)) faults.Add($"{Sight.LayerOf(control)} shows \"{text.ReplaceLineEndings(" / ")}\"");
    }

    [GeneratedRegex(@"[{}]|\bnull\b|NaN|[a-z]+_[a-z]|[a-z][A-Z]|《》|“”|「」|【】|（）|\(\)|\[\]|[，。、：；][，。、：；]|</?[a-z]|[a-z]{4}|\d\.\d{4}|-\d+ ?[天月文]")]
    private static partial Regex Oddity();
}
