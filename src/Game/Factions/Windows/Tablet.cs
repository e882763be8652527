/*
 * Builds a large button from a picture on a paper disc, an upright word and a key cap. Closing it
 * fades the picture and the word and takes the shortcut away, while the button itself stays. IsRed
 * joins the closed, lit and pressed states into one answer, which Draw uses for the colour and
 * Update for the height.
 */
namespace Canglan.Game.Factions;

/// <summary>A lacquered tablet for a large choice. It turns red and rises a little under the pointer.</summary>
public sealed class Tablet : Clickable
{
    const float Risen = -8, PaperSide = 92;

    readonly Picture icon;
    readonly UprightText word;
    readonly KeyCap cap;
    /// <summary>
    /// Kept apart from the cap, whose key is None while the tablet is closed, so that opening it
    /// can bring the shortcut back.
    /// </summary>
    readonly Key key;

    public Tablet(string text, string picture, Key key, Action click) : base(click)
    {
        (Width, Height, Padding, Along, Across) = (160, 316, new(0, 12, 0, 0), Align.Centre, Align.Start);
        this.key = key;
        Add(new Column { Across = Align.Centre, Gap = 10 }.With(
            new Panel { Width = PaperSide, Height = PaperSide }.With(icon = new(picture) { Width = 66, Height = 66 }),
            new Panel { Height = 126 }.With(
                word = new(text, new(50, Lacquer.Gilt, 1.1f) { IsBrushed = true }, spacing: 0.1f)),
            cap = new(key) { Color = Lacquer.Gilt }));
    }

    public override Key Shortcut
    {
        get => cap.Key;
        set => cap.Key = value;
    }

    public override string Label => word.Content;

    /// <summary>It can be pressed, but only to hear why not.</summary>
    public bool IsClosed
    {
        get;
        set
        {
            field = value;
            icon.Opacity = word.Opacity = value ? 0.55f : 1;
            Shortcut = value ? Key.None : key;
        }
    }

    bool IsRed => !IsClosed && (IsLit || IsPressed);

    protected override void Update()
    {
        var goal = IsRed ? Risen : 0;
        // Goes a share of the remaining way each frame: at 1/60 s the share is 0.3, so the first
        // step from 0 towards -8 is -2.4. The limit of 1 keeps a long frame from overshooting.
        Offset = new(0, Offset.Y + (goal - Offset.Y) * Math.Min(1, 18 * (float)Host.Current.Clock.RealDelta));
    }

    protected override void Draw(Painter painter)
    {
        Lacquer.Draw(painter, Size, IsRed ? Palette.Cinnabar : Lacquer.Wood, IsClosed);
        var place = SKRect.Create((Size.Width - PaperSide) / 2, 12, PaperSide, PaperSide);
        // The key holds IsClosed because the paper's alpha depends on it.
        painter.Kept((typeof(Tablet), IsClosed), place, (canvas, size) =>
        {
            using var paper = new SKPaint { Color = Tones.Slip.WithAlpha((byte)(IsClosed ? 0x88 : 0xFF)), IsAntialias = true };
            canvas.DrawCircle(size.Width / 2f, size.Height / 2f, size.Width / 2f, paper);
        });
    }
}
