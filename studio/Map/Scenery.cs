/*
 * Fills a list of things to paint, each with a place, size and seed, from the grid and the smooth
 * fields of Terrain. The constructor goes cell by cell through FillCell, then adds the cities with
 * Settle, removes what would hide them and sorts the rest for painting. Many of the methods
 * propose spots and drop those too near a road or bank. They share one dice, which is seeded anew
 * for each cell and city, so the order of draws matters within a cell but not between cells.
 */
using Canglan.Game.World;
using Canglan.Stage.Painting;

namespace Canglan.Studio.Map;

enum Thing { Waves, Slope, Grass, Dune, Farmland, Peak, Hill, Tree, Rock, Reeds, Mist, Boat, Birds, Bridge, Gate, Village, Town }

/// <summary>One thing to paint, standing at a place of the land. Towns and villages have a name.</summary>
readonly record struct Item(Thing Thing, float X, float Y, float Size, int Seed, string Name = "")
{
    /// <summary>Flat things lie under the roads.</summary>
    public bool IsFlat => Thing is Thing.Waves or Thing.Grass or Thing.Dune or Thing.Farmland or Thing.Slope;

    public bool IsSettlement => Thing is Thing.Town or Thing.Village;

    /// <summary>
    /// How far it may stick out from where it stands. If that is too little, the pieces of the land show seams.
    /// </summary>
    public float Reach => Thing switch
    {
        Thing.Farmland => 440,
        Thing.Peak or Thing.Hill => Size * 1.8f,
        Thing.Mist => Size * 2.2f,
        Thing.Slope or Thing.Dune => Size * 1.2f,
        Thing.Town or Thing.Village or Thing.Gate => 260,
        _ => 120,
    };
}

/// <summary>Decides once for the whole land what stands where. The pieces then only paint what touches them.</summary>
sealed class Scenery
{
    readonly Land land;
    readonly Terrain terrain;
    readonly List<Item> items = [];

    Dice dice = new(0);

    public Scenery(Land land, Terrain terrain)
    {
        (this.land, this.terrain) = (land, terrain);
        for (int y = 0; y < Land.Height; y++)
            for (int x = 0; x < Land.Width; x++)
            {
                dice = new((int)Noise.Hash(x, y, 501));
                FillCell(x, y);
            }
        foreach (var city in land.Cities) Settle(city.id, city.x, city.y, city.kind == "城镇", city.grand);
        // Runs after the cells are filled, since an item from a neighbouring cell can hide a town
        // too.
        items.RemoveAll(item => !item.IsFlat && land.Cities.Any(city => Hides(item, city)));
        // Flat things first, then standing ones by their foot, birds last. The sort is stable, so
        // things with the same Y keep the order in which they were added.
        Items = [.. items.OrderBy(item => item.IsFlat ? 0 : item.Thing == Thing.Birds ? 2 : 1).ThenBy(item => item.Y)];
    }

    /// <summary>From the back to the front.</summary>
    public IReadOnlyList<Item> Items { get; }

    /// <summary>
    /// The item's own seed is drawn from the dice too, so one more item shifts the later draws of
    /// its cell.
    /// </summary>
    void Add(Thing thing, float x, float y, float size = 1, string name = "") =>
        items.Add(new(thing, x, y, size, dice.Pick(1 << 24) + 1, name));

    /// Nothing grows inside a town, or before it so high that it would cover its gate.
    static bool Hides(Item item, WorldFile.CityEntry city)
    {
        if (item.IsSettlement || item.Thing is Thing.Bridge or Thing.Mist or Thing.Birds) return false;
        var centre = Land.Centre(city.x, city.y);
        // Half the width kept free. A tree of size 40 is dropped within 118 + 12 of a town's
        // middle.
        float room = city.kind == "城镇" ? 118 : 96, width = item.Thing == Thing.Tree ? item.Size * 0.3f : item.Size * 0.7f;
        // Measured from the foot of the settlement, which Settle puts 20 below the centre;
        // positive is in front. Bigger things are dropped from farther in front: a peak of size
        // 100 up to 162.
        float before = item.Y - centre.Y - 20;
        return MathF.Abs(item.X - centre.X) < room + width && before > -62 && before < 62 + item.Size;
    }

    void Settle(string name, int x, int y, bool isTown, bool isGrand)
    {
        dice = new((int)Noise.Hash(x, y, 502));
        var centre = Land.Centre(x, y);
        Add(Thing.Farmland, centre.X, centre.Y + 20, isGrand ? 104 : isTown ? 82 : 0);
        Add(isTown ? Thing.Town : Thing.Village, centre.X, centre.Y + 20, name: name);
    }

