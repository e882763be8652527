/*
 * Draws controls into a bitmap and checks single pixels for pure red. Each test places red blocks,
 * alone or under a covering control, and Reds lays out, draws and samples the picture in one go,
 * so it can be called again after every change.
 */
using Canglan.Stage.Controls;
using Canglan.Stage.Drawing;
using SkiaSharp;

namespace Canglan.Stage.Tests;

public class DrawingTests : StageTest
{
    static readonly SKColor red = new(0xFF, 0, 0);

    [Fact]
    public void AScaledControlGrowsAboutItsCentreWithAllThatIsInIt()
    {
        var outer = Place(new Panel { Left = 100, Top = 100, Width = 100, Height = 100, Scale = 2 });
        outer.Add(new Block { Left = 0, Top = 0, Width = 50, Height = 100 });

        // Scaled by 2 about its centre at 150, the panel reaches from 50 to 250. The block fills
        // its left half and so ends at 150, which leaves 45 and 155 outside.
        Assert.Equal([false, true, true, false], Reds((45, 150), (55, 150), (145, 245), (155, 150)));
    }

    [Fact]
    public void AScrollAreaShowsNothingAboveOrBelowItselfAndFadesWhereItGoesOn()
    {
        var area = Place(new ScrollArea { Left = 100, Top = 100, Width = 200, Height = 100 });
        for (var i = 0; i < 10; i++) area.Add(new Block { Height = 30 });
        Host.Frame();
        area.ScrollTo(45);

        // Ten blocks of 30 overflow the view of 100 both ways at 45, so both edges fade and are no
        // longer pure red. At 0 nothing lies above, and the top edge stays red.
        Assert.Equal([false, false, true, true, false, false], Reds((150, 98), (150, 102), (150, 140), (150, 160), (150, 198), (150, 202)));
        area.ScrollTo(0);
        Assert.Equal([true, false], Reds((150, 102), (150, 198)));
    }

    [Fact]
    public void AGroundHidesOnlyWhatItCovers()
    {
        Place(new Block()).Fill();
        var ground = Place(new Ground());
        (int, int)[] points = [(10, 10), (960, 540)];

        Assert.Equal([false, false], Reds(points));
        ground.Offset = new(30, 0);
        // Moved by 30, the ground bares the corner point but still covers the centre, and at half
        // size it does the same.
        Assert.Equal([true, false], Reds(points));
        (ground.Offset, ground.Scale) = (default, 0.5f);
        Assert.Equal([true, false], Reds(points));
        ground.Opacity = 0;
        Assert.Equal([true, true], Reds(points));
    }

    /// <summary>
    /// The canvas is disposed before the pixels are read, so that the drawing is complete. The
    /// comparison is exact: a red that is faded or partly covered counts as false.
    /// </summary>
    bool[] Reds(params (int X, int Y)[] points)
    {
        Host.Frame();
        using var picture = new SKBitmap(new SKImageInfo(1920, 1080, SKColorType.Bgra8888));
        using (var canvas = new SKCanvas(picture)) Host.Draw(canvas);
        return [.. points.Select(point => picture.GetPixel(point.X, point.Y) == red)];
    }

    sealed class Block : Control
    {
        protected internal override void Draw(Painter painter) => painter.Fill(SKRect.Create(Size), red);
    }
}
