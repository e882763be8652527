namespace Canglan.Stage.Controls;

/// <summary>A word on a small plaque in its own colour: a sect, a family, a state.</summary>
public class Sign : Row
{
    readonly Text word = new("", new(19, Tones.OnCinnabar, 1.35f)) { MaxLines = 1 };

    public Sign(string text = "", SKColor? color = null)
    {
        (Padding, Color) = ((12, 3), color ?? Palette.ThickInk);
        Add(word);
        Text = text;
    }

    public SKColor Color { get; set; }

    /// <summary>Without a word there is no plaque.</summary>
    public string Text
    {
        get => word.Content;
        set
        {
            word.Content = value;
            SetActive(value != "");
        }
    }

    protected internal override void Draw(Painter painter) =>
        Patch.Block.DrawFramed(painter, SKRect.Create(Size), Color, corner: 30, border: 9);
}
