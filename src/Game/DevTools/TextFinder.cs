using System.Text;

namespace Canglan.Game.DevTools;

/// <summary>Finds every character that the windows of the running scene and the tables use, for a smaller font.</summary>
public static class TextFinder
{
    const string Tables = "GenerateDatas/json";

    /// <summary>In the order of their first appearance. They are written to allText.txt, beside the saves.</summary>
    public static string Find()
    {
        var host = Host.Current;
        Text[] texts = [.. host.Root.Subtree().OfType<Text>()];
        host.Log.Message($"{texts.Length}");
        var tables = host.Resources.Below(Tables).Select(name => host.Resources.Text(name)!);
        var words = texts.Select(text => text.Content).Concat(tables);
        var used = string.Concat(words.SelectMany(text => text.Trim().EnumerateRunes()).Distinct());
        Files.Write(Path.Combine(host.Options.DataFolder, "allText.txt"), file => file.Write(Encoding.UTF8.GetBytes(used)));
        return used;
    }
}
