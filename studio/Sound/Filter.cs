namespace Canglan.Studio.Sound;

/// A state-variable filter whose frequency may change at every sample. `Band` has unit gain at its centre.
struct Filter
{
    double s1, s2, g, k, a1;
    public double Low, Band, High;

    public Filter(double hz, double q) => Set(hz, q);

    public void Set(double hz, double q)
    {
        g = Math.Tan(Math.PI * Math.Min(hz, Signal.Rate * 0.45) / Signal.Rate);
        k = 1 / q;
        a1 = 1 / (1 + g * (g + k));
    }

    public void Run(double x)
    {
        double v1 = a1 * (s1 + g * (x - s2)), v2 = s2 + g * v1;
        s1 = 2 * v1 - s1;
        s2 = 2 * v2 - s2;
        Low = v2;
        Band = v1 * k;
        High = x - k * v1 - v2;
    }
}
