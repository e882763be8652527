/*
 * Builds the head from the neck outwards and fixes the frame that hair and hats share. Head runs
 * the layers in order: neck, face, mask or beard, hair or bare scalp, then headgear, each hiding
 * the loose edges of the one before. Paint calls it before the weapon and leading arm, or after
 * them when that hand is raised well above the neck. The points go through HeadAt, so a change
 * there moves everything worn on the head as well.
 */
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Game.Combat;

/// The face in profile, its beard, and what hides it.
public sealed partial class FigurePainter
{
    SKPoint HeadAt(float x, float y)
    {
        // The head's centre follows the torso fully, but its tilt takes 45% of the lean, so it
        // stays more upright: a lean of 0.4 without a nod turns it by 0.18 radians. Here y grows
        // downwards, unlike the height in Body.
        float turn = pose.Lean * 0.45f + pose.Nod, cos = MathF.Cos(turn), sin = MathF.Sin(turn);
        var middle = Body(5, Spine + 38);
        return new(middle.X + 0.94f * (x * cos - y * sin), middle.Y + 0.94f * (x * sin + y * cos));
    }

    void Head(Brush b)
    {
        b.Taper(look.Skin, 21, 19, Body(1, Spine - 4), Body(1, Spine + 10), HeadAt(0, 14));
        b.Line(Mix(Ink, Wood, 0.4f).Thin(0.7f), 1.8f, 0.2f, 0.3f, HeadAt(9, 27), Body(11, Spine + 10), Body(12, Spine));
        Face(b);
        // A mask replaces the beard, which would otherwise hang out below the cloth.
        if (look.Worn.isMasked) Mask(b);
        else Beard(b);
        if (look.Worn.hairdo == Hairdo.Shaven) Scalp(b);
        else
        {
            HairCap(b);
            if (look.Worn.hat is Hat.None or Hat.Band) HairKnot(b);
        }
        Headgear(b);
    }

    void Face(Brush b)
    {
        SKPoint[] profile = [HeadAt(15, -24), HeadAt(20, -12), HeadAt(19.5f, -5), HeadAt(25, 5.5f), HeadAt(20.5f, 9),
            HeadAt(21.5f, 14), HeadAt(19, 18), HeadAt(18, 25), HeadAt(11, 29), HeadAt(-3, 21)];
        // The two added points close the skin at the back of the head, where hair or scalp will
        // cover it. The outline below uses the open profile, so no line appears there.
        using (var skin = Path([.. Curve(profile, step: 2), HeadAt(-14, 8), HeadAt(-14, -18)]))
        {
            b.Fill(skin, look.Skin);
            b.Wash(skin, Cinnabar.Thin(0.1f), 0.9f);
        }
        b.Line(Mix(Ink, Wood, 0.35f), 2.1f, 0.2f, 0.3f, profile);
        b.Line(Ink, 2.9f, 0.4f, 0.6f, HeadAt(7, -7), HeadAt(13, -10.5f), HeadAt(19, -8.5f));
        b.Line(Ink, 2.7f, 0.3f, 0.5f, HeadAt(9, -1), HeadAt(14, -3), HeadAt(18.5f, -0.5f));
        b.Line(look.Woman ? Cinnabar : Mix(Cinnabar, Ink, 0.5f), look.Woman ? 3.2f : 1.9f, 0.4f, 0.4f, HeadAt(15, 14.5f),
            HeadAt(18, 13.6f), HeadAt(21, 14.2f));
        // From here on the code is for the eye patch; a feature meant for every face belongs above
        // this line.
        if (!look.Worn.hasPatch) return;
        b.Line(Ink, 2.2f, 0.05f, 0.05f, HeadAt(17, -14), HeadAt(0, -10), HeadAt(-24, 2));
        b.Dot(HeadAt(13.5f, -1).X, HeadAt(13.5f, -1).Y, 7, 6, Ink, 0.1f);
    }

