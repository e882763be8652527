/*
 * Checks how a WorldView turns world places into screen points and back, and how clicks and drags
 * reach it or the things in it. Each test places the view, runs a frame for the layout and then
 * sends pointer input through Drag. The expected numbers follow from the view's size, its unit and
 * the camera's position.
 */
using Canglan.Stage.Controls;
using Canglan.Stage.Input;
using Canglan.Stage.World;
using SkiaSharp;

namespace Canglan.Stage.Tests;

public class WorldTests : StageTest
{
    readonly WorldView view;

    /// <summary>
    /// A world unit is 100 pixels and the middle of the view is (500, 300), where the camera's
    /// position is shown. The numbers in the tests rest on this.
    /// </summary>
    public WorldTests() => view = new(unit: 100) { Left = 0, Top = 0, Width = 1000, Height = 600 };

    [Fact]
    public void AClickTellsItsWorldPointAndADragMovesTheCameraWithinItsLimits()
    {
        var picked = new List<SKPoint>();
        view.Picked += picked.Add;
        view.Camera.Limits = new(0, 0, 50, 20);
        view.Camera.Position = new(10, 10);
        Place(view);
        Host.Frame();

        Drag(new(500, 300), new(500, 300));
        Drag(new(600, 200), new(600, 200));
        Assert.Equal([new(10, 10), new(11, 11)], picked);      // y grows upwards

        // 200 pixels to the left and 100 down take the camera 2 units right and 1 up, from (10,
        // 10) to (12, 11).
        Drag(new(500, 300), new(300, 400));
        Assert.Equal(new(12, 11), view.Camera.Position);
        // Each of these would move it 8 units left: from 12 to 4, then to -4, which the limit
        // holds at 0.
        Drag(new(100, 300), new(900, 300));
        Drag(new(100, 300), new(900, 300));
        Assert.Equal(new(0, 11), view.Camera.Position);        // the view passes the edge, its middle doesn't
        // The drags have added no picks.
        Assert.Equal(2, picked.Count);
    }

    [Fact]
    public void ThingsStandAtTheirPlaceTakeClicksThereAndAreOrdered()
    {
        var clicks = 0;
        var sign = new WorldNode { new PushButton("入城", () => clicks++) };
        (sign.Position, sign.Pivot, sign.Order) = (new(3, 2), new(0.5f, 1), 5);
        var ground = new WorldNode { Name = "ground" };
        view.Add(sign);
        view.Add(ground);
        Place(view);
        Host.Frame();

        // The ground was added last but has the lower order, so it comes first.
        Assert.Same(ground, view.Children[0]);
        // 3 units right of the middle is 500 + 300, and 2 up is 300 - 200. The pivot puts the
        // middle of the sign's lower edge there.
        Assert.Equal((800, 100), (sign.ScreenBounds().MidX, sign.ScreenBounds().Bottom));
        var middle = new SKPoint(800, 80);
        Drag(middle, middle);
        Assert.Equal(1, clicks);

        view.Camera.Followed = sign;
        sign.Position = new(8, 2);
        // The camera needs time to catch up; after 3 seconds it has arrived. The sign's lower edge
        // is then at (500, 300), so a click at 280 hits the button.
        Host.Advance(3);
        Assert.Equal(new(8, 2), view.Camera.Position);
        Drag(new(500, 280), new(500, 280));
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void AGroupIsShownAsAWholeAndItsThingsKeepTheirOwnPlaces()
    {
        var clicks = 0;
        var sign = new WorldNode { new PushButton("入城", () => clicks++) };
        var group = new WorldGroup { sign, new WorldNode { Position = new(1, 1) } };
        sign.Position = new(3, 2);
        view.Add(group);
        Place(view);
        Host.Frame();
        // The group's second thing at (1, 1) must not shift the sign from its own place. Without a
        // pivot set, its middle is at its position.
        Assert.Equal(new(800, 100), Middle());

        sign.Position = new(4, 2);
        Assert.Equal(new(900, 100), Middle());
        Drag(Middle(), Middle());
        // The second click falls on the same point, but a hidden group takes none, so the count
        // stays at 1.
        group.SetActive(false);
        Drag(Middle(), Middle());
        Assert.Equal(1, clicks);

        SKPoint Middle() => new(sign.ScreenBounds().MidX, sign.ScreenBounds().MidY);
    }

    /// <summary>
    /// With the same point twice this is a click. The frame at the end lets the view take in the
    /// new state.
    /// </summary>
    void Drag(SKPoint from, SKPoint to)
    {
        Host.Input.Move(from);
        Host.Input.Press(PointerButton.Left);
        Host.Input.Move(to);
        Host.Input.Release(PointerButton.Left);
        Host.Frame();
    }
}
