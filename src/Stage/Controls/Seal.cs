namespace Canglan.Stage.Controls;

/// <summary>One or two carved characters in seal paste.</summary>
public class Seal : Control
{
    static readonly SKColor Carved = new(0xFB, 0xF0, 0xDC);

    readonly Text word = new("", TextStyle.Heading) { Color = Carved };

    public Seal(string text, float side = 44, SKColor? color = null)
    {
        (Width, Height) = (side, side);
        Color = color ?? Palette.Cinnabar;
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
                ? new(Width!.Value * 0.58f, Carved, 1) { IsBold = true }
                : new(Width!.Value * (value.Length > 1 ? 0.42f : 0.68f), Carved, 1) { IsBrushed = true };
        }
    }

    public SKColor Color { get; set; }

    protected internal override void Draw(Painter painter) => Patch.Seal.Draw(painter, SKRect.Create(Size), Color);
}
