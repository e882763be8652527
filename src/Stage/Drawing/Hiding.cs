namespace Canglan.Stage.Drawing;

/// <summary>What can't be seen, since a window with a ground of its own lies over the whole screen.</summary>
static class Hiding
{
    static SKRect Whole => SKRect.Create(Host.Current.Screen.Width, Host.Current.Screen.Height);

    /// <summary>The first of its children of which something can be seen.</summary>
    public static int FirstSeen(Node parent)
    {
        if (parent is not Control control || !IsLarge(control)) return 0;
        var first = parent.Children.Count - 1;
        while (first > 0 && !HidesAll(parent.Children[first])) first--;
        return Math.Max(0, first);
    }

    static bool HidesAll(Node node)
    {
        if (node is not Control { IsActive: true, Opacity: >= 1, Scale: 1 } control || !IsLarge(control)) return false;
        if (control.IsOpaque && control.ScreenBounds().Contains(Whole)) return true;
        foreach (var child in control.Children)
            if (HidesAll(child)) return true;
        return false;
    }

    static bool IsLarge(Control control) => control.Size.Width >= Whole.Width && control.Size.Height >= Whole.Height;
}
