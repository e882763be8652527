/*
 * Paints one kind of headwear, chosen by the wear value, in two passes: PaintBack for what lies
 * behind the head and PaintFront for what lies on it, so the head belongs between the two calls.
 * Ornaments are placed from the knot through At, while caps and hats take their points from the
 * head. Shell gives the fitted caps their outline and hem, and the two Cloth methods fill and edge
 * the pieces. Random detail draws on the dice of the brush.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>
/// Each value selects its cases in PaintBack and PaintFront. None has a case in neither, so it
/// paints nothing.
/// </summary>
enum Wear
{
    None, Pin, Crown, Wrap, Ribbon, Band, Scarf, ScholarCap, OfficialHat, GuardHat, ConstableHat, BambooHat, VeilHat, FurHat,
        Hood, Turban, FeltHat, SoftCap, Kerchief,
    Flowers, Tassels, Comb, Coronet, Quill,
}

/// <summary>What sits on the hair: ornaments at the knot, caps on the skull, hats around it.</summary>
sealed partial class Headwear(Brush brush, Head head, Wear wear, SKColor accent, SKPoint knot)
{
    static readonly SKColor Black = new(0x2A, 0x27, 0x28);

    Dice Dice => brush.Dice;

    /// <summary>
    /// This list is kept by hand beside the two switches. A new hat that should cover the knot must
    /// be added here too, or it will report false.
    /// </summary>
    public bool HidesKnot => wear is Wear.Scarf or Wear.ScholarCap or Wear.OfficialHat or Wear.GuardHat or Wear.ConstableHat
        or Wear.BambooHat or Wear.VeilHat or Wear.FurHat or Wear.Hood or Wear.Turban or Wear.FeltHat or Wear.SoftCap
        or Wear.Kerchief;

    /// <summary>Parts behind the head.</summary>
    public void PaintBack()
    {
        // There is no default case: headwear that lies wholly in front passes through without a
        // stroke.
        switch (wear)
        {
            case Wear.BambooHat or Wear.VeilHat: BrimBehind(); break;
            case Wear.Hood: HoodBehind(); break;
            case Wear.SoftCap: CapTails(); break;
            case Wear.OfficialHat:
                // The sign mirrors the x offsets, so one list of points draws both wings at the
                // same heights.
                foreach (int side in (int[])[-1, 1])
                    Cloth(Black, Behind(-92, side * 50, -4), Behind(-92, side * 120, -11), Behind(-92, side * 172, -9),
                        Behind(-92, side * 174, 3), Behind(-92, side * 120, 4), Behind(-92, side * 50, 8));
                break;
            case Wear.ConstableHat:
                foreach (int side in (int[])[-1, 1])
                    Cloth(Black, Behind(-74, side * 60, -8), Behind(-74, side * 104, -2), Behind(-74, side * 116, 22),
                        Behind(-74, side * 104, 30), Behind(-74, side * 84, 14), Behind(-74, side * 60, 6));
                break;
        }

        // Only the anchor comes from the head. The x and y are added afterwards as flat canvas
        // offsets, so the outline keeps its shape wherever the anchor lands.
        SKPoint Behind(float height, float x, float y) => head.At(0, height, -50) + new SKPoint(x, y);
    }

    public void PaintFront()
    {
        switch (wear)
        {
            case Wear.Pin: Needle(0, new(0x8A, 0x6A, 0x48), 3.4f); break;
            case Wear.Crown: Crown(); break;
            case Wear.Wrap: Wrap(); break;
            case Wear.Ribbon: Ribbons(); break;
            case Wear.Band: Band(); break;
            case Wear.Scarf: Scarf(); break;
            case Wear.ScholarCap: Box(accent, 62, 4); break;
            case Wear.OfficialHat: Box(Black, 50, 16); Jewel(head.Skin(-2, -70, 10), 6, Palette.Gold); break;
            // RedHem must follow Box, whose own dark band would otherwise cover the red line. The
            // tuft comes last and lies over both.
            case Wear.GuardHat: Box(Black, 74, 26); RedHem(); Tuft(); break;
            case Wear.ConstableHat: Box(Black, 30, 20); RedHem(); break;
            case Wear.BambooHat: Cone(); break;
            case Wear.VeilHat: Veil(); Cone(); break;
            case Wear.FurHat: FurHat(); break;
            case Wear.Hood: Hood(); break;
            case Wear.Turban: Turban(); break;
            case Wear.FeltHat: FeltHat(); break;
            case Wear.SoftCap: SoftCap(); break;
            case Wear.Kerchief: Kerchief(); break;
            // The largest flower is painted first, so the smaller ones overlap it where they meet.
            case Wear.Flowers: Blossom(At(-26, 6), 15); Blossom(At(-4, 14), 10); Blossom(At(-42, 20), 8); break;
            case Wear.Tassels: Needle(0, Palette.Gold, 3.2f); Tassel(At(50, -10)); Jewel(At(-6, 4), 5, accent); break;
            case Wear.Comb: Comb(); break;
            case Wear.Coronet: Coronet(); break;
            case Wear.Quill: Quill(); break;
        }
    }

    /// <summary>
    /// Offsets count from the knot with y growing downwards, so a negative y lies above it.
    /// </summary>
    SKPoint At(float x, float y) => new(knot.X + x, knot.Y + y);

    /// The lower rim of a cap all round the brow, and the cap above it.
    SKPath Shell(float front, float thick, out SKPoint[] hem)
    {
        var ear = head.Ear;
        // The hem starts at one end of the crown, crosses the brow, passes above the ear and ends
        // at crown position 0.5. The front value shifts the brow points together: -60 gives -56,
        // -62, -63, -57 and -46.
        hem = Curves.Curve([head.Crown(0, thick), head.Skin(-46, front + 4, 5), head.Skin(-20, front - 2, 6),
            head.Skin(10, front - 3, 6), head.Skin(40, front + 3, 6), head.Skin(57, front + 14, 5), new(ear.X + 6, ear.Y - 36),
            head.Crown(0.5f, thick)]);
        // The crown is walked back from 0.5 to 0, so it carries on where the hem stopped and
        // closes the outline without crossing it. The caller owns the path and must dispose it;
        // the hem is a separate array that can be traced alone.
        return Curves.Path([.. hem, .. head.Crown(0.5f, 0, thick, 7)]);
    }

    void Cloth(SKColor color, params SKPoint[] rim)
    {
        using var shape = Curves.Shape(rim);
        Cloth(color, shape);
        // The first point is repeated to close the outline, so the rim must hold at least one
        // point.
        brush.Line(Palette.BurntInk.Thin(0.7f), 2.4f, 0.1f, 0.4f, [.. rim, rim[0]]);
    }

    void Cloth(SKColor color, SKPath shape)
    {
        // The fill goes down first as a paler ground, and the thinned wash over it gives the full
        // colour.
        brush.Fill(shape, Palette.Mix(color, Palette.Paper, 0.14f), 0.5f);
        brush.WetWash(shape, color.Thin(0.7f), 0.8f, 1, 0.6f);
    }

    void Scarf()
    {
        var tie = head.At(66, -34, -40);
        // The tails are painted before the shell, which then covers their roots. The second is
        // longer and stands further out: its lower points are (38, 64) and (24, 64) from the tie,
        // against (26, 52) and (12, 56).
        for (int i = 0; i < 2; i++)
            Cloth(accent, Tie(0, -4), Tie(22 + i * 6, 10), Tie(26 + i * 12, 52 + i * 12), Tie(12 + i * 12, 56 + i * 8),
                Tie(6, 14));
        using var shell = Shell(-58, 9, out var hem);
        Cloth(accent, shell);
        brush.Inside(shell, () =>
        {
            for (int i = 0; i < 15; i++)
            {
                var start = head.Crown(Dice.Range(0.02f, 0.3f), 8);
                // Each fold starts at a random place on the crown and ends at the tie. Its middle
                // point is lifted 16 above the halfway mark, so the cloth seems to be drawn tight
                // round the skull.
                brush.Line(Palette.Mix(accent, Palette.BurntInk, 0.7f).Thin(Dice.Range(0.3f, 0.75f)), Dice.Range(1.4f, 3), 0.4f,
                    0.2f, start, new((start.X + tie.X) / 2 + 4, (start.Y + tie.Y) / 2 - 16), tie);
            }
        });
        brush.Trace(Palette.BurntInk.Thin(0.8f), 2.8f, 0.2f, 0.3f, hem);
        // Painted last, this small piece hides the point where all the folds run together.
        Cloth(accent, Tie(-8, -8), Tie(6, -9), Tie(9, 4), Tie(-4, 8));

        SKPoint Tie(float x, float y) => new(tie.X + x, tie.Y + y);
    }

    /// <summary>A stiff cap: a band round the head and a box above it, seen from the corner.</summary>
    void Box(SKColor color, float height, float round)
    {
        var centre = head.At(0, -100, -14);
        const float Half = 64;
        using var shell = Shell(-60, 8, out var hem);
        Cloth(color, shell);
        // A larger round pulls the top corners inwards and down. With height 62 and round 4 the
        // left corner is at (-56, -60.4), with 74 and 26 at (-34, -63.6), while the top middle
        // stays 4 above the height.
        Cloth(color, C(-Half, 22), C(-Half + 1, -height * 0.5f), C(-Half + 4 + round, round * 0.4f - height), C(0, -height - 4),
            C(Half + 2 - round, round * 0.4f - height), C(Half + 6, -height * 0.5f), C(Half + 6, 22), C(0, 27));
        var edge = Palette.Mix(color, SKColors.White, 0.35f).Thin(0.5f);
        // This pale line is the near edge of the box. It stands left of the middle, which makes
        // the flat shape read as two faces.
        brush.Line(edge, 2, 0.2f, 0.4f, C(-22, 4 - height), C(-24, -10), C(-25, 18));
        // The band is the hem moved up by 7. It is traced after the box so that it lies over the
        // box's lower part.
        SKPoint[] band = [.. hem.Select(p => new SKPoint(p.X, p.Y - 7))];
        brush.Trace(Palette.BurntInk.Thin(0.9f), 19, 0.01f, 0.01f, band);
        brush.Trace(Palette.Mix(color, Palette.BurntInk, 0.2f), 15, 0.01f, 0.01f, band);
        // At 12 above the hem this line still falls on the band, whose middle is at 7 and whose
        // half width is 7.5.
        brush.Trace(edge, 1.6f, 0.2f, 0.4f, [.. hem.Select(p => new SKPoint(p.X, p.Y - 12))]);

        SKPoint C(float x, float y) => new(centre.X + x, centre.Y + y);
    }

    void RedHem()
    {
        // The shell is built only for its hem. Its two numbers must match those in Box, or the red
        // line will leave the edge of the cap.
        using var shell = Shell(-60, 8, out var hem);
        brush.Trace(Palette.Cinnabar, 9, 0.05f, 0.05f, [.. hem.Select(p => new SKPoint(p.X, p.Y - 5))]);
        brush.Trace(Palette.BurntInk.Thin(0.8f), 2, 0.2f, 0.3f, hem);
        Jewel(head.Skin(-2, -68, 8), 6, Palette.Gold);
    }

    void Tuft()
    {
        var root = head.At(50, -120, 0);
        // All forty hairs share one root. Each first rises by 8 to 22, then falls to between 10
        // and 52 below the root, so the tuft springs up and droops.
        for (int i = 0; i < 40; i++)
            brush.Line(Palette.Mix(Palette.Cinnabar, Palette.BurntInk, Dice.Range(0, 0.35f)).Thin(0.85f), Dice.Range(1, 2.6f),
                0.1f, 0.6f, root, new(root.X + Dice.Range(14, 28), root.Y + Dice.Range(-22, -8)),
                new(root.X + Dice.Range(24, 46), root.Y + Dice.Range(10, 52)));
    }

    void Band()
    {
        // The line is open and stops short of both crown ends, at 0.035 and 0.463, because it is
        // only traced and encloses nothing.
        SKPoint[] band = Curves.Curve([head.Crown(0.035f, 4), head.Skin(-44, -58, 4), head.Skin(-4, -61, 5),
            head.Skin(34, -59, 5), head.Skin(56, -55, 6), head.Crown(0.463f, 6)]);
        brush.Trace(Palette.BurntInk.Thin(0.8f), 15, 0.02f, 0.02f, band);
        brush.Trace(accent, 12, 0.02f, 0.02f, band);
    }

    void Wrap()
    {
        // The ribbons come first so that the cloth of the wrap covers the place where they start.
        Ribbons();
        Cloth(accent, At(-22, 5), At(-25, -16), At(-14, -38), At(4, -40), At(21, -30), At(25, -10), At(20, 6), At(0, 9));
        for (int i = 0; i < 4; i++)
            brush.Line(Palette.BurntInk.Thin(0.5f), 1.6f, 0.2f, 0.5f, At(-16 + i * 9, 4), At(-18 + i * 10, -14),
                At(-6 + i * 4, -32));
        brush.Line(Palette.BurntInk.Thin(0.85f), 4, 0.1f, 0.1f, At(-22, 2), At(0, 7), At(21, 2));
    }

    void Ribbons()
    {
        for (int i = 0; i < 2; i++)
        {
            // The index parts the two ribbons: the first ends at (104, 140) from the knot, the
            // second at (92, 156).
            SKPoint[] ribbon = Curves.Curve([At(0, 2), At(40, -4 + i * 10), At(78 + i * 4, 36 + i * 16), At(88 - i * 6, 94),
                At(104 - i * 12, 140 + i * 16)]);
            brush.Trace(Palette.BurntInk.Thin(0.7f), 10.5f, 0.1f, 0.1f, ribbon);
            brush.Trace(accent, 8, 0.1f, 0.1f, ribbon);
        }
        // Both ribbons start at (0, 2), and this loop, painted after them, covers that join.
        brush.Line(accent, 9, 0.2f, 0.2f, At(-15, 2), At(0, 6), At(15, 2));
    }
}
