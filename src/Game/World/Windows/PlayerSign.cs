/*
 * Draws the player's mark on the world map: a drop-shaped blot with the portrait set on it and a
 * wash around its tip. The node is anchored near the tip, and Settle books its rectangle in the
 * shared SignRoom without trying other places, so signs that settle afterwards look for room
 * around it.
 */
using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>Where the player stands: their face on a drop of ink.</summary>
public sealed class PlayerSign : WorldNode
{
    const float Breadth = 84, Length = 100;

    readonly FaceRing face = new(74) { Left = 5, Top = 5, HasRing = false };

    public PlayerSign()
    {
        (Order, Pivot, IsGhost) = (MapLayer.Player, new(0.5f, 0.97f), true);
        (Width, Height) = (Breadth, Length);
        Add(face);
    }

    public Sprite? Face { get => face.Face; set => face.Face = value; }

    /// <summary>Keeps the room where it stands free of other signs.</summary>
    internal void Settle(SignRoom room, float unit) => room.Take(PlaceAt(unit), [default]);

    protected override void Draw(Painter painter)
    {
        Patch.Wash.Draw(painter, SKRect.Create(6, Length - 12, Breadth - 12, 24), Palette.BurntInk, 0.45f);
        painter.Kept(typeof(PlayerSign), SKRect.Create(Size), (canvas, size) =>
        {
            // The path is written in units of Breadth by Length, so the width alone gives the
            // scale: a canvas 168 wide draws it at 2.
            canvas.Scale(size.Width / Breadth);
            using var drop = SKPath.ParseSvgPathData("M42 98Q36 84 22 76A40 40 0 1 1 62 76Q48 84 42 98Z");
            using var ink = new SKPaint { Color = Palette.Cinnabar, IsAntialias = true };
            canvas.DrawPath(drop, ink);
        });
    }
}
