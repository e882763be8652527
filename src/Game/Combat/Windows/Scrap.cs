/*
 * A slip of words with an optional picture, made to be used again. Write replaces what the last
 * use left behind, and the inherited Live then gives it its movement.
 */
namespace Canglan.Game.Combat;

/// <summary>Ink on a small scrap of paper: what matters for a moment, but less than a blow.</summary>
public sealed class Scrap : Passing
{
    public static readonly Template<Scrap> Template = new(nameof(Scrap), () => new());

    readonly Text content = new("", TextStyle.Body with { IsBold = true }) { Markup = false };
    readonly Picture icon = new() { Width = 40, Height = 40 };

    public Scrap()
    {
        (Left, Top, Padding, Gap, IsGhost) = (0, 0, new(20, 4, 26, 6), 6, true);
        Add(icon);
        Add(content);
    }

    public string Content => content.Content;

    public void Write(string words, SKColor? color = null, Sprite? picture = null)
    {
        // A movement may have left the scrap faded, and Write must make it visible again.
        Opacity = 1;
        (content.Content, content.Color, icon.Sprite) = (words, color ?? Palette.BurntInk, picture);
        // The icon stays a child for good and is only switched off while there is no picture.
        icon.SetActive(picture != null);
    }

    protected override void Draw(Painter painter) => Patch.Stroke.Draw(painter, Around(4, 3), Tones.Slip, 0.94f);
}
