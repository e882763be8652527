namespace Canglan.Stage.World;

/// <summary>What part of a world is seen. The world's y grows upwards.</summary>
public sealed class Camera
{
    const double Lag = 0.12;

    /// <summary>The point in the middle of the view.</summary>
    public SKPoint Position { get; set => field = Limited(value); }

    /// <summary>2 shows everything twice as large.</summary>
    public float Zoom { get; set; } = 1;

    /// <summary>The middle of the view stays inside this part of the world: left, bottom, right, top.</summary>
    public SKRect? Limits { get; set; }

    /// <summary>It glides after this one, until it is dragged or told otherwise.</summary>
    public WorldNode? Followed { get; set; }

    /// <summary>How much of the world fits into the view.</summary>
    public SKSize View { get; private set; }

    internal void SeeThrough(SKSize room, float unit) => View = new(room.Width / unit / Zoom, room.Height / unit / Zoom);

    internal void Glide(double seconds)
    {
        if (Followed is not { IsAlive: true } target || target.Position == Position) return;
        var left = (float)Math.Exp(-seconds / Lag);
        var way = target.Position - Position;
        Position = way.Length * left < 0.002f ? target.Position : target.Position - new SKPoint(way.X * left, way.Y * left);
    }

    SKPoint Limited(SKPoint wanted) => Limits is { } limits
        ? new(Math.Clamp(wanted.X, limits.Left, limits.Right), Math.Clamp(wanted.Y, limits.Top, limits.Bottom))
        : wanted;
}
