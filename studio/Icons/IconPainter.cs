/*
 * Paints an icon by walking its marks and carrying a matrix that leads from the 100 × 100 square
 * of the description to the pixels of an InkPicture. The public Paint does this twice: a trial to
 * measure, then the real picture with a better scale and centre. A "use" mark calls the walk again
 * for another icon, with its own matrix and colour swaps. Draw and Write turn the other marks into
 * paths and hand them to the InkPicture.
 */
using SkiaSharp;

namespace Canglan.Studio.Icons;

/// <summary>Turns the marks of a description into ink, and fits every icon into its square equally well.</summary>
sealed class IconPainter(IconBook book, string fontFile) : IDisposable
{
    const float Unit = InkPicture.Size / 100f;

    readonly SKFont font = new(SKTypeface.FromFile(fontFile), 100);

    public void Dispose() => font.Dispose();

    public SKBitmap Paint(Icon icon, int size)
    {
        // A small trial first finds the bounds: so an author need not care where the icon sits.
        const float Trial = 0.6f;
        int seed = Seed(icon.Key);
        var trial = new InkPicture(seed);
        // At 0.6 the canvas shows the description from about -33 to 133, so marks that run over
        // the square are still measured.
        Paint(trial, icon, Centred(Trial, 50, 50), []);
        var area = trial.Bounds();
        // Undoes the trial scale: an area 30 wide in the trial is 50 wide in the description. If
        // it is a full square, it covers 900, and the next step takes the smaller of 95 / 50 = 1.9
        // and 0.6 * √(6400 / 900) = 1.6, which makes it 80 wide.
        float width = area.Width / Trial, height = area.Height / Trial;
        // A thin sword may use the whole diagonal; a full square stays smaller, or it would look larger than the rest.
        float fit = MathF.Min(95 / MathF.Max(width, height), Trial * MathF.Sqrt(6400 / trial.Covered()));
        // A fresh picture with the same seed, so the throws made during the trial don't carry
        // over.
        var picture = new InkPicture(seed);
        // The middle is led back to the description in the same way: 56 in the trial means 6 / 0.6
        // + 50 = 60.
        Paint(picture, icon, Centred(fit, (area.MidX - 50) / Trial + 50, (area.MidY - 50) / Trial + 50), []);
        return picture.Finish(size);
    }

    /// <summary>
    /// The matrix comes by value, so a turn, flip or zoom holds for the later marks of this icon
    /// and its parts but not for the icon that uses it. Errors gain one key per level and so show
    /// the way down to the faulty mark.
    /// </summary>
    void Paint(InkPicture picture, Icon icon, SKMatrix place, Dictionary<string, string> recolour)
    {
        foreach (var mark in icon.Marks)
            try { Paint(picture, mark, ref place, recolour); }
            catch (FormatException error)
            {
                throw new FormatException($"{icon.Key}, {mark.Deed} {mark.Path}: {error.Message}", error);
            }
    }

    /// <summary>
    /// PreConcat applies the new step to the points first and the earlier ones after it, so each
    /// step works about the middle of the icon's own square, however that square is already placed.
    /// </summary>
    void Paint(InkPicture picture, Mark mark, ref SKMatrix place, Dictionary<string, string> recolour)
    {
        string pigment = mark.Pigment ?? "ink";
        var color = Pigments.All[recolour.GetValueOrDefault(pigment, pigment)];
        switch (mark.Deed)
        {
            case "turn": place = place.PreConcat(SKMatrix.CreateRotationDegrees(mark.Numbers[0], 50, 50)); break;
            case "flip": place = place.PreConcat(SKMatrix.CreateScale(-1, 1, 50, 50)); break;
            case "zoom": place = place.PreConcat(SKMatrix.CreateScale(mark.Numbers[0], mark.Numbers[0], 50, 50)); break;
            case "use": Paint(picture, book[mark.Name], place.PreConcat(Spot(mark)), Recoloured(mark, recolour)); break;
            case "char": Write(picture, mark, color, place); break;
            default: Draw(picture, mark, color, place); break;
        }
    }

