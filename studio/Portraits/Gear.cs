/*
 * Paints the one thing a person carries behind the body. Paint picks a method by the Carried
 * value, and that method builds the object from the back forwards, as later strokes cover earlier
 * ones. At places the points and Shaft draws the rods. Fixed coordinates give the objects their
 * form, while person supplies the sash colour and the brush's dice vary tassels and leaves.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>
/// A new value needs its own case in Gear.Paint, which has no default and draws nothing for one it
/// doesn't know.
/// </summary>
enum Carried { None, Sword, Sabre, Pole, Oar, Umbrella, Flag, Bow, Spear, Basket }

/// <summary>What a person carries on the back or shoulder; it is painted first and gives the figure its outline.</summary>
sealed class Gear(Brush brush, Torso torso, Person person)
{
    static readonly SKColor Ink = Palette.BurntInk, Wood = new(0x9A, 0x74, 0x4C), Bamboo = new(0xB6, 0xA0, 0x68),
        Iron = new(0x8E, 0x92, 0x92);

    /// <summary>
    /// Multiplying x by torso.Back puts the whole object on the side its sign asks for. Points that
    /// skip this method would stay behind on the other side.
    /// </summary>
    SKPoint At(float x, float y) => new(torso.Back * x, y);

    public void Paint(Carried carried)
    {
        switch (carried)
        {
            case Carried.Sword: Sword(); break;
            case Carried.Sabre: Sabre(); break;
            case Carried.Pole: Shaft(Bamboo, 13, At(-230, 166), At(-100, 134), At(60, 122), At(230, 132)); break;
            case Carried.Oar: Oar(); break;
            case Carried.Umbrella: Umbrella(); break;
            case Carried.Flag: Flag(); break;
            case Carried.Bow: Bow(); break;
            case Carried.Spear: Spear(); break;
            case Carried.Basket: Basket(); break;
        }
    }

    /// <summary>
    /// Three strokes follow the same points: ink 4 wider than the rod, which leaves an edge of 2 on
    /// either side, then the colour, then a pale streak a quarter as wide. A pole of 13 gets ink of
    /// 17 and a streak of 3.25.
    /// </summary>
    void Shaft(SKColor color, float width, params SKPoint[] points)
    {
        brush.Line(Ink.Thin(0.85f), width + 4, 0.01f, 0.01f, points);
        brush.Line(color, width, 0.01f, 0.01f, points);
        brush.Line(Palette.Mix(color, SKColors.White, 0.4f).Thin(0.5f), width * 0.25f, 0.05f, 0.05f, points);
    }

    void Sword()
    {
        Shaft(Palette.Mix(person.Sash, Ink, 0.4f), 14, At(15, 375), At(112, 84));
        Shaft(Palette.Gold, 8, At(94, 78), At(131, 90));
        Shaft(new(0x4A, 0x3C, 0x36), 10, At(114, 80), At(132, 26));
        // Dot takes x and y apart, so x is passed through At to be mirrored while y can be given
        // directly.
        brush.Dot(At(134, 20).X, 20, 8, 8, Palette.Gold, 0.1f);
        // The twelve sash threads leave the pommel at one point and fan out, each up to 9 aside
        // and 10 up or down at its end.
        for (int i = 0; i < 12; i++)
            brush.Line(person.Sash.Thin(0.9f), 2.4f, 0.1f, 0.6f, At(134, 18), At(156 + i * 0.8f, 40),
                At(158 + brush.Dice.Around(9), 86 + brush.Dice.Around(10)));
    }

    void Sabre()
    {
        Shaft(new(0x54, 0x44, 0x3A), 22, At(0, 375), At(116, 96));
        Shaft(Iron, 10, At(92, 84), At(142, 104));
        Shaft(Palette.Cinnabar, 11, At(118, 90), At(146, 34));
        using var ring = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 5, Color = Ink.Thin(0.9f), IsAntialias = true };
        // The ring is drawn on the canvas itself with a stroke paint, which leaves its middle
        // open.
        brush.Canvas.DrawCircle(At(152, 22), 11, ring);
        for (int i = 0; i < 2; i++)
            brush.Line(Palette.Cinnabar.Thin(0.9f), 9, 0.1f, 0.5f, At(154, 32), At(172 + i * 8, 58),
                At(164 + i * 14, 112 + i * 10));
    }

    void Oar()
    {
        Shaft(Wood, 12, At(60, 240), At(138, -40));
        using var blade = Curves.Shape(At(128, -30), At(148, -28), At(172, -96), At(184, -166), At(166, -176), At(146, -112));
        brush.Fill(blade, Palette.Mix(Wood, Palette.Paper, 0.2f));
        brush.WetWash(blade, Wood.Thin(0.7f), 0.6f, 1, 0.8f);
        // The outline starts at one corner of the neck and ends at the other, so no line cuts
        // across where the shaft enters the blade.
        brush.Line(Ink.Thin(0.8f), 3, 0.1f, 0.2f, At(128, -30), At(146, -112), At(166, -176), At(184, -166), At(172, -96),
            At(148, -28));
    }

    /// <summary>Oiled paper and its ribs, open behind the head.</summary>
    void Umbrella()
    {
        SKPoint hub = At(34, -44);
        // Turn runs from 0 to 1 for a full circle. SinCos returns the sine first, which is why
        // down comes before across: a quarter turn gives (1, 0), the point straight below the hub
        // at y = -44 + 148 = 104.
        SKPoint Rim(float turn, float size = 1)
        {
            var (down, across) = MathF.SinCos(turn * MathF.Tau);
            return new(hub.X + across * 160 * size, hub.Y + down * 148 * size);
        }
        // Every second point is drawn in by 1.5%, which scallops the edge. The 24 ribs below end
        // on the even points, since i / 24 equals 2i / 48, so the paper sags between them.
        SKPoint[] rim = [.. Enumerable.Range(0, 48).Select(i => Rim(i / 48f, i % 2 == 0 ? 1 : 0.985f))];
        using var paper = Curves.Path(rim);
        brush.Fill(paper, Palette.Mix(person.Sash, Palette.Paper, 0.55f));
        brush.WetWash(paper, person.Sash.Thin(0.55f), 1, 0.7f, 0.9f);
        for (int i = 0; i < 24; i++)
            brush.Line(Palette.Mix(person.Sash, Ink, 0.6f).Thin(0.6f), 2.4f, 0.05f, 0.05f, hub, Rim(i / 24f));
        // The 49th point has turn 1 and falls on the first, which closes each ring; the outline
        // below closes by repeating rim[0].
        foreach (float ring in (float[])[0.45f, 0.5f, 0.93f])
            brush.Trace(Palette.Mix(person.Sash, Ink, 0.5f).Thin(0.6f), 2, 0.01f, 0.01f,
                [.. Enumerable.Range(0, 49).Select(i => Rim(i / 48f, ring))]);
        brush.Trace(Ink.Thin(0.8f), 3.4f, 0.01f, 0.01f, [.. rim, rim[0]]);
    }

    /// <summary>What is left of a regiment's colours.</summary>
    void Flag()
    {
        Shaft(Wood, 9, At(96, 260), At(124, -150));
        // Only the top edge is smoothed by Curve; the other points go in as they are and stay
        // jagged, as torn cloth.
        using var banner = Curves.Path([At(122, -146), .. Curves.Curve([At(122, -146), At(160, -136), At(196, -150)]),
            At(188, -112), At(200, -92), At(180, -80), At(190, -44), At(164, -52), At(150, -20), At(116, -34)]);
        brush.Fill(banner, Palette.Mix(person.Sash, Palette.Paper, 0.2f));
        brush.WetWash(banner, person.Sash.Thin(0.7f), 0.8f, 1, 0.6f);
        // Ink follows the top edge alone, so the tatters keep a soft border.
        brush.Line(Ink.Thin(0.8f), 2.6f, 0.1f, 0.3f, At(122, -146), At(160, -136), At(196, -150));
        foreach (float x in (float[])[140, 160, 178])
            brush.Line(Ink.Thin(0.5f), 2, 0.1f, 0.7f, At(x, -134), At(x + 5, -100), At(x - 3, -62));
    }

    void Bow()
    {
        Shaft(new(0x7A, 0x4A, 0x30), 9, At(30, 250), At(128, 170), At(160, 70), At(140, -20), At(160, -52));
        // The string starts at the lower tip of the bow and ends within 2 of the upper one.
        brush.Line(Ink.Thin(0.7f), 2, 0.01f, 0.01f, At(30, 250), At(158, -50));
        foreach (float x in (float[])[84, 98, 112])
        {
            Shaft(Bamboo, 4, At(x - 20, 170), At(x, 70));
            // Two strokes per arrow, 5 to either side, make the feathers.
            foreach (int side in (int[])[-1, 1])
                brush.Line(Palette.Mix(person.Sash, Palette.Paper, 0.3f), 8, 0.2f, 0.6f, At(x - 4, 92), At(x - 1 + side * 5, 78),
                    At(x + 2 + side * 4, 60));
        }
    }

    void Spear()
    {
        Shaft(Wood, 10, At(128, 330), At(142, -96));
        using var head = Curves.Path([At(133, -98), At(128, -124), At(144, -176), At(158, -124), At(151, -98)]);
        brush.Fill(head, Iron);
        // The two edges meet at the point of the blade and leave its base without a line, where
        // the tassel will lie.
        brush.Line(Ink.Thin(0.85f), 2.6f, 0.1f, 0.1f, At(133, -98), At(128, -124), At(144, -174));
        brush.Line(Ink.Thin(0.85f), 2.6f, 0.1f, 0.1f, At(144, -174), At(158, -124), At(151, -98));
        // The tassel comes last because its forty threads hide the joint of blade and shaft at y =
        // -98.
        for (int i = 0; i < 40; i++)
            brush.Line(Palette.Mix(Palette.Cinnabar, Ink, brush.Dice.Range(0, 0.35f)), 2.6f, 0.1f, 0.6f, At(142, -98),
                At(142 + brush.Dice.Around(17), -76), At(141 + brush.Dice.Around(20), -44 + brush.Dice.Around(10)));
    }

    void Basket()
    {
        using var basket = Curves.Shape(At(40, 60), At(120, 48), At(176, 62), At(170, 170), At(150, 250), At(50, 250));
        brush.Fill(basket, Palette.Mix(Bamboo, Palette.Paper, 0.2f));
        brush.WetWash(basket, Wood.Thin(0.7f), 0.8f, 0.9f, 0.9f);
        // Salt takes the place of the greens: the heap is painted and the leaf loop then runs 0
        // times instead of 24.
        bool salt = person.Over.Contains(Over.Salt);
        if (salt) brush.Fill(Curves.Shape(At(50, 70), At(86, 34), At(122, 18), At(156, 38), At(176, 70)), new(0xF8, 0xF5, 0xEC),
            1);
        for (int i = 0; i < (salt ? 0 : 24); i++)
        {
            float x = brush.Dice.Range(70, 172);
            brush.Line(Palette.Mix(Palette.Malachite, Bamboo, brush.Dice.Next() * 0.6f), 6, 0.3f, 0.8f, At(x, 62),
                At(x + brush.Dice.Around(12), 34), At(x + brush.Dice.Around(26), brush.Dice.Range(2, 24)));
        }
        // The right end of each band moves in with depth, from 174.8 at y = 72 to 161.8 at y =
        // 202, to follow the narrowing basket.
        for (float y = 72; y < 210; y += 13) brush.Line(Ink.Thin(0.45f), 2.2f, 0.1f, 0.1f, At(50, y + 8), At(120, y - 2),
            At(176 - (y - 60) * 0.1f, y + 6));
        for (float x = 70; x < 176; x += 15) brush.Line(Ink.Thin(0.4f), 2, 0.1f, 0.1f, At(x, 62), At(x - 4, 220));
        // The rim is painted last to cover the feet of the leaves and the tops of the upright
        // canes.
        Shaft(Bamboo, 8, At(44, 66), At(120, 52), At(178, 66));
    }
}
