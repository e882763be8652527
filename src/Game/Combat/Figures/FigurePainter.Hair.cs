/*
 * Draws hair in two stages that Paint keeps apart. LongHair runs early, before sleeves and torso,
 * so that falling hair lies behind the body; HairCap and HairKnot run later from Head, over the
 * finished face. Placing goes through HeadAt, where x points towards the face and y points down,
 * so the hair tilts with the head. Loose pieces take their shape from Drift, which bends them by
 * the pose's flow.
 */
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Game.Combat;

/// Hair: what covers the skull, how it is done up, and what hangs and flies.
public sealed partial class FigurePainter
{
    /// Single hairs stand out against the rest: light in black hair, dark in grey.
    SKColor Strand => look.Hair.Green > 110 ? Ink.Thin(0.6f) : Mix(Paper, look.Hair, 0.35f).Thin(0.5f);

    void HairCap(Brush b)
    {
        // The shape also covers the straight rear edge that Face leaves without an outline. Ink
        // goes first, since it would otherwise hide the hair colour.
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
    }

    void HairKnot(Brush b)
    {
        // Each case lays the hair before its band or pin. Hairdos without a case, such as Braid
        // and Loose, add nothing here; Head also skips this method under any hat but a band, so
        // that no knot pokes through.
        switch (look.Worn.hairdo)
        {
            case Hairdo.Topknot:
                b.Line(look.Hair, 19, 0.4f, 0.45f, HeadAt(-15, -34), HeadAt(-14, -46), HeadAt(-5, -55));
                b.Line(look.Worn.cap, 6, 0.3f, 0.3f, HeadAt(-20, -38), HeadAt(-12, -36), HeadAt(-4, -38));
                b.Line(Gold, 2.6f, 0.1f, 0.3f, HeadAt(-26, -43), HeadAt(-11, -42), HeadAt(6, -41));
                break;
            case Hairdo.Tail: b.Line(look.Worn.cap, 8, 0.3f, 0.3f, HeadAt(-26, -36), HeadAt(-18, -34), HeadAt(-10, -38)); break;
            case Hairdo.Bun:
                b.Line(look.Hair, 28, 0.4f, 0.4f, HeadAt(-10, -32), HeadAt(-12, -48), HeadAt(-8, -62));
                b.Line(Gold, 3, 0.1f, 0.4f, HeadAt(14, -46), HeadAt(-10, -46), HeadAt(-32, -44));
                b.Dot(HeadAt(15, -46).X, HeadAt(15, -46).Y, 4, 4, look.Worn.cap);
                break;
            case Hairdo.Clouds:
                b.Line(look.Hair, 17, 0.35f, 0.35f, HeadAt(-16, -30), HeadAt(-20, -50), HeadAt(-4, -54), HeadAt(0, -36));
                b.Line(look.Hair, 14, 0.35f, 0.35f, HeadAt(-22, -26), HeadAt(-36, -38), HeadAt(-26, -50), HeadAt(-12, -40));
                b.Line(Gold, 3, 0.1f, 0.5f, HeadAt(12, -46), HeadAt(-14, -38), HeadAt(-36, -28));
                b.Dot(HeadAt(13, -46).X, HeadAt(13, -46).Y, 5, 5, look.Worn.cap);
                break;
            case Hairdo.Loops:
                // Both loops leave from and return to nearly the same spot on the crown, and the
                // dot painted afterwards hides where they meet.
                foreach (float x in (float[])[-20, 4])
                    b.Line(look.Hair, 8, 0.2f, 0.2f, HeadAt(-8, -34), HeadAt(x - 8, -58), HeadAt(x, -70), HeadAt(x + 8, -56),
                        HeadAt(-6, -34));
                b.Dot(HeadAt(-6, -38).X, HeadAt(-6, -38).Y, 6, 5, look.Worn.cap);
                break;
            case Hairdo.LowBun:
                b.Line(look.Hair, 24, 0.4f, 0.4f, HeadAt(-20, 0), HeadAt(-34, 6), HeadAt(-36, 18));
                b.Line(Gold, 2.6f, 0.1f, 0.3f, HeadAt(-42, -6), HeadAt(-32, 8), HeadAt(-24, 22));
                break;
        }
    }

    /// What the wind of a movement plays with.
    void LongHair(Brush b)
    {
        var worn = look.Worn;
        if (worn.hairdo == Hairdo.Shaven) return;
        // The face looks towards positive x, so a flow that way is cut to a fifth: 90 acts like
        // 18. In a lying pose Drift uses its own fixed wind and this factor has no effect.
        float behind = pose.Flow.X > 0 ? 0.2f : 1; // hair never blows across the face
        // The first match wins: a tail or braid rules out falling hair even when falls is set,
        // while a bun with falls gets both the bun and the hanging hair.
        if (worn.hairdo == Hairdo.Tail) Tail(HeadAt(-22, -34), look.Woman ? 170 : 140, 24);
        else if (worn.hairdo == Hairdo.Braid) Braid();
        else if (worn.falls || worn.hairdo == Hairdo.Loose) Fall(look.Woman ? 170 : 110,
            worn.hairdo == Hairdo.Loose ? 1.5f : 1);
        if (worn.hairdo == Hairdo.Topknot && worn.hat == Hat.None)
            for (int i = 0; i < 2; i++) // ribbons of the topknot
                b.Broad(worn.cap, 8, Load.Half, 0.8f, Drift(HeadAt(-20, -38), 78 + i * 22, i * 2.4f, 1.1f * behind));

        void Fall(float length, float broad)
        {
            var root = HeadAt(-18, -6);
            for (int i = 0; i < 7; i++)
            {
                // Seven roots spread 12 units above and below the centre. Later locks catch more
                // wind, from 0.85 up to 1.21 times, so the mass fans out instead of moving as one
                // sheet.
                SKPoint from = new(root.X + (i - 3) * 1.5f * broad, root.Y + (i - 3) * 4);
                var strand = Drift(from, length * b.Dice.Range(0.8f, 1.1f), seed + i * 0.35f * broad,
                    (0.85f + 0.06f * i) * behind);
                b.Line(look.Hair, (look.Woman ? 19 : 13) * broad, 0.05f, 1.1f, strand);
                b.Line(Strand, 1.6f, 0.2f, 0.5f, strand);
            }
        }

        void Tail(SKPoint root, float length, float width)
        {
            for (int i = 0; i < 3; i++)
            {
                // Each lock is 12% shorter than the first one's length allows for the one before
                // it, at 1, 0.88 and 0.76, but takes more wind, which frays the end of the tail.
                var strand = Drift(new(root.X - i * 2, root.Y + i * 2), length * (1 - 0.12f * i), seed + i * 0.4f,
                    (0.9f + 0.1f * i) * behind);
                b.Line(look.Hair, width, 0.12f, 0.9f, strand);
                b.Line(Strand, 1.6f, 0.2f, 0.5f, strand);
            }
        }

        void Braid()
        {
            var plait = Drift(HeadAt(-20, 8), 150, seed, behind);
            b.Line(look.Hair, 17, 0.05f, 0.3f, plait);
            // Small V strokes set along the smoothed plait suggest the weave; they stay upright
            // even where the braid streams sideways.
            foreach (var at in Curve(plait, step: 13)) b.Line(Strand, 2, 0.2f, 0.2f, new(at.X - 7, at.Y - 3),
                new(at.X, at.Y + 3), new(at.X + 7, at.Y - 3));
            b.Dot(plait[^1].X, plait[^1].Y, 6, 5, worn.cap);
        }
    }
}
