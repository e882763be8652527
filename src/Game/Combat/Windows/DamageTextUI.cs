/*
 * Shows a string as a picture that can fly. Write lays out the words and sets the control's size
 * in logical units; Draw then takes the finished picture, in device pixels, from the kept ones and
 * places it with the present Tilt, Pop and opacity. Paint does the lettering for both Draw and
 * Practise. Write must come before the first Draw, which relies on its layout.
 */
namespace Canglan.Game.Combat;

/// <summary>
/// A word or a number in the air, with paper around its strokes. It is painted once, so that it can turn and grow while it flies.
/// </summary>
public sealed class DamageTextUI : Passing
{
    /// Paper around the ink, and room for it, in character heights.
    const float Edge = 0.16f, Margin = 0.2f;

    public static readonly Template<DamageTextUI> Template = new(nameof(DamageTextUI), () => new());

    static readonly SKColor paperEdge = Palette.Paper.Thin(0.85f);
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
        // Tilt, Pop and Opacity start afresh here, so nothing an earlier flight left on the
        // control shows on the new words.
        var host = Host.Current;
        (Words, Style, Tilt, Pop, Opacity) = (words, style, 0, 1, 1);
        edge = around ?? paperEdge;
        block = new([new(words)], style, width: 4000, host.Screen.Scale, host.Fonts);
        (Width, Height) = (block.Size.Width, block.Size.Height);
    }

    /// <summary>For a worker: once drawn, characters are there at once when they are needed.</summary>
    public static void Practise(string words, TextStyle style)
    {
        var host = Host.Current;
        var block = new TextBlock([new(words)], style, width: 4000, host.Screen.Scale, host.Fonts);
        KeptPictures.Paint(SizeOf(block, style), (canvas, _) => Paint(canvas, block, style, paperEdge)).Dispose();
    }

    protected override void Draw(Painter painter)
    {
        var size = SizeOf(block!, Style);
        // Tilt, Pop and opacity stay out of the key, so a whole flight shares one picture.
        // Anything else that changes the look of the strokes must be in the key or the size.
        var picture = Host.Current.Kept.Get((typeof(DamageTextUI), Words, Style, edge), size,
            room => KeptPictures.Paint(room, (canvas, _) => Paint(canvas, block!, Style, edge)));
        var middle = painter.Device(new SKPoint(Size.Width / 2, Size.Height / 2));
        var isStill = Tilt == 0 && Pop == 1;
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * painter.Opacity)) };
        // The canvas moves to the middle first and the picture is drawn from minus half its size,
        // so turning and growing leave the middle in place.
        painter.Canvas.Save();
        painter.Canvas.Translate(middle);
        painter.Canvas.RotateDegrees(Tilt);
        painter.Canvas.Scale(Pop);
        painter.Canvas.DrawImage(picture, -size.Width / 2, -size.Height / 2, isStill ? SKSamplingOptions.Default : turned, paint);
        painter.Canvas.Restore();
    }

    /// <summary>
    /// In device pixels, rounded down: size 40 at scale 1.5 gives 12. The paper reaches out by half
    /// its stroke, 0.08 of the size, and so fits within these 0.2.
    /// </summary>
    static int MarginOf(TextStyle style) => (int)(style.Size * Margin * Host.Current.Screen.Scale);

    static SKSizeI SizeOf(TextBlock block, TextStyle style)
    {
        var (scale, margin) = (Host.Current.Screen.Scale, MarginOf(style));
        return new((int)(block.Size.Width * scale) + 2 * margin, (int)(block.Size.Height * scale) + 2 * margin);
    }

    static void Paint(SKCanvas canvas, TextBlock block, TextStyle style, SKColor edge)
    {
        using var paper = new SKPaint
        {
            Color = edge, IsAntialias = true, Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = style.Size * Edge * Host.Current.Screen.Scale, StrokeJoin = SKStrokeJoin.Round,
        };
        using var ink = new SKPaint { Color = style.Color, IsAntialias = true };
        canvas.Translate(MarginOf(style), MarginOf(style));
        // The paper of the whole text goes down before its ink, or the edge of one piece could
        // cover the strokes of its neighbour. A fully transparent edge needs no paper.
        foreach (var paint in edge.Alpha == 0 ? [ink] : new[] { paper, ink })
        {
            foreach (var (writing, at) in block.Place(block.Size.Width, 0))
            {
                if (writing.Weight > 0) (ink.Style, ink.StrokeWidth) = (SKPaintStyle.StrokeAndFill, writing.Weight);
                canvas.DrawText(writing.Blob, at.X, at.Y, paint);
            }
        }
    }
}