    void FillCell(int x, int y)
    {
        var centre = Land.Centre(x, y);
        char ground = land[x, y];
        if (ground is Land.Forest or Land.Open || ground == Land.Mountain && !land.IsNearCity(x, y, 1)) PlantForest(x, y);
        switch (ground)
        {
            case Land.Town or Land.Village: break;
            case Land.Bridge:
                // Size carries the direction: 1 if there is a way to the left or right, otherwise
                // 0.
                Add(Thing.Bridge, centre.X, centre.Y + 30, land.IsPassable(x - 1, y) || land.IsPassable(x + 1, y) ? 1 : 0);
                break;
            case Land.Gate: Add(Thing.Gate, centre.X, centre.Y + 30); break;
            case Land.Peak: RaisePeaks(x, y); break;
            case Land.Mountain: RaiseHills(x, y); break;
            case Land.Open: DressOpenLand(x, y); break;
            default: FillWater(x, y); break;
        }
    }

    void FillWater(int x, int y)
    {
        var centre = Land.Centre(x, y);
        bool isRiver = land[x, y] == Land.River;
        // The clearance of -200 turns off both tests in Scatter, as no distance to a road falls
        // below -196.
        Scatter(Thing.Waves, x, y, isRiver ? 7 : 5, 30, 75, -200);
        if (!isRiver && dice.Chance(0.065f) && terrain.Shore(centre.X, centre.Y) is < -40 and > -260)
            Add(Thing.Boat, centre.X, centre.Y);
        if (land[x, y] == Land.Sea) PlaceReefs(x, y);
        if (dice.Chance(0.01f)) Add(Thing.Birds, centre.X, centre.Y);
    }

    void PlaceReefs(int x, int y)
    {
        for (int i = 0; i < 2; i++)
        {
            var (px, py) = Spot(x, y, i, 2);
            // Between 14 and 48 pixels out from the bank; the slow noise gathers the reefs along
            // some stretches of coast.
            if (terrain.Shore(px, py) is > -48 and < -14 && Noise.Value(px / 300, py / 300, 93) > 0.5f)
                Add(Thing.Rock, px, py, dice.Range(9, 22));
        }
    }

    /// High in the heart of a range, low where open land lies behind, so that no way is hidden.
    void RaisePeaks(int x, int y)
    {
        // Counts up to four peak cells to the north, which is up in the picture. None gives a base
        // size of 86, four give 222.
        int behind = 0;
        while (behind < 4 && land[x, y + behind + 1] == Land.Peak) behind++;
        for (int i = 0; i < 2; i++)
        {
            if (i == 1 && dice.Chance(0.35f)) continue;
            var (px, py) = Spot(x, y, i, 2);
            // A peak rises up the picture, so the road is also sought 60 and 110 above its foot.
            // With room 50 its size is at most 90; at 26 or less it is left out.
            float room = Math.Min(terrain.Road(px, py), Math.Min(terrain.Road(px, py - 60), terrain.Road(px, py - 110) + 20));
            float size = (86 + 34 * behind) * dice.Range(0.6f, 1.15f);
            if (room > 26) Add(Thing.Peak, px, py + 14, Math.Min(size, room * 1.8f));
        }
        if (dice.Chance(0.75f)) DrapeMist(x, y);
    }

    void RaiseHills(int x, int y)
    {
        int wanted = 1 + dice.Pick(2);
        // Eight tries for the wanted hills, in the two halves of the cell in turn; a rejected spot
        // does not use up wanted.
        for (int i = 0; i < 8 && wanted > 0; i++)
        {
            var (px, py) = Spot(x, y, i % 2, 2);
            var here = terrain.At(px, py);
            float toWater = Math.Min(terrain.Shore(px, py - 40),
                Math.Min(terrain.Shore(px - 50, py), terrain.Shore(px + 50, py)));
            if (terrain.Road(px, py - 12) < 26 || toWater < 14) continue;
            Add(Thing.Hill, px, py + 8, (48 + 66 * (here.Hill + here.Peak)) * dice.Range(0.7f, 1.25f));
            wanted--;
            // Placed at least 1 below the hill's foot, so that it is painted in front.
            if (dice.Chance(0.45f)) Add(Thing.Tree, px + dice.Around(40), py + dice.Range(9, 16), dice.Range(22, 34));
        }
        if (dice.Chance(0.35f)) DrapeMist(x, y);
    }

