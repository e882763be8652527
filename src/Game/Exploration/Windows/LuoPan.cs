namespace Canglan.Game.Exploration;

/// <summary>The compass. Whoever asks it sees it swing for a while; then its red end points to the side of the prize.</summary>
public sealed class LuoPan : Control
{
    const float Side = 260, Middle = Side / 2, Turns = 2.5f;
    const double SwingTime = 1.5, SettlingTime = 0.4;

    /// The red end and the black one, as they lie at rest.
    const string RedEnd = "M46 130L138 112L130 130L138 148Z", BlackEnd = "M214 130L122 112L130 130L122 148Z";

    /// Degrees by which it has turned to the left.
    float angle;

    public LuoPan() => (Width, Height) = (Side, Side);

    public override string State => angle switch { 0 => "指向左", 180 => "指向右", -90 => "指向上", 90 => "指向下", _ => "" };

    /// <param name="direction">It is asked when the needle comes to rest: the player may have gone on meanwhile.</param>
    public void Guide(Func<int> direction) => Start(async () =>
    {
        await this.Animate(SwingTime, share => angle = 0.5f + 360 * Turns * share);
        var (from, to) = (angle % 360, direction());
        await this.Animate(SettlingTime, share => angle = from + (to - from) * share, Ease.OutBack);
        angle = to;
    });

    protected override void Draw(Painter painter)
    {
        painter.Kept(typeof(LuoPan), SKRect.Create(Size), (canvas, size) => PaintDial(canvas, size.Width / Side));
        Patch.Ring.Draw(painter, Around(12, 12), Palette.BurntInk);
        var canvas = painter.Canvas;
        canvas.Save();
        var corner = painter.Device(default(SKPoint));
        canvas.Translate(corner.X, corner.Y);
        canvas.Scale(painter.Scale);
        canvas.RotateDegrees(-angle, Middle, Middle);
        DrawEnd(RedEnd, Palette.Cinnabar);
        DrawEnd(BlackEnd, Palette.ThickInk);
        using var hub = new SKPaint { Color = painter.Faded(Palette.Paper), IsAntialias = true };
        canvas.DrawCircle(Middle, Middle, 8, hub);
        canvas.Restore();

        void DrawEnd(string shape, SKColor color)
        {
            using var path = SKPath.ParseSvgPathData(shape);
            using var paint = new SKPaint { Color = painter.Faded(color), IsAntialias = true };
            canvas.DrawPath(path, paint);
        }
    }

    static void PaintDial(SKCanvas canvas, float scale)
    {
        canvas.Scale(scale);
        using var rice = RicePaper.Shader();
        using var paper = new SKPaint { Shader = rice, IsAntialias = true };
        canvas.DrawCircle(Middle, Middle, Middle - 8, paper);
        using var ink = new SKPaint { Color = Palette.ThickInk, IsAntialias = true, StrokeCap = SKStrokeCap.Round };
        for (var i = 0; i < 24; i++)
        {
            var isLong = i % 6 == 0;
            ink.StrokeWidth = isLong ? 5 : 2;
            canvas.DrawLine(Middle, isLong ? 24 : 30, Middle, 42, ink);
            canvas.RotateDegrees(15, Middle, Middle);
        }
    }
}
