/*
 * Builds and paints one mountain form from two outlines stored row by row. The constructor fixes
 * the shape, its folds and a salt; Paint then lays the body, the shade, the texture and outlines,
 * and lastly the moss. Strokes are placed through At, which turns a position between the outlines
 * into a point, while Outline and LayBody read the rows directly. All steps draw from the brush's
 * one dice, so an added or moved draw changes everything after it.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Map;

/// <summary>
/// One swelling of a mountain. Its crooked outlines meet at the summit, and every stroke runs between the two: so the strokes
/// follow the form by themselves. The foot is lost in the paper.
/// </summary>
sealed class Lobe
{
    /// <summary>
    /// Rows counts the steps, so each outline has Rows + 1 points, from the summit at 0 to the foot
    /// at 18.
    /// </summary>
    const int Rows = 18;

    readonly Brush b;
    readonly MountainStyle style;
    readonly float top, foot, height, halfWidth;
    readonly float[] left = new float[Rows + 1], right = new float[Rows + 1];
    readonly float[] folds;
    readonly int salt;

    public Lobe(Brush b, float x, float foot, float halfWidth, float height, MountainStyle style)
    {
        (this.b, this.foot, this.halfWidth, this.height, this.style) = (b, foot, halfWidth, height, style);
        top = foot - height;
        float lean = halfWidth * b.Dice.Around(0.3f);
        salt = b.Dice.Pick(100000);
        for (int i = 0; i <= Rows; i++)
        {
            // Sharpness bends the flanks: at a quarter of the way down, 1 gives a quarter of the
            // half width and 0.5 already a half. The lean is full at the summit and gone at the
            // foot, which stays centred on x.
            float t = i / (float)Rows, spread = MathF.Pow(t, style.Sharpness) * halfWidth, axis = x + lean * (1 - t);
            // Ledges grow from nothing at the summit to full size a fifth of the way down. Without
            // this the two outlines would not meet at row 0.
            float ledge = halfWidth * style.Ledges * MathF.Min(1, t * 5);
            left[i] = axis - spread + (Noise.Fractal(t * 7, 0, salt, 2) - 0.5f) * 2 * ledge;
            right[i] = axis + spread + (Noise.Fractal(t * 7, 9, salt, 2) - 0.5f) * 2 * ledge;
        }
        // Gives two or three folds, and one more for a sharp style. Each keeps to its own slot, so
        // they stay in order from left to right: with two, the first lies between -0.7 and -0.25,
        // the second between 0.05 and 0.5.
        folds = new float[2 + b.Dice.Pick(2) + (style.Sharpness > 0.65f ? 1 : 0)];
        for (int i = 0; i < folds.Length; i++) folds[i] = -0.85f + 1.5f * (i + b.Dice.Range(0.2f, 0.8f)) / folds.Length;
    }

    public void Paint()
    {
        LayBody();
        ShadeFolds();
        // Strokes are gathered in two paths and filled at the end, pale before dark, so that the
        // strong lines stay on top. Both fade out at 0.97 of the height, before the body does.
        SKPathBuilder dark = new(), pale = new();
        Texture(dark, pale);
        foreach (float fold in folds)
            Down(dark, fold, 0.05f, 0.03f, b.Dice.Range(0.35f, 0.62f), 1.7f * (0.5f + style.Ink * 0.6f), 0.7f);
        float weight = (1.5f + halfWidth / 40) * (0.45f + style.Ink * 0.6f);
        Outline(left, dark, weight);
        Outline(right, dark, weight * 1.25f);
        b.FillDown(pale, top, foot, (0, Ink.Thin(0.42f * style.Ink)), (0.6f, Ink.Thin(0.32f * style.Ink)), (0.97f, Ink.Thin(0)));
        b.FillDown(dark, top, foot, (0, Ink.Thin(0.95f * style.Ink)), (0.6f, Ink.Thin(0.7f * style.Ink)), (0.97f, Ink.Thin(0)));
        if (style.Ledges <= 0.21f) DotMoss();
    }

    /// Across runs from -1 at the left outline to 1 at the right one, down from 0 at the summit to 1 at the foot.
    SKPoint At(float across, float down)
    {
        // Stopping at 0.999 keeps the row at 17 at most, so that row + 1 still exists. Only the
        // outline lookup is limited: a down above 1 gives a point below the foot.
        float row = Math.Clamp(down, 0, 0.999f) * Rows, part = row - (int)row;
        float from = left[(int)row] + (left[(int)row + 1] - left[(int)row]) * part;
        float to = right[(int)row] + (right[(int)row + 1] - right[(int)row]) * part;
        return new(from + (to - from) * (across * 0.5f + 0.5f), top + down * height);
    }

    void LayBody()
    {
        var body = new SKPathBuilder();
        // Goes up the left outline and down the right one.
        body.MoveTo(left[Rows], foot);
        for (int i = Rows - 1; i >= 0; i--) body.LineTo(left[i], top + height * i / Rows);
        for (int i = 0; i <= Rows; i++) body.LineTo(right[i], top + height * i / Rows);
        body.Close();
        b.FillDown(body, top, foot, (0, style.Top), (0.45f, style.Middle), (0.78f, style.Foot), (1, style.Foot.Thin(0)));
    }

    /// Ridges run down from the summit; one side of each lies in the shade.
    void ShadeFolds()
    {
        var shade = new SKPathBuilder();
        foreach (float fold in folds)
        {
            float start = b.Dice.Range(0.02f, 0.25f), width = b.Dice.Range(0.22f, 0.4f);
            // Shifted by half its width, the stroke has its left side on the fold and its shade to
            // the right. Whatever its start, it ends at 0.72 of the way down.
            Down(shade, fold + width * 0.5f, 0.06f, start, 0.72f - start, halfWidth * width * 0.95f, 0.15f, 0.3f);
        }
        // A very pale summit gets a fixed cool grey; other colours are darkened from their own
        // tone.
        var shadow = style.Top.Red > 230 ? new(120, 136, 146) : Mix(style.Top, Ink, 0.45f);
        b.FillDown(shade, top, foot, (0, shadow.Thin(0.42f * style.Ink)), (0.5f, shadow.Thin(0.25f * style.Ink)),
            (0.85f, shadow.Thin(0)));
    }

    void Texture(SKPathBuilder dark, SKPathBuilder pale)
    {
        Span<SKPoint> line = stackalloc SKPoint[5];
        // More surface and more ink give more strokes: 40 by 60 at full ink gives 14 + 25 = 39.
        for (int i = (int)(14 + halfWidth * height / 95 * style.Ink); i > 0; i--)
        {
            // Multiplying two draws crowds the strokes near the fold. Four in five fall to its
            // right, the shaded side, and may lie twice as far away.
            float ridge = folds[b.Dice.Pick(folds.Length)], away = b.Dice.Next() * b.Dice.Next();
            float across = Math.Clamp(ridge + (b.Dice.Chance(0.8f) ? away * 0.5f : -away * 0.25f), -0.97f, 0.97f);
            float start = b.Dice.Next() * 0.72f, length = b.Dice.Range(0.1f, 0.3f), drift = b.Dice.Around(0.1f) + 0.05f;
            for (int k = 0; k < 5; k++) line[k] = At(across + drift * k / 4f + b.Dice.Around(0.015f), start + length * k / 4f);
            var ink = b.Dice.Chance(0.4f) ? dark : pale;
            ink.Stroke(line, b.Dice.Range(0.7f, 2.1f) * (0.6f + style.Ink * 0.5f), b.Dice, 0.6f);
        }
    }

    /// A wavering stroke down the slope.
    void Down(SKPathBuilder ink, float across, float sway, float start, float length, float width, float press, float lift = 0.1f)
    {
        Span<SKPoint> line = stackalloc SKPoint[5];
        // The salt shifts the wave, so lobes differ while the strokes within one sway together.
        for (int k = 0; k < 5; k++) line[k] = At(across + sway * MathF.Sin(k * 2.1f + salt), start + length * k / 4f);
        ink.Stroke(line, width, b.Dice, press, lift);
    }

    /// The strongest ink, from the summit down, breaking up near the foot.
    void Outline(float[] edge, SKPathBuilder ink, float width)
    {
        Span<SKPoint> points = stackalloc SKPoint[Rows];
        for (int from = 0; from < Rows - 3;)
        {
            // Never runs past row 17, which also keeps it within the buffer. At least four rows
            // are left whenever the loop goes on, so even after stepping back two it moves forward
            // and ends.
            int length = Math.Min(Rows - from, 6 + b.Dice.Pick(8));
            for (int i = 0; i < length; i++) points[i] = new(edge[from + i], top + height * (from + i) / Rows);
            ink.Stroke(points[..length], width * (1 - 0.5f * from / Rows), b.Dice, 0.8f, 0.25f);
            // Stepping back two rows makes the next stroke overlap; otherwise a gap of one row
            // breaks the line. After rows 0 to 7 the next begins at 6 or at 8.
            from += length - (b.Dice.Chance(0.6f) ? 2 : 0);
        }
    }

    /// Shrubs seen from far away, along the ridges.
    void DotMoss()
    {
        var moss = new SKPathBuilder();
        for (int i = (int)(halfWidth / 4); i > 0; i--)
        {
            // Half of the dots go to the folds and a quarter to each outline.
            float across = b.Dice.Chance(0.5f) ? b.Dice.Chance(0.5f) ? -0.96f : 0.96f : folds[b.Dice.Pick(folds.Length)];
            var place = At(across + b.Dice.Around(0.05f), b.Dice.Range(0.02f, 0.7f));
            moss.Stroke(place.X, place.Y, place.X + b.Dice.Around(1), place.Y - b.Dice.Range(2, 4.5f), b.Dice.Range(1.6f, 3),
                b.Dice, 0, 0.8f, 0.5f);
        }
        b.Fill(moss, Ink.Thin(0.72f * style.Ink));
    }
}
