/*
 * Composes pictures of the land from ground, scenery and roads, all read from one Terrain. Paint
 * makes a part at full size, PaintOverview the whole at a reduced scale, and PaintSketch hands
 * over to InkSketch. Both painted views lay the ground into the bitmap first, draw items on a
 * canvas over it, fade the world's edge, let night fall if asked, and add the paper grain last.
 * Randomness is seeded from the items and road positions rather than from the picture, so that a
 * thing cut by a border looks the same on both sides.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Map;

/// <summary>Paints any part of the land, by day or by night. Neighbouring parts fit without a seam, in any order.</summary>
sealed class LandPainter
{
    static readonly SKColor Ripple = new(0x2C, 0x4A, 0x52), Moonlight = new(0xC4, 0xD6, 0xE6);

    readonly Terrain terrain;
    readonly Ground ground;
    readonly Scenery scenery;

    public LandPainter(Land land)
    {
        // Ground and scenery are built on this same terrain, so it has to come first.
        terrain = new(land);
        ground = new(terrain);
        scenery = new(land, terrain);
    }

    public SKBitmap Paint(SKRectI part, bool isNight)
    {
        var picture = new SKBitmap(new SKImageInfo(part.Width, part.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        ground.Paint(picture, part.Left, part.Top);
        using var canvas = new SKCanvas(picture);
        // Items keep their land coordinates; this shift brings them into the picture. Lamps reads
        // the matrix at every call, so its places come out in picture pixels, as Night.Fall needs
        // them.
        canvas.Translate(-part.Left, -part.Top);
        var lamps = new Lamps(canvas);
        // Items standing outside the part still count if they reach into it. An item that paints
        // further than its Reach would be cut off at the border of the neighbouring part. The list
        // is kept because it is gone through several times.
        var near = scenery.Items.Where(item => SKRect.Inflate(part, item.Reach, item.Reach).Contains(item.X, item.Y)).ToList();
        foreach (var item in near.Where(item => item.IsFlat)) Paint(canvas, item, lamps);
        // Roads lie over flat things such as waves or fields, but under whatever stands upright.
        PaintRoads(canvas, part);
        foreach (var item in near.Where(item => !item.IsFlat)) Paint(canvas, item, lamps);
        WorldEdge.Fade(picture, part.Left, part.Top);
        if (isNight)
        {
            Night.Fall(picture, lamps);
            // Painted after nightfall, or the moonlight would be darkened with the rest. Waves
            // near the world's edge are left out because the fade has already been laid there.
            foreach (var item in near.Where(item => item.Thing == Thing.Waves && !WorldEdge.IsNear(item.X, item.Y)))
                Glitter(canvas, item);
        }
        PaperGrain.Apply(picture, part.Left, part.Top, isNight ? 0.6f : 1);
        return picture;
    }

    /// <summary>
    /// The whole land, small. Its trees and houses would be dust, so there are fewer and each is painted larger.
    /// </summary>
    public SKBitmap PaintOverview(int width, bool isNight)
    {
        // Scale is the number of land pixels to one picture pixel. A scale of 5 enlarges each item
        // 2.2 times.
        float scale = Land.Width * Land.Cell / (float)width, enlarge = 1 + scale * 0.24f;
        int height = width * Land.Height / Land.Width;
        var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        ground.Paint(picture, 0, 0, scale);
        using var canvas = new SKCanvas(picture);
        canvas.Scale(1 / scale);
        var lamps = new Lamps(canvas);
        // False sorts before true, so settlements come last; the sort is stable and the others
        // keep the order of the scenery.
        foreach (var item in scenery.Items.Where(IsSeenFromAfar).OrderBy(item => item.IsSettlement)) // nothing may hide a town
        {
            // The share that stays falls with the area each item now takes: enlarged 2.2 times,
            // 1.7 / 4.84 or about 35 in 100 remain. The choice hangs on the item's seed alone, so
            // day and night keep the same ones, and what survives in a small overview also
            // survives in a larger one.
            if (!item.IsSettlement && new Dice(item.Seed + 7).Next() > 1.7f / (enlarge * enlarge)) continue;
            canvas.Save();
            // Enlarges the item about its own position, so that it grows without moving.
            canvas.Translate(item.X, item.Y);
            canvas.Scale(enlarge * (item.Thing == Thing.Tree ? 1.2f : 1));
            canvas.Translate(-item.X, -item.Y);
            Paint(canvas, item, lamps);
            canvas.Restore();
        }
        WorldEdge.Fade(picture, 0, 0, scale);
        if (isNight) Night.Fall(picture, lamps, spread: 0.5f);
        PaperGrain.Apply(picture, strength: 0.6f);
        return picture;

        static bool IsSeenFromAfar(Item item) =>
            item.IsSettlement || item.Thing is Thing.Peak or Thing.Hill or Thing.Tree or Thing.Mist or Thing.Dune or Thing.Waves
                or Thing.Boat;
    }

    public SKBitmap PaintSketch(float scale) => new InkSketch(terrain, scenery).Paint(scale);

    /// <summary>
    /// Each item gets a fresh brush from its seed, so its strokes do not depend on what was painted
    /// before it. A Thing without a case here is passed over silently.
    /// </summary>
    void Paint(SKCanvas canvas, Item item, Lamps lamps)
    {
        var brush = new Brush(canvas, item.Seed);
        var (x, y, size) = (item.X, item.Y, item.Size);
        switch (item.Thing)
        {
            case Thing.Waves: new Details(brush, terrain).Waves(x, y, size, Ripple.Thin(0.46f)); break;
            case Thing.Slope: new Details(brush, terrain).Slope(x, y, size); break;
            case Thing.Grass: new Details(brush, terrain).Grass(x, y, size); break;
            case Thing.Dune: new Details(brush, terrain).Dune(x, y, size); break;
            case Thing.Farmland: new Farmland(brush, terrain).Paint(x, y, size); break;
            case Thing.Peak: Mountains.Peak(brush, x, y, size, SnowAt(x, y), DesertAt(x, y)); break;
            case Thing.Hill: Mountains.Hill(brush, x, y, size, SnowAt(x, y), DesertAt(x, y)); break;
            case Thing.Rock: Mountains.Rock(brush, x, y, size, DesertAt(x, y)); break;
            case Thing.Tree: PaintTree(brush, x, y, size); break;
            case Thing.Reeds: Details.Reeds(brush, x, y, size); break;
            case Thing.Mist: new Details(brush, terrain).Mist(x, y, size); break;
            case Thing.Boat: Details.Boat(brush, x, y); break;
            case Thing.Birds: new Details(brush, terrain).Birds(x, y); break;
            // For a bridge, size only chooses the kind: above zero it is arched, otherwise planks.
            // This case must stay before the plain one.
            case Thing.Bridge when size > 0: new Masonry(new(brush, lamps), Masonry.Grey).ArchedBridge(x, y - 30); break;
            case Thing.Bridge: new Masonry(new(brush, lamps), Masonry.Grey).PlankBridge(x, y - 30); break;
            case Thing.Gate: new Masonry(new(brush, lamps), Masonry.Red).Pass(x, y); break;
            case Thing.Village: new Villages(brush, lamps).Paint(item.Name, x, y); break;
            case Thing.Town: new Towns(brush, lamps).Paint(item.Name, x, y); break;
        }
    }

    /// The moon on the water: the day's ripples once more, a little lower and pale.
    void Glitter(SKCanvas canvas, Item item)
    {
        // The same seed repeats the strokes of the day.
        var brush = new Brush(canvas, item.Seed);
        new Details(brush, terrain).Waves(item.X, item.Y + 3, item.Size, Moonlight.Thin(0.34f));
        // Shore is negative on the water. The broad glow is laid only well away from the bank: a
        // size of 20 needs a shore below -12.
        if (terrain.Shore(item.X, item.Y) < -item.Size * 0.6f)
            brush.Glow(item.X, item.Y, item.Size * 1.4f, item.Size * 0.24f, Moonlight.Thin(0.17f), SKBlendMode.Screen);
    }

    /// <summary>
    /// Stretches the middle of the range: terrain snow up to 0.25 counts as none, 0.5 as half and
    /// 0.75 or more as full. DesertAt does the same.
    /// </summary>
    float SnowAt(float x, float y) => Math.Clamp(terrain.At(x, y).Snow * 2 - 0.5f, 0, 1);
    float DesertAt(float x, float y) => Math.Clamp(terrain.At(x, y).Desert * 2 - 0.5f, 0, 1);

    /// Woods change their kind slowly over the land, so that a forest has a character.
    void PaintTree(Brush brush, float x, float y, float size)
    {
        var dice = brush.Dice;
        // The noise changes over hundreds of pixels, so neighbours mostly agree; the dice blur the
        // border between two kinds.
        float kind = Noise.Fractal(x / 900, y / 900, 71, 3) + dice.Around(0.13f);
        float veil = Math.Clamp((Noise.Fractal(x / 150, y / 70, 72, 2) - 0.4f) * 3 + dice.Around(0.25f), 0, 1);
        var trees = new Trees(brush, veil);
        // Snow and desert are chances, not limits: at 0.5 about half the trees are snowy, and so
        // the woods change over gradually.
        if (SnowAt(x, y) > dice.Next())
        {
            if (kind > 0.56f) trees.Bare(x, y, size);
            else trees.Pine(x, y, size * 1.15f, isSnowy: true);
        }
        else if (DesertAt(x, y) > dice.Next()) trees.Broadleaf(x, y, size * 0.9f, Trees.Poplar);
        else if (kind > 0.53f) trees.Pine(x, y, size * 1.2f);
        else if (kind < 0.35f) trees.Bamboo(x, y, size);
        else if (terrain.At(x, y).Forest < 0.1f && dice.Chance(0.3f)) trees.Broadleaf(x, y, size, Trees.Blossom);
        else trees.Broadleaf(x, y, size);
    }

    /// <summary>
    /// Sorts short stretches of road by the ground beneath them and fills each kind in one go,
    /// rather than giving every overlapping stretch its own translucent coat.
    /// </summary>
    void PaintRoads(SKCanvas canvas, SKRect area)
    {
        SKPathBuilder earth = new(), snow = new(), sand = new(), edges = new();
        // Only a stretch's first point is tested, so the margin catches those that begin outside
        // and run in.
        area.Inflate(60, 60);
        var done = new HashSet<SKPointI>(); // roads share stretches: each is painted once
        foreach (var road in terrain.Roads)
            for (int i = 0; i + 4 < road.Length; i += 3)
            {
                if (!area.Contains(road[i]) || !done.Add(new((int)road[i].X / 12, (int)road[i].Y / 12))) continue;
                // Seeded from the place, so that the neighbouring part draws the same stretch
                // alike.
                var dice = new Dice((int)Noise.Hash((int)road[i].X, (int)road[i].Y, 81));
                var (x, y) = (road[i].X, road[i].Y);
                var bed = SnowAt(x, y) > 0.5f ? snow : DesertAt(x, y) > 0.5f ? sand : earth;
                bed.Stroke(road.AsSpan(i, 5), dice.Range(10, 14), dice, 0.9f, 0.8f);
                // The beds are 10 to 14 wide, so 5.5 to either side falls close to their rims.
                // Leaving out some pieces breaks the edge line up.
                foreach (float aside in (float[])[5.5f, -5.5f])
                {
                    var side = Curves.Side(road, i + 1);
                    var edge = new SKPoint(side.X * aside, side.Y * aside);
                    if (dice.Chance(0.62f)) edges.Stroke([road[i] + edge, road[i + 1] + edge, road[i + 3] + edge], 1.5f, dice);
                }
            }
        var brush = new Brush(canvas, 1);
        brush.Fill(earth, new SKColor(240, 226, 194).Thin(0.82f), 1.2f);
        brush.Fill(sand, new SKColor(238, 212, 166).Thin(0.82f), 1.2f);
        brush.Fill(snow, new SKColor(226, 221, 207).Thin(0.82f), 1.2f);
        brush.Fill(edges, new SKColor(122, 92, 58).Thin(0.6f));
    }
}
