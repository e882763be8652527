/*
 * Draws decorations and lights onto a transparent piece of land and checks whether their cells
 * received any colour, then checks how a turn changes the width of a picture.
 */
using Canglan.Game.World;
using SkiaSharp;

namespace Canglan.Game.Tests.World;

public class OrnamentTests : GameTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void DecorationsAreSeenAlwaysAndLightsAtNight(bool isNight)
    {
        const int Side = LandPictures.Cell * LandPictures.Cells;
        // Pieces are ten cells wide, so 13:24 and 17:28 both lie in piece 1:2, which is drawn
        // below.
        var (town, light) = (new Loc(13, 24), new Loc(17, 28));
        MapObject decoration = new() { spriteID = "城_阳溪", pos = At(town) };
        MapLightObjects lantern = new() { res_ID = "灯笼_大", pos = At(light) };
        using var piece = new SKBitmap(Side, Side);
        using var canvas = new SKCanvas(piece);

        new LandOrnaments([decoration], [lantern]).Draw(canvas, Host.Resources, 1, 2, isNight);

        Assert.Equal((true, isNight), (IsPainted(town), IsPainted(light)));

        // Doubling keeps the middle of a cell in whole numbers: 13:24 is 3.5 cells from the left
        // and, as rows count upwards, 5.5 from the top.
        bool IsPainted(Loc loc) =>
            piece.GetPixel((loc.x % 10 * 2 + 1) * LandPictures.Cell / 2, ((9 - loc.y % 10) * 2 + 1) * LandPictures.Cell / 2).Alpha > 0;
    }

    /// <summary>
    /// The facing is the cosine of the turn, so 60 degrees leave half the width.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(60, 0.5f)]
    [InlineData(180, -1)]       // seen from behind
    [InlineData(330, 0.866f)]
    public void WhatIsTurnedGetsNarrow(float degrees, float facing)
    {
        Assert.Equal(degrees, RotationData.Upright(degrees).Turn, 0.01f);
        Assert.Equal(facing, RotationData.Upright(degrees).Facing, 0.001f);
    }

    static CLVector2 At(Loc loc) => new(loc.x * WorldMap.xOffSet, loc.y * WorldMap.xOffSet);
}
