namespace Canglan.Stage.Controls;

/// <summary>One or two carved characters in seal paste.</summary>
public class Seal : Control
{
    static readonly SKColor Carved = new(0xFB, 0xF0, 0xDC);

    readonly Text word = new("", TextStyle.Heading) { Color = Carved };
    readonly float side;

    public Seal(string text, float side = 44, SKColor? color = null)
    {
        (this.side, Color) = (side, color ?? Palette.Cinnabar);
        Add(word);
        Text = text;
    }

    public string Text
    {
        get => word.Content;
        set
        {
            word.Content = value;
            // Carved numbers are hard to read.
            word.Style = value.All(char.IsAsciiDigit)
                ? new(side * 0.58f, Carved, 1) { IsBold = true }
                : new(side * (value.Length > 1 ? 0.42f : 0.68f), Carved, 1) { IsBrushed = true };
        }
    }

    public SKColor Color { get; set; }

    /// In small windows the word shrinks less than the seal.
    protected override SKSize MeasureContent(SKSize room)
    {
        var carved = word.Measure(room);
        return new(MathF.Max(side, carved.Width + side * 0.12f), MathF.Max(side, carved.Height));
    }

    protected internal override void Draw(Painter painter) => Patch.Seal.Draw(painter, SKRect.Create(Size), Color);
}
