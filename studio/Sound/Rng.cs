namespace Canglan.Studio.Sound;

/// A small random source (xorshift): the same seed always plays the same take.
sealed class Rng(ulong seed)
{
    ulong state = seed * 0x9E3779B97F4A7C15UL + 0x1234567UL;

    public double Next()
    {
        state ^= state << 13;
        state ^= state >> 7;
        state ^= state << 17;
        return (state >> 11) * (1.0 / (1UL << 53));
    }

    public double Noise() => Next() * 2 - 1;

    public double Range(double low, double high) => low + (high - low) * Next();

    /// 1 or -1. Modes that don't all start in the same direction make no click.
    public double Sign() => Next() < 0.5 ? -1 : 1;

    /// Bell-shaped, about -1..1: what human errors of timing look like.
    public double Human() => (Next() + Next() + Next()) / 1.5 - 1;
}
