namespace Canglan.Stage;

public static class Composition
{
    /// <summary>
    /// Fills a node whose own properties come first: <c>new Sheet { Width = 900 }.With(title, new Rule(), text)</c>.
    /// </summary>
    public static T With<T>(this T parent, params ReadOnlySpan<Node> children) where T : Node
    {
        foreach (var child in children) parent.Add(child);
        return parent;
    }
}
