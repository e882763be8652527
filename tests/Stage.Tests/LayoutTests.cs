/*
 * Checks where controls end up, which of them the pointer meets and what happens when one fails to
 * paint. StageTest sets the screen to 1920 by 1080, and the expected numbers rest on that size. A
 * control's Bounds are only read after Host.Frame, which carries out the layout; a change to the
 * tree needs another frame before it shows.
 */
using Canglan.Stage.Controls;
using Canglan.Stage.Input;
using SkiaSharp;

namespace Canglan.Stage.Tests;

public class LayoutTests : StageTest
{
    /// <summary>
    /// The scale is the smaller of width / 1920 and height / 1080. For 1024 by 768 that is
    /// min(0.533, 0.711) = 0.533, and 768 / 0.5333 gives the logical height of 1440.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, 1, 1920, 1080)]
    [InlineData(2560, 1080, 1, 2560, 1080)]      // wider: more at the sides
    [InlineData(1024, 768, 0.5333, 1920, 1440)]  // narrower: smaller, more above and below
    [InlineData(3840, 2160, 2, 1920, 1080)]
    public void TheLogicalScreenAlwaysHoldsTheWholePicture(int width, int height, float scale, float logicalWidth, float logicalHeight)
    {
        Host.Screen.Resize(width, height);

        Assert.Equal(scale, Host.Screen.Scale, 0.001);
        Assert.Equal(logicalWidth, Host.Screen.Width, 0.5);
        Assert.Equal(logicalHeight, Host.Screen.Height, 0.5);
    }

    /// <summary>
    /// Right and Bottom count from the far edges: 1920 - 20 - 100 = 1800. Without any distance a
    /// control is centred: (1920 - 100) / 2 = 910. Left and Right together set the width: 1920 - 10
    /// - 10 = 1900.
    /// </summary>
    [Fact]
    public void DistancesPlaceAControlInAFreePanel()
    {
        var corner = Place(new Control { Right = 20, Bottom = 30, Width = 100, Height = 50 });
        var centred = Place(new Control { Width = 100, Height = 50 });
        var stretched = Place(new Control { Left = 10, Right = 10, Top = 5, Height = 40 });
        Host.Frame();

        Assert.Equal(SKRect.Create(1800, 1000, 100, 50), corner.Bounds);
        Assert.Equal(SKRect.Create(910, 515, 100, 50), centred.Bounds);
        Assert.Equal(SKRect.Create(10, 5, 1900, 40), stretched.Bounds);
    }

    /// <summary>
    /// Of 1000, padding takes 40, two gaps 20 and the first child 100, which leaves 840. Shared 1
    /// to 3 that is 210 and 630, so the third begins at 130 + 210 + 10 = 350 and ends at 980. A
    /// hidden child gives up its gap as well as its width.
    /// </summary>
    [Fact]
    public void GrowingChildrenShareTheRoomThatARowHasLeft()
    {
        var row = Place(new Row { Left = 0, Top = 0, Width = 1000, Height = 100, Gap = 10, Padding = 20 });
        var (a, b, c) = (new Control { Width = 100, Height = 40 }, new Control { Grow = 1 }, new Control { Grow = 3 });
        foreach (var child in new[] { a, b, c }) row.Add(child);
        Host.Frame();

        Assert.Equal([20f, 130, 350], row.Children.Cast<Control>().Select(child => child.Bounds.Left));
        Assert.Equal(980, c.Bounds.Right);
        Assert.Equal(30, a.Bounds.Top);

        a.SetActive(false);
        Host.Frame();
        Assert.Equal(20, b.Bounds.Left);
    }

    [Fact]
    public void ARowShrinksWhenAChildMovesToAnother()
    {
        var (from, to) = (Place(new Row { Left = 0, Top = 0 }), Place(new Row { Left = 0, Top = 100 }));
        var child = new Control { Width = 100, Height = 40 };
        from.Add(child);
        Host.Frame();

        to.Add(child);
        Host.Frame();

        // Neither row has a width of its own, so each follows its children: the one left empty
        // falls back to 0.
        Assert.Equal((0, 100), (from.Size.Width, to.Size.Width));
    }

    [Fact]
    public void ARowIsAsHighAsItsGrowingTextNeedsBesideTheOthers()
    {
        var text = new Controls.Text("一二三四五六七八九十") { Grow = 1 };
        var row = Place(new Row { Left = 0, Top = 0, Width = 300 });
        row.Add(text);
        row.Add(new Control { Width = 190, Height = 10 });
        Host.Frame();

        // 300 - 190 = 110 is too narrow for ten characters, so the height must be measured at this
        // width and not at the text's natural one.
        Assert.Equal(110, text.Size.Width);
        Assert.True(row.Size.Height > 50, "two lines");
    }

    [Fact]
    public void ThePointerMeetsWhatIsOnTop()
    {
        var below = Place(new Pad { Left = 0, Top = 0, Width = 200, Height = 200 });
        var above = Place(new Pad { Left = 100, Top = 0, Width = 200, Height = 200 });
        Place(new Control { Left = 0, Top = 0, Width = 500, Height = 500 });   // doesn't take the pointer
        Host.Frame();

        // Both pads cover (150, 50) and the later one wins; only the lower pad covers (50, 50).
        // Once the upper one is hidden, the first point reaches the lower.
        Click(150, 50);
        Click(50, 50);
        Assert.Equal((1, 1), (below.Presses, above.Presses));

        above.SetActive(false);
        Click(150, 50);
        Assert.Equal((2, 1), (below.Presses, above.Presses));
    }

    [Fact]
    public void AControlThatCannotPaintItselfSparesTheRest()
    {
        Place(new Smudge());
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));

        Host.Draw(surface.Canvas);
        // Drawn twice on purpose: the control fails in both passes or is skipped in the second,
        // but only one error may be logged.
        Host.Draw(surface.Canvas);

        Assert.Equal("InvalidOperationException: no ink", Assert.Single(TakeErrors()).Message);
    }

    /// <summary>
    /// The move has to come first, because the press goes to whatever lies under the pointer.
    /// </summary>
    void Click(float x, float y)
    {
        Host.Input.Move(new(x, y));
        Host.Input.Press(PointerButton.Left);
        Host.Input.Release(PointerButton.Left);
        Host.Frame();
    }

    sealed class Smudge : Control
    {
        protected internal override void Draw(Drawing.Painter painter) => throw new InvalidOperationException("no ink");
    }

    sealed class Pad : Control
    {
        public Pad() => TakesPointer = true;

        public int Presses { get; private set; }

        protected internal override bool OnPress(PointerEvent pointer)
        {
            Presses++;
            return true;
        }
    }
}
