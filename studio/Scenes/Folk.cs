/*
 * Draws single figures in a few strokes, each at a given place on the ground. Points are measured
 * from x and the foot line in shares of the figure's height or size, and y gets smaller as things
 * rise. What is painted later hides the roots of what came before, so the order of the strokes
 * gives the figures their form.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>People and animals in a few touches, as they stand in a landscape.</summary>
static partial class Folk
{
    /// <summary>Somebody in a robe; sitting, he is shorter and broader.</summary>
    public static void Person(Brush b, float x, float foot, float height, SKColor robe, bool hat = false, bool sits = false)
    {
        // Sitting only widens the hem, from 0.19 of the height to 0.3; the smaller height has to
        // come from the caller. With the chin at 0.8 and the hat's tip 2.3 heads of 0.085 above
        // it, the figure comes to about its full height.
        float broad = height * (sits ? 0.3f : 0.19f), shoulder = foot - height * 0.74f, chin = foot - height * 0.8f;
        // One side runs up and the other down, so together they make the body's outline, yet each
        // can be inked alone, without a line at the hem.
        SKPoint[] left = [new(x - broad, foot), new(x - broad * 0.72f, foot - height * 0.4f), new(x - height * 0.1f, shoulder)];
        SKPoint[] right = [new(x + height * 0.1f, shoulder), new(x + broad * 0.78f, foot - height * 0.42f), new(x + broad, foot)];
        using (var body = Shape([.. left, .. right]))
        {
            b.Fill(body, Mix(Paper, robe, 0.55f));
            b.Wash(body, robe.Thin(0.75f), 0.7f);
            b.Inside(body, () => b.Broad(Ink.Thin(0.4f), broad * 0.8f, Load.Dry, 1.2f, new(x + broad * 0.4f, shoulder),
                new(x + broad * 0.5f, foot)));
        }
        b.Line(Ink.Thin(0.9f), height * 0.022f + 1, 0.3f, 0.4f, left);
        b.Line(Ink.Thin(0.9f), height * 0.022f + 1, 0.3f, 0.4f, right);
        float head = height * 0.085f;
        b.Dot(x, chin - head * 0.6f, head * 0.85f, head, Skin, 0.06f);
        b.Dot(x, chin - head * 1.25f, head, head * 0.7f, Ink, 0.1f);
        if (hat)
            b.Line(Mix(Ochre, Ink, 0.35f), head * 0.9f, 0.4f, 0.4f, new(x - head * 2.3f, chin - head * 0.8f),
                new(x, chin - head * 2.3f),
                new(x + head * 2.3f, chin - head * 0.8f));
        else b.Dot(x, chin - head * 2.1f, head * 0.36f, head * 0.36f, Ink);
    }

    /// <summary>A white egret that stands and looks to the left.</summary>
    public static void Egret(Brush b, float x, float foot, float size)
    {
        SKPoint At(float across, float up) => new(x + across * size, foot - up * size);
        b.Line(Ink.Thin(0.85f), size * 0.03f + 0.8f, 0.1f, 0.2f, At(0, 0.45f), At(0.02f, 0.2f), At(-0.02f, 0));
        b.Line(Ink.Thin(0.85f), size * 0.03f + 0.8f, 0.1f, 0.2f, At(0.08f, 0.45f), At(0.14f, 0.22f), At(0.08f, 0.02f));
        SKPoint[] neck = [At(-0.16f, 0.62f), At(-0.32f, 0.78f), At(-0.12f, 0.98f), At(-0.24f, 1.12f)];
        // The neck is laid in ink at 0.14 here and again in near-white at 0.1 after the body. At
        // size 50 that is 7 and 5, so a dark rim of 1 stays on each side, and the light line
        // covers the ink where neck and body meet.
        b.Line(Ink.Thin(0.8f), size * 0.14f, 0.1f, 0.2f, neck);
        using (var body = Shape(At(-0.26f, 0.62f), At(-0.05f, 0.72f), At(0.3f, 0.5f), At(0.52f, 0.34f), At(0.1f, 0.4f),
            At(-0.18f, 0.48f)))
        {
            b.Fill(body, Ink.Thin(0.8f), 0.8f);
            b.Fill(body, Mix(Paper, White, 0.85f));
        }
        b.Line(Mix(Paper, White, 0.85f), size * 0.1f, 0.1f, 0.2f, neck);
        b.Line(Mix(Ochre, Ink, 0.2f), size * 0.045f + 0.8f, 0.1f, 0.8f, At(-0.24f, 1.12f), At(-0.52f, 1.05f));
    }

    /// <summary>A water buffalo that goes to the left.</summary>
    public static void Ox(Brush b, float x, float foot, float size)
    {
        SKPoint At(float across, float up) => new(x + across * size, foot - up * size);
        var hide = Mix(Ink, Wood, 0.25f);
        // The legs start at 0.4, above the belly, so the body painted next hides their tops.
        foreach (var (hip, hoof) in ((float, float)[])[(-0.42f, -0.5f), (-0.26f, -0.18f), (0.4f, 0.34f), (0.52f, 0.62f)])
            b.Taper(hide, size * 0.15f, size * 0.08f, At(hip, 0.4f), At((hip + hoof) / 2 + 0.03f, 0.2f), At(hoof, 0));
        using (var body = Shape(At(-0.56f, 0.66f), At(-0.2f, 0.8f), At(0.3f, 0.76f), At(0.62f, 0.64f), At(0.62f, 0.36f),
            At(0.1f, 0.27f), At(-0.48f, 0.34f)))
        {
            b.Fill(body, hide);
            // The hide is nearly black, so a pale dry stroke gives the back its form, where a dark
            // one wouldn't show.
            b.Inside(body, () => b.Broad(Mix(Paper, Wood, 0.4f).Thin(0.45f), size * 0.3f, Load.Dry, 0.9f, At(-0.6f, 0.68f),
                At(0, 0.74f), At(0.6f, 0.62f)));
        }
        using (var head = Shape(At(-0.5f, 0.7f), At(-0.76f, 0.68f), At(-1.0f, 0.4f), At(-0.92f, 0.3f), At(-0.66f, 0.42f),
            At(-0.5f, 0.46f)))
            b.Fill(head, hide);
        b.Line(Mix(Ink, Ochre, 0.3f), size * 0.06f, 0.1f, 0.8f, At(-0.7f, 0.68f), At(-0.52f, 0.86f), At(-0.3f, 0.9f));
        b.Line(Mix(Ink, Ochre, 0.3f), size * 0.06f, 0.1f, 0.8f, At(-0.78f, 0.66f), At(-0.94f, 0.84f), At(-0.84f, 0.98f));
        // Dot takes plain coordinates, so this is At(-0.8, 0.58) written out.
        b.Dot(x - size * 0.8f, foot - size * 0.58f, size * 0.024f, size * 0.024f, Paper);
        b.Line(hide, size * 0.04f, 0.1f, 0.3f, At(0.62f, 0.6f), At(0.74f, 0.42f), At(0.7f, 0.2f));
    }

    /// <summary>A camel that rests with folded legs.</summary>
    public static void Camel(Brush b, float x, float foot, float size, bool left = true)
    {
        // The points are laid out for a camel that looks to the left; looking right flips the sign
        // of across. The canvas itself isn't mirrored, so whatever goes past At, as the eye does,
        // has to flip the sign itself.
        SKPoint At(float across, float up) => new(x + across * size * (left ? 1 : -1), foot - up * size);
        var hide = Mix(Ochre, Wood, 0.45f);
        // The neck goes before the body, which then covers its root at -0.42.
        b.Taper(Mix(Paper, hide, 0.85f), size * 0.34f, size * 0.16f, At(-0.42f, 0.24f), At(-0.74f, 0.26f), At(-0.82f, 0.6f),
            At(-0.8f, 0.92f));
        b.Line(Ink.Thin(0.7f), size * 0.025f + 1, 0.3f, 0.3f, At(-0.6f, 0.08f), At(-0.86f, 0.18f), At(-0.93f, 0.56f),
            At(-0.88f, 0.86f));
        b.Line(hide, size * 0.19f, 0.35f, 0.5f, At(-0.7f, 0.97f), At(-0.92f, 0.96f), At(-1.14f, 0.84f));
        b.Dot(x - size * 0.9f * (left ? 1 : -1), foot - size * 0.97f, size * 0.025f, size * 0.025f, Ink);
        b.Line(hide, size * 0.07f, 0.2f, 0.5f, At(-0.76f, 1), At(-0.7f, 1.1f));
        // The humps rise to 0.72 at -0.36 and 0.26, with a dip to 0.46 between them. The ink line
        // below repeats these upper points, so change both together.
        using (var body = Shape(At(-0.66f, 0), At(-0.62f, 0.36f), At(-0.36f, 0.72f), At(-0.16f, 0.46f), At(0.04f, 0.46f),
            At(0.26f, 0.72f), At(0.5f, 0.4f), At(0.66f, 0)))
        {
            b.Fill(body, Mix(Paper, hide, 0.75f));
            b.Wash(body, hide.Thin(0.8f), 0.7f);
            b.Inside(body, () => b.Broad(Ink.Thin(0.4f), size * 0.34f, Load.Dry, 1, At(-0.7f, 0.08f), At(0, 0.02f),
                At(0.7f, 0.1f)));
        }
        b.Line(Ink.Thin(0.8f), size * 0.03f + 1, 0.2f, 0.4f, At(-0.62f, 0.36f), At(-0.36f, 0.72f), At(-0.16f, 0.46f),
            At(0.04f, 0.46f), At(0.26f, 0.72f), At(0.5f, 0.4f), At(0.66f, 0));
        using (var rug = Shape(At(-0.2f, 0.5f), At(0.08f, 0.5f), At(0.14f, 0.14f), At(-0.26f, 0.14f)))
            b.Wash(rug, Cinnabar.Thin(0.9f), 0.4f);
        // The folded leg comes last because it lies in front of the body.
        b.Taper(Mix(hide, Ink, 0.3f), size * 0.13f, size * 0.08f, At(-0.6f, 0.07f), At(-0.3f, 0.05f), At(0.02f, 0.05f));
    }
}
