/*
 * Pairs names of places with scene methods and renders the pairs to image files. Paint walks the
 * table in order: it makes a fresh Picture, lets the scene method paint on it, then finishes and
 * saves it. Scene methods return nothing, so what they paint must reach the Picture they are
 * given. The other helpers lay hills, mist, land, water and banks for the scenes, on a 640 by 500
 * sheet whose y grows downwards.
 */
using Canglan.Stage.Painting;
using SkiaSharp;
using static Canglan.Stage.Painting.Curves;
using static Canglan.Stage.Painting.Pigments;

namespace Canglan.Studio.Scenes;

/// <summary>One small view of each place on the map. Each has a single idea that the place is remembered by.</summary>
static partial class Views
{
    const int Width = 640, Height = 500;

    /// <summary>
    /// The name ends up in the file name. The position matters too, since Paint derives a number
    /// from it: 300 for the first entry, 307 for the second. Append new places at the end, or the
    /// later ones get other numbers.
    /// </summary>
    static readonly (string Name, Action<Picture> Paint)[] All =
    [
        ("village_yudeng", LampsOnTheMoorings), ("city_yangxi", TeaBeforeTheGate), ("village_taowu", PeachLanding),
        ("village_shiquan", WaterSeller), ("city_jinghu", TownUpsideDown), ("village_cailing", TubsAmongChestnuts),
        ("village_qingluo", GreenVines), ("city_bailu", EgretsOnTheRoofs), ("village_luhua", ReedsAboveTheHuts),
        ("city_wangchao", TerraceAboveTheTide), ("village_tingchao", WindowsToTheSea), ("city_handeng", OneLampInTheSnow),
        ("village_xuelu", KettleInTheSnow), ("village_shuangye", RedLeaves), ("city_yunque", StepsIntoTheClouds),
        ("village_songyan", InkKilns), ("city_songtao", BentPines), ("village_mudi", BoyWithAFlute),
        ("city_luoyan", ArchersOnTheWall), ("village_duanqiao", SoundBridge), ("city_chisha", RedWalls),
        ("village_tuoling", CamelsAtTheWell), ("village_yueya", CrescentPool),
    ];

    public static void Paint(string folder)
    {
        for (int i = 0; i < All.Length; i++)
        {
            var picture = new Picture(300 + i * 7, Width, Height);
            All[i].Paint(picture);
            using var view = picture.Finish();
            Pictures.Save(view, folder, "插图_" + All[i].Name);
        }
    }

    /// Far hills, one mountain and the mist at its foot.
    static void Hills(Brush b, SKBitmap sheet, int seed, float horizon, float summit, SKColor tint, float strength = 0.5f)
    {
        // The summit is an x position, not a height. The mountain uses seed + 1, so calls need
        // seeds at least two apart to share none. For a horizon of 210 it reaches from y 20 down
        // to 230, and the mist goes on last to veil its foot.
        Mountains.Range(b, horizon - 50, 60, 70, tint.Thin(0.34f), seed);
        Mountains.Massif(sheet, new(summit, horizon - 190, horizon + 20, 95, 0.74f, strength, tint, seed + 1), 2);
        Mist(b, horizon - 8, 34);
    }

    static void Mist(Brush b, float y, float thickness, float strength = 0.7f) =>
        Mountains.Mist(b, y, thickness, strength, left: -60, right: Width + 60);

    static void Land(Brush b, float horizon, SKColor color, float strength = 0.34f)
    {
        using (var ground = Box(-10, horizon, Width + 10, Height + 10)) b.Wash(ground, color.Thin(strength), 0.8f, 5);
        for (int i = 0; i < 9; i++)
        {
            // Squaring near crowds the strokes towards the horizon, where they are also thinner.
            // With a horizon of 300, a near of 0.5 gives y 362 and a width of 13.
            float near = b.Dice.Next(), x = b.Dice.Range(-80, 560), y = horizon + 12 + near * near * (Height - horizon);
            float run = b.Dice.Range(90, 260);
            b.Broad(Mix(color, Ink, 0.5f).Thin(b.Dice.Range(0.1f, 0.25f)), 5 + 16 * near, Load.Dry, 0.8f, new(x, y),
                new(x + run, y + b.Dice.Around(4)));
        }
    }

    static void Water(Brush b, float top, float bottom, float strength = 0.3f)
    {
        using (var water = Box(-10, top, Width + 10, bottom)) b.Wash(water, Azurite.Thin(strength), 0.8f, 3);
        Props.Ripples(b, 0, top + 6, Width, bottom - 4, 34);
    }

    /// <summary>Land at the water, or in it.</summary>
    static void Bank(Brush b, SKColor earth, params SKPoint[] rim)
    {
        using var bank = Shape(rim);
        // The paper-coloured fill goes first to cover the water, so that the thin wash keeps the
        // tint of earth.
        b.Fill(bank, Mix(Paper, earth, 0.2f));
        b.Wash(bank, earth.Thin(0.4f), 0.8f);
    }
}
