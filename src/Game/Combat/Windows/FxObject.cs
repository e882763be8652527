namespace Canglan.Game.Combat;

/// <summary>An effect that plays once around the point between somebody's feet, and is gone.</summary>
public sealed class FxObject : Control
{
    public static readonly Template<FxObject> Template = new(nameof(FxObject), () => new());

    FrameStrip? strip;
    float size;
    double time;
    Task? painting;

    public FxObject() => (Left, Top, Width, Height, IsGhost) = (0, 0, 0, 0, true);

    /// <param name="size">Logical units to one pixel of the strip.</param>
    public void Show(FrameStrip strip, float size, SKPoint feet) =>
        (this.strip, this.size, Offset, time, painting) = (strip, size, feet, 0, null);

    protected override void Update()
    {
        time += Host.Current.Clock.Delta;
        if (time >= strip!.Seconds) GameObjectPool.Instance.Collect(this);
    }

    protected override void Draw(Painter painter)
    {
        if (strip!.At((float)time) is { } frame) painter.DrawFrame(frame, painter.Scale * size);
        else painting ??= Host.Current.Workers.Run("effect", strip.PaintAll);
    }
}
