using System.Text;
using Canglan.Game.Foundation;
using Canglan.Stage;
using Canglan.Stage.Controls;
using SkiaSharp;

namespace Canglan.Play;

/// <summary>What a player can see and reach, as words.</summary>
static class Sight
{
    /// <summary>The visible screen, the top window first: each control that has words, in reading order, with its state.</summary>
    public static string Describe(Host host)
    {
        var text = new StringBuilder();
        foreach (var layer in Visible(host.Root).GroupBy(LayerOf).Reverse())
        {
            text.AppendLine($"== {layer.Key}");
            foreach (var line in Lines(layer)) text.AppendLine(line);
        }
        return text.ToString().TrimEnd();
    }

    /// <summary>Controls with these words or this name that a click would reach now.</summary>
    public static IReadOnlyList<Control> ToClick(Host host, string text)
    {
        bool CanClick(Control control) => control.TakesPointer && control.IsEnabled && Reachable(host, control) != null;
        Control[] seen = [.. Visible(host.Root)];
        Control[] exact = [.. seen.Where(control => (control.Label == text || control.Name == text) && CanClick(control))];
        if (exact.Length > 0) return exact;
        // A row or a card is known by any text in it that isn't on a pale button.
        var around = seen.Where(control => control is Text && control.Label == text)
            .SelectMany(word => Above(word).TakeWhile(above => above.IsEnabled)).Distinct().Where(CanClick).ToArray();
        return [.. around.Where(control => !around.Any(inner => inner != control && control.Subtree().Contains(inner)))];
    }

    /// <summary>The topmost control with these words.</summary>
    public static Control? Showing(Host host, string text) => Visible(host.Root).LastOrDefault(control => control.Label == text || control.Name == text);

    /// <summary>A point at which the pointer would meet the control, if there is one.</summary>
    public static SKPoint? Reachable(Host host, Control control)
    {
        var place = control.ScreenBounds();
        place.Intersect(SKRect.Create(host.Screen.Width, host.Screen.Height));
        if (place.IsEmpty) return null;
        foreach (var (x, y) in new[] { (0.5f, 0.5f), (0.15f, 0.5f), (0.85f, 0.5f), (0.5f, 0.15f), (0.5f, 0.85f) })
        {
            var point = new SKPoint(place.Left + place.Width * x, place.Top + place.Height * y);
            if (host.Input.ControlAt(point) == control) return point;
        }
        return null;
    }

    static IEnumerable<Control> Above(Control control)
    {
        for (Node? node = control; node != null; node = node.Parent)
            if (node is Control above) yield return above;
    }

    public static IEnumerable<Control> Visible(Node node)
    {
        if (!node.IsActive || node is Control { Opacity: <= 0.01f }) yield break;
        if (node is Control control) yield return control;
        foreach (var child in node.Children)
            foreach (var below in Visible(child))
                yield return below;
    }

    public static string LayerOf(Control control)
    {
        for (Node? node = control; node != null; node = node.Parent)
            if (node is WindowUI) return node.Name;
        return Host.Current.Scenes.Active;
    }

    /// <summary>Controls side by side share a line, as on the screen.</summary>
    static IEnumerable<string> Lines(IEnumerable<Control> controls)
    {
        var words = controls.Where(IsRead).Select(control => (Place: control.ScreenBounds(), Words: Words(control)))
            .Where(entry => entry.Words != "").OrderBy(entry => entry.Place.MidY).ToList();
        while (words.Count > 0)
        {
            var first = words[0].Place;
            var line = words.TakeWhile(entry => entry.Place.MidY < first.MidY + Math.Max(8, first.Height / 2)).ToArray();
            words.RemoveRange(0, line.Length);
            yield return string.Join("  ", line.OrderBy(entry => entry.Place.Left).Select(entry => entry.Words));
        }
    }

    /// <summary>A button's own words say what is on it, and a sheet's title stands there as a text.</summary>
    static bool IsRead(Control control) =>
        control is Text or Clickable or { State: not "" } && !(control.FindAbove<Clickable>() is { Label: not "" });

    static string Words(Control control)
    {
        var words = control.Label.Replace("\n", " / ").Trim();
        if (control.State != "") words = $"{words} <{control.State}>".Trim();
        if (control is not Clickable || words == "") return words;
        return control.IsEnabled ? $"[{words}]" : $"({words})";
    }
}
