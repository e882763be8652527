using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Game.Combat;

/// Legs, hands, face and hair.
public sealed partial class FigurePainter
{
    void Leg(Brush b, Limb leg)
    {
        b.Taper(Ink.Thin(0.85f), 39, 25, leg.Start, leg.Joint, leg.End);
        b.Taper(Mix(Linen, Ink, 0.06f), 34, 20, leg.Start, leg.Joint, leg.End);
        b.Broad(Ink.Thin(0.3f), 14, Load.Dry, 0.8f, new(leg.Joint.X - 7, leg.Joint.Y), new(leg.End.X - 6, leg.End.Y));
        var down = leg.Way();
        bool stands = MathF.Abs(leg.End.Y + 13) < 12 && !pose.IsLying; // flat on the ground, pointed in the air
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
        SKPoint At(float u, float v) => new(arm.End.X + way.X * u - way.Y * v, arm.End.Y + way.Y * u + way.X * v);
        if (pointing)
            foreach (float v in (float[])[-4.5f, -0.5f])
            {
                b.Taper(line, 6.6f, 4.4f, At(6, v), At(18, v), At(31, v));
                b.Taper(Skin, 4.4f, 2.4f, At(5, v), At(18, v), At(30.5f, v));
            }
        using (var palm = Shape(At(-8, -6.5f), At(8, -7.5f), At(15, -4), At(15, 4), At(8, 8), At(-8, 6.5f)))
        {
            b.Fill(palm, Skin);
            b.Wash(palm, Mix(Cinnabar, Ochre, 0.5f).Thin(0.2f), 0.8f);
        }
        b.Line(line, 2, 0.2f, 0.3f, At(-6, -6.5f), At(8, -7.5f), At(15, -4), At(16, 4), At(8, 8));
        for (int i = 0; i < 3; i++)
            b.Line(line.Thin(0.8f), 1.5f, 0.1f, 0.4f, At(15, -2 + i * 3), At(8, -1 + i * 3));
    }

    SKPoint HeadAt(float x, float y)
    {
        float turn = pose.Lean * 0.45f + pose.Nod, cos = MathF.Cos(turn), sin = MathF.Sin(turn);
        var middle = Body(5, Spine + 38);
        return new(middle.X + 0.94f * (x * cos - y * sin), middle.Y + 0.94f * (x * sin + y * cos));
    }

    void Head(Brush b)
    {
        b.Taper(Skin, 21, 19, Body(1, Spine - 4), Body(1, Spine + 10), HeadAt(0, 14));
        b.Line(Mix(Ink, Wood, 0.4f).Thin(0.7f), 1.8f, 0.2f, 0.3f, HeadAt(9, 27), Body(11, Spine + 10), Body(12, Spine));
        SKPoint[] profile = [HeadAt(15, -24), HeadAt(20, -12), HeadAt(19.5f, -5), HeadAt(25, 5.5f), HeadAt(20.5f, 9),
            HeadAt(21.5f, 14), HeadAt(19, 18), HeadAt(18, 25), HeadAt(11, 29), HeadAt(-3, 21)];
        var face = Curve(profile, step: 2);
        using (var skin = Path([.. face, HeadAt(-14, 8), HeadAt(-14, -18)]))
        {
            b.Fill(skin, Skin);
            b.Wash(skin, Cinnabar.Thin(0.1f), 0.9f);
        }
        b.Line(Mix(Ink, Wood, 0.35f), 2.1f, 0.2f, 0.3f, profile);
        b.Line(Ink, 2.9f, 0.4f, 0.6f, HeadAt(7, -7), HeadAt(13, -10.5f), HeadAt(19, -8.5f));
        b.Line(Ink, 2.7f, 0.3f, 0.5f, HeadAt(9, -1), HeadAt(14, -3), HeadAt(18.5f, -0.5f));
        b.Line(look.Woman ? Cinnabar : Mix(Cinnabar, Ink, 0.5f), look.Woman ? 3.2f : 1.9f, 0.4f, 0.4f, HeadAt(15, 14.5f),
            HeadAt(18, 13.6f), HeadAt(21, 14.2f));

        using (var hair = Shape(HeadAt(18, -17), HeadAt(14, -30), HeadAt(-3, -37), HeadAt(-21, -29), HeadAt(-27, -9),
            HeadAt(-21, 12), HeadAt(-11, 16), HeadAt(-6, 3), HeadAt(-3, -9), HeadAt(7, -17)))
        {
            b.Fill(hair, Ink, 1.6f);
            b.Fill(hair, look.Hair);
        }
        for (int i = 0; i < 5; i++)
            b.Line(Strand, 1.3f, 0.3f, 0.4f, HeadAt(14 - i * 5, -20 + i * 3),
                HeadAt(2 - i * 4, -30 + i * 4), HeadAt(-16 - i, -24 + i * 6));
        b.Line(look.Hair, 4.5f, 0.1f, 0.9f, HeadAt(-4, -4), HeadAt(-1, 8), HeadAt(-3, 24));
        if (look.Woman)
        {
            b.Line(look.Hair, 17, 0.35f, 0.35f, HeadAt(-16, -30), HeadAt(-20, -50), HeadAt(-4, -54), HeadAt(0, -36));
            b.Line(look.Hair, 14, 0.35f, 0.35f, HeadAt(-22, -26), HeadAt(-36, -38), HeadAt(-26, -50), HeadAt(-12, -40));
            b.Line(Gold, 3, 0.1f, 0.5f, HeadAt(12, -46), HeadAt(-14, -38), HeadAt(-36, -28));
            b.Dot(HeadAt(13, -46).X, HeadAt(13, -46).Y, 4, 4, Cinnabar);
        }
        else
        {
            b.Line(look.Hair, 19, 0.4f, 0.45f, HeadAt(-15, -34), HeadAt(-14, -46), HeadAt(-5, -55));
            b.Line(look.Sash, 6, 0.3f, 0.3f, HeadAt(-20, -38), HeadAt(-12, -36), HeadAt(-4, -38));
            b.Line(Gold, 2.6f, 0.1f, 0.3f, HeadAt(-26, -43), HeadAt(-11, -42), HeadAt(6, -41));
        }
    }

    /// Single hairs stand out against the rest: light in black hair, dark in grey.
    SKColor Strand => look.Hair.Green > 110 ? Ink.Thin(0.6f) : Mix(Paper, look.Hair, 0.35f).Thin(0.5f);

    void LongHair(Brush b)
    {
        var root = HeadAt(-18, -6);
        float length = look.Woman ? 170 : 96, behind = pose.Flow.X > 0 ? 0.2f : 1; // hair never blows across the face
        for (int i = 0; i < 7; i++)
        {
            SKPoint from = new(root.X + (i - 3) * 1.5f, root.Y + (i - 3) * 4);
            var strand = Drift(from, length * b.Dice.Range(0.8f, 1.1f), seed + i * 0.35f, (0.85f + 0.06f * i) * behind);
            b.Line(look.Hair, look.Woman ? 19 : 13, 0.05f, 1.1f, strand);
            b.Line(Strand, 1.6f, 0.2f, 0.5f, strand);
        }
        if (look.Woman) return;
        var knot = HeadAt(-20, -38); // ribbons of the topknot
        for (int i = 0; i < 2; i++)
            b.Broad(look.Sash, 8, Load.Half, 0.8f, Drift(knot, 78 + i * 22, i * 2.4f, 1.1f * behind));
    }
}
