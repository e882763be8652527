/*
 * Draws the stone works of the map. Each method gathers shapes in path builders and then fills
 * them through the brush, the body before the ink lines, since a later fill lies over an earlier
 * one. Heights are subtracted from the foot because y grows downwards. Gate and Pass are put
 * together from other methods here and from the halls of Houses. Brush, dice and lamps are shared
 * with Houses, so a change in the order of calls can alter the picture.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Map;

/// <summary>Town walls, gates, watchtowers and bridges, in one kind of stone.</summary>
sealed class Masonry(Houses houses, SKColor stone)
{
    public static readonly SKColor Grey = new(188, 180, 162), White = new(232, 228, 214), Frozen = new(186, 194, 200),
        Red = new(198, 122, 84);

    readonly Brush b = houses.Brush;

    public void Wall(float left, float right, float foot, float height)
    {
        SKPathBuilder face = new(), lines = new(), bricks = new();
        float top = foot - height;
        houses.Lamps.Cover(left, top - 4, right, foot);
        face.Polygon(new(left, foot), new(right, foot), new(right, top), new(left, top));
        // One tooth for each 7 of width: 104 gives 14, the 44 of a gate top gives 6. A wall
        // narrower than 7 gets none, and the loop that divides by this number is then skipped.
        int teeth = (int)((right - left) / 7);
        for (int i = 0; i < teeth; i++)
        {
            float from = left + (right - left) * (i + 0.2f) / teeth, to = left + (right - left) * (i + 0.75f) / teeth;
            face.Polygon(new(from, top), new(to, top), new(to, top - 3.5f), new(from, top - 3.5f));
            lines.Stroke(from, top - 3.5f, to, top - 3.5f, 1.1f, b.Dice, 0, 1, 1);
            float course = foot - height * b.Dice.Range(0.15f, 0.8f);
            if (b.Dice.Chance(0.8f)) bricks.Stroke(from, course, from + b.Dice.Range(4, 9), course, 0.8f, b.Dice, 0, 1, 0.5f);
        }
        lines.Stroke(left, foot, right, foot, 1.8f, b.Dice, 0, 1, 1);
        lines.Stroke(left, top, right, top, 1, b.Dice, 0, 1, 1);
        b.FillDown(face, top, foot, (0, stone), (1, Mix(stone, Ink, 0.2f)));
        b.Fill(bricks, Ink.Thin(0.3f));
        b.Fill(lines, Ink.Thin(0.75f));
    }

    /// <summary>A wall that runs towards us: only its walkway is seen.</summary>
    public void SideWall(float x1, float y1, float x2, float y2)
    {
        SKPathBuilder top = new(), lines = new();
        // The end at y1 is 6 wide and the one at y2 is 8, which gives depth; the near end also
        // runs 12 past y2.
        top.Polygon(new(x1 - 3, y1), new(x1 + 3, y1), new(x2 + 4, y2 + 12), new(x2 - 4, y2 + 12));
        lines.Stroke(x1 - 3, y1, x2 - 4, y2 + 12, 1.3f, b.Dice, 0, 1, 1);
        lines.Stroke(x1 + 3, y1, x2 + 4, y2 + 12, 1.3f, b.Dice, 0, 1, 1);
        b.Fill(top, Mix(stone, Paper, 0.2f));
        b.Fill(lines, Ink.Thin(0.7f));
    }

    /// <summary>A gate tower with two lanterns, and a hall on top unless it has no storeys.</summary>
    public void Gate(float x, float foot, float wall, int storeys = 1)
    {
        SKPathBuilder tower = new(), arch = new(), edges = new();
        float top = foot - wall - 8;
        // The lanterns added at the end lie inside this rectangle, so keep Cover ahead of Add.
        houses.Lamps.Cover(x - 25, top, x + 25, foot);
        tower.Polygon(new(x - 25, foot + 3), new(x + 25, foot + 3), new(x + 22, top), new(x - 22, top));
        b.FillDown(tower, top, foot, (0, Mix(stone, Ink, 0.05f)), (1, Mix(stone, Ink, 0.26f)));
        arch.MoveTo(x - 7, foot + 3);
        arch.LineTo(x - 7, foot - 8);
        // The curve only reaches halfway to its control point: the crown lies at foot - 14, not
        // foot - 20.
        arch.QuadTo(x, foot - 20, x + 7, foot - 8);
        arch.LineTo(x + 7, foot + 3);
        arch.Close();
        b.Fill(arch, new SKColor(52, 46, 42));
        edges.Stroke(x - 25, foot + 3, x - 22, top, 1.4f, b.Dice, 0, 1, 1);
        edges.Stroke(x + 25, foot + 3, x + 22, top, 1.4f, b.Dice, 0, 1, 1);
        edges.Stroke(x - 26, foot + 3, x + 26, foot + 3, 1.8f, b.Dice, 0, 1, 1);
        b.Fill(edges, Ink.Thin(0.75f));
        // With no storeys a low wall closes the tower: its foot is 6 below the top and it is 6
        // high, so only its teeth rise above the tower.
        if (storeys == 0) Wall(x - 22, x + 22, top + 6, 6);
        else houses.Hall(x, top + 1, 36 + storeys * 3, storeys);
        foreach (int side in (int[])[-1, 1]) houses.Lamps.Add(x + side * 12, foot - 10, 2);
    }

    public void Flag(float x, float foot)
    {
        SKPathBuilder pole = new(), cloth = new();
        pole.Stroke(x, foot, x, foot - 34, 1.4f, b.Dice, 0, 1, 1);
        cloth.MoveTo(x, foot - 33);
        cloth.QuadTo(x + 7, foot - 36, x + 13, foot - 31);
        cloth.QuadTo(x + 7, foot - 27, x, foot - 21);
        cloth.Close();
        b.Fill(cloth, Cinnabar.Thin(0.9f));
        b.Fill(pole, Ink.Thin(0.8f));
    }

    public void Watchtower(float x, float foot)
    {
        const float Height = 27;
        SKPathBuilder tower = new(), edges = new();
        houses.Lamps.Cover(x - 8, foot - Height - 9, x + 8, foot);
        tower.Polygon(new(x - 8, foot + 2), new(x + 8, foot + 2), new(x + 7, foot - Height), new(x - 7, foot - Height));
        foreach (int side in (int[])[-1, 1])
            edges.Stroke(x + side * 8, foot + 2, x + side * 7, foot - Height, 1.3f, b.Dice, 0, 1, 1);
        edges.Stroke(x - 8, foot + 2, x + 8, foot + 2, 1.6f, b.Dice, 0, 1, 1);
        // A short thick stroke makes the window, from 16 to 23 above the foot; the lamp added
        // below is set at 20, within it.
        edges.Stroke(x, foot - Height + 11, x, foot - Height + 4, 3, b.Dice, 0, 1, 1);
        b.FillDown(tower, foot - Height, foot, (0, Mix(stone, Paper, 0.15f)), (1, Mix(stone, Ink, 0.2f)));
        b.Fill(edges, Ink.Thin(0.75f));
        houses.Lamps.Add(x, foot - Height + 7, 1.6f);
        houses.HipRoof(x, foot - Height + 2, 12, 8, 0.4f);
    }

    /// <summary>A fortress that closes a mountain pass; the road runs through it.</summary>
    public void Pass(float x, float foot)
    {
        // Everything up to Restore is in local units with the gate at 0, 0 and grows by 1.35: the
        // wall of 104 comes out about 140 wide.
        b.Canvas.Save();
        b.Canvas.Translate(x, foot);
        b.Canvas.Scale(1.35f);
        Wall(-52, 52, -4, 24);
        Gate(0, 0, 24, storeys: 2);
        // -28 is the top of the wall: its foot at -4 less its height of 24.
        foreach (int side in (int[])[-1, 1]) Flag(side * 38, -28);
        b.Canvas.Restore();
    }

    /// <summary>Where the road crosses a river from left to right: an arch.</summary>
    public void ArchedBridge(float x, float y)
    {
        SKPathBuilder deck = new(), lines = new();
        deck.MoveTo(x - 58, y + 8);
        deck.QuadTo(x, y - 30, x + 58, y + 8);
        deck.LineTo(x + 58, y + 20);
        deck.QuadTo(x, y - 12, x - 58, y + 20);
        deck.Close();
        for (int i = -6; i <= 6; i++)
        {
            float post = x + i * 9, here = Arch(i), next = Arch(i + 1);
            lines.Stroke(post, y + 9 - here, post, y + 1 - here, 1.4f, b.Dice, 0, 1, 1);
            lines.Stroke(post, y + 20 - here * 0.85f, post, y + 12 - here * 0.85f, 1.4f, b.Dice, 0, 1, 1);
            // Thirteen posts need only twelve spans; a span from the last post would run off the
            // deck.
            if (i == 6) continue;
            lines.Stroke(post, y + 2 - here, post + 9, y + 2 - next, 1.3f, b.Dice, 0, 1, 1);
            lines.Stroke(post, y + 13 - here * 0.85f, post + 9, y + 13 - next * 0.85f, 1.5f, b.Dice, 0, 1, 1);
            lines.Stroke(post, y + 20 - here * 0.85f, post + 9, y + 20 - next * 0.85f, 1.8f, b.Dice, 0, 1, 1);
        }
        b.Fill(deck, new(214, 198, 166));
        b.Fill(lines, Ink.Thin(0.8f));

        // Follows the rise of the deck's curve at post i: 19 in the middle, about 2.7 at the last
        // posts, 54 from the middle. y + 8 less this value is close to the upper edge, y + 20 less
        // 0.85 of it to the lower one. Change it together with the two curves above.
        static float Arch(int i) => 19 * (1 - i * i / 42f);
    }

    /// <summary>Where the road comes towards us: planks between two rails.</summary>
    public void PlankBridge(float x, float y)
    {
        SKPathBuilder deck = new(), lines = new();
        deck.Polygon(new(x - 13, y - 54), new(x + 13, y - 54), new(x + 17, y + 54), new(x - 17, y + 54));
        for (int i = 0; i <= 12; i++)
        {
            // Thirteen planks, 9 apart, fill the deck from y - 54 to y + 54, and half grows from
            // 13 to about 17 as its sides spread.
            float plank = y - 54 + i * 9, half = 13 + i * 0.33f;
            lines.Stroke(x - half, plank, x + half, plank, 0.9f, b.Dice, 0, 1, 1);
            lines.Stroke(x - half, plank, x - half, plank - 7, 1.6f, b.Dice, 0, 1, 1);
            lines.Stroke(x + half, plank, x + half, plank - 7, 1.6f, b.Dice, 0, 1, 1);
        }
        lines.Stroke(x - 13, y - 60, x - 17, y + 48, 1.5f, b.Dice, 0, 1, 1);
        lines.Stroke(x + 13, y - 60, x + 17, y + 48, 1.5f, b.Dice, 0, 1, 1);
        b.Fill(deck, new(214, 198, 166));
        b.Fill(lines, Ink.Thin(0.8f));
    }
}
