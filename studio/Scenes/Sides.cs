/*
 * Paints the two rows of buildings along a street. House, Garden and Clay don't paint at once:
 * each returns an action that keeps its settings and waits for a plot. Paint goes through the
 * plots from far to near, makes a Plot for either side and hands it to the action for that place.
 * The action then paints through the Plot, on the front in coordinates of the wall or behind it by
 * distance, and houses finally call Light for what shines at night.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>What stands along both sides of a street, plot by plot.</summary>
static class Sides
{
    /// <summary>
    /// Near is the distance at which a plot begins, Length how far it goes on from there. The order
    /// must stay from far to near, since nearer plots are painted over farther ones. Small gaps
    /// remain: the nearest plot ends at 870, the next begins at 900.
    /// </summary>
    static readonly (float Near, float Length)[] plots = [(1700, 420), (1260, 400), (900, 330), (520, 350)];

    /// <summary>One plot, and how whatever stands there is to be painted.</summary>
    public sealed record Plot(Picture Picture, Brush Brush, Perspective Street, bool IsLeft, float Near, float Length,
        float Strength, bool IsNight, bool IsRed, SKColor? Tiles)
    {
        /// <summary>Paints on the front, as <see cref="Perspective.Side"/> does.</summary>
        public void Front(Action paint, float tilt = 0, float pivot = 0) =>
            Street.Side(Brush, IsLeft, Near, Length, paint, tilt, pivot);

        /// <summary>A place in the picture, that far behind the front.</summary>
        public SKPoint Behind(float back, float up, float along) =>
            Street.At((IsLeft ? -1 : 1) * (690 + back), up, Near + Length * along);
    }

    /// <summary>Paints both sides, the farthest plots first; those that aren't named leave the end of the street free.</summary>
    public static void Paint(Picture picture, Perspective street, bool night, Action<Plot>[] left, Action<Plot>[] right,
        SKColor? tiles = null)
    {
        // Aligns the end of the lists with the nearest plot: three actions give i = 1 to 3 and k =
        // 0 to 2, and plot 0 stays free. The length of left decides, so it may hold at most four,
        // and right needs at least as many. The lambda captures i and k, which the whole loop
        // shares, so it has to run before the next turn.
        for (int i = plots.Length - left.Length, k = 0; i < plots.Length; i++, k++)
        {
            var (near, length) = plots[i];
            picture.Paint(b =>
            {
                // Strength rises from 0.5 on the farthest plot to 0.98 on the nearest. Red
                // alternates along a side and between the sides: for i = 2 the left house is red,
                // for i = 3 the right one.
                foreach (bool isLeft in (bool[])[true, false])
                    (isLeft ? left : right)[k](new(picture, b, street, isLeft, near, length, 0.5f + 0.16f * i, night,
                        i % 2 == (isLeft ? 0 : 1), tiles));
                // Mist at the foot of a finished plot sets it back from the next. The nearest, i =
                // 3, stays clear.
                if (i < 3) Mountains.Mist(b, street.At(0, 0, near).Y - 10, 60, 0.5f, left: 250, right: 1670);
            }, 1.2f);
        }
    }

    /// <param name="wares">The ground floor is an open shop that sells things of this colour.</param>
    public static Action<Plot> House(string sign, int storeys = 1, SKColor? wares = null) => plot =>
    {
        var (b, length, strength) = (plot.Brush, plot.Length, plot.Strength);
        plot.Front(() =>
        {
            // The height at which the next piece of end wall starts, 0 being the ground. The calls
            // of lean share it, so storeys have to come from the bottom up.
            float middle = length / 2, below = 0;
            Houses.House(b, middle, 0, length * 0.43f, 215, 3, plot.IsNight, strength, storeys: storeys, red: plot.IsRed,
                tiles: plot.Tiles,
                lean: (half, eave, rise, roof) =>
                {
                    // Up is negative on the front, while Gable takes heights that grow upwards,
                    // hence -eave. The next wall then starts 0.8 of the way up this roof: an eave
                    // of -200 and a rise of 50 give 240.
                    plot.Street.Gable(b, plot.IsLeft, plot.Near + middle - half, below, -eave, rise, 1.1f, strength);
                    plot.Front(roof, 1.1f, -eave);
                    below = -eave + rise * 0.8f;
                });
            if (wares is { } color) Houses.Shop(b, middle, 0, length * 0.41f, 150, color, plot.IsNight);
            for (int k = -1; k <= 1; k += 2) Houses.Lantern(b, middle + k * length * 0.3f, -165, 15, strength);
            Houses.Banner(b, plot.IsLeft ? length * 0.86f : length * 0.1f, -205, 34, 100, plot.IsLeft ? Cinnabar : Azurite, sign,
                3, strength);
        });
        Light(plot);
    };

    /// <summary>
    /// A white wall with a round window, and what grows behind it. The next house must have one storey: of higher ones the end
    /// wall doesn't reach the ground.
    /// </summary>
    /// <param name="tree">Gets the foot and the height.</param>
    public static Action<Plot> Garden(Action<Brush, SKPoint, float> tree) => plot =>
    {
        var b = plot.Brush;
        // The farther tree comes first, and both before the wall, which hides their feet. Height
        // falls with distance: on the nearest plot 440000 / 625 = 704 for the nearer tree and
        // 440000 / 782.5, about 562, for the other.
        foreach (float along in (float[])[0.75f, 0.3f])
            tree(b, plot.Behind(120, 0, along), 440000 / (plot.Near + plot.Length * along));
        plot.Front(() =>
        {
            using (var wall = Box(-4, -128, plot.Length, 0))
            {
                b.Fill(wall, Mix(Paper, White, 0.3f));
                b.Wash(wall, Mix(Ochre, Ink, 0.4f).Thin(0.3f * plot.Strength), 0.8f);
            }
            float middle = plot.Length / 2;
            b.Dot(middle, -70, 38, 38, Mix(Ink, Malachite, 0.35f).Thin(0.75f), 0.01f);
            // Three bars each way, 18 apart. At 18 from the middle a circle of radius 38 still
            // reaches about 33.5 up and down, so the upright bars, 34 each way, end at its rim.
            for (int i = -1; i <= 1; i++)
            {
                b.Rule(Mix(Paper, Ink, 0.2f), 4, middle + i * 18, -104, middle + i * 18, -36);
                b.Rule(Mix(Paper, Ink, 0.2f), 4, middle - 36, -70 + i * 18, middle + 36, -70 + i * 18);
            }
            var coping = plot.Tiles ?? Mix(Ink, Azurite, 0.4f);
            b.Broad(Mix(coping, Ink, 0.2f), 20, Load.Wet, 1, new(-10, -134), new(plot.Length, -134));
            b.Rule(Ink.Thin(0.8f), 5, -10, -122, plot.Length, -122);
            b.Broad(Ink.Thin(0.4f), 12, Load.Half, 1, new(0, 2), new(plot.Length, 2));
        });
    };

    /// <summary>A flat house of clay with small windows, and a cloth against the sun.</summary>
    public static Action<Plot> Clay(string sign, SKColor clay, SKColor cloth, float height = 230) => plot =>
    {
        var (b, length) = (plot.Brush, plot.Length);
        // The end wall starts at 0.05 of the length, as the front does, so that the two meet in a
        // corner. It is kept darker than the front, which sets the two faces apart.
        using (var end = Path([plot.Behind(0, 0, 0.05f), plot.Behind(0, height, 0.05f), plot.Behind(420, height, 0.05f),
            plot.Behind(420, 0, 0.05f)]))
        {
            b.Fill(end, Mix(clay, Ink, 0.1f));
            b.Wash(end, Mix(clay, Ink, 0.5f).Thin(0.4f), 0.8f);
        }
        plot.Front(() =>
        {
            float left = length * 0.05f, right = length * 0.97f;
            using (var wall = Box(left, -height, right, 0))
            {
                b.Fill(wall, Mix(clay, Paper, 0.25f));
                b.Wash(wall, Mix(clay, Ink, 0.3f).Thin(0.4f), 0.8f);
            }
            b.Rule(Mix(clay, Ink, 0.6f), 7, left, -height, right, -height);
            for (float x = left + 20; x < right; x += 34) b.Dot(x, -height + 26, 6, 6, Mix(Wood, Ink, 0.4f), 0.1f); // beams
            var inside = plot.IsNight ? new SKColor(0xFF, 0xE2, 0x9C) : Mix(Ink, Wood, 0.4f);
            // A row is painted only if its top, 20 above up, stays below the roof edge. The usual
            // height of 230 gives one row at 170, 330 gives a second at 290, and 190 or less gives
            // none.
            for (float up = 170; up < height - 20; up += 120)
                foreach (float along in (float[])[0.14f, 0.42f, 0.7f])
                    b.Fill(Box(left + length * along, -up - 20, left + length * (along + 0.08f), -up + 22), inside);
            b.Fill(Box(length * 0.4f, -112, length * 0.6f, 0), inside);
            // Comes after the door, whose top at 112 it covers: the cloth hangs from 140 down to
            // 104.
            using (var awning = Path([new(length * 0.2f, -140), new(length * 0.8f, -140), new(length * 0.86f, -104),
                new(length * 0.14f, -104)]))
            {
                b.Fill(awning, Mix(Paper, cloth, 0.5f));
                b.Wash(awning, cloth.Thin(0.75f), 0.6f);
            }
            foreach (float x in (float[])[0.16f, 0.84f]) b.Rule(Mix(Wood, Ink, 0.3f), 6, length * x, -104, length * x, 0);
            Houses.Banner(b, plot.IsLeft ? length * 0.87f : length * 0.06f, -205, 32, 84, cloth, sign, 3, plot.Strength);
        });
        Light(plot);
    };

    /// <summary>
    /// At two places along the front, sets a small strong light 160 above the ground and a wide
    /// faint one lower in the picture. Sizes shrink with the distance of the plot: for Near 520 the
    /// radii are 250 and about 423, for 1700 about 76 and 129.
    /// </summary>
    static void Light(Plot plot)
    {
        if (!plot.IsNight) return;
        foreach (float along in (float[])[0.2f, 0.8f])
        {
            var at = plot.Behind(0, 160, along);
            plot.Picture.Lights.Add((at.X, at.Y, 130000 / plot.Near, Backgrounds.Candle.Thin(0.4f)));
            plot.Picture.Lights.Add((at.X, at.Y + 160000 / plot.Near, 220000 / plot.Near, Backgrounds.Candle.Thin(0.13f)));
        }
    }
}
