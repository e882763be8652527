namespace Canglan.Game.Combat;

/// <summary>
/// A word or a number in the air, with paper around its strokes. It is painted once, so that it can turn and grow while it flies.
/// </summary>
public sealed class DamageTextUI : Passing
{
    /// Paper around the ink, and room for it, in character heights.
    const float Edge = 0.16f, Margin = 0.2f;

    public static readonly Template<DamageTextUI> Template = new(nameof(DamageTextUI), () => new());

    static readonly SKSamplingOptions turned = new(SKFilterMode.Linear);

    TextBlock? block;
    SKColor edge;

    public DamageTextUI() => (Left, Top, IsGhost) = (0, 0, true);

    public string Words { get; private set; } = "";

    public TextStyle Style { get; private set; } = TextStyle.Heading;

    /// <summary>In degrees.</summary>
    public float Tilt { get; set; }

    /// <summary>Grows it about its middle.</summary>
    public float Pop { get; set; } = 1;

    public override string Label => Words;

    /// <param name="around">What lies around the strokes; by default it is paper.</param>
    public void Write(string words, TextStyle style, SKColor? around = null)
    {
        var host = Host.Current;
        (Words, Style, Tilt, Pop, Opacity) = (words, style, 0, 1, 1);
        edge = around ?? Palette.Paper.Thin(0.85f);
        block = new([new(words)], style, width: 4000, host.Screen.Scale, host.Fonts);
        (Width, Height) = (block.Size.Width, block.Size.Height);
    }

    protected override void Draw(Painter painter)
    {
        var host = Host.Current;
        var margin = (int)(Style.Size * Margin * painter.Scale);
        var size = new SKSizeI((int)(Size.Width * painter.Scale) + 2 * margin, (int)(Size.Height * painter.Scale) + 2 * margin);
        var picture = host.Kept.Get((typeof(DamageTextUI), Words, Style, edge), size,
            room => KeptPictures.Paint(room, (canvas, _) => Paint(canvas, margin, painter.Scale)));
        var middle = painter.Device(new SKPoint(Size.Width / 2, Size.Height / 2));
        var isStill = Tilt == 0 && Pop == 1;
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * painter.Opacity)) };
        painter.Canvas.Save();
        painter.Canvas.Translate(middle);
        painter.Canvas.RotateDegrees(Tilt);
        painter.Canvas.Scale(Pop);
        painter.Canvas.DrawImage(picture, -size.Width / 2, -size.Height / 2, isStill ? SKSamplingOptions.Default : turned, paint);
        painter.Canvas.Restore();
    }

    void Paint(SKCanvas canvas, float margin, float scale)
    {
        using var paper = new SKPaint
        {
            Color = edge, IsAntialias = true, Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = Style.Size * Edge * scale, StrokeJoin = SKStrokeJoin.Round,
        };
        using var ink = new SKPaint { Color = Style.Color, IsAntialias = true };
        foreach (var paint in new[] { paper, ink })
        {
            foreach (var (writing, at) in block!.Place(Width!.Value, 0))
            {
                if (writing.Weight > 0) (ink.Style, ink.StrokeWidth) = (SKPaintStyle.StrokeAndFill, writing.Weight);
                canvas.DrawText(writing.Blob, margin + at.X, margin + at.Y, paint);
            }
        }
    }
}
