namespace Canglan.Game.GameFlow;

/// <summary>Something to do where the player stands: its sign on a breath of ink, the word, and a note.</summary>
public sealed class Deed : Clickable
{
    const float Breadth = 118, Icon = 66, Pale = 0.45f, Turning = 0.4f;

    static readonly TextStyle
        wordStyle = new(28, Palette.BurntInk, 1.15f) { IsBrushed = true, HasHalo = true },
        noteStyle = TextStyle.Note with { HasHalo = true };

    readonly Text word, note = new("", noteStyle);
    readonly KeyCap cap = new() { IgnoresLayout = true, Left = 4, Top = -6 };
    readonly Seal count = new("", 32) { IgnoresLayout = true, Right = 14, Top = -10 };
    readonly Picture icon;

    public Deed(string text, string picture, Key key, Action click)
    {
        Clicked += () =>
        {
            if (!WindowUI.IsMapCovered) click();    // one that is only about to open doesn't take the keys yet
        };
        Along = Align.Centre;
        icon = new(picture) { Width = Icon, Height = Icon };
        Add(new Column { Across = Align.Centre }.With(
            icon, word = new(text, wordStyle), note));
        this.With(cap, count);
        (Count, Shortcut) = (0, key);
    }

    public override Key Shortcut
    {
        get => cap.Key;
        set => cap.Key = value;
    }

    public string Note { set => note.Content = value; }

    public Sprite? Sign { set => icon.Sprite = value; }

    /// <summary>How many there are, in a seal; 0 shows none.</summary>
    public int Count
    {
        set
        {
            count.Text = $"{value}";
            count.SetActive(value > 0);
        }
    }

    public override string Label => word.Content;

    public override string State => count.ActiveSelf ? $"{count.Text} {note.Content}".Trim() : note.Content;

    /// In small windows the word shrinks less than its place.
    protected override SKSize MeasureContent(SKSize room)
    {
        var breadth = MathF.Max(Breadth, word.Measure(room).Width);
        return new(breadth, base.MeasureContent(new(breadth, room.Height)).Height);
    }

    protected override void Update()
    {
        var step = (float)Host.Current.Clock.Delta / Turning;
        Opacity = Math.Clamp(Opacity + (IsEnabled ? step : -step), Pale, 1);
    }

    protected override void Draw(Painter painter)
    {
        var place = SKRect.Create(-4, -14, Size.Width + 8, Size.Height - 4);
        Patch.Wash.Draw(painter, place, Palette.Paper, 0.95f);
        if (IsLit) Brush(painter, Patch.Wash, place, Palette.ThickInk.Thin(0.34f));
    }
}
