/*
 * Draws a standing figure over a pale wash. Show reduces the character to a look and a weapon, and
 * this pair is also the key under which the painter keeps the picture.
 */
namespace Canglan.Game.Characters;

/// <summary>A person from head to foot, with the weapon that they carry.</summary>
public sealed class WornFigure : Control
{
    const float FigureHeight = 500, FromTheLeft = 0.42f;

    (Look Look, FigureWeapon Weapon) worn;

    public void Show(Character character) =>
        worn = (Look.Of(character), Poses.Weapon(character.WeaponInHand));

    protected override void Draw(Painter painter)
    {
        Patch.Wash.Draw(painter, Around(-10, -20), Palette.Azurite, 0.12f);
        painter.Kept(worn, Around(0, 0), (canvas, size) =>
        {
            // Moves the origin to 42% across and 97% down, then scales 500 units to 94% of the
            // height: a size 500 high gives a scale of 0.94.
            canvas.Translate(size.Width * FromTheLeft, size.Height * 0.97f);
            canvas.Scale(size.Height * 0.94f / FigureHeight);
            new FigurePainter(canvas, worn.Look, worn.Weapon, Poses.Of(worn.Weapon, Act.Stand), seed: 7).Paint();
        });
    }
}
