using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Map;

/// <summary>What the land is like at a place.</summary>
readonly record struct Kinds(float Forest, float Hill, float Peak, float Snow, float Desert);

/// <summary>
/// The grid melted into smooth fields, so that no cell shows its edge. The middle of every cell keeps its own kind:
/// what looks like water is water.
/// </summary>
sealed class Terrain
{
    readonly Field shore, road;
    readonly float[,] forest, hill, peak, snow, desert;

    public Terrain(Land land)
    {
        forest = Share((x, y) => land[x, y] == Land.Forest);
        hill = Share((x, y) => land[x, y] == Land.Mountain);
        peak = Share((x, y) => land[x, y] == Land.Peak);
        snow = Share(land.IsSnowy, reach: 4);
        desert = Share(land.IsDesert, reach: 4);
        shore = FindShore(Share(land.IsWater));
        Roads = [.. land.Roads().Select(cells => Wind([.. cells.Select(cell => Land.Centre(cell.X, cell.Y))]))];
        road = FindRoads();
    }

    public IReadOnlyList<SKPoint[]> Roads { get; }

    /// <summary>Pixels to the bank: above zero on land, below zero in the water.</summary>
    public float Shore(float x, float y) => shore.At(x, y) * Field.Step;

    /// <summary>Pixels to the nearest road.</summary>
    public float Road(float x, float y) => road.At(x, y) * Field.Step;

    /// <summary>How much of everything there is at a place, each from 0 to 1.</summary>
    public Kinds At(float x, float y)
    {
        var drift = Drift(x, y);
        return new(Blend(forest, x, y, drift, 1.7f), Blend(hill, x, y, drift, 1), Blend(peak, x, y, drift, 0.8f),
            Blend(snow, x, y, drift, 2), Blend(desert, x, y, drift, 2));
    }

    static Field FindShore(float[,] water)
    {
        var wet = new bool[Field.Width * Field.Height];
        for (int i = 0; i < wet.Length; i++)
        {
            float x = (i % Field.Width + 0.5f) * Field.Step, y = (i / Field.Width + 0.5f) * Field.Step;
            int column = (int)(x / Land.Cell), row = (int)(y / Land.Cell);
            float heart = Math.Max(0, 1 - 2 * new SKPoint(x / Land.Cell - column - 0.5f, y / Land.Cell - row - 0.5f).Length);
            wet[i] = Blend(water, x, y, Drift(x, y), 2.2f) + (water[column, row] - 0.5f) * 1.2f * heart
                > 0.36f + 0.3f * Noise.Value(x / 190, y / 190, 5);
        }
        float[] toWater = Field.Distance(wet), toLand = Field.Distance([.. wet.Select(isWet => !isWet)]);
        return new(Field.Soften([.. wet.Select((isWet, i) => isWet ? 0.5f - toLand[i] : toWater[i] - 0.5f)]));
    }

    Field FindRoads()
    {
        var trodden = new bool[Field.Width * Field.Height];
        foreach (var point in Roads.SelectMany(line => line))
            trodden[(int)(point.Y / Field.Step) * Field.Width + (int)(point.X / Field.Step)] = true;
        return new(Field.Distance(trodden));
    }

    /// How much of the cells around each one passes the test, in rows from the north.
    static float[,] Share(Func<int, int, bool> test, int reach = 0)
    {
        var share = new float[Land.Width, Land.Height];
        for (int x = 0; x < Land.Width; x++)
            for (int y = 0; y < Land.Height; y++)
            {
                int hits = 0, side = 2 * reach + 1;
                for (int i = 0; i < side * side; i++)
                    if (test(x + i % side - reach, y + i / side - reach)) hits++;
                share[x, Land.Height - 1 - y] = hits / (float)(side * side);
            }
        return share;
    }

    static SKPoint Drift(float x, float y) =>
        new(Noise.Fractal(x / 150, y / 150, 31, 3) - 0.5f, Noise.Fractal(x / 150, y / 150, 47, 3) - 0.5f);

    /// Blends the nine nearest cells at a place that was pushed up to so many cells aside.
    static float Blend(float[,] cells, float x, float y, SKPoint drift, float wander)
    {
        x = x / Land.Cell + drift.X * wander;
        y = y / Land.Cell + drift.Y * wander;
        int column = (int)MathF.Floor(x), row = (int)MathF.Floor(y);
        float sum = 0;
        for (int dy = -1; dy <= 1; dy++)
            for (int dx = -1; dx <= 1; dx++)
                sum += Weight(dx, x - column) * Weight(dy, y - row)
                    * cells[Math.Clamp(column + dx, 0, Land.Width - 1), Math.Clamp(row + dy, 0, Land.Height - 1)];
        return sum;

        static float Weight(int step, float t) => step switch
        {
            -1 => (1 - t) * (1 - t) / 2,
            0 => 0.5f + t - t * t,
            _ => t * t / 2,
        };
    }

    /// Cuts the corners of a way from cell to cell until it winds like a track.
    static SKPoint[] Wind(SKPoint[] line)
    {
        for (int i = 1; i < line.Length - 1; i++)
            line[i] += new SKPoint((Noise.Value(line[i].X, line[i].Y, 3) - 0.5f) * 44,
                (Noise.Value(line[i].X, line[i].Y, 4) - 0.5f) * 44);
        for (int round = 0; round < 4; round++)
        {
            List<SKPoint> next = [line[0]];
            for (int i = 0; i + 1 < line.Length; i++)
            {
                next.Add(Curves.Between(line[i], line[i + 1], 0.25f));
                next.Add(Curves.Between(line[i], line[i + 1], 0.75f));
            }
            line = [.. next, line[^1]];
        }
        return line;
    }
}
