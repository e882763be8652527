/*
 * Paints the neck and clothed shoulders of one portrait in layers: the collar behind the neck, the
 * skin of the neck, then the robe with its front collar. They belong in that order, since a later
 * fill hides what lies under it. Garment points are written for a plain front view and pass
 * through the torso, which turns and tips them with the pose. The person's cut picks neckline and
 * collar, and the brush's dice loosen the folds.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>
/// The cut sets the throat in Body and the collar in PaintBody; a value without a case of its own
/// gets the deep pointed throat and the crossed collar.
/// </summary>
enum RobeCut { Crossed, High, Layered, Round, Standing, Open, Coarse, Behind }

/// <summary>Neck, shoulders and collar: a pale ground, a few broad strokes, and lines that start heavy and thin out.</summary>
sealed partial class Robe(Brush brush, Torso torso, Person person, Face face)
{
    static readonly SKColor Linen = new(0xF6, 0xF0, 0xE5), Ink = Palette.BurntInk, Line = new(0x3A, 0x2C, 0x27);

    readonly SKColor cloth = person.Cloth, trim = person.Trim;
    readonly RobeCut cut = person.Cut;

    SKPoint At(float x, float y) => torso.At(x, y);

    /// <summary>The inside of the collar behind the neck.</summary>
    public void PaintNape()
    {
        float wide = cut == RobeCut.Standing ? 0.8f : 1;
        Band(Palette.Mix(trim, Ink, 0.25f), 20 * wide, false, At(-41 * wide, 132), At(-36 * wide, 116), At(0, 108),
            At(36 * wide, 114), At(47 * wide, 132));
    }

    public void PaintNeck()
    {
        float half = torso.Neck;
        // The skin runs down to y 222, below the deepest throat in Body at 205, so the robe
        // overlaps it.
        using var neck = Curves.Shape(N(-half - 2, 60), N(-half + 1, 110), N(-half - 10, 150), N(-34, 192), N(0, 222), N(34, 192),
            N(half + 14, 150), N(half + 2, 110), N(half + 2, 40));
        brush.Fill(neck, face.Skin);
        brush.Inside(neck, () =>
        {
            using var under = Curves.Shape(new(-50, 60), new(-30, 116), new(0, 130), new(40, 108), new(70, 30), new(0, 20));
            brush.Fill(under, face.Shade.Thin(0.65f), 7, SKBlendMode.Multiply);
        });
        brush.Line(Line.Thin(0.8f), 2, 0.2f, 0.3f, N(-half + 1, 96), N(-half, 122), N(-half - 9, 146));
        brush.Line(Line.Thin(0.8f), 2, 0.2f, 0.3f, N(half + 2, 74), N(half + 2, 115), N(half + 12, 140));
        brush.Line(Line.Thin(0.4f), 1.5f, 0.3f, 0.6f, N(half - 8, 118), N(12, 144), N(3, 160));

        // Shifts by the torso's axis of 3 but leaves out turn and slope, so the neck stays upright
        // whatever the pose.
        static SKPoint N(float x, float y) => new(3 + x, y);
    }

    public void PaintBody()
    {
        Body();
        switch (cut)
        {
            case RobeCut.Round: RoundCollar(); break;
            case RobeCut.Standing: StandingCollar(); break;
            case RobeCut.Open: OpenCollar(); break;
            case RobeCut.Layered: LayeredCollar(); break;
            case RobeCut.High: HighCollar(); break;
            case RobeCut.Coarse: CoarseCollar(); break;
            case RobeCut.Behind: BackCollar(); break;
            default: CrossedCollar(); break;
        }
    }

    void Body()
    {
        SKPoint[] left = Curves.Curve([At(-38, 130), At(-60, 148), At(-108, 166), At(-148, 194), At(-172, 250), At(-186, 350)]);
        SKPoint[] right = Curves.Curve([At(44, 126), At(66, 148), At(112, 166), At(152, 194), At(176, 250), At(188, 350)]);
        // Throat points run from right to left, because the outline comes up the right side and
        // has to close on the left one. A larger y opens the robe lower: 124 for Behind, 205 for
        // the crossed cut.
        SKPoint[] throat = cut switch
        {
            RobeCut.Round => [At(42, 146), At(24, 172), At(2, 178), At(-20, 172), At(-38, 148)],
            RobeCut.Standing or RobeCut.High => [At(6, 165)],
            RobeCut.Behind => [At(4, 124)],
            RobeCut.Open => [At(30, 205), At(0, 205), At(-28, 205)],
            _ => [At(6, 205)],
        };
        using var body = Curves.Path([.. left, .. right.Reverse(), .. throat]);
        var ink = Palette.Mix(cloth, Ink, 0.65f);
        // A paler ground goes first, since the wash over it is thinned and would let the neck show
        // through.
        brush.Fill(body, Palette.Mix(Palette.Paper, cloth, 0.4f), 0.6f);
        brush.Inside(body, () =>
        {
            brush.WetWash(body, cloth.Thin(0.68f), 2, 0.7f, 0.7f);
            foreach (int side in (int[])[-1, 1])
            {
                brush.Broad(Palette.Mix(cloth, Ink, 0.3f).Thin(0.3f), 90, Load.Half, 0.9f, At(side * 44, 146),
                    At(side * 118, 186), At(side * 150, 260), At(side * 152, 350));
                // between arm and chest, over the shoulder, hanging from the chest, in the sleeve
                Fold(ink, 22, At(side * 110, 212), At(side * 119, 252), At(side * 112, 300), At(side * 114, 350));
                Fold(ink, 14, At(side * 58, 152), At(side * 96, 176), At(side * 122, 212));
                Fold(ink, 10, At(side * 74, 178), At(side * 84, 226), At(side * 78, 300));
                Fold(ink, 12, At(side * 170, 240), At(side * 148, 264), At(side * 126, 272));
                if (brush.Dice.Chance(0.7f)) Fold(ink, 10, At(side * 174, 274), At(side * 154, 298), At(side * 132, 304));
            }
            if (person.Patterned) Roundels();
        });
        // Traced after Inside, so that the outline isn't cut off at the body's edge. The throat
        // gets no line here.
        brush.Trace(Ink.Thin(0.85f), 4.2f, 0.1f, 0.8f, left);
        brush.Trace(Ink.Thin(0.85f), 4.6f, 0.1f, 0.8f, right);
    }

    /// <summary>Clouds woven into good silk: they show only where the light falls on them.</summary>
    void Roundels()
    {
        var thread = Palette.Mix(cloth, Dyes.Gold, 0.5f).Thin(0.6f);
        foreach (var (x, y) in ((float, float)[])[(-116, 208), (-72, 232), (-150, 262), (112, 206), (82, 254), (150, 256),
            (-104, 290), (34, 290)])
            for (int coil = 0; coil < 3; coil++)
                brush.Line(thread, 3, 0.2f, 0.5f, [.. Enumerable.Range(0, 9).Select(i => Coil(x, y, coil * MathF.Tau / 3, i))]);

        SKPoint Coil(float x, float y, float turn, int step)
        {
            // SinCos gives the sine first, hence down before across. The radius shrinks from 17 at
            // step 0 to 4.2 at step 8, while the angle moves on by 4.4 radians, about 250 degrees.
            var (down, across) = MathF.SinCos(turn + step * 0.55f);
            return At(x + across * (17 - step * 1.6f), y + down * (17 - step * 1.6f));
        }
    }

    /// <summary>A fold is one line that starts heavy and thins out, with a soft shade lying under it.</summary>
    void Fold(SKColor ink, float shade, params SKPoint[] points)
    {
        SKPoint Loosely(SKPoint p) => new(p.X + brush.Dice.Around(8), p.Y + brush.Dice.Around(8));
        SKPoint[] fold = Curves.Curve([.. points.Select(Loosely)]);
        // The way back begins at the fold's end, where i is 0, so the shade has no depth there and
        // is deepest at the start: with shade 22 and 10 points it hangs 22 * 9 / 10 = 19.8 below
        // the first.
        using var under = Curves.Path([.. fold, .. fold.Reverse().Select((p, i) =>
            new SKPoint(p.X, p.Y + shade * i / fold.Length))]);
        brush.Fill(under, ink.Thin(0.4f), 4, SKBlendMode.Multiply);
        brush.Trace(Palette.Mix(ink, Ink, 0.4f).Thin(0.75f), 3, 0.06f, 0.9f, fold);
    }
}
