/*
 * Draws a hanging cloth sign that acts as a button, with an icon, a word and a key cap. Each frame
 * Update eases the sign towards its sunk or resting height. Draw picks the colours from the
 * pointer and the night, and has Paint make the cloth in fixed units of 136 by 252, scaled to the
 * size asked for.
 */
namespace Canglan.Game.World;

/// <summary>A shop's sign of cloth. It turns red and sinks a little under the pointer.</summary>
public sealed class ClothSign : Clickable
{
    public const float Breadth = 136;

    const float Length = 252, Hem = 22, Sunk = 8, Reach = 16;

    static readonly SKColor cloth = new(0xFF, 0xF8, 0xEA), dusk = new(0xDD, 0xCF, 0xB6);

    readonly Text word;
    readonly KeyCap cap;

    public ClothSign(string text, string icon, Key key, Action click) : base(click)
    {
        (Width, Height, Padding, Along) = (Breadth, Length, new(0, 32, 0, 0), Align.Centre);
        (Across, Name) = (Align.Start, text);
        Add(new Column { Across = Align.Centre, Gap = 2 }.With(
            new Picture("icons/" + icon) { Width = 82, Height = 82 },
            word = new(text, TextStyle.Title with { Size = 44 }),
            cap = new(key)));
    }

    public override Key Shortcut
    {
        get => cap.Key;
        set => cap.Key = value;
    }

    public override string Label => word.Content;

    /// <summary>By night the colours are dull.</summary>
    public bool IsDark { get; set; }

    protected override void Update()
    {
        var goal = IsLit ? Sunk : 0;
        // Covers a share of the remaining way in each frame: at 60 frames a second 0.3 of it, so
        // the first step towards 8 is 2.4. The cap at 1 keeps a long frame from overshooting.
        Offset = new(0, Offset.Y + (goal - Offset.Y) * Math.Min(1, 18 * (float)Host.Current.Clock.RealDelta));
    }

    protected override void Draw(Painter painter)
    {
        var (ground, hem, ink) = IsLit || IsPressed
            ? (Palette.Cinnabar, Palette.DeepCinnabar, Tones.OnCinnabar)
            : (IsDark ? dusk : cloth, Palette.ThickInk, Palette.BurntInk);
        word.Color = cap.Color = ink;
        // The key needs no hem colour, because the ground decides it: cinnabar goes with deep
        // cinnabar, both cloth colours with thick ink. A new colour that varies by itself would
        // have to join the key.
        painter.Kept((typeof(ClothSign), ground), Around(Reach, Reach), (canvas, size) =>
        {
            // The picture is 168 units wide with its margins, so a width of 336 gives a scale of
            // 2. The shift then puts the origin at the cloth's corner.
            canvas.Scale(size.Width / (Breadth + 2 * Reach));
            canvas.Translate(Reach, Reach);
            Paint(canvas, ground, hem);
        });
        if (IsLit || IsPressed) Patch.Wash.Draw(painter, SKRect.Create(18, 26, 100, 94), Tones.OnInk, 0.95f);
    }

    static void Paint(SKCanvas canvas, SKColor ground, SKColor hem)
    {
        // The lower edge rises to 0.92 of the length in the middle, which leaves two hanging
        // points, and the sides draw in by 1.5.
        using var leaf = SKPath.ParseSvgPathData(
            $"M0 0H{Breadth}L{Breadth - 1.5f} {Length * 0.6f}L{Breadth} {Length}"
            + $"L{Breadth / 2} {Length * 0.92f}L0 {Length}L1.5 {Length * 0.55f}Z");
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5);
        using var shadow = new SKPaint { Color = Shade(0x66), MaskFilter = soft };
        canvas.Save();
        canvas.Translate(3, 6);
        canvas.DrawPath(leaf, shadow);
        canvas.Restore();

        using var rice = RicePaper.Shader();
        using var paper = new SKPaint { Shader = rice, IsAntialias = true };
        canvas.DrawPath(leaf, paper);
        // Multiplying keeps the grain of the paper visible through the colour, so the paper must
        // be drawn first.
        using var dye = new SKPaint { Color = ground, BlendMode = SKBlendMode.Multiply, IsAntialias = true };
        canvas.DrawPath(leaf, dye);
        using var folds = SKShader.CreateLinearGradient(new(0, 0), new(Breadth, 0),
            [Shade(0x22), Shade(0), Shade(0x14), Shade(0), Shade(0x2A)],
            [0, 0.18f, 0.46f, 0.7f, 1], SKShaderTileMode.Clamp);
        using var fold = new SKPaint { Shader = folds, IsAntialias = true };
        canvas.DrawPath(leaf, fold);

        using var plain = new SKPaint { Color = hem };
        canvas.DrawRect(0, 0, Breadth, Hem, plain);
        using var hooks = new SKPaint { Color = Palette.BurntInk, StrokeWidth = 5 };
        // The hooks begin 10 above the cloth, which fits in the margin of 16.
        foreach (var x in new[] { 28f, Breadth - 28 }) canvas.DrawLine(x, -10, x, 10, hooks);

        static SKColor Shade(byte strength) => Tones.Shade.WithAlpha(strength);
    }
}
