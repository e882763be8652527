/*
 * Stacks a picture over an optional word in one clickable, and marks the lit state in Draw with a
 * red word and a wash of ink behind.
 */
namespace Canglan.Game.GameFlow;

/// <summary>A painted sign to click, with its word below.</summary>
public sealed class IconButton : Clickable
{
    static readonly TextStyle style = new(18, Palette.BurntInk, 1.2f) { HasHalo = true };

    readonly Text word;

    public IconButton(string picture, float side, string text = "", Action? click = null) : base(click)
    {
        Add(new Column { Across = Align.Centre, Gap = 2 }.With(
            new Picture(picture) { Width = side, Height = side },
            word = new(text, style)));
        // Without a word the text is switched off, and Label is then empty.
        word.SetActive(text != "");
    }

    public override string Label => word.Content;

    protected override void Draw(Painter painter)
    {
        word.Color = IsLit ? Palette.Cinnabar : null;
        if (IsLit) Patch.Wash.Draw(painter, Around(6, 6), Palette.ThickInk, 0.3f);
    }
}
