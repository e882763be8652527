namespace Canglan.Stage.Controls;

/// <summary>Fog over everything below: nothing there takes the pointer or a key while it lies on it.</summary>
public class Veil : Control
{
    public Veil()
    {
        TakesPointer = true;
        Fill();
    }

    protected internal override void Draw(Painter painter) => painter.Fill(SKRect.Create(Size), Tones.Veil);
}

/// <summary>A brushed line between two parts.</summary>
public class Rule : Control
{
    public Rule() => Height = 8;

    public SKColor Color { get; set; } = Palette.PaleInk;

    protected override SKSize MeasureContent(SKSize room) => new(room.Width, 8);

    protected internal override void Draw(Painter painter) => Patch.Line.Draw(painter, SKRect.Create(Size), Color, 0.75f);
}

/// <summary>A name from the top down on its own colour.</summary>
public class Plaque : Row
{
    readonly UprightText name;

    public Plaque(string text, SKColor? color = null, float size = 28)
    {
        Color = color ?? Palette.ThickInk;
        Padding = (size * 0.3f, size * 0.57f);
        Add(name = new(text, new(size, Tones.OnInk, 1) { IsBrushed = true }, spacing: 0.1f));
    }

    public string Text
    {
        get => name.Content;
        set => name.Content = value;
    }

    public SKColor Color { get; set; }

    protected internal override void Draw(Painter painter) =>
        Patch.Block.DrawFramed(painter, SKRect.Create(Size), Color, corner: 30, border: 12);
}

/// <summary>A torn strip of fresh paper with a seal: something small has happened.</summary>
public class Strip : Row
{
    public Strip(string text, string seal = "", SKColor? color = null)
    {
        (Padding, Gap) = (new(22, 12, 60, 12), 14);
        if (seal != "") Add(new Seal(seal, 38, color));
        Add(Words = new(text));
    }

    public Text Words { get; }

    protected internal override void Draw(Painter painter)
    {
        const float Tall = 90;      // no stroke is so broad

        if (Size.Height > Tall)
        {
            DrawSlip(painter, Size);
            return;
        }
        Patch.Stroke.Draw(painter, SKRect.Create(-11, -8, Size.Width + 22, Size.Height + 23), Palette.BurntInk, 0.22f);
        Patch.Stroke.Draw(painter, Around(10, 12), Tones.Slip);
    }

    /// <summary>Fresh paper with its shadow, for whatever lies on top for a moment.</summary>
    public static void DrawSlip(Painter painter, SKSize size)
    {
        var shadow = SKRect.Create(-5, -2, size.Width + 10, size.Height + 10);
        Patch.Block.DrawFramed(painter, shadow, Palette.BurntInk, 40, 20, 0.22f);
        Patch.Block.DrawFramed(painter, SKRect.Inflate(SKRect.Create(size), 4, 4), Tones.Slip, 40, 20);
    }
}

/// <summary>A patch of paper-coloured mist, so that words can be read over a picture.</summary>
public class Mist : Row
{
    public Mist() => Padding = (48, 16);

    /// <summary>Nothing is to be seen of it.</summary>
    public bool IsGone { get; set; }

    protected internal override void Draw(Painter painter)
    {
        if (IsGone) return;
        var color = painter.Tone(Tones.Mist);
        painter.Kept((typeof(Mist), color), SKRect.Create(Size), (canvas, size) =>
        {
            using var across = SKShader.CreateLinearGradient(new(0, 0), new(size.Width, 0),
                [color.WithAlpha(0), color, color, color.WithAlpha(0)], [0, 0.16f, 0.76f, 1], SKShaderTileMode.Clamp);
            using var down = SKShader.CreateLinearGradient(new(0, 0), new(0, size.Height),
                [color.WithAlpha(0), color.WithAlpha(255), color.WithAlpha(255), color.WithAlpha(0)], [0, 0.2f, 0.76f, 1],
                SKShaderTileMode.Clamp);
            using var both = SKShader.CreateCompose(across, down, SKBlendMode.DstIn);
            using var paint = new SKPaint { Shader = both };
            canvas.DrawPaint(paint);
        });
    }
}

/// <summary>The edge of a seal around whatever it holds.</summary>
public class Frame(SKColor? color = null) : Panel
{
    public SKColor Color { get; set; } = color ?? Palette.Cinnabar;

    protected internal override void DrawOver(Painter painter) =>
        Patch.Frame.DrawFramed(painter, Around(6, 6), Color, corner: 48, border: 22);
}

/// <summary>Bare paper over the whole place.</summary>
public class Ground : Panel
{
    public Ground() => Fill();

    protected internal override bool IsOpaque => true;

    protected internal override void Draw(Painter painter) => painter.Kept(typeof(Ground), SKRect.Create(Size), (canvas, _) =>
    {
        using var rice = RicePaper.Shader(painter.Scale);
        using var paint = new SKPaint { Shader = rice };
        canvas.DrawPaint(paint);
    });
}
