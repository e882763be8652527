/*
 * Paints peaks, hills and rocks through one method, Pile, which sets a main lobe and then smaller
 * shoulders in front of it. Peak, Hill and Rock only choose the proportions, the number of
 * shoulders and the colours, which Towards blends for snow and desert. Sizes and places come from
 * the brush's dice, so the order of draws shapes the mountain.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Map;

/// <summary>Peaks, hills and rocks: each is a pile of lobes, from the back to the front.</summary>
static class Mountains
{
    static readonly MountainStyle
        Green = new(new(66, 100, 112), new(128, 152, 128), new(214, 202, 170), 0.86f, 1, 0.2f),
        Snowy = new(new(246, 245, 240), new(214, 222, 222), new(218, 222, 216), 0.9f, 0.95f, 0.22f),
        Red = new(new(176, 104, 66), new(206, 150, 98), new(228, 196, 146), 0.7f, 0.85f, 0.26f),
        Hills = new(new(158, 164, 138), new(198, 192, 160), new(230, 218, 190), 0.72f, 0.6f, 0.12f),
        SnowyHills = new(new(244, 243, 237), new(224, 228, 224), new(232, 232, 224), 0.72f, 0.55f, 0.12f),
        RedHills = new(new(212, 158, 104), new(226, 184, 130), new(232, 200, 150), 0.6f, 0.55f, 0.12f),
        Stone = new(new(190, 184, 166), new(214, 206, 186), new(226, 216, 192), 0.5f, 0.42f, 0.2f);

    /// <summary>
    /// Desert is blended after snow, so at desert 1 the red style wins whatever the snow.
    /// </summary>
    public static void Peak(Brush b, float x, float foot, float size, float snow, float desert) =>
        Pile(b, x, foot, size * b.Dice.Range(0.5f, 0.68f), size * b.Dice.Range(1, 1.3f),
            Green.Towards(Snowy, snow).Towards(Red, desert), 3 + b.Dice.Pick(3));

    public static void Hill(Brush b, float x, float foot, float size, float snow, float desert) =>
        Pile(b, x, foot, size * b.Dice.Range(0.6f, 1.05f), size * b.Dice.Range(0.42f, 0.72f),
            Hills.Towards(SnowyHills, snow).Towards(RedHills, desert), b.Dice.Pick(4));

    public static void Rock(Brush b, float x, float foot, float size, float desert = 0) =>
        Pile(b, x, foot, size, size * b.Dice.Range(0.7f, 1.3f), Stone.Towards(RedHills, desert), 1 + b.Dice.Pick(2));

    static void Pile(Brush b, float x, float foot, float halfWidth, float height, MountainStyle style, int shoulders)
    {
        new Lobe(b, x, foot, halfWidth, height, style).Paint();
        float side = b.Dice.Chance(0.5f) ? 1 : -1;
        for (int i = 0; i < shoulders; i++, side = -side)
        {
            // The last factor falls by 0.08 with each shoulder: 1, 0.92, 0.84.
            float scale = b.Dice.Range(0.38f, 0.68f) * (1 - i * 0.08f);
            // Every shoulder stands 3.5 percent of the height lower than the one before, so that
            // it comes in front: with a height of 100, at 3.5, 7 and 10.5 below the foot.
            new Lobe(b, x + side * halfWidth * b.Dice.Range(0.3f, 0.75f), foot + (i + 1) * height * 0.035f,
                halfWidth * scale * b.Dice.Range(0.8f, 1.15f), height * scale, style).Paint();
        }
    }
}

/// <param name="Sharpness">0.5 is a round hill, 1 a straight cone.</param>
/// <param name="Ledges">How crooked its outlines are.</param>
record MountainStyle(SKColor Top, SKColor Middle, SKColor Foot, float Sharpness, float Ink, float Ledges)
{
    /// <summary>
    /// At t 0 or below the style itself is returned. t is not limited above: past 1 the numbers
    /// would run on beyond the other style.
    /// </summary>
    public MountainStyle Towards(MountainStyle other, float t) => t <= 0 ? this : new(Mix(Top, other.Top, t),
        Mix(Middle, other.Middle, t), Mix(Foot, other.Foot, t), Sharpness + (other.Sharpness - Sharpness) * t,
        Ink + (other.Ink - Ink) * t, Ledges + (other.Ledges - Ledges) * t);
}
