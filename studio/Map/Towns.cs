/*
 * Paints a whole walled town from its name. Paint looks up a TownPlan and works from far to near:
 * ground, back and side walls, house rows, front wall, towers, gate, trees, and last the plan's
 * Around mark. Later paint covers earlier, so this order does the overlapping. Plans are static
 * and hold delegates that take the marks as an argument, because the marks are made afresh in each
 * Paint. Walls, court and rows share one trapezoid, whose back is 0.86 as wide as its front;
 * change that number in all of them.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Map;

/// <summary>What makes one town different from the next.</summary>
record TownPlan(float HalfWidth, float Back, float Front, SKColor Stone, Roof Roof)
{
    /// <summary>What stands in its middle, in a place of twice this size that is kept free of houses.</summary>
    public SKSize Heart { get; init; } = new(27, 8);
    /// <summary>
    /// Called once by BuildRows, after the rows behind it and before the rows that should overlap
    /// it.
    /// </summary>
    public Action<TownMarks, float, float> Middle { get; init; } = (marks, x, y) => marks.Hall(x, y);

    /// <summary>What lies before its walls or rises above them.</summary>
    public Action<TownMarks, float, float>? Around { get; init; }

    /// <summary>The storeys of the hall on its gate.</summary>
    public int GateHalls { get; init; } = 1;

    /// <summary>How many watchtowers the front wall has.</summary>
    public int Towers { get; init; } = 2;
    public bool IsDark { get; init; }
    public bool HasPagoda { get; init; }
}

/// <summary>Walled towns: each has its own stone, roofs and one idea that gave it its name.</summary>
sealed class Towns(Brush b, Lamps lamps)
{
    static readonly Dictionary<string, TownPlan> Plans = new()
    {
        ["city_yangxi"] = new(104, 60, 54, Masonry.Grey, Roof.Tiles)
        {
            GateHalls = 2, HasPagoda = true, Around = (marks, x, y) => marks.TeaStall(x, y),
        },
        ["city_jinghu"] = new(88, 56, 46, Masonry.White, Roof.Tiles)
        {
            Heart = new(44, 24), Middle = (marks, x, y) => marks.Mirror(x, y),
        },
        ["city_bailu"] = new(84, 46, 44, Masonry.White, Roof.Tiles)
        {
            HasPagoda = true, Around = (marks, x, y) => marks.Egrets(x, y),
        },
        ["city_wangchao"] = new(82, 46, 44, Masonry.Grey, Roof.Tiles)
        {
            Heart = new(38, 22), Middle = (marks, x, y) => marks.Terrace(x, y),
        },
        ["city_handeng"] = new(78, 44, 42, Masonry.Frozen, Roof.SnowyTiles)
        {
            IsDark = true, Heart = new(20, 12), Middle = (marks, x, y) => marks.OneLamp(x, y),
        },
        ["city_yunque"] = new(76, 62, 30, Masonry.White, Roof.Tiles) { Around = (marks, x, y) => marks.StepsIntoClouds(x, y) },
        ["city_songtao"] = new(84, 46, 44, Masonry.Grey, Roof.Tiles) { Around = (marks, x, y) => marks.BentPines(x, y) },
        ["city_luoyan"] = new(122, 38, 40, Masonry.Grey, Roof.Tiles) { Towers = 7, Around = (marks, x, y) => marks.Geese(x, y) },
        ["city_chisha"] = new(90, 48, 44, Masonry.Red, Roof.Clay)
        {
            GateHalls = 0, Around = (marks, x, y) => marks.WaterJars(x, y),
        },
    };

    /// A new town has nothing to be known for yet.
    static readonly TownPlan Plain = new(84, 46, 44, Masonry.Grey, Roof.Tiles);

    readonly Houses houses = new(b, lamps);

    public void Paint(string name, float x, float y)
    {
        // An unknown name gets the Plain plan; a null name throws.
        var plan = Plans.GetValueOrDefault(name, Plain);
        var stones = new Masonry(houses, plan.Stone);
        var marks = new TownMarks(houses, plan);
        // Walls are 17 high only for half-widths over 100, here 104 and 122.
        float half = plan.HalfWidth, narrow = half * 0.86f, back = y - plan.Back, front = y + plan.Front,
            wall = half > 100 ? 17 : 15;
        LayCourt(plan, x, y);
        stones.Wall(x - narrow, x + narrow, back, wall * 0.8f);
        stones.SideWall(x - narrow, back - wall * 0.8f, x - half, front - wall);
        stones.SideWall(x + narrow, back - wall * 0.8f, x + half, front - wall);
        BuildRows(plan, marks, x, y);
        stones.Wall(x - half, x + half, front, wall);
        // Spreads the towers from end to end: of seven, i = 0 gives -1, i = 3 gives 0 and i = 6
        // gives 1 times half. This takes two or more towers, or none. An odd count puts one at x,
        // before the gate is painted there.
        for (int i = 0; i < plan.Towers; i++) stones.Watchtower(x + half * (2f * i / (plan.Towers - 1) - 1), front);
        stones.Gate(x, front, wall, plan.GateHalls);
        // Comes after the rows and the gate, so that the lamps they add are there to be covered.
        if (plan.IsDark) lamps.Cover(x - half - 20, front - 60, x + half + 20, front + 10);
        if (plan.Roof == Roof.Tiles) PlantAround(x, half, front);
        plan.Around?.Invoke(marks, x, y);
    }

    void LayCourt(TownPlan plan, float x, float y)
    {
        var earth = Mix(new(0xEA, 0xDA, 0xBA), plan.Stone, 0.25f);
        float half = plan.HalfWidth, narrow = half * 0.86f;
        b.Glow(x, y + 10, half * 1.6f, half, earth.Thin(0.9f));
        var court = new SKPathBuilder();
        court.Polygon(new(x - narrow, y - plan.Back), new(x + narrow, y - plan.Back), new(x + half, y + plan.Front),
            new(x - half, y + plan.Front));
        b.Fill(court, Mix(earth, Ochre, 0.08f));
    }

    void BuildRows(TownPlan plan, TownMarks marks, float x, float y)
    {
        // A row takes 22 units of depth, rounded down: 60 + 54 gives 5 rows, 38 + 40 gives 3.
        float depth = plan.Back + plan.Front, middle = y - 6;
        int rows = (int)(depth / 22);
        bool isHeartBuilt = false;
        for (int row = 0; row < rows; row++)
        {
            // With five rows t runs from 0.20 to 0.92, which keeps the first row off the back wall
            // and the last one off the front wall.
            float t = (row + 1.1f) / (rows + 0.55f), foot = y - plan.Back + depth * t;
            // The heart is painted just before the first row whose foot passes this limit, so
            // nearer houses cover it. In the plain town the feet lie at about -24, -4.5, 15 and 35
            // from y and the limit is -4, so it comes before the third row.
            if (!isHeartBuilt && foot > middle + plan.Heart.Height - 6) isHeartBuilt = BuildHeart();
            bool isHeart = MathF.Abs(foot - 5 - middle) < plan.Heart.Height + 6;
            // Half the width of the street: the heart's own beside the heart, 20 in the last row
            // behind the gate, otherwise a narrow alley.
            float street = isHeart ? plan.Heart.Width : row == rows - 1 ? 20 : b.Dice.Range(2, 7);
            float reach = plan.HalfWidth * (0.86f + 0.14f * t) - 8;
            BuildRow(plan, x, foot, street, reach);
            // Stands in front of its own row, but the last row is still to come and can cover its
            // foot.
            if (plan.HasPagoda && row == rows - 2) houses.Pagoda(x + plan.HalfWidth * 0.62f, foot + 7, 74);
        }
        // Builds the heart after all when no row has passed the limit.
        if (!isHeartBuilt) BuildHeart();

        bool BuildHeart()
        {
            plan.Middle(marks, x, middle);
            return true;
        }
    }

    /// Houses from the middle street out to the wall, on both sides.
    void BuildRow(TownPlan plan, float x, float foot, float street, float reach)
    {
        var trees = new Trees(b, 0.25f);
        foreach (int side in (int[])[-1, 1])
            for (float from = street; from < reach - 20;)
            {
                // The last house is cut to the space left: with 26 left it is at most 20 wide. On
                // the left side the width is subtracted too, so that the house's inner edge still
                // lies at from.
                float width = Math.Min(b.Dice.Range(22, 32), (reach - from) / 1.3f),
                    left = side > 0 ? x + from : x - from - width;
                float wall = b.Dice.Range(8.5f, 11), ground = foot + b.Dice.Around(3);
                // Clay is tested first, so a clay town never rolls for a tree among its houses.
                if (plan.Roof == Roof.Clay)
                    houses.ClayBox(left, ground, width * 0.9f, wall * 1.15f, Mix(plan.Stone, Paper, b.Dice.Range(0.25f, 0.6f)));
                else if (b.Dice.Chance(0.14f)) trees.Broadleaf(x + side * (from + width / 2), foot + 2, b.Dice.Range(24, 34));
                else houses.House(left, ground, width, wall, plan.Roof, side < 0);
                from += width * 1.2f + b.Dice.Range(1, 6);
            }
    }

    /// Trees outside tie the town to the land.
    void PlantAround(float x, float half, float front)
    {
        var trees = new Trees(b);
        // Even numbers go left, so four trees stand there and three on the right, 4 to 24 beyond
        // the ends of the wall.
        for (int i = 0; i < 7; i++)
            trees.Broadleaf(x + (i % 2 == 0 ? -1 : 1) * (half + b.Dice.Range(4, 24)), front + b.Dice.Range(-46, 10),
                b.Dice.Range(28, 44));
    }
}
