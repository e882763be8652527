/*
 * Buttons that add their text as a child in the constructor and hand the click action to
 * Clickable. The painter calls Draw before it paints the children, so each button sets the colour
 * of its text there, in time for the same frame. Being disabled is tested before being lit and so
 * decides the colour.
 */
namespace Canglan.Stage.Controls;

/// <summary>A bare word that gets an ink stroke when the pointer is on it: the ways to go on the title screen.</summary>
public class MenuButton : Clickable
{
    readonly Text word;

    public MenuButton(string text, Action? click = null) : base(click)
    {
        Padding = new(40, 8, 84, 10);
        Add(word = new(text, new(48, Palette.BurntInk, 1.2f) { IsBrushed = true }));
    }

    public override string Label => word.Label;

    protected internal override void Draw(Painter painter)
    {
        word.Color = !IsEnabled ? Palette.PaleInk : IsLit ? Tones.OnInk : Palette.ThickInk;
        if (IsLit) Brush(painter, Patch.StrongStroke, SKRect.Create(Size), Palette.BurntInk);
    }
}

/// <summary>A small underlined word.</summary>
public class LinkButton : Clickable
{
    readonly Text word;

    public LinkButton(string text, Action? click = null) : base(click)
    {
        Padding = new(6, 4, 6, 10);
        Add(word = new(text, TextStyle.Body));
    }

    public override string Label => word.Label;

    protected internal override void Draw(Painter painter)
    {
        word.Color = !IsEnabled ? Palette.PaleInk : IsLit ? Palette.Cinnabar : Palette.BurntInk;
        // At a height of 40 the line takes the strip from 31 to 38, which leaves 2 below it.
        Patch.Line.Draw(painter, SKRect.Create(0, Size.Height - 9, Size.Width, 7), IsLit ? Palette.Cinnabar : Palette.HeavyInk);
    }
}

/// <summary>One of several answers: a broad stroke with its number, and room for a whole sentence.</summary>
public class OptionButton : Clickable
{
    readonly Text words;
    readonly KeyCap cap;

    public OptionButton(int number, string text, Action? click = null, TextStyle? style = null) : base(click)
    {
        (Padding, Gap, Height) = (new(28, 0, 60, 2), 20, 68);
        // Only 1 to 9 count on from D0; any other number, such as 0 or 10, gets no key.
        Add(cap = new(number is > 0 and < 10 ? Input.Key.D0 + number : Input.Key.None));
        Add(words = new(text, style ?? TextStyle.Button) { Grow = 1 });
    }

    /// <summary>
    /// The key is stored in the cap alone, so there is no second copy to keep in step.
    /// </summary>
    public override Input.Key Shortcut
    {
        get => cap.Key;
        set => cap.Key = value;
    }

    public override string Label => words.Label;

    protected internal override void Draw(Painter painter)
    {
        words.Color = cap.Color = !IsEnabled ? Palette.PaleInk : IsLit ? Tones.OnInk : Palette.BurntInk;
        // Reaches 12 beyond the left edge and 4 beyond top and bottom, but ends at the right edge:
        // a width of 300 gives -12 to 300.
        var place = SKRect.Create(-12, -4, Size.Width + 12, Size.Height + 8);
        Patch.StrongStroke.Draw(painter, place, Palette.OldPaper, IsEnabled ? 1 : 0.45f);
        if (IsLit) Brush(painter, Patch.StrongStroke, place, Palette.BurntInk);
    }
}
