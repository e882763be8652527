/*
 * Paints a beard over a head that is already placed, as many short brush lines rooted on the skin.
 * Paint picks a recipe for the style, and the recipe calls the helpers in layers: wash or shadow
 * first where there is one, strands above it. The helpers take positions from the head, and chance
 * from the brush's own dice, so the order and number of draws shape the picture. Greyness is
 * settled once, in the two hair colours that the strands choose between.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>
/// Cast turns numbers 0 to 6 into these values by position, so reordering them gives people other
/// beards.
/// </summary>
enum BeardStyle { None, Moustache, Goatee, Stubble, Whiskers, Short, Long, Forked }

/// <summary>Beards grow strand by strand from the skin; only the long ones get a mass of wash beneath.</summary>
sealed class Beard(Brush brush, Head head, BeardStyle style, float grey, float mouth)
{
    readonly SKColor ink = Palette.Mix(new(0x2B, 0x26, 0x26), new(0xF4, 0xF1, 0xEA), grey);
    readonly SKColor strand = Palette.Mix(Palette.BurntInk, new(0x8E, 0x89, 0x84), grey);

    Dice Dice => brush.Dice;
    /// <summary>
    /// Rolled anew at each read, so neighbouring strands differ; an extra read also uses up a roll
    /// and shifts what follows.
    /// </summary>
    SKColor Tint => Dice.Chance(0.45f) ? strand : ink;

    /// <summary>
    /// None has no case and leaves the skin bare.
    /// </summary>
    public void Paint()
    {
        switch (style)
        {
            case BeardStyle.Moustache: Moustache(7); break;
            case BeardStyle.Goatee: Moustache(16); Chin(13, 46, 44); break;
            case BeardStyle.Stubble: Shadow(0.5f); Jaw(9, 150); break;
            case BeardStyle.Whiskers: Shadow(0.6f); Jaw(22, 360); Moustache(10, 2); break;
            case BeardStyle.Short: Shadow(0.3f); Moustache(12); Chin(18, 26, 90); break;
            case BeardStyle.Long: Flow(150); Moustache(52, 1.6f); break;
            case BeardStyle.Forked: Moustache(64, 1.2f); Chin(9, 90, 50); break;
        }
    }

    /// <summary>
    /// Thick scales the number of strands, not their width: 15 a side at 1, 24 at 1.6. Drop is how
    /// far the tips hang, and above 30 they also swing further outwards.
    /// </summary>
    void Moustache(float drop, float thick = 1)
    {
        foreach (int side in (int[])[-1, 1])
            for (int i = 0; i < 15 * thick; i++)
            {
                float outward = Dice.Next(), start = 3 + outward * 13, end = mouth + 20 + outward * 5;
                var tip = head.Skin(side * end, 72 + outward * 3, 3);
                brush.Line(Tint.Thin(0.65f), Dice.Range(0.9f, 1.8f), 0.3f, 0.7f,
                    head.Skin(side * start, 60 + outward * 2.5f + Dice.Around(1.5f), 3),
                    head.Skin(side * (start + end) / 2, 64 + Dice.Around(1.7f), 5), tip,
                    new(tip.X + side * (drop > 30 ? 3 : 2) + Dice.Around(2), tip.Y + drop * Dice.Range(0.2f, 1.05f)));
            }
    }

    /// <summary>
    /// Strands bend over the tip of the chin and then hang free. Reach shrinks to 55% at the full
    /// spread: with length 26 and a roll of 1, 26 in the middle but 14.3 at x = 18. Spread is a
    /// divisor and must not be zero.
    /// </summary>
    void Chin(float spread, float length, int count)
    {
        var tip = head.At(0, 113, 66);
        for (int i = 0; i < count; i++)
        {
            float x = Dice.Around(spread), y = Dice.Range(86, 106) - MathF.Abs(x) * 0.3f;
            float reach = length * Dice.Range(0.35f, 1.05f) * (1 - 0.45f * MathF.Abs(x) / spread);
            brush.Line(Tint.Thin(0.66f), Dice.Range(0.9f, 1.9f), 0.3f, 0.75f, head.Skin(x, y, 2),
                new(tip.X + x * 0.95f, tip.Y + 2), new(tip.X + x * 0.6f + reach * 0.04f + Dice.Around(3), tip.Y + reach));
        }
    }

    /// <summary>
    /// Count is the number of tries, since roots near the mouth are dropped.
    /// </summary>
    void Jaw(float length, int count)
    {
        for (int i = 0; i < count; i++)
        {
            float along = Dice.Around(1), inwards = Dice.Next(), x = along * 58;
            // The root line climbs from 104 at the chin to 44 at the jaw's end, before the inward
            // scatter. Abs is needed because a negative base with a broken exponent gives NaN.
            float y = 104 - 60 * MathF.Pow(MathF.Abs(along), 2.4f) - inwards * 22 * (1 - MathF.Abs(along) * 0.3f);
            if (MathF.Abs(x) < mouth + 24 && y < 84) continue;
            var root = head.Skin(x, y, 2);
            float reach = length * Dice.Range(0.5f, 1.1f);
            brush.Line(Tint.Thin(0.55f), Dice.Range(0.8f, 1.5f), 0.3f, 0.7f, root, new(root.X + along * 2, root.Y + reach * 0.5f),
                new(root.X + along * 5 + Dice.Around(2), root.Y + reach));
        }
    }

    /// <summary>
    /// The outline runs along the upper edge, dipping below the mouth, and returns along the jaw.
    /// Multiply keeps the shading of the skin visible through it.
    /// </summary>
    void Shadow(float strength)
    {
        using var jaw = Curves.Shape(head.Skin(-56, 52), head.Skin(-28, 84), head.Skin(-14, 82), head.Skin(0, 88),
            head.Skin(14, 82), head.Skin(30, 80), head.Skin(56, 40), head.Skin(54, 64), head.Skin(34, 98), head.Skin(0, 112),
            head.Skin(-34, 98));
        brush.Fill(jaw, Palette.Mix(new(0x77, 0x72, 0x70), new(0xC8, 0xC4, 0xBC), grey).Thin(strength), 5, SKBlendMode.Multiply);
    }

    /// <summary>
    /// The wash closes the gaps that 280 strands would leave, so it has to go down first.
    /// </summary>
    void Flow(float length)
    {
        SKPoint chin = head.At(0, 113, 66), near = head.Skin(52, 58, 1), far = head.Skin(-54, 58, 1);
        using var beard = Curves.Shape(far, head.Skin(-36, 82, 2), head.Skin(-17, 80, 3), head.Skin(0, 86, 3),
            head.Skin(17, 80, 3), head.Skin(36, 72, 2), near, new(near.X - 2, near.Y + 44), new(chin.X + 40, chin.Y + 34),
            new(chin.X + 24, chin.Y + 88), new(chin.X + 6, chin.Y + length - 14), new(chin.X - 16, chin.Y + 84),
            new(chin.X - 30, chin.Y + 30), new(far.X + 3, far.Y + 36));
        brush.Fill(beard, Palette.Mix(ink, strand, grey > 0.5f ? 0.1f : 0).Thin(0.96f), 2.5f);
        for (int i = 0; i < 280; i++)
        {
            float along = Dice.Around(1), x = along * 53, outward = MathF.Abs(along);
            float y = 88 - 36 * MathF.Pow(outward, 2.2f) + Dice.Range(-3, 20) * (1 - outward * 0.5f);
            // Roots that would land on the mouth move below it instead of being dropped as in Jaw,
            // which keeps the middle dense.
            if (MathF.Abs(x) < 18 && y < 84) y = 88;
            var root = head.Skin(x, y, 2);
            // Side strands are shorter and all lean towards the chin, which tapers the beard: a
            // root 40 to the right of the chin ends 40 - 30 + 4 = 14 to the right.
            float reach = (1 - MathF.Pow(outward, 1.5f) * 0.6f) * length * Dice.Range(0.55f, 1.05f), inwards = chin.X - root.X;
            brush.Line(Tint.Thin(Dice.Range(0.35f, 0.8f)), Dice.Range(0.9f, 2.2f), 0.2f, 0.6f, root,
                new(root.X + inwards * 0.12f + along * 4, root.Y + reach * 0.4f),
                new(root.X + inwards * 0.55f, root.Y + reach * 0.8f), new(root.X + inwards * 0.75f + 4, root.Y + reach));
        }
    }
}