    /// Trees stand where the melted land is wooded: the edge of a wood ignores that of a cell.
    void PlantForest(int x, int y)
    {
        const int Trees = 12;
        for (int i = 0; i < Trees; i++)
        {
            var (px, py) = Spot(x, y, i, Trees);
            float density = terrain.At(px, py).Forest, size = dice.Range(30, 58) * (0.65f + 0.55f * density);
            // The limit varies by chance between 0.4 and 0.56, which frays the edge of the wood.
            if (density < 0.4f + dice.Next() * 0.16f || terrain.Road(px, py) < 17 || terrain.Shore(px, py) < 10) continue;
            Add(Thing.Tree, px, py, size);
        }
        if (land[x, y] == Land.Forest && dice.Chance(0.5f)) DrapeMist(x, y);
    }

    /// A bar of mist across a river would look like ice.
    void DrapeMist(int x, int y)
    {
        float px = (x + dice.Next()) * Land.Cell, py = (Land.Height - y) * Land.Cell + dice.Around(25),
            size = dice.Range(70, 150);
        if (Math.Min(terrain.Shore(px - size, py), terrain.Shore(px + size, py)) > 30) Add(Thing.Mist, px, py, size);
    }

    /// Most of the land is left bare.
    void DressOpenLand(int x, int y)
    {
        var centre = Land.Centre(x, y);
        bool desert = land.IsDesert(x, y);
        if (desert && dice.Chance(0.6f)) Scatter(Thing.Dune, x, y, 1, 60, 150, 4);
        else if (!desert && !land.IsNearCity(x, y, 2) && dice.Chance(0.22f))
            LaySlope(centre.X + dice.Around(40), centre.Y + dice.Around(40));
        // Dunes and slopes come before this, as they are flat and hide nothing; slopes keep their
        // own smaller distance.
        if (land.IsNearCity(x, y, 3)) return;

        bool isGrassy = Noise.Fractal(centre.X / 260, centre.Y / 260, 91, 3) > 0.56f
            && terrain.At(centre.X, centre.Y).Snow < 0.5f;
        if (isGrassy) Scatter(Thing.Grass, x, y, desert ? 1 : 5, 5, 12, 6);
        if (dice.Chance(0.004f)) Add(Thing.Birds, centre.X, centre.Y);
        if (dice.Chance(0.09f)) PlantGrove(centre.X + dice.Around(20), centre.Y + dice.Around(20));
        if (dice.Chance(0.05f)) Scatter(Thing.Rock, x, y, 1, 13, 26, 22);
        if (!desert && terrain.Shore(centre.X, centre.Y) < 70 && dice.Chance(0.5f)) Scatter(Thing.Reeds, x, y, 3, 14, 24, 4);
    }

    void LaySlope(float x, float y)
    {
        float length = dice.Range(70, 170);
        if (Math.Min(terrain.Shore(x, y), Math.Min(terrain.Shore(x - length, y), terrain.Shore(x + length, y))) > 20)
            Add(Thing.Slope, x, y, length);
    }

    void PlantGrove(float x, float y)
    {
        for (int i = 2 + dice.Pick(5); i > 0; i--)
        {
            float px = x + dice.Around(34), py = y + dice.Around(16);
            if (terrain.Road(px, py) > 18 && terrain.Shore(px, py) > 12) Add(Thing.Tree, px, py, dice.Range(26, 48));
        }
    }

    /// Spreads things over a cell and a little beyond it, off the roads. A clearance below zero allows them in the water.
    void Scatter(Thing thing, int x, int y, int count, float small, float large, float clearance)
    {
        for (int i = 0; i < count; i++)
        {
            var (px, py) = Spot(x, y, i, count);
            float size = dice.Range(small, large);
            // A clearance of 22 means at least 26 from a road, and 10 from the bank.
            if (terrain.Road(px, py) < clearance + 4 || clearance >= 0 && terrain.Shore(px, py) < 10) continue;
            Add(thing, px, py, size);
        }
    }

    (float X, float Y) Spot(int x, int y, int index, int count)
    {
        // The fewest columns whose square holds count, then rows rounded up: 12 gives 4 by 3, 5
        // gives 3 by 2.
        int columns = (int)MathF.Ceiling(MathF.Sqrt(count)), rows = (count + columns - 1) / columns;
        // The shift of 0.62 is more than half a slot, so places run a little over the border and
        // the grid shows less.
        float across = (index % columns + 0.5f + dice.Around(0.62f)) / columns;
        float down = (index / columns + 0.5f + dice.Around(0.62f)) / rows;
        // Rows of the land count from the south, pixels from the north, hence the turn.
        return ((x + across) * Land.Cell, (Land.Height - 1 - y + down) * Land.Cell);
    }
}