    void Mask(Brush b)
    {
        // The upper edge sits just below the eye, so nose, mouth and chin disappear while the gaze
        // stays visible.
        using (var cloth = Shape(HeadAt(25, 3), HeadAt(25, 15), HeadAt(16, 33), HeadAt(3, 36), HeadAt(-10, 18), HeadAt(-14, 4),
            HeadAt(4, 4)))
        {
            b.Fill(cloth, look.Worn.cap);
            b.Wash(cloth, Ink.Thin(0.4f), 0.9f);
        }
        b.Line(Ink, 2.2f, 0.2f, 0.2f, HeadAt(25, 3), HeadAt(4, 4), HeadAt(-14, 4));
    }

    void Beard(Brush b)
    {
        var ink = Mix(look.Hair, Ink, 0.2f);
        switch (look.Worn.beard)
        {
            case FigureBeard.Stubble:
                using (var jaw = Shape(HeadAt(21, 16), HeadAt(17, 27), HeadAt(8, 29), HeadAt(-6, 18), HeadAt(-5, 6),
                    HeadAt(8, 16)))
                    b.Fill(jaw, Ink.Thin(0.34f), 1.5f);
                break;
            case FigureBeard.Moustache: Moustache(20); break;
            case FigureBeard.Goatee:
                Moustache(16);
                b.Line(ink, 9, 0.1f, 0.9f, HeadAt(17, 22), HeadAt(19, 32), HeadAt(17, 48));
                break;
            case FigureBeard.Full: FullBeard(44); break;
            case FigureBeard.Long: FullBeard(88); break;
        }

        void Moustache(float drop) => b.Line(ink, 5, 0.3f, 0.8f, HeadAt(13, 12), HeadAt(22, 12), HeadAt(25, drop),
            HeadAt(24, drop + 10));

        void FullBeard(float length)
        {
            // Longer beards swing further: a flow of -100 moves the middle of an 88 beard by -22
            // and its tip by twice that. A lying fighter's beard stays still.
            float wind = pose.IsLying ? 0 : pose.Flow.X * length / 400;
            // The length is measured from the head's centre, not the chin. The chin is near y =
            // 29, so 44 hangs about 15 below it.
            using (var mass = Shape(HeadAt(21, 17), HeadAt(23, 26), HeadAt(20 + wind, length * 0.7f),
                HeadAt(12 + wind * 2, length),
                HeadAt(2 + wind, length * 0.6f), HeadAt(-9, 19), HeadAt(-9, 2), HeadAt(-2, 10), HeadAt(11, 17)))
                b.Fill(mass, ink);
            for (int i = 0; i < 4; i++)
                b.Line(Strand, 1.4f, 0.3f, 0.5f, HeadAt(4 + i * 4, 20), HeadAt(8 + i * 3 + wind, length * 0.55f),
                    HeadAt(11 + i + wind * 2, length * 0.9f));
            Moustache(15);
        }
    }

    /// A shaven head has an outline, and a breath of blue where the hair would be.
    void Scalp(Brush b)
    {
        // Starts at the same point as the profile in Face, so the outlines of forehead and skull
        // join.
        SKPoint[] skull = [HeadAt(15, -24), HeadAt(8, -33), HeadAt(-8, -35), HeadAt(-22, -26), HeadAt(-25, -10), HeadAt(-20, 6),
            HeadAt(-11, 14)];
        using (var scalp = Path([.. Curve(skull, step: 2), HeadAt(-2, 12), HeadAt(12, -10)]))
        {
            // The skin must go first: it covers the open back of the face, and the tint is thin
            // enough to let it show through.
            b.Fill(scalp, look.Skin);
            b.Fill(scalp, Mix(Ink, Azurite, 0.4f).Thin(0.16f), 2);
        }
        b.Line(Mix(Ink, Wood, 0.35f), 2.4f, 0.1f, 0.3f, skull);
        b.Line(Mix(Ink, Wood, 0.35f), 1.8f, 0.3f, 0.3f, HeadAt(-6, -6), HeadAt(-11, -2), HeadAt(-9, 6),
            HeadAt(-5, 7)); // an ear
    }
}
