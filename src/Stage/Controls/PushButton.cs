using Canglan.Stage.Drawing;
using Canglan.Stage.Input;
using Canglan.Stage.Painting;
using Canglan.Stage.Text;
using Canglan.Stage.Theme;
using SkiaSharp;

namespace Canglan.Stage.Controls;

/// <summary>One brush stroke behind a word. The one that a screen is about is cinnabar.</summary>
public class PushButton : Clickable
{
    const float PaddingAcross = 30, LeastWidth = 150, Gap = 10;

    readonly Text word = new("", TextStyle.Button) { Along = Align.Centre };
    readonly KeyCap cap = new();

    public PushButton(string text = "", Action? click = null) : base(click) => Build(text);

    public PushButton(string text, Func<Task> click) : base(click) => Build(text);

    public string Text
    {
        get => word.Content;
        set => word.Content = value;
    }

    public bool IsMain { get; set; }

    public override string Label => word.Label;

    protected override SKSize MeasureContent(SKSize room)
    {
        var size = word.Measure(room);
        var key = cap.Measure(room).Width;
        return new(MathF.Max(LeastWidth, size.Width + PaddingAcross * 2 + (key > 0 ? key + Gap : 0)), Space.Button);
    }

    protected override void ArrangeContent(SKSize size)
    {
        cap.Key = Shortcut;
        var (text, key) = (word.Measure(size), cap.Measure(size));
        var left = (size.Width - text.Width - (key.Width > 0 ? key.Width + Gap : 0)) / 2;
        word.Arrange(SKRect.Create(left, (size.Height - text.Height) / 2 - 1, text.Width, text.Height));
        cap.Arrange(SKRect.Create(left + text.Width + Gap, (size.Height - key.Height) / 2 - 1, key.Width, key.Height));
    }

    protected internal override void Draw(Painter painter)
    {
        var place = SKRect.Create(-8, -7, Size.Width + 16, Size.Height + 14);
        var (color, ink, opacity) = Look();
        word.Color = cap.Color = ink;
        (IsEnabled ? Patch.Stroke : Patch.DryStroke).Draw(painter, place, color, opacity);
    }

    (SKColor Stroke, SKColor Ink, float Opacity) Look() => this switch
    {
        { IsEnabled: false } => (Palette.OldPaper, Palette.PaleInk, 0.45f),
        { IsMain: true } => (IsLit || IsPressed ? Palette.DeepCinnabar : Palette.Cinnabar, Tones.OnCinnabar, 1),
        { IsPressed: true } => (Palette.BurntInk, Tones.OnInk, 1),
        { IsLit: true } => (Palette.ThickInk, Tones.OnInk, 1),
        _ => (Palette.OldPaper, Palette.BurntInk, 0.95f),
    };

    void Build(string text)
    {
        Text = text;
        Add(word);
        Add(cap);
    }
}
