namespace Canglan.Stage.Windowing;

/// <summary>
/// Holds the game at sixty frames a second, whether the display sets a pace or not. Frames that keep up count as nearly the same,
/// so that movements stay even; time lost in a stall is not made up for.
/// </summary>
sealed class Pace(double now)
{
    const double LongestStep = 3 * Clock.FrameLength;
    const double Correction = 0.1;

    double last = now;
    double due = now;
    double owed;

    /// <summary>How much time the frame that begins now stands for.</summary>
    public double Step(double now)
    {
        owed = Math.Clamp(owed + now - last, 0, LongestStep);
        last = now;
        var off = owed - Clock.FrameLength;
        var step = Math.Abs(off) < Clock.FrameLength / 2 ? Clock.FrameLength + off * Correction : owed;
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
