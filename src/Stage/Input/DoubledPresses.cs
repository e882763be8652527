namespace Canglan.Stage.Input;

/// <summary>
/// A nervous hand clicks and presses twice. The second time counts only while the same window is in front, with the same words:
/// whatever has come there since wasn't meant.
/// </summary>
sealed class DoubledPresses(Node root)
{
    const double Soon = 0.3;
    const float Near = 12;

    (object? What, SKPoint Place, double Time, Node? Front) last;
    bool isAskedAnew;

    public void AskAnew() => isAskedAnew = true;

    public bool IsStray(object what, SKPoint place)
    {
        var (time, front) = (Host.Current.Clock.RealTime, FrontOf(root));
        var isStray = (isAskedAnew || front != last.Front) && what.Equals(last.What)
            && time - last.Time < Soon && SKPoint.Distance(place, last.Place) < Near;
        if (!isStray) (last, isAskedAnew) = ((what, place, time, front), false);
        return isStray;
    }

    /// <summary>The topmost window that takes the keys, or null.</summary>
    static Node? FrontOf(Node node)
    {
        if (!node.IsActive) return null;
        for (var i = node.Children.Count - 1; i >= 0; i--)
            if (FrontOf(node.Children[i]) is { } front)
                return front;
        return node is IOwnsFlows { TakesKeys: true } ? node : null;
    }
}
