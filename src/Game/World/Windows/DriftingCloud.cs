/*
 * Drifts a wide, soft cloud across a point and then hands it back to GameObjectPool. DriftOver
 * resets position, opacity and offset, so that a reused cloud starts afresh, and then starts the
 * movement and the fades. Draw paints four blurred ovals and tears them with a cloud shader, under
 * a key that is the type alone, so nothing in the picture may depend on a single cloud.
 */
using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>A thin cloud that comes, drifts by and dissolves.</summary>
public sealed class DriftingCloud : WorldNode
{
    public static readonly Template<DriftingCloud> Template = new(nameof(DriftingCloud), () => new());

    const float Breadth = 1000, Depth = 340, Way = 700;
    const double Time = 50, Fading = 8;

    static readonly SKColor white = new(0xFB, 0xF8, 0xF1);
    static readonly SKRect[] puffs =
        [new(180, 110, 640, 230), new(380, 80, 820, 200), new(320, 150, 760, 260), new(520, 120, 880, 220)];

    public DriftingCloud() => (Order, IsGhost, Width, Height) = (MapLayer.Clouds, true, Breadth, Depth);

    public void DriftOver(SKPoint position)
    {
        (Position, Opacity, Offset) = (position, 0, new(-Way / 2, 0));
        Start(async () =>
        {
            // Not awaited, so the drift from -350 to 350 runs beside the fades below.
            _ = this.MoveTo(new(Way / 2, 0), Time, Ease.Linear);
            await this.FadeTo(1, Fading);
            // 50 - 2 * 8 = 34 seconds at full strength; with both fades that fills the 50 of the
            // drift.
            await Wait.Seconds(Time - 2 * Fading);
            await this.FadeTo(0, Fading);
            GameObjectPool.Instance.Collect(this);
        });
    }

    protected override void Draw(Painter painter) => painter.Kept(typeof(DriftingCloud), SKRect.Create(Size), (canvas, size) =>
    {
        canvas.Scale(size.Width / Breadth);
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 40);
        using var vapour = new SKPaint { Color = white.Thin(0.6f), MaskFilter = soft };
        foreach (var puff in puffs) canvas.DrawOval(puff, vapour);
        using var wisps = Cloud.Shader(depth: 0.9f, 0, 0, scale: 3);
        // DstIn keeps the ovals only as far as the shader is opaque there.
        using var torn = new SKPaint { Shader = wisps, BlendMode = SKBlendMode.DstIn };
        canvas.DrawPaint(torn);
    });
}
