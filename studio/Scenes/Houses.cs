/*
 * Paints houses and their parts on a Brush, upright and in front view, mostly from an x in the
 * middle and a ground line from which heights are taken upwards. House is the main path: for each
 * storey it calls Front, which sets Lattice doors and windows between posts, and then Roof, by way
 * of a callback that may lay the roof back. Shop, Arch, Lantern and Banner stand alone. The code
 * keeps no state between calls, and the order of strokes matters throughout, since later paint
 * hides the edges of earlier paint. Where there is a strength, it thins the washes and lines, so a
 * low value makes a building look far away.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>Buildings in front view. Turn the canvas into a street's perspective and they stand along it.</summary>
static class Houses
{
    /// <summary>A roof with hanging slopes and lifted corners.</summary>
    /// <param name="ridge">How long the ridge is beside the eave.</param>
    public static void Roof(Brush b, float x, float eave, float halfWidth, float rise, float strength = 1, SKColor? tiles = null,
        bool thatch = false, float ridge = 0.7f)
    {
        // A negative lift lets the corners of a thatched roof droop by 6, while tiled corners rise
        // by 0.3 of the rise. Thatch also ignores the ridge argument.
        float ridgeHalf = halfWidth * (thatch ? 0.62f : ridge), lift = thatch ? -6 : rise * 0.3f;
        // Maps the roof to the sheet: u runs from -1 at the left to 1 at the right, t from 0 at
        // the ridge to 1 at the eave. With halfWidth 100, rise 40 and ridge 0.7, the right end of
        // the ridge is 70 out and 42.4 above the eave, and the right corner is 100 out and 12 up.
        // The fifth power keeps the lift to the corners, and the sine makes the slope sag halfway.
        // All strokes below go through it and so stay on the surface.
        SKPoint At(float u, float t) => new(
            x + u * (ridgeHalf + (halfWidth - ridgeHalf) * MathF.Pow(t, 1.5f)),
            eave - rise * (1 - t) * (1 + 0.06f * u * u) - lift * MathF.Pow(MathF.Abs(u), 5) * t
                + rise * 0.1f * MathF.Sin(t * MathF.PI));
        // Goes round once: ridge to the right, right edge down, eave to the left, left edge up.
        // The later loops start at 1, and the last stops before 10, so no corner is entered twice.
        var rim = new List<SKPoint>();
        for (int i = 0; i <= 24; i++) rim.Add(At(-1 + i / 12f, 0));
        for (int i = 1; i <= 10; i++) rim.Add(At(1, i / 10f));
        for (int i = 1; i <= 24; i++) rim.Add(At(1 - i / 12f, 1));
        for (int i = 1; i < 10; i++) rim.Add(At(-1, 1 - i / 10f));
        using var shape = Path(rim);
        SKColor color = tiles ?? (thatch ? Mix(Ochre, Ink, 0.15f) : Mix(Ink, Azurite, 0.4f));
        b.Fill(shape, Mix(Paper, color, 0.3f));
        b.Wash(shape, color.Thin(0.72f * strength), 0.55f, fade: (eave - rise * 0.9f, eave + rise * 1.6f));
        // Counts the rows on each side of the middle: a halfWidth of 150 gives 20, thus 41 lines
        // of tiles. It must come to at least 1, because u is divided by it, so a tiled roof needs
        // a halfWidth of 7.5 and a thatched one 4.
        int rows = (int)(halfWidth / (thatch ? 4f : 7.5f));
        for (int i = -rows; i <= rows; i++)
        {
            float u = i / (float)rows;
            if (thatch)
                for (int k = 0; k < 3; k++)
                {
                    // A stalk may start as low as 0.85 and goes on by about 0.2, so some pass the
                    // eave at 1 and fray it.
                    float t = b.Dice.Range(0, 0.85f);
                    b.Line(Mix(Ink, Wood, 0.5f).Thin(0.5f * strength), 2.2f, 0.2f, 0.6f, At(u + b.Dice.Around(0.03f), t),
                        At(u, t + 0.2f + b.Dice.Around(0.06f)));
                }
            else
                b.Line(Ink.Thin(b.Dice.Range(0.4f, 0.75f) * strength), 2.4f, 0.05f, 0.3f, At(u, 0.03f), At(u, 0.5f),
                    At(u, 0.99f));
        }
        var edge = new SKPoint[13];
        for (int i = 0; i < 13; i++) edge[i] = At(-1 + i / 6f, 1);
        b.Line(Ink.Thin(0.92f * strength), thatch ? 5 : 6 + rise * 0.02f, 0.06f, 0.06f, edge);
        // Thatch ends here: what follows is tile caps, ridge beam and edge ridges, and those count
        // on a positive lift.
        if (thatch) return;
        for (int i = -rows; i < rows; i++)
        {
            // The half step puts each cap between two lines of tiles; 20 rows give 40 caps.
            var p = At((i + 0.5f) / rows, 1);
            b.Dot(p.X, p.Y + 4, 2.4f, 2.6f, Mix(Ink, Azurite, 0.5f).Thin(0.8f * strength));
        }
        float end = ridgeHalf * 1.03f, top = eave - rise;
        b.Line(Ink.Thin(0.95f * strength), 8 + rise * 0.03f, 0.03f, 0.03f, new(x - end, top - rise * 0.2f),
            new(x - end * 0.93f, top - rise * 0.05f), new(x, top), new(x + end * 0.93f, top - rise * 0.05f),
            new(x + end, top - rise * 0.2f));
        // The last point carries the edge on past the corner, outwards and up by 0.4 of the lift,
        // for the upturned tip.
        b.Line(Ink.Thin(0.85f * strength), 6, 0.05f, 0.2f, At(-1, 0), At(-1, 0.5f), At(-1, 1),
            new(At(-1, 1).X - lift * 0.4f, At(-1, 1).Y - lift * 0.4f));
        b.Line(Ink.Thin(0.85f * strength), 6, 0.05f, 0.2f, At(1, 0), At(1, 0.5f), At(1, 1),
            new(At(1, 1).X + lift * 0.4f, At(1, 1).Y - lift * 0.4f));
    }

    /// <summary>A paper window or door with its wooden lattice.</summary>
    public static void Lattice(Brush b, float left, float top, float right, float bottom, bool lit, float strength = 1,
        float solid = 0)
    {
        using var frame = Box(left, top, right, bottom);
        b.Fill(frame, lit ? new SKColor(0xFF, 0xE2, 0x9C) : Mix(Paper, Ochre, 0.24f));
        SKColor wood = Mix(Wood, Ink, 0.4f).Thin(0.88f * strength);
        // Small openings get thinner bars, so that distant windows don't clog: a height of 30
        // gives 0.5. The lower limit also keeps cell above zero, without which the loops below
        // would not advance.
        float thick = Math.Clamp((bottom - top) / 60, 0.35f, 1);
        float paperEnd = bottom - (bottom - top) * solid, cell = MathF.Max(11 * thick, (right - left) / 6);
        // An opening 120 wide and 90 high has cells of 20, so bars stand at 20, 40, 60, 80 and
        // 100. The margin of 3 drops a bar that would merge with the frame. Crossbars are half as
        // far apart again and stop above the solid panel.
        for (float x = left + cell; x < right - 3; x += cell) b.Rule(wood, 2 * thick, x, top, x, paperEnd);
        for (float y = top + cell; y < paperEnd - 3; y += cell * 1.5f) b.Rule(wood, 2 * thick, left, y, right, y);
        if (solid > 0)
        {
            using var panel = Box(left, paperEnd, right, bottom);
            b.Wash(panel, Mix(Wood, Cinnabar, 0.2f).Thin(0.8f * strength), 0.4f);
            b.Rule(wood, 3 * thick, left, paperEnd, right, paperEnd);
        }
        // The frame comes last and covers the ends of the bars and the edges of the panel.
        b.Rule(wood, 5 * thick, left, top - 2, left, bottom); b.Rule(wood, 5 * thick, right, top - 2, right, bottom);
        b.Rule(wood, 5 * thick, left - 2, top, right + 2, top); b.Rule(wood, 5 * thick, left - 2, bottom, right + 2, bottom);
    }

    /// <summary>A wall between posts: doors in the middle bay, windows beside it.</summary>
    public static void Front(Brush b, float x, float ground, float halfWidth, float height, int bays, bool lit,
        float strength = 1, bool red = false)
    {
        float top = ground - height, bay = halfWidth * 2 / bays;
        using (var wall = Box(x - halfWidth, top, x + halfWidth, ground))
        {
            b.Fill(wall, Mix(Paper, White, 0.3f));
            b.Wash(wall, Mix(Ochre, Ink, 0.3f).Thin(0.25f * strength), 0.8f);
            b.Wash(wall, Ink.Thin(0.42f * strength), 0.3f, fade: (top, top + height * 0.42f)); // shade of the eaves
        }
        for (int i = 0; i < bays; i++)
        {
            // With halfWidth 150 and 3 bays, a bay is 100 and the middle opening runs from x - 38
            // to x + 38, leaving 12 at either side for the posts. There must be at least one bay.
            float left = x - halfWidth + bay * i + bay * 0.12f, right = left + bay * 0.76f;
            // The doors are two leaves that meet in the middle of the opening. An even count has
            // no middle bay, so the one right of the centre gets them: the third of 4.
            if (i == bays / 2)
            {
                Lattice(b, left, top + height * 0.22f, (left + right) / 2, ground - 6, lit, strength, 0.35f);
                Lattice(b, (left + right) / 2, top + height * 0.22f, right, ground - 6, lit, strength, 0.35f);
            }
            else
                Lattice(b, left + bay * 0.06f, top + height * 0.26f, right - bay * 0.06f, ground - height * 0.32f, lit, strength);
        }
        float thick = Math.Clamp(height / 110, 0.35f, 1);
        SKColor post = red ? Mix(Cinnabar, Ink, 0.25f) : Mix(Wood, Ink, 0.35f);
        // One post more than there are bays, as both ends need one. They go over the wall and
        // reach a little past its top and foot.
        for (int i = 0; i <= bays; i++)
            b.Broad(post.Thin(0.95f * strength), 13 * thick, Load.Wet, 1, new(x - halfWidth + bay * i, top - 4),
                new(x - halfWidth + bay * i, ground + 6));
        b.Broad((red ? Mix(Malachite, Ink, 0.2f) : post).Thin(0.95f * strength), 15 * thick, Load.Wet, 1,
            new(x - halfWidth - 8, top + 10), new(x + halfWidth + 8, top + 10));
        b.Broad(Ink.Thin(0.5f * strength), 14, Load.Half, 1, new(x - halfWidth - 18, ground + 5),
            new(x + halfWidth + 18, ground + 5));
    }

    /// <param name="lean">Called with half the width of the storey, the height of its eave, the rise and the painting of the
    /// roof: a street lays the roofs back.</param>
    public static void House(Brush b, float x, float ground, float halfWidth, float height, int bays = 3, bool lit = false,
        float strength = 1, bool thatch = false, int storeys = 1, bool red = false, SKColor? tiles = null,
        Action<float, float, float, Action>? lean = null)
    {
        float ridge = lean == null ? 0.7f : 0.86f; // along a street, the end wall reaches up to it
        // A lean passed in has to call the painting it is given, or that storey stays without its
        // roof.
        lean ??= (_, _, _, paint) => paint();
        for (int i = 0; i < storeys; i++)
        {
            Front(b, x, ground, halfWidth, height, bays, lit, strength, red);
            bool last = i == storeys - 1;
            // Only the top storey gets a full roof; those below get a low skirt of 0.3 of their
            // height.
            float roof = last ? height * (thatch ? 0.85f : 0.72f) : height * 0.3f;
            // The eave hangs 4 below the top of the wall, so no gap shows. Eave and half are fresh
            // variables in each round because the painting captures them, while ground and
            // halfWidth change below.
            float eave = ground - height + 4, half = halfWidth;
            lean(half, eave, roof, () => Roof(b, x, eave, half * 1.2f, roof, strength, tiles, thatch, ridge));
            // The next storey stands inside the roof just painted and hides its ridge. From ground
            // 600 with height 100, the lower roof spans about 474 to 504 and the next ground is
            // 600 - 100 - 21.6 = 478.4.
            ground -= height + roof * 0.72f;
            halfWidth *= 0.82f;
            height *= 0.8f;
        }
    }

    /// <summary>A shop without a wall: one looks over the counter into the room.</summary>
    public static void Shop(Brush b, float x, float ground, float halfWidth, float height, SKColor wares, bool lit)
    {
        float top = ground - height, counter = ground - height * 0.42f;
        using (var room = Box(x - halfWidth, top, x + halfWidth, ground))
        {
            b.Fill(room, lit ? new SKColor(0xFF, 0xE2, 0x9C) : Mix(Wood, Ink, 0.4f));
            b.Wash(room, (lit ? Wood : Ink).Thin(0.5f), 0.5f, fade: (top, counter));
        }
        if (lit) // against the light one sees what holds the wares
            foreach (float up in (float[])[1, 0.66f]) b.Rule(Mix(Wood, Ink, 0.3f), 6, x - halfWidth, ground - height * up + 4,
                x + halfWidth, ground - height * up + 4);
        // Wares stand on the upper shelf and on the counter. The counter's front is painted after
        // them and hides the feet of the lower row.
        foreach (float shelf in (float[])[0.66f, 0.42f])
            for (float at = x - halfWidth * 0.9f; at < x + halfWidth * 0.9f; at += 17)
                b.Dot(at, ground - height * shelf - 8, 7, b.Dice.Range(6, 12), Mix(wares, Paper, b.Dice.Range(0, 0.45f)));
        using (var front = Box(x - halfWidth, counter, x + halfWidth, ground))
        {
            b.Fill(front, Mix(Paper, Wood, 0.6f));
            b.Wash(front, Mix(Wood, Ink, 0.2f).Thin(0.6f), 0.6f);
        }
        b.Rule(Mix(Wood, Ink, 0.5f), 8, x - halfWidth, counter, x + halfWidth, counter);
        b.Rule(Mix(Wood, Ink, 0.3f), 9, x, top, x, ground);
    }

    /// <summary>The dark mouth of a gate.</summary>
    public static void Arch(Brush b, float x, float ground, float width, float height, float strength)
    {
        float half = width / 2;
        using var arch = Path(Curve([new(x - half, ground), new(x - half, ground - height * 0.55f),
            new(x - half * 0.62f, ground - height * 0.9f), new(x, ground - height), new(x + half * 0.62f, ground - height * 0.9f),
            new(x + half, ground - height * 0.55f), new(x + half, ground)]));
        b.Fill(arch, Ink.Thin(strength));
    }

    public static void Lantern(Brush b, float x, float y, float size, float strength = 1)
    {
        // Here y is the middle of the body. The cord starts 1.7 sizes above it and the tassels end
        // 1.5 below, so hanging it from a beam means setting y to the beam plus 1.7 sizes.
        b.Rule(Ink.Thin(0.8f * strength), 2, x, y - size * 1.7f, x, y - size * 0.8f);
        using (var body = Shape(new(x - size * 0.72f, y), new(x - size * 0.5f, y - size * 0.75f),
            new(x + size * 0.5f, y - size * 0.75f), new(x + size * 0.72f, y), new(x + size * 0.5f, y + size * 0.75f),
            new(x - size * 0.5f, y + size * 0.75f)))
        {
            b.Fill(body, Cinnabar.Thin(0.95f * strength));
            // Painted through Inside, so the light stays within the paper.
            b.Inside(body, () => b.Glow(x, y, size * 0.7f, size * 0.8f, new SKColor(0xF4, 0xB0, 0x60).Thin(0.7f * strength)));
        }
        // The outer ribs bow from 0.2 to 0.42 of the size and back, which rounds the flat body;
        // the middle one stays straight.
        for (int i = -1; i <= 1; i++)
            b.Line(Mix(Cinnabar, Ink, 0.6f).Thin(0.55f * strength), 1.7f, 0.2f, 0.2f, new(x + i * size * 0.2f, y - size * 0.72f),
                new(x + i * size * 0.42f, y), new(x + i * size * 0.2f, y + size * 0.72f));
        b.Rule(Ink.Thin(0.9f * strength), size * 0.16f, x - size * 0.42f, y - size * 0.78f, x + size * 0.42f, y - size * 0.78f);
        b.Rule(Ink.Thin(0.9f * strength), size * 0.16f, x - size * 0.42f, y + size * 0.78f, x + size * 0.42f, y + size * 0.78f);
        for (int i = -2; i <= 2; i++)
            b.Line(Cinnabar.Thin(0.8f * strength), 1.6f, 0.1f, 0.6f, new(x + i * size * 0.07f, y + size * 0.8f),
                new(x + i * size * 0.1f, y + size * 1.5f));
    }

    /// <summary>A cloth on a pole or under an eave, with one or more written characters.</summary>
    public static void Banner(Brush b, float x, float top, float width, float height, SKColor cloth, string text, float wave = 0,
        float strength = 1)
    {
        // The top edge stays fixed to the pole, while the middle shifts by the full wave and the
        // foot by 0.4 of it.
        using (var shape = Path(Curve([new(x, top), new(x + width, top), new(x + width + wave, top + height * 0.5f),
            new(x + width + wave * 0.4f, top + height), new(x + width / 2 + wave * 0.4f, top + height * 0.94f),
            new(x + wave * 0.4f, top + height), new(x + wave, top + height * 0.5f), new(x, top)], step: 6)))
        {
            b.Fill(shape, Mix(Paper, cloth, 0.4f));
            b.Wash(shape, cloth.Thin(0.8f * strength), 0.45f);
            b.Inside(shape, () => b.Broad(Ink.Thin(0.16f * strength), width * 0.5f, Load.Dry, 1, new(x + width * 0.8f, top),
                new(x + width * 0.8f + wave, top + height * 0.5f), new(x + width * 0.7f, top + height)));
        }
        b.Rule(Mix(Wood, Ink, 0.5f).Thin(strength), 5, x - 6, top, x + width + 6, top);
        // Characters fit both the width and their share of the height: 4 on a cloth of 60 by 200
        // get min(48, 42.5) = 42.5. Empty text leaves the cloth blank, since the loop doesn't run.
        float size = MathF.Min(width * 0.8f, height * 0.85f / text.Length);
        // Takes one char at a time, so text must hold only characters that fit in a single UTF-16
        // unit. Each is shifted sideways with the wave, and a cloth with much red gets dark
        // writing instead of pale.
        for (int i = 0; i < text.Length; i++)
            Writing.Draw(b.Canvas, text[i].ToString(),
                x + width / 2 + wave * MathF.Sin((i + 0.7f) / text.Length * MathF.PI) * 0.8f,
                top + height * 0.07f + size * (i + 0.85f), size,
                (cloth.Red > 200 ? Ink : Mix(Paper, Gold, 0.2f)).Thin(0.92f * strength));
    }
}
