/*
 * Draws buildings stroke by stroke with one brush and notes their lit windows and doors in Lamps.
 * House, ClayBox, Hall and Pagoda each begin with lamps.Cover, which drops the lamps of whatever
 * stood behind, and only then add their own; the other way round, a building would put out its own
 * windows. House and ClayBox share Openings, while Hall and Pagoda stack storeys from the ground
 * up and close each with HipRoof. Y grows downwards, so heights are subtracted from foot. Lamps
 * maps places through its own canvas's matrix, so it must hold the canvas that the brush draws on.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Map;

/// <summary>
/// Dark colours the ridge and Light the eaves. IsThatch decides more than the covering: House then
/// builds mud walls instead of plaster, a slightly lower roof and eaves without upturned corners,
/// so Vines get all of that too.
/// </summary>
record Roof(SKColor Light, SKColor Dark, bool IsThatch = false)
{
    public static readonly Roof
        Tiles = new(new(170, 172, 164), new(104, 110, 112)),
        SnowyTiles = new(new(240, 239, 232), new(204, 210, 210)),
        Thatch = new(new(206, 172, 112), new(112, 84, 52), true),
        SnowyThatch = new(new(242, 240, 232), new(206, 206, 198), true),
        Vines = new(new(138, 160, 112), new(78, 108, 78), true),
        Clay = new(new(214, 168, 120), new(168, 112, 74));
}

/// <summary>Buildings in ruled lines, seen from the front and a little above.</summary>
sealed class Houses(Brush b, Lamps lamps)
{
    static readonly SKColor Plaster = new(234, 224, 204), Mud = new(226, 208, 172);

    public Brush Brush => b;
    public Lamps Lamps => lamps;

    /// <summary>Its front wall starts at x, one gable shows.</summary>
    public void House(float x, float foot, float width, float wall, Roof roof, bool mirrored = false)
    {
        var canvas = b.Canvas;
        canvas.Save();
        // From here on the origin is the foot of the front wall's outer corner. When mirrored, it
        // moves to x + width and the x axis is flipped, so the front still fills x to x + width
        // while the gable shows on the left.
        canvas.Translate(mirrored ? x + width : x, foot);
        canvas.Scale(mirrored ? -1 : 1, 1);
        // Back is negative because the far end of the gable wall stands higher in the picture: a
        // width of 50 gives a depth of 17 and a back of -8.
        float depth = width * 0.34f, back = -width * 0.16f, rise = wall * (roof.IsThatch ? 0.95f : 1), eaves = width * 0.1f;
        // Needs the transform above, since the rectangle is given in the house's own coordinates,
        // and must precede Openings, which adds this house's lamps.
        lamps.Cover(-eaves, -wall - rise, width + depth, 0);
        Walls(width, wall, rise, depth, back, roof.IsThatch);
        Openings(width, wall);
        Cover(width, wall, rise, depth, back, eaves, roof);
        canvas.Restore();
    }

    /// <summary>
    /// Paints the front and the darker gable wall, then the timber over both. The gable's tip at
    /// back / 2 - wall - rise is the same height that Cover computes as its ridge; change both
    /// together or the roof parts from the wall.
    /// </summary>
    void Walls(float width, float wall, float rise, float depth, float back, bool isMud)
    {
        SKPathBuilder front = new(), side = new(), posts = new();
        front.Polygon(new(0, 0), new(width, 0), new(width, -wall), new(0, -wall));
        side.Polygon(new(width, 0), new(width + depth, back), new(width + depth, back - wall),
            new(width + depth / 2, back / 2 - wall - rise), new(width, -wall));
        // One bay for about every 9 units, but at least two: a width of 30 gives 3 bays and so 4
        // posts, at 0, 10, 20 and 30.
        int count = Math.Max(2, (int)(width / 9));
        for (int i = 0; i <= count; i++) posts.Stroke(i * width / count, 0, i * width / count, -wall + 2, 1, b.Dice, 0, 1, 1);
        posts.Stroke(0, 0, width, 0, 1.2f, b.Dice, 0, 1, 1);
        posts.Stroke(width, 0, width + depth, back, 1.2f, b.Dice, 0, 1, 1);
        b.Fill(front, isMud ? Mud : Plaster);
        b.Fill(side, Mix(isMud ? Mud : Plaster, Ink, 0.2f));
        b.Fill(posts, Ink.Thin(0.6f));
    }

    /// <summary>
    /// Expects the canvas origin at the foot of the wall's left corner, so ClayBox has to translate
    /// before calling it. Door and windows are fractions of the wall and grow with it.
    /// </summary>
    void Openings(float width, float wall)
    {
        var dark = new SKPathBuilder();
        dark.Polygon(new(width * 0.42f, 0), new(width * 0.58f, 0), new(width * 0.58f, -wall * 0.68f),
            new(width * 0.42f, -wall * 0.68f));
        foreach (float at in (float[])[0.21f, 0.79f])
        {
            float x = width * at, half = width * 0.075f;
            dark.Polygon(new(x - half, -wall * 0.3f), new(x + half, -wall * 0.3f), new(x + half, -wall * 0.66f),
                new(x - half, -wall * 0.66f));
            // Roughly seven windows in ten are lit. The lamp sits at 0.48 of the wall's height,
            // midway between the window's edges at 0.3 and 0.66, and takes half the window's width
            // as its size.
            if (b.Dice.Chance(0.7f)) lamps.Add(x, -wall * 0.48f, half);
        }
        b.Fill(dark, new SKColor(84, 66, 50).Thin(0.72f));
    }

    /// <summary>
    /// Paints the front slope of the roof over the top of the walls, so it must come after Walls
    /// and Openings. The far slope is hidden behind the gable and appears only as a line.
    /// </summary>
    void Cover(float width, float wall, float rise, float depth, float back, float eaves, Roof roof)
    {
        SKPathBuilder cover = new(), rows = new(), lines = new();
        // A positive curl lifts the corners and lets the middle sag: eaves of 5 lift them by 2.25.
        // Thatch takes -1, which drops the corners a little below the eave instead.
        float ridge = back / 2 - wall - rise, eave = -wall + eaves * 0.35f, curl = roof.IsThatch ? -1 : eaves * 0.45f;
        cover.MoveTo(-eaves, eave - curl);
        cover.QuadTo(width / 2, eave + curl * 0.8f, width + eaves, eave - curl);
        cover.QuadTo(width + depth / 2, ridge + rise * 0.75f, width + depth / 2 + eaves * 0.7f, ridge);
        cover.LineTo(depth / 2 - eaves * 0.4f, ridge);
        cover.QuadTo(depth / 4 - eaves * 0.2f, ridge + rise * 0.8f, -eaves, eave - curl);
        cover.Close();
        b.FillDown(cover, ridge, eave, (0, roof.Dark), (1, roof.Light));

        // Rows of tiles or straw run from ridge to eave and fan out, because the eave is longer by
        // an overhang at both ends. A width of 32 gives a count of 10 and 9 rows; the two outer
        // edges are left to the lines below.
        int count = (int)(width / 3.2f);
        for (int i = 1; i < count; i++)
        {
            float t = i / (float)count + b.Dice.Around(0.012f);
            rows.Stroke(depth / 2 + t * width, ridge + 1, -eaves + t * (width + 2 * eaves), eave - 0.5f, 0.8f, b.Dice, 0, 1,
                0.8f);
        }
        float corner = width + depth / 2 + eaves * 0.7f;
        lines.Stroke(depth / 2 - eaves * 0.6f, ridge - 1, width + depth / 2 + eaves, ridge - 1, 2.2f, b.Dice, 0, 0.9f, 0.9f);
        lines.Stroke(-eaves * 1.1f, eave - curl - 0.5f, width + eaves, eave - curl, 1.5f, b.Dice, 0, 0.9f, 0.9f);
        lines.Stroke(width + eaves, eave - curl, corner, ridge, 1.4f, b.Dice, 0, 1, 1);
        lines.Stroke(corner, ridge, width + depth + eaves * 0.6f, back - wall + eaves * 0.2f, 1.7f, b.Dice, 0, 1, 0.8f);
        b.Fill(rows, Mix(roof.Dark, Ink, 0.4f).Thin(0.55f));
        b.Fill(lines, Ink.Thin(0.85f));
    }

    /// <summary>A desert house: a clay box with a flat roof and a parapet.</summary>
    public void ClayBox(float x, float foot, float width, float wall, SKColor clay)
    {
        // The roof's far edge lies at 1.45 times the wall's height (the wall itself plus back), so
        // 1.5 reaches just past it.
        lamps.Cover(x, foot - wall * 1.5f, x + width, foot);
        SKPathBuilder front = new(), top = new(), side = new(), lines = new();
        float depth = width * 0.28f, back = wall * 0.45f;
        front.Polygon(new(x, foot), new(x + width, foot), new(x + width, foot - wall), new(x, foot - wall));
        side.Polygon(new(x + width, foot), new(x + width + depth, foot - back), new(x + width + depth, foot - back - wall),
            new(x + width, foot - wall));
        top.Polygon(new(x, foot - wall), new(x + width, foot - wall), new(x + width + depth, foot - back - wall),
            new(x + depth, foot - back - wall));
        b.Fill(front, clay);
        b.Fill(side, Mix(clay, Ink, 0.28f));
        b.Fill(top, Mix(clay, Paper, 0.42f));
        lines.Stroke(x, foot - wall, x + width, foot - wall, 1.4f, b.Dice, 0, 1, 1);
        lines.Stroke(x + width, foot - wall, x + width + depth, foot - back - wall, 1.2f, b.Dice, 0, 1, 1);
        lines.Stroke(x + depth, foot - back - wall, x + width + depth, foot - back - wall, 1.1f, b.Dice, 0, 1, 1);
        lines.Stroke(x, foot - wall, x + depth, foot - back - wall, 1.1f, b.Dice, 0, 1, 1);
        lines.Stroke(x, foot, x, foot - wall, 1.2f, b.Dice, 0, 1, 1);
        lines.Stroke(x + width, foot, x + width, foot - wall, 1.2f, b.Dice, 0, 1, 1);
        lines.Stroke(x, foot, x + width, foot, 1.2f, b.Dice, 0, 1, 1);
        b.Canvas.Save();
        b.Canvas.Translate(x, foot);
        Openings(width, wall);
        b.Canvas.Restore();
        // The outlines come last, so that the ground line also runs across the foot of the door.
        b.Fill(lines, Ink.Thin(0.75f));
    }

    /// <summary>A red-pillared hall with stacked, upturned roofs. X is its middle.</summary>
    public void Hall(float x, float foot, float width, int storeys = 2)
    {
        // The lower roofs have their eave at y - 7 and rise 7, so their ridge lies 14 above the
        // storey's foot, exactly where the next storey stands. Storey and these two numbers must
        // change together.
        const float Storey = 14;
        lamps.Cover(x - width / 2, foot - storeys * Storey - 6, x + width / 2, foot);
        for (int i = 0; i < storeys; i++)
        {
            // Half the width shrinks from 0.5 to 0.36, 0.22 and 0.08 of the whole; a fifth storey
            // would make it negative, so storeys must not exceed four.
            float half = width * (0.5f - i * 0.14f), y = foot - i * Storey;
            SKPathBuilder wall = new(), posts = new();
            wall.Polygon(new(x - half, y), new(x + half, y), new(x + half, y - 8), new(x - half, y - 8));
            for (int k = 0; k <= 5; k++)
                posts.Stroke(x - half + half * k / 2.5f, y, x - half + half * k / 2.5f, y - 8, 2, b.Dice, 0, 1, 1);
            // Six posts leave five gaps, and the half step puts one lamp in the middle of each.
            for (int k = 0; k < 5; k++) lamps.Add(x - half + half * (k + 0.5f) / 2.5f, y - 4, half / 9);
            b.Fill(wall, new(232, 212, 178));
            b.Fill(posts, Cinnabar.Thin(0.85f));
            bool isTop = i == storeys - 1;
            HipRoof(x, y - 7, half + 5, isTop ? 10 : 7, isTop ? 0.55f : 0.8f);
        }
    }

    /// <summary>
    /// Height sets only the spacing of the storeys and the spire; widths, doors and roofs keep
    /// fixed sizes. Five storeys of a sixth each leave the last sixth to the spire.
    /// </summary>
    public void Pagoda(float x, float foot, float height)
    {
        const int Storeys = 5;
        lamps.Cover(x - 9, foot - height, x + 9, foot);
        for (int i = 0; i < Storeys; i++)
        {
            float half = 9 - i * 1.2f, y = foot - i * height / 6;
            SKPathBuilder wall = new(), door = new();
            wall.Polygon(new(x - half, y), new(x + half, y), new(x + half, y - height / 6), new(x - half, y - height / 6));
            door.Polygon(new(x - 1.6f, y - 1), new(x + 1.6f, y - 1), new(x + 1.6f, y - 6), new(x - 1.6f, y - 6));
            b.Fill(wall, i % 2 == 0 ? new(222, 196, 156) : new(206, 150, 116));
            b.Fill(door, new SKColor(84, 50, 40));
            lamps.Add(x, y - 3.5f, 1.8f);
            // The ridge ends 1 above the next storey's foot, so the next wall, painted later,
            // overlaps it and no gap shows.
            HipRoof(x, y - height / 6 + 4, half + 4, 5, 0.6f);
        }
        var spire = new SKPathBuilder();
        spire.Stroke(x, foot - height * 0.84f, x, foot - height * 1.06f, 2, b.Dice, 0, 1, 0.3f);
        b.Fill(spire, Ink);
    }

    /// <summary>
    /// Eave is the height of the roof's lower edge, half its reach to either side, and ridge the
    /// share of half that the top line keeps: with half 25 and ridge 0.8 the top runs 20 to each
    /// side.
    /// </summary>
    public void HipRoof(float x, float eave, float half, float rise, float ridge)
    {
        SKPathBuilder roof = new(), lines = new();
        roof.MoveTo(x - half, eave - 2.5f);
        // The corners lie 2.5 above the eave. The control point 2 below it pulls the middle of the
        // curve down to only 0.25 above the eave, which gives the upturned look.
        roof.QuadTo(x, eave + 2, x + half, eave - 2.5f);
        roof.QuadTo(x + half * ridge * 1.05f, eave - rise * 0.45f, x + half * ridge, eave - rise);
        roof.LineTo(x - half * ridge, eave - rise);
        roof.QuadTo(x - half * ridge * 1.05f, eave - rise * 0.45f, x - half, eave - 2.5f);
        roof.Close();
        b.FillDown(roof, eave - rise, eave, (0, new(74, 80, 84)), (1, new(138, 144, 142)));
        lines.Stroke(x - half * ridge - 1, eave - rise, x + half * ridge + 1, eave - rise, 2.2f, b.Dice, 0, 1, 1);
        lines.Stroke(x - half - 1, eave - 3.5f, x, eave, 1.3f, b.Dice, -0.03f, 0.8f, 1);
        lines.Stroke(x, eave, x + half + 1, eave - 3.5f, 1.3f, b.Dice, -0.03f, 1, 0.8f);
        b.Fill(lines, Ink.Thin(0.9f));
    }
}
