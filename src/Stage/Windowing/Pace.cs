namespace Canglan.Stage.Windowing;

/// <summary>
/// Holds the game at sixty frames a second, whether the display sets a pace or not. A frame that keeps up counts as exactly one
/// sixtieth, so that movements stay even; time lost in a stall is not made up for.
/// </summary>
sealed class Pace(double now)
{
    const double LongestStep = 3 * Clock.FrameLength;

    double last = now;
    double due = now;
    double owed;

    /// <summary>How much time the frame that begins now stands for.</summary>
    public double Step(double now)
    {
        owed = Math.Clamp(owed + now - last, 0, LongestStep);
        last = now;
        var step = Math.Abs(owed - Clock.FrameLength) < Clock.FrameLength / 2 ? Clock.FrameLength : owed;
        owed -= step;
        return step;
    }

    /// <summary>How long to wait until the next frame is due.</summary>
    public double Rest(double now)
    {
        due = Math.Max(due + Clock.FrameLength, now);
        return due - now;
    }
}
