namespace Canglan.Stage.Painting;

/// <summary>A painter's own random source: the same seed paints the same picture. Rules never draw from it.</summary>
public sealed class Dice(int seed)
{
    uint state = (uint)seed * 2654435761u | 1;

    /// <summary>0 up to, but not, 1.</summary>
    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state >> 8) / 16777216f;
    }

    public float Range(float low, float high) => low + (high - low) * Next();
    public float Around(float spread) => Range(-spread, spread);
    public bool Chance(float share) => Next() < share;
    public int Pick(int count) => (int)(Next() * count);
}
