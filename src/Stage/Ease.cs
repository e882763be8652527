namespace Canglan.Stage;

/// <summary>How a movement gathers and loses speed: from the share of its time to the share of its way.</summary>
public delegate float Easing(float time);

public static class Ease
{
    const float Overshoot = 1.70158f;

    public static readonly Easing Linear = t => t;
    public static readonly Easing In = t => t * t;
    public static readonly Easing Out = t => 1 - (1 - t) * (1 - t);
    public static readonly Easing InOut = t => t * t * (3 - 2 * t);
    public static readonly Easing OutBack = t => 1 + (Overshoot + 1) * MathF.Pow(t - 1, 3) + Overshoot * MathF.Pow(t - 1, 2);

    /// <summary>Swings out and back to where it began: for knocks and pops.</summary>
    public static Easing Swing(int times) => t => MathF.Sin(t * MathF.PI * times) * (1 - t);
}
