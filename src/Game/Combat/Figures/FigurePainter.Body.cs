/*
 * Paints a leg with its foot, and a hand, from limbs that Paint has already worked out as start,
 * joint and end. Legs and fingers are laid down as a wide dark stroke and then a narrower coloured
 * one, so the ink left showing becomes the outline. Paint sets the order: both legs come before
 * the lining and skirts that cover them, and the leading hand comes after the weapon so that it
 * closes over it.
 */
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Game.Combat;

/// Legs and hands.
public sealed partial class FigurePainter
{
    void Leg(Brush b, Limb leg)
    {
        if (look.Worn.isShort)
        {
            b.Line(Ink, 39, 0.01f, 0.01f, leg.Start, leg.Joint, leg.End);
            b.Line(Mix(Mix(look.Robe, Ochre, 0.3f), Ink, 0.45f), 34, 0.01f, 0.01f, leg.Start, leg.Joint, leg.End);
        }
        else
        {
            b.Taper(Ink.Thin(0.85f), 39, 25, leg.Start, leg.Joint, leg.End);
            b.Taper(Mix(Linen, Ink, 0.06f), 34, 20, leg.Start, leg.Joint, leg.End);
        }
        b.Broad(Ink.Thin(0.3f), 14, Load.Dry, 0.8f, new(leg.Joint.X - 7, leg.Joint.Y), new(leg.End.X - 6, leg.End.Y));
        var down = leg.Way();
        // Paint puts leg.End 13 above the pose's foot point, so a planted foot has End.Y near -13;
        // values between -25 and -1 count as standing.
        bool stands = MathF.Abs(leg.End.Y + 13) < 12 && !pose.IsLying; // flat on the ground, pointed in the air
        // In the air the toe is the shin's direction swung forward: a shin pointing straight down,
        // (0, 1), gives (0.75, 0.66).
        SKPoint toe = stands ? new(1, 0.08f)
            : pose.IsLying ? new(0.35f, -0.94f)
            : new(down.Y * 0.75f + down.X * 0.66f, -down.X * 0.75f + down.Y * 0.66f);
        SKPoint ankle = new(leg.End.X - down.X * 34, leg.End.Y - down.Y * 34);
        SKPoint heel = new(leg.End.X - toe.X * 10 + down.X * 8, leg.End.Y - toe.Y * 10 + down.Y * 8);
        b.Taper(Ink, 25, 22, ankle, Between(ankle, leg.End, 0.6f), leg.End);
        b.Line(Ink, 21, 0.3f, 0.85f, heel, new(leg.End.X + toe.X * 12 + down.X * 5, leg.End.Y + toe.Y * 12 + down.Y * 5),
            new(leg.End.X + toe.X * 42 + down.X * 5, leg.End.Y + toe.Y * 42 + down.Y * 5));
    }

    /// Pointing is two fingers stretched out, the empty hand's answer to a blade.
    void Palm(Brush b, Limb arm, bool pointing)
    {
        var way = arm.Way();
        SKColor line = Mix(Ink, Wood, 0.4f);
        // u runs along the arm and v across it; for an arm pointing along (1, 0), negative v is
        // upwards.
        SKPoint At(float u, float v) => new(arm.End.X + way.X * u - way.Y * v, arm.End.Y + way.Y * u + way.X * v);
        if (pointing)
            foreach (float v in (float[])[-4.5f, -0.5f])
            {
                b.Taper(line, 6.6f, 4.4f, At(6, v), At(18, v), At(31, v));
                b.Taper(look.Skin, 4.4f, 2.4f, At(5, v), At(18, v), At(30.5f, v));
            }
        using (var palm = Shape(At(-8, -6.5f), At(8, -7.5f), At(15, -4), At(15, 4), At(8, 8), At(-8, 6.5f)))
        {
            b.Fill(palm, look.Skin);
            b.Wash(palm, Mix(Cinnabar, Ochre, 0.5f).Thin(0.2f), 0.8f);
        }
        b.Line(line, 2, 0.2f, 0.3f, At(-6, -6.5f), At(8, -7.5f), At(15, -4), At(16, 4), At(8, 8));
        for (int i = 0; i < 3; i++)
            b.Line(line.Thin(0.8f), 1.5f, 0.1f, 0.4f, At(15, -2 + i * 3), At(8, -1 + i * 3));
    }
}
