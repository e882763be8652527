using SkiaSharp;

namespace Canglan.Stage.World;

/// <summary>What part of a world is seen. The world's y grows upwards.</summary>
public sealed class Camera
{
    const double Lag = 0.12;

    /// <summary>The point in the middle of the view.</summary>
    public SKPoint Position { get; set => field = Limited(value); }

    /// <summary>2 shows everything twice as large.</summary>
    public float Zoom
    {
        get;
        set
        {
            field = value;
            Position = Position;
        }
    } = 1;

    /// <summary>The view stays inside this part of the world, if it is large enough: left, bottom, right, top.</summary>
    public SKRect? Limits { get; set; }

    /// <summary>It glides after this one, until it is dragged or told otherwise.</summary>
    public WorldNode? Followed { get; set; }

    /// <summary>How much of the world fits into the view.</summary>
    public SKSize View { get; private set; }

    internal void SeeThrough(SKSize room, float unit)
    {
        View = new(room.Width / unit / Zoom, room.Height / unit / Zoom);
        Position = Position;
    }

    internal void Glide(double seconds)
    {
        if (Followed is not { IsAlive: true } target || target.Position == Position) return;
        var left = (float)Math.Exp(-seconds / Lag);
        var way = target.Position - Position;
        Position = way.Length * left < 0.002f ? target.Position : target.Position - new SKPoint(way.X * left, way.Y * left);
    }

    SKPoint Limited(SKPoint wanted)
    {
        if (Limits is not { } limits) return wanted;
        return new(
            Within(wanted.X, limits.Left, limits.Right, View.Width),
            Within(wanted.Y, limits.Top, limits.Bottom, View.Height));

        static float Within(float value, float from, float to, float view) =>
            view >= to - from ? (from + to) / 2 : Math.Clamp(value, from + view / 2, to - view / 2);
    }
}
