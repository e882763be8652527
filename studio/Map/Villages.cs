/*
 * Paints one village on the land map from a table of plans. Paint looks up the plan by name and
 * works from back to front: ground, trees, houses, mark, fence, so that later things cover earlier
 * ones. Plots finds the places of the houses and keeps room for the mark, which is painted after
 * them. One Brush serves throughout, and its dice are drawn in the order of the code, so an added
 * or moved draw changes what follows.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Map;

/// <summary>What makes one village different from the next.</summary>
record VillagePlan(Roof Roof, Action<VillageMarks, float, float> Mark)
{
    /// <summary>The crowns of its trees; none means whatever grows there.</summary>
    public SKColor? Leaves { get; init; }
    public int Trees { get; init; } = 3;
    /// <summary>
    /// An upper bound: Plots settles for fewer when its tries run out.
    /// </summary>
    public int Houses { get; init; } = 6;

    /// <summary>Half the place that is kept free for its mark, in front of the houses.</summary>
    public SKSize Room { get; init; } = new(26, 14);
    public bool HasFence { get; init; } = true;
}

/// <summary>Villages: a handful of houses, some trees, and the one thing that gave each its name.</summary>
sealed class Villages(Brush b, Lamps lamps)
{
    static readonly Dictionary<string, VillagePlan> Plans = new()
    {
        ["village_yudeng"] = new(Roof.Thatch, (marks, x, y) => marks.MooredLamps(x, y)) { HasFence = false },
        ["village_taowu"] = new(Roof.Thatch, (marks, x, y) => marks.Landing(x, y))
        {
            Leaves = Trees.Blossom, Trees = 11, HasFence = false,
        },
        ["village_shiquan"] = new(Roof.Thatch, (marks, x, y) => marks.Spring(x, y)),
        ["village_cailing"] = new(Roof.Thatch, (marks, x, y) => marks.WaterChestnuts(x, y))
        {
            Room = new(46, 20), HasFence = false,
        },
        ["village_qingluo"] = new(Roof.Vines, (marks, x, y) => marks.Vines(x, y)) { Houses = 7 },
        ["village_luhua"] = new(Roof.Thatch, (marks, x, y) => marks.TallReeds(x, y)) { Houses = 5, HasFence = false },
        ["village_tingchao"] = new(Roof.Tiles, (marks, x, y) => marks.OpenPavilion(x, y)) { HasFence = false },
        ["village_xuelu"] = new(Roof.SnowyThatch, (marks, x, y) => marks.Kettle(x, y)),
        ["village_shuangye"] = new(Roof.SnowyThatch, (marks, x, y) => marks.FallenLeaves(x, y))
        {
            Leaves = Trees.Maple, Trees = 10,
        },
        ["village_songyan"] = new(Roof.Thatch, (marks, x, y) => marks.Kilns(x, y)) { Room = new(42, 18) },
        ["village_mudi"] = new(Roof.Thatch, (marks, x, y) => marks.OxAndFlute(x, y)),
        ["village_duanqiao"] = new(Roof.Tiles, (marks, x, y) => marks.StoneBridge(x, y)) { Room = new(46, 18), HasFence = false },
        ["village_tuoling"] = new(Roof.Clay, (marks, x, y) => marks.CamelsAtTheWell(x, y))
        {
            Leaves = Trees.Poplar, HasFence = false, Room = new(44, 16),
        },
        ["village_yueya"] = new(Roof.Clay, (marks, x, y) => marks.CrescentPool(x, y))
        {
            Leaves = Trees.Poplar, Trees = 6, HasFence = false, Room = new(46, 20),
        },
    };

    /// A new village has nothing to be named after yet.
    static readonly VillagePlan Plain = new(Roof.Thatch, (_, _, _) => { });

    readonly Houses houses = new(b, lamps);
    readonly Trees trees = new(b);

    public void Paint(string name, float x, float y)
    {
        // An unknown name gets Plain: six thatched houses, three trees and a fence, but no mark.
        var plan = Plans.GetValueOrDefault(name, Plain);
        var marks = new VillageMarks(houses);
        // The roof also decides the climate: SnowyThatch brings pale ground, Clay brings sand and
        // box houses, and the other roofs share the ordinary ground.
        bool isSnowy = plan.Roof == Roof.SnowyThatch, isDesert = plan.Roof == Roof.Clay;
        SKColor ground = isSnowy ? new(0xF4, 0xF1, 0xE8) : isDesert ? new(0xE8, 0xCC, 0x9C) : new(0xEC, 0xDA, 0xB6);
        b.Glow(x, y + 6, 100, 58, ground.Thin(0.95f));
        for (int i = 0; i < plan.Trees; i++)
            Plant(plan, isSnowy, x + (i % 2 == 0 ? -1 : 1) * b.Dice.Range(20, 74), y - b.Dice.Range(16, 42));
        foreach (var plot in Plots(plan))
        {
            float width = b.Dice.Range(27, 34), wall = b.Dice.Range(10, 12.5f);
            if (isDesert) houses.ClayBox(x + plot.X - 15, y + plot.Y, width * 0.85f, wall * 1.1f, new(222, 176, 128));
            else houses.House(x + plot.X - 15, y + plot.Y, width, wall, plan.Roof, b.Dice.Chance(0.4f));
        }
        plan.Mark(marks, x, y + 32);
        if (plan.HasFence) Fence(x, y);
    }

    /// <summary>
    /// A snowy village grows pines only if its plan names no leaves; one with maple keeps its
    /// broadleaf trees.
    /// </summary>
    void Plant(VillagePlan plan, bool isSnowy, float x, float foot)
    {
        float height = b.Dice.Range(38, 54);
        if (plan.Leaves == null && isSnowy) trees.Pine(x, foot, height, isSnowy: true);
        else trees.Broadleaf(x, foot, height, plan.Leaves);
    }

    /// Scattered, but never one on another or on the village's mark.
    IEnumerable<SKPoint> Plots(VillagePlan plan)
    {
        var plots = new List<SKPoint>();
        // Places are drawn at random and dropped when they do not fit. The limit of 300 ends the
        // search where the ground is too crowded.
        for (int tries = 0; tries < 300 && plots.Count < plan.Houses; tries++)
        {
            var plot = new SKPoint(b.Dice.Around(66), b.Dice.Range(-28, 36));
            // The free place is centred 4 to the left and reaches down to the lowest plots. With
            // the usual Room of 26 by 14, a plot must be more than 44 from that middle or have a Y
            // below 12; with 46 by 20 the limits are 64 and 6.
            bool isFree = MathF.Abs(plot.X + 4) > plan.Room.Width + 18 || plot.Y < 32 - plan.Room.Height - 6;
            // Two plots clash only if they are close both ways: 30 across and 25 down is allowed,
            // 30 and 20 is not.
            if (isFree && plots.All(other => MathF.Abs(other.X - plot.X) > 37 || MathF.Abs(other.Y - plot.Y) > 22))
                plots.Add(plot);
        }
        return plots.OrderBy(plot => plot.Y);
    }

    void Fence(float x, float y)
    {
        var fence = new SKPathBuilder();
        int gate = 4 + b.Dice.Pick(9);
        for (int i = 0; i < 19; i++)
        {
            if (i == gate || i == gate + 1) continue;
            // The posts stand on a bow from x - 70 to about x + 70: the middle one, i = 9, has its
            // foot at y + 60, the outer ones 81 * 0.16, about 13, higher.
            float post = x - 70 + i * 7.8f, foot = y + 60 - MathF.Pow(i - 9, 2) * 0.16f;
            fence.Stroke(post, foot, post + b.Dice.Around(1), foot - 8, 1.2f, b.Dice, 0, 1, 0.8f);
            // Each post brings its own piece of rail, about 8 long on a step of 7.8, so neighbours
            // just meet and the gate stays open.
            fence.Stroke(post - 4, foot - 4, post + 4, foot - 4 + b.Dice.Around(0.8f), 0.8f, b.Dice, 0, 1, 1);
        }
        b.Fill(fence, new SKColor(96, 74, 50).Thin(0.8f));
    }
}
