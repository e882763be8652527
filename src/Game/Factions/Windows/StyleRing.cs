/*
 * Draws a wash and a ring around a picture that is 0.54 of the ring's side, so a side of 100 holds
 * a picture of 54.
 */
namespace Canglan.Game.Factions;

/// <summary>The style of a sect, in a brushed ring.</summary>
sealed class StyleRing : Panel
{
    readonly Picture icon = new();

    public StyleRing(float side)
    {
        (Width, Height, icon.Width, icon.Height) = (side, side, side * 0.54f, side * 0.54f);
        Add(icon);
    }

    public string Style { set => icon.Sprite = SpriteMgr.GetSprite(value); }

    protected override void Draw(Painter painter)
    {
        Patch.Wash.Draw(painter, Around(-16, -16), Palette.Azurite, 0.26f);
        Patch.Ring.Draw(painter, SKRect.Create(Size), Palette.BurntInk);
    }
}
