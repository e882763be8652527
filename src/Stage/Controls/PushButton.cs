namespace Canglan.Stage.Controls;

/// <summary>One brush stroke behind a word. The one button that a screen is about is cinnabar.</summary>
public class PushButton : Clickable
{
    const float LeastWidth = 150;

    readonly Text word;
    readonly KeyCap cap = new();

    public PushButton(string text = "", Action? click = null, TextStyle? style = null) : base(click)
    {
        Add(word = new(text, style ?? TextStyle.Button));
        Add(cap);
        (Along, Gap, Padding) = (Align.Centre, 10, new(30, 0, 30, 2));
    }

    public PushButton(string text, Func<Task> click, TextStyle? style = null) : this(text, (Action?)null, style) => Flow = click;

    public string Text
    {
        get => word.Content;
        set => word.Content = value;
    }

    public bool IsMain { get; set; }

    /// <summary>Pale, since it would refuse. A click is told why.</summary>
    public bool IsVain { get; set; }

    /// <summary>Its word on plain paper; on a dark stroke it is light all the same.</summary>
    public SKColor Ink { get; init; } = Palette.BurntInk;

    /// <summary>Its stroke while nothing is done with it. On a coloured row it has to be a lighter one.</summary>
    public SKColor Ground { get; set; } = Palette.OldPaper;

    /// <summary>It stays dark: what it begins is going on.</summary>
    public bool IsOn { get; set; }

    public override Key Shortcut
    {
        get => cap.Key;
        set => cap.Key = value;
    }

    public override string Label => word.Label;

    public override string State => IsOn ? "开" : "";

    protected override SKSize MeasureContent(SKSize room) =>
        new(MathF.Max(LeastWidth, base.MeasureContent(room).Width), MathF.Max(Space.Button, word.Style.Size * 2));

    protected internal override void Draw(Painter painter)
    {
        var (stroke, ink, opacity) = Look();
        word.Color = cap.Color = ink;
        Offset = new(0, IsPressed ? 2 : 0);
        (IsEnabled ? Patch.Stroke : Patch.DryStroke).Draw(painter, IsPressed ? Around(6, 6) : Around(8, 7), stroke, opacity);
    }

    (SKColor Stroke, SKColor Ink, float Opacity) Look() => this switch
    {
        { IsEnabled: false } or { IsVain: true, IsLit: false } => (Palette.OldPaper, Palette.PaleInk, 0.45f),
        { IsMain: true } => (IsLit || IsPressed ? Palette.DeepCinnabar : Palette.Cinnabar, Tones.OnCinnabar, 1),
        { IsPressed: true } or { IsOn: true } => (Palette.BurntInk, Tones.OnInk, 1),
        { IsLit: true } => (Palette.ThickInk, Tones.OnInk, 1),
        _ => (Ground, Ink, 0.95f),
    };
}
