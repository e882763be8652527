namespace Canglan.Stage;

/// <summary>The only source of time. Game time can be scaled or stopped; real time runs on. Tests advance it by hand.</summary>
public sealed class Clock
{
    public const double FrameLength = 1 / 60.0;

    /// <summary>How fast game time runs: 1 is normal, 0 stands still.</summary>
    public double Scale { get; set; } = 1;

    /// <summary>Game time stands still, whatever its pace.</summary>
    public bool IsStopped { get; set; }

    public double Time { get; private set; }
    public double RealTime { get; private set; }
    public double Delta { get; private set; }
    public double RealDelta { get; private set; }
    public long Frame { get; private set; }

    internal void Tick(double seconds)
    {
        RealDelta = seconds;
        Delta = IsStopped ? 0 : seconds * Scale;
        RealTime += RealDelta;
        Time += Delta;
        Frame++;
    }
}
