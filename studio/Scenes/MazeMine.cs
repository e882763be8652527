/*
 * Paints a mine tunnel and returns it as a Picture, with helpers for its rock, timber, baskets and
 * pick. The rock is computed pixel by pixel first, and brushwork then goes over it: ground,
 * stones, a far glow, five timber frames from far to near, and the tools in front. One Perspective
 * turns tunnel positions into points on the sheet, and sizes are divided by the depth z so that
 * they shrink along with it. The lanterns and their lights are worked out separately from the same
 * numbers, which have to stay in step.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// A mine without ore.
static partial class Backgrounds
{
    /// <summary>A worked-out mine. Far inside somebody still has a light.</summary>
    static Picture Mine()
    {
        var picture = new Picture(431) { Air = (new(0xB8, 0xA6, 0x92), new(0xE6, 0xD2, 0xB8)) };
        var tunnel = new Perspective(560, 200, 430);
        // Depths run from far to near, because the loop paints in this order and nearer frames
        // must cover farther ones.
        float[] frames = [2600, 1700, 1150, 780, 530];
        picture.Paint((b, sheet) =>
        {
            // This has to come first: it sets every pixel of the sheet to an opaque colour, and
            // anything painted before it would be lost.
            TunnelRock(sheet, 960, 540);
            // The first point is given again at the end, so the outline handed to Rough already
            // holds its closing edge.
            using (var ground = Path(Rough([tunnel.At(-380, 0, 3600), tunnel.At(380, 0, 3600), tunnel.At(470, 0, 360),
                tunnel.At(-470, 0, 360), tunnel.At(-380, 0, 3600)], 26)))
            {
                b.Fill(ground, Mix(Mix(Paper, Ochre, 0.5f), Ink, 0.42f));
                b.Wash(ground, Ink.Thin(0.9f), 0.3f, fade: (610, 900));
            }
            for (int i = 0; i < 40; i++)
            {
                SKPoint at = tunnel.At(b.Dice.Around(420), 0, b.Dice.Range(360, 1100));
                // Lower on the sheet means nearer, so stones grow with Y: at Y = 900 the size
                // falls between 3 and 15. The minimum of 2 keeps far stones visible and stops a
                // size of zero or less near Y = 600.
                float size = MathF.Max(2, (at.Y - 600) * b.Dice.Range(0.01f, 0.05f));
                b.Dot(at.X, at.Y, size, size * 0.6f, Mix(Ink, Mix(Paper, Ochre, 0.4f), b.Dice.Range(0.25f, 0.6f)), 0.4f);
            }
            b.Glow(960, 575, 60, 46, Candle.Thin(0.8f));
        }, 1);
        for (int i = 0; i < frames.Length; i++)
        {
            float z = frames[i];
            picture.Paint(b =>
            {
                // The share of wood colour against ink grows as frames come nearer: about 0.37 at
                // z = 2600, 0.64 at 1150, and capped at 1 for 530.
                PitProps(b, tunnel, z, 360, 400, Mix(Ink, Mix(Wood, Ochre, 0.35f), MathF.Min(1, 560 / z + 0.15f)));
                if (z is 1150 or 530)
                {
                    // The hook sits at height 372, a little under the beam at 400, on the right in
                    // the far frame and on the left in the near one. The lights below repeat these
                    // offsets.
                    var hook = tunnel.At(z > 600 ? 200 : -215, 372, z);
                    Houses.Lantern(b, hook.X, hook.Y + 26000 / z, 13000 / z);
                }
            }, 1.2f);
        }
        picture.Paint(b =>
        {
            foreach (float x in (float[])[-150, 150]) // the ruts of the barrows
                b.Line(Ink.Thin(0.4f), 12, 0.5f, 0.1f, tunnel.At(x * 0.7f, 0, 2600), tunnel.At(x, 0, 900),
                    tunnel.At(x, 0, 360));
            Basket(b, 420, 880, 74, full: true);
            Basket(b, 300, 920, 88, full: false);
            Pick(b, 1540, 902, 250);
        }, 1.2f);
        // Depth and sideways offset must match the hooks of the two lantern frames. The reach
        // shrinks with depth as the lanterns do: about 491 at z = 530 and 226 at 1150.
        foreach (var (z, x) in ((float, float)[])[(1150, 200), (530, -215)])
        {
            var at = tunnel.At(x, 372, z);
            picture.Lights.Add((at.X, at.Y + 26000 / z, 260000 / z, Candle.Thin(0.5f)));
        }
        return picture;
    }

    /// <summary>The walls of a tunnel, pixel by pixel: strokes run into the depth, which swallows the light.</summary>
    static unsafe void TunnelRock(SKBitmap sheet, float middle, float end)
    {
        nint pixels = sheet.GetPixels();
        Parallel.For(0, sheet.Height, y =>
        {
            // Stepping by Width needs four bytes for a pixel and no padding between rows. Each row
            // is written by one task alone, so no lock is needed, but Cloud and Mountains are
            // called from several threads at once.
            uint* row = (uint*)pixels + y * sheet.Width;
            for (int x = 0; x < sheet.Width; x++)
            {
                // Both distances are scaled to about 1 at the edges of a 1920 by 1080 sheet. The
                // added 0.02 keeps the logarithm below finite at the very centre.
                float across = (x - middle) / 960, down = (y - end) / 540,
                    away = MathF.Sqrt(across * across + down * down) + 0.02f;
                // Angle and logarithm of distance become the texture coordinates, so the same
                // pattern gets smaller towards the centre and seems to run into the depth. The
                // angle is 0 straight up and jumps straight down, on the side of the floor that is
                // painted later.
                float turn = MathF.Atan2(across, -down) * 330 + 3000, deep = MathF.Log(away) * 210 + 2000;
                float warp = (Cloud.At(turn * 0.3f, deep * 0.5f) - 0.5f) * 90;
                // The difference between two neighbouring samples stands for the slope of the rock
                // and lights it from one side.
                float rock = Mountains.Rock(turn + warp, deep), beside = Mountains.Rock(turn + warp + 5, deep - 3);
                float bristle = Cloud.At(turn * 2.6f + warp, deep) * 0.6f + Cloud.At(turn * 6.3f, deep * 1.7f) * 0.4f;
                // The clamp keeps cracks from going fully black; the factor after it then darkens
                // everything towards the centre, where away is only 0.02.
                float light = Math.Clamp(0.6f + (rock - beside) * 2.4f - Ease((0.42f - rock) / 0.25f) * 0.24f
                    - Ease((bristle - 0.55f) * 4) * 0.16f,
                    0.14f, 1) * Ease(away * 0.9f + 0.05f);
                var color = Mix(Ink, Mix(Paper, Wood, 0.36f), light * 0.74f);
                row[x] = 0xFF000000 | (uint)color.Red << 16 | (uint)color.Green << 8 | color.Blue;
            }
        });
    }

    /// <summary>Two posts and a beam, with boards above against falling stones.</summary>
    static void PitProps(Brush b, Perspective tunnel, float z, float half, float height, SKColor wood)
    {
        float thick = 46000 / z;
        // Eleven boards run back from z to 1.42 z. They are painted before the posts and the beam,
        // which then cover their near ends.
        for (int i = -5; i <= 5; i++)
            b.Taper(Mix(wood, Ink, 0.45f), thick * 0.9f, thick * 0.5f, tunnel.At(i * half * 0.19f, height + 18, z),
                tunnel.At(i * half * 0.19f, height + 24, z * 1.2f), tunnel.At(i * half * 0.19f, height + 14, z * 1.42f));
        foreach (int side in (int[])[-1, 1])
        {
            // The posts lean inwards: with half = 360 a foot stands about 374 from the middle and
            // its head about 331. The foot goes 4 below the floor so that no gap shows.
            SKPoint foot = tunnel.At(side * half * 1.04f, -4, z), head = tunnel.At(side * half * 0.92f, height, z);
            Timber(b, wood, thick, foot, head);
            Timber(b, wood, thick * 0.6f, Between(foot, head, 0.72f), tunnel.At(side * half * 0.56f, height, z));
        }
        Timber(b, wood, thick * 1.2f, tunnel.At(-half * 1.08f, height + 8, z), tunnel.At(half * 1.08f, height + 8, z));
    }

    /// <summary>
    /// Paints one straight timber between two points as a filled strip with edges and grain. The
    /// offset half points across the timber, so the strip lies evenly about the line from one end
    /// to the other.
    /// </summary>
    static void Timber(Brush b, SKColor wood, float thick, SKPoint from, SKPoint to)
    {
        var side = Side([from, to], 0);
        SKPoint half = new(side.X * thick * 0.47f, side.Y * thick * 0.47f);
        using (var beam = Path([from + half, to + half, to - half, from - half]))
        {
            b.Fill(beam, wood);
            b.Wash(beam, Mix(wood, Ink, 0.6f).Thin(0.45f), 0.9f);
            b.Inside(beam, () => b.Broad(Mix(wood, Ink, 0.8f).Thin(0.5f), thick * 0.4f, Load.Half, 1, from - half, to - half));
        }
        foreach (var edge in (SKPoint[])[half, new(-half.X, -half.Y)])
            b.Line(Mix(wood, Ink, 0.8f), thick * 0.09f, 0.02f, 0.02f, from + edge, to + edge);
        for (int i = 0; i < 7; i++) // the grain
        {
            // A start below 0.7 plus a length of at most 0.3 keeps the grain within the ends, and
            // 0.36 of the thickness keeps it inside the edges at 0.47.
            float start = b.Dice.Next() * 0.7f, aside = b.Dice.Around(thick * 0.36f);
            // Steep timbers shift their grain sideways and flat ones up or down, a simple stand
            // for the true crosswise direction.
            bool upright = MathF.Abs(to.Y - from.Y) > MathF.Abs(to.X - from.X);
            SKPoint shift = upright ? new(aside, 0) : new(0, aside);
            b.Line(Mix(wood, Ink, 0.65f).Thin(0.6f), thick * 0.06f, 0.4f, 0.6f, Between(from, to, start) + shift,
                Between(from, to, start + b.Dice.Range(0.12f, 0.3f)) + shift);
        }
    }

    static void Basket(Brush b, float x, float foot, float size, bool full)
    {
        // The lumps come before the body, which hides their lower parts. Of the fourteen, numbers
        // 0, 5 and 10 are mixed with gold.
        if (full)
            for (int i = 0; i < 14; i++)
                b.Dot(x + b.Dice.Around(size * 0.7f), foot - size * 1.06f - b.Dice.Next() * size * 0.3f, size * 0.2f,
                    size * 0.15f,
                    Mix(Mix(Ink, Azurite, 0.3f), i % 5 == 0 ? Gold : Paper, b.Dice.Range(0.1f, 0.45f)), 0.4f);
        using var body = Path([new(x - size, foot - size), new(x + size, foot - size), new(x + size * 0.72f, foot),
            new(x - size * 0.72f, foot)]);
        b.Fill(body, Mix(Ochre, Ink, 0.35f));
        b.Inside(body, () =>
        {
            for (int i = -6; i <= 6; i++)
                b.Line(Mix(Ochre, Ink, 0.6f), size * 0.05f, 0.1f, 0.1f, new(x + i * size * 0.17f, foot - size),
                    new(x + i * size * 0.125f, foot));
            // The middle point of each band lies 0.03 of the size lower than its ends, and this
            // sag makes the flat shape look round.
            for (int row = 1; row < 8; row++)
                b.Line(Mix(Ochre, Paper, 0.25f).Thin(0.75f), size * 0.07f, 0.1f, 0.1f,
                    new(x - size, foot - size * row * 0.125f),
                    new(x, foot - size * (row * 0.125f - 0.03f)), new(x + size, foot - size * row * 0.125f));
        });
        b.Broad(Mix(Ochre, Ink, 0.55f), size * 0.14f, Load.Wet, 1, new(x - size * 1.05f, foot - size),
            new(x + size * 1.05f, foot - size));
    }

    /// <summary>
    /// The handle scales with length, but the iron keeps its fixed size: a length of 250 puts the
    /// head 80 to the right of the foot and 237.5 above it.
    /// </summary>
    static void Pick(Brush b, float x, float foot, float length)
    {
        SKPoint head = new(x + length * 0.32f, foot - length * 0.95f);
        b.Taper(Mix(Wood, Ochre, 0.4f), 15, 13, new(x, foot), new(x + length * 0.16f, foot - length * 0.5f), head);
        b.Line(Mix(Ink, Azurite, 0.3f), 22, 0.7f, 0.7f, new(head.X - 96, head.Y + 34), new(head.X - 40, head.Y - 6),
            new(head.X + 34, head.Y - 2), new(head.X + 92, head.Y + 56));
    }
}
