/*
 * Lays out a string in a style and draws it, breaking lines at the width given. Measuring and
 * drawing both go through BlockFor, which keeps the last layout and builds another when the width,
 * the screen's scale or a setting no longer suits it. Settings that shape the layout pass through
 * Change, which drops it; Color and Along are read only when drawing and leave it alone.
 */
namespace Canglan.Stage.Controls;

/// <summary>Words on the screen. They break where the room ends.</summary>
public class Text : Control
{
    TextBlock? block;
    float blockScale;

    public Text(string content = "", TextStyle? style = null)
    {
        Content = content;
        Style = style ?? TextStyle.Body;
    }

    public string Content { get; set => Change(ref field, value ?? ""); } = "";

    public TextStyle Style { get; set => Change(ref field, value); }

    /// <summary>Another colour than the style's.</summary>
    public SKColor? Color { get; set; }

    /// <summary>Where the lines stand in the control's width.</summary>
    public Align Along { get; set; }

    /// <summary>What doesn't fit ends in an ellipsis; 0 shows all.</summary>
    public int MaxLines { get; set => Change(ref field, value); }

    /// <summary>Tags colour and size the words. Switch it off for what players wrote and what comes from outside.</summary>
    public bool Markup { get; set => Change(ref field, value); } = true;

    public override string Label => Markup ? Stage.Text.Markup.Strip(Content) : Content;

    /// <summary>
    /// Empty text takes no room and builds no layout.
    /// </summary>
    protected override SKSize MeasureContent(SKSize room) => Content.Length == 0 ? default : BlockFor(room.Width).Size;

    protected internal override void Draw(Painter painter)
    {
        if (Content.Length == 0) return;
        var along = Along switch { Align.Centre => 0.5f, Align.End => 1, _ => 0 };
        var text = BlockFor(Size.Width);
        var corner = painter.Device(default(SKPoint));
        // Drawn first, so that it lies under the words.
        if (Style.HasHalo) DrawHalo(painter, text, along);
        foreach (var (writing, at) in text.Place(Size.Width, along)) painter.Write(writing, corner + at, Color ?? Style.Color);
    }

    void DrawHalo(Painter painter, TextBlock text, float along)
    {
        const float Reach = 16;
        var fullness = Style.IsBrushed ? 0.5f : 3;      // thin strokes alone would hardly leave a breath
        var paper = painter.Tone(Palette.Paper);
        painter.Kept((text, along, paper), Around(Reach, Reach), (canvas, _) =>
        {
            // The kept picture begins Reach outside the control, so the words move in by as much:
            // 16 at scale 1.5 is 24 pixels.
            canvas.Translate(MathF.Round(Reach * painter.Scale), MathF.Round(Reach * painter.Scale));
            foreach (var blur in (float[])[2.5f, 2.5f, 4.5f, 4.5f])
            {
                using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur * painter.Scale);
                using var paint = new SKPaint
                {
                    Color = paper, IsAntialias = true, MaskFilter = soft,
                    Style = SKPaintStyle.StrokeAndFill, StrokeWidth = fullness * painter.Scale,
                };
                foreach (var (writing, at) in text.Place(Size.Width, along)) canvas.DrawText(writing.Blob, at.X, at.Y, paint);
            }
        });
    }

    TextBlock BlockFor(float width)
    {
        var host = Host.Current;
        // A layout fits one scale only, and Suits decides whether it still serves this width.
        if (block != null && blockScale == host.Screen.Scale && block.Suits(width)) return block;
        blockScale = host.Screen.Scale;
        IReadOnlyList<Span> spans = Markup ? Stage.Text.Markup.Read(Content) : [new(Content)];
        return block = new(spans, Style, width, blockScale, host.Fonts, MaxLines);
    }

    /// <summary>
    /// An equal value returns early, so setting the same text in every frame keeps the layout.
    /// Otherwise the block goes before Set is called, so nothing that Set sets off can meet the old
    /// one.
    /// </summary>
    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        block = null;
        Set(ref field, value);
    }
}
