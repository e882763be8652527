namespace Canglan.Stage.Input;

/// <summary>
/// A nervous hand clicks and presses twice. The second time counts only while the same window is in front, with the same words:
/// whatever has come there since wasn't meant.
/// </summary>
sealed class DoubledPresses(Node root)
{
    const double Soon = 0.3, Late = 1;

    Press last, meant;
    bool isAskedAnew;

    /// <summary>The newest press comes too late for a doubled one, but may still be meant for what was there before.</summary>
    public bool IsDoubtful { get; private set; }

    public void AskAnew() => isAskedAnew = true;

    /// <param name="target">What a click would meet.</param>
    public bool IsStray(object what, SKPoint place, Control? target = null)
    {
        var now = new Press(what, place, Host.Current.Clock.RealTime, InputRouter.Topmost(root, IsWindow), target, target?.Label);
        if ((isAskedAnew || now.Front != last.Front) && now.Repeats(last, Soon)) return true;
        IsDoubtful = (now.Front, now.Target, now.Words) != (meant.Front, meant.Target, meant.Words) && now.Repeats(meant, Late);
        if (!IsDoubtful) meant = now;
        (last, isAskedAnew) = (now, false);
        return false;
    }

    /// <summary>It takes the keys from all below it.</summary>
    public static bool IsWindow(Node node) => node is IOwnsFlows { TakesKeys: true };

    readonly record struct Press(object? What, SKPoint Place, double Time, Node? Front, Control? Target, string? Words)
    {
        const float Near = 12;

        public bool Repeats(Press other, double within) =>
            Equals(What, other.What) && Time - other.Time < within && SKPoint.Distance(Place, other.Place) < Near;
    }
}