    static void Draw(InkPicture picture, Mark mark, SKColor color, SKMatrix place)
    {
        // Small parts keep fairly strong lines: they must still be seen at 48 pixels.
        float scale = MathF.Sqrt(MathF.Abs(place.ScaleX * place.ScaleY - place.SkewX * place.SkewY)) / Unit;
        // The scale comes from the determinant, so turns and flips leave it alone. At scale 0.25
        // lines keep 0.25^0.6, about 0.44 of their width.
        float thickness = MathF.Pow(scale, 0.6f);
        using var outline = mark.Outline();
        using var path = Drawn(outline, mark, place);
        switch (mark.Deed)
        {
            case "body": picture.Body(path, color, thickness * mark.Number(0, 2.2f)); break;
            case "limb":
                // The three widths are required and shrink with the full scale, as they are the
                // shape itself; only the contour follows the gentler thickness.
                picture.Limb(path, color, thickness * mark.Number(3, 2.2f),
                    scale * mark.Numbers[0], scale * mark.Numbers[1], scale * mark.Numbers[2]);
                break;
            // Softness isn't scaled: a small part gets the same blur as a large one.
            case "wash": picture.Wash(path, color, mark.Number(0, 0.7f), mark.Number(1, 8), free: false); break;
            case "mist": picture.Wash(path, color, mark.Number(0, 0.7f), mark.Number(1, 8), free: true); break;
            case "dab": picture.Dab(path, color); break;
            case "line": picture.Stroke(path, color, thickness * mark.Number(0, 2.4f), even: false); break;
            case "wire": picture.Stroke(path, color, thickness * mark.Number(0, 2), even: true); break;
            case "fur": picture.Fur(path, color, scale * mark.Number(0, 5)); break;
            case "brush": picture.DryStroke(path, color, thickness * mark.Number(0, 10)); break;
            default: throw new FormatException("unknown mark");
        }
    }

    void Write(InkPicture picture, Mark mark, SKColor color, SKMatrix place)
    {
        if (!font.ContainsGlyphs(mark.Name)) throw new FormatException($"the font lacks {mark.Name}");
        using var glyph = font.GetTextPath(mark.Name, new SKPoint());
        var bounds = glyph.TightBounds;
        float scale = mark.Number(2, 40) / 100;
        // Read from the last step to the first: the glyph's drawn bounds are centred on zero, then
        // scaled, moved to x, y and placed with the icon. The font size is 100, so 40 gives a
        // scale of 0.4.
        using var letter = Placed(glyph, place.PreConcat(SKMatrix.CreateTranslation(mark.Number(0, 50), mark.Number(1, 50)))
            .PreConcat(SKMatrix.CreateScale(scale, scale)).PreConcat(SKMatrix.CreateTranslation(-bounds.MidX, -bounds.MidY)));
        picture.Dab(letter, color);
    }

    /// A mirrored area is one shape with its mirror image; mirrored lines stay two.
    static SKPath Drawn(SKPath outline, Mark mark, SKMatrix place)
    {
        var half = Placed(outline, place);
        if (!mark.Mirrored) return half;
        using (half)
        using (var other = Placed(outline, place.PreConcat(SKMatrix.CreateScale(-1, 1, 50, 50))))
        {
            // A mirror image runs the other way round, so where two mere contours overlap, the
            // winding fill would cancel out and leave a hole.
            if (mark.Deed is "body" or "wash" or "mist" or "dab") return half.Op(other, SKPathOp.Union);
            using var both = new SKPathBuilder();
            both.AddPath(half);
            both.AddPath(other);
            return both.Detach();
        }
    }

    /// <summary>
    /// Looks each target up in the outer swaps, so they reach through nested parts: with
    /// red&gt;jade outside, gold&gt;red here turns gold into jade. Reading from outer and not from
    /// result lets red&gt;gold and gold&gt;red trade places.
    /// </summary>
    static Dictionary<string, string> Recoloured(Mark mark, Dictionary<string, string> outer)
    {
        var result = new Dictionary<string, string>(outer);
        foreach (var (from, to) in mark.Swaps) result[from] = outer.GetValueOrDefault(to, to);
        return result;
    }

    /// x, y of the centre, size in percent, turn in degrees.
    static SKMatrix Spot(Mark mark) => SKMatrix.CreateTranslation(mark.Number(0, 50), mark.Number(1, 50))
        .PreConcat(SKMatrix.CreateRotationDegrees(mark.Number(3, 0)))
        .PreConcat(SKMatrix.CreateScale(mark.Number(2, 100) / 100, mark.Number(2, 100) / 100))
        .PreConcat(SKMatrix.CreateTranslation(-50, -50));

    /// Puts the given point in the middle of the picture.
    static SKMatrix Centred(float scale, float x, float y) => SKMatrix.CreateScale(Unit, Unit)
        .PreConcat(SKMatrix.CreateTranslation(50, 50)).PreConcat(SKMatrix.CreateScale(scale, scale))
        .PreConcat(SKMatrix.CreateTranslation(-x, -y));

    /// <summary>
    /// Leaves the given path as it was, since Drawn places the same outline twice; the caller must
    /// dispose of the new one.
    /// </summary>
    static SKPath Placed(SKPath path, SKMatrix place)
    {
        using var builder = new SKPathBuilder();
        builder.AddPath(path, in place);
        return builder.Detach();
    }

    /// The same key always gives the same picture.
    static int Seed(string key) => key.Aggregate(17, (seed, letter) => seed * 31 + letter);
}
