/*
 * Tries the toolkit's controls one at a time on an otherwise empty stage: stacks, a recycling
 * grid, hover, fades, menus, a model, dragging, scattering and a mask. A test builds its control,
 * adds it to the scenes and runs a frame so that it has a place, then moves the pointer or time
 * and checks positions, colours or the recorded callbacks. Pictures are taken along the way at two
 * screen sizes, ending at 1920 by 1080, the size that fixed coordinates count on.
 */
using System.Numerics;
using Canglan.Game.Foundation;
using Canglan.Stage;
using Canglan.Stage.Controls;
using Canglan.Stage.Input;
using Canglan.Stage.Painting;
using Canglan.Stage.Theme;
using SkiaSharp;

namespace Canglan.Game.Tests.Foundation;

/// Each part of the toolkit on bare paper.
public class WidgetTests : WindowTest
{
    readonly List<string> told = [];

    [Fact]
    public void AStackIsAsLongAsWhatIsSeenInItWhenItIsRefreshed()
    {
        // At half scale this button takes up 30 of its 60 units, and the hidden one takes neither
        // room nor spacing.
        var (small, hidden) = (new PushButton("半大") { Scale = 0.5f, Height = 60 }, new PushButton("藏着"));
        hidden.SetActive(false);
        var down = new VerticalExpendUI { Left = 500, Top = 400, topSpacing = 20, underSpacing = 30, specing = 10 };
        down.With(new PushButton("一") { Height = 60 }, small, hidden, new PushButton("三") { Height = 60, Left = 100 });
        down.Refresh();
        var across = new HorizontalExpendUI { Left = 1000, Top = 440, leftSpacing = 20, rightSpacing = 30, specing = 10 };
        across.With(new Seal("甲", 80), new Seal("乙", 80) { Scale = 0.5f }, new Seal("丙", 80));
        across.Refresh();
        Show("expend", new Panel { down, across });

        Assert.Equal(20 + 60 + 10 + 30 + 10 + 60 + 30, down.Size.Height);
        // The scaled button reports its unscaled bounds around its middle: it fills 90 to 120, its
        // middle is 105, and 105 - 30 gives 75. The next one follows at 120 + 10.
        Assert.Equal([20f, 75, 130], Placed(down).Select(place => place.Top));
        Assert.Equal(100, Placed(down).Last().Left);
        Assert.Equal(30 + 80 + 10 + 40 + 10 + 80 + 20, across.Size.Width);
        // The row is filled from the right. The first seal ends 20 before the width of 270, so it
        // starts at 170. The half-sized one fills 120 to 160 and has unscaled bounds from 100, and
        // the last starts at 30.
        Assert.Equal([170f, 100, 30], Placed(across).Select(place => place.Left));

        hidden.SetActive(true);
        // This call does not count the newly shown button, so the length stays 220 even after a
        // frame. Refresh is what takes it in.
        down.RefreshLayOut();
        Host.Frame();
        Assert.Equal(220, down.Size.Height);
        down._childPos = VerticalExpendUI.ChildPos.Right;
        down.Refresh();
        Host.Frame();
        Assert.True(down.Size.Height > 220);
        Assert.All(Placed(down), place => Assert.Equal(down.Size.Width, place.Right));

        static IEnumerable<SKRect> Placed(Control stack) =>
            stack.Children.OfType<Control>().Where(child => child.ActiveSelf).Select(child => child.Bounds);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AFewCellsShowAnyNumberOfThings(bool isHorizontal)
    {
        var made = 0;
        // The counter tells how many cells were built, and the list each filling of a cell; the
        // difference is the reuse under test.
        var grid = new InfinityGridLayoutGroup<Slot>(new(120, 120), () => { made++; return new Slot(); }, Fill)
        {
            Width = 800, Height = 420, Gap = 10, IsHorizontal = isHorizontal,
        };
        grid.InitSetAmount(200);
        Show($"grid-{(isHorizontal ? "across" : "down")}", new Panel { grid });
        var inView = told.Count;
        Host.Input.Move(new(960, 540));
        // More turns than 200 things need, so the grid has to stop at its end by itself.
        for (var turns = 0; turns < 100; turns++)
        {
            Host.Input.Turn(-1);
            Host.Frame();
        }
        Player.Wait(0.5);

        // The upper limit of 40 cells for 200 things proves reuse. The lower limit is loose
        // because the list counts fillings, not cells.
        Assert.InRange(made, inView / 2, 40);
        Assert.Contains("200", told);
        Assert.True(grid.IsAtEnd);
        Assert.All(Seen(), cell => Assert.True(cell.Bounds.Right <= (isHorizontal ? float.MaxValue : 800)));
        // No two visible cells may show the same thing after scrolling.
        Assert.Equal(Seen().Count(), Seen().Select(cell => cell.Hint).Distinct().Count());
        told.Clear();
        // A new amount starts again from the first thing although the grid stood at its end, and
        // fills exactly three cells.
        grid.InitSetAmount(3);
        Host.Frame();
        Assert.Equal(["1", "2", "3"], told);
        Assert.Equal(["1", "2", "3"], Seen().Select(cell => cell.Hint));

        IEnumerable<Slot> Seen() => grid.Children.OfType<Slot>().Where(cell => cell.IsActive);

        void Fill(int index, Slot cell) => told.Add(cell.Hint = $"{index + 1}");
    }

    [Fact]
    public void WhatIsHoveredTellsAfterAMoment()
    {
        // Not interactive, so the click further down must not add 'clicked', while entering and
        // leaving are still told.
        var onButton = new HoverButtonSetting
        {
            delayTime = 0.3f, interactive = false, OnMouseEnter = () => told.Add("button"), OnMouseExit = () => told.Add("button left"),
        };
        var onImage = new HoverImageSetting
        {
            delayTime = 0.3f, OnEnter = () => told.Add("image"), OnExit = () => told.Add("image left"),
        };
        var button = new HoverButton("悬停", onButton, () => told.Add("clicked"));
        var image = new HoverImage(onImage, Host.Resources.Sprite("icons/sword-iron")) { Width = 160, Height = 160 };
        Host.Scenes.Add(new Panel { new Row { Gap = 60 }.With(button, image) });
        Host.Frame();

        // 0.1 seconds is less than the delay of 0.3, so entering the button is not told, but
        // leaving it is. The image and the second visit to the button rest for 0.4 and are told.
        Rest(button, 0.1);
        Rest(image, 0.4);
        Assert.Equal(image, HoverImage.current);
        Rest(button, 0.4);
        Player.Click("悬停");
        Pictures("hover");
        Assert.Equal(["button left", "image", "image left", "button"], told);
        Assert.Null(HoverImage.current);
    }

    [Fact]
    public void AGroupFadesTogether()
    {
        var group = new GraghControl { delay = 0.5f }.With(new Sheet("淡入") { Width = 500 }.With(new Text("字与纸一同显出来。")));
        group.OnFadeIn += () => told.Add("in");
        group.OnFadeInDone += () => told.Add("shown");
        group.OnFadeOut += () => told.Add("out");
        group.OnFadeOutDone += () => told.Add("gone");
        Host.Scenes.Add(group);

        group.DoFadeIn();
        // Half of the delay of 0.5 seconds has passed, so the opacity is one half.
        Host.Frame(0.25);
        Assert.Equal(0.5f, group.Opacity, 0.001f);
        // No waiting here, or the fade would run on and the next quarter second would no longer be
        // the one that finishes it.
        Pictures("fade", wait: 0);
        Host.Frame(0.25);
        group.DoFadeOut();
        Player.Wait(0.6);

        Assert.Equal(["in", "shown", "out", "gone"], told);
        // The last step of the fade may overshoot, so a value slightly below zero is accepted.
        Assert.InRange(group.Opacity, -1, 0);
    }

    [Fact]
    public void AMenuStandsBesideItsPointAndStaysOnTheScreen()
    {
        var panel = new Panel();
        panel.Fill();
        Host.Scenes.Add(panel);
        var point = new SKPoint(960, 540);
        foreach (var side in Enum.GetValues<GeneralMenu.PiovtDir>())
        {
            var place = PlaceOf(Open(point, side));
            // The side's name says where the menu has to be. Both directions are tested: a menu on
            // the right must not end before the point either.
            Assert.Equal($"{side}".StartsWith("Left"), place.Right <= point.X);
            Assert.Equal($"{side}".EndsWith("Top"), place.Bottom <= point.Y);
            Assert.Equal($"{side}".EndsWith("Under"), place.Top >= point.Y);
        }
        // The last menu is still open, so the count is one less than the number of sides.
        Assert.Equal(5, told.Count);     // each closed the one before
        Pictures("menu");
        // To the right of and below the corner there is no room, so the menu is pushed back until
        // it touches both screen edges.
        var corner = PlaceOf(Open(new(1920, 1080), GeneralMenu.PiovtDir.RightUnder));
        Assert.Equal(new(1920, 1080), new SKPoint(corner.Right, corner.Bottom));

        told.Clear();
        Player.ClickAt(new(corner.MidX, corner.MidY));      // what can't be chosen
        Player.ClickAt(new(corner.Left + 5, corner.MidY));
        Assert.Empty(told);
        // The action runs before the menu reports its closing. Collect then finds it closed
        // already and must not report it a second time.
        Player.Click("交谈");
        GeneralMenu.Collect();
        Assert.Equal(["talk", "closed"], told);

        GeneralMenu Open(SKPoint at, GeneralMenu.PiovtDir side)
        {
            var menu = GeneralMenu.CreateMenu(new(at, side, panel), () => told.Add("closed"),
                new("交谈", () => true, () => told.Add("talk")), new("比试", () => false, () => told.Add("fight")), new("离开", () => true, () => { }));
            Host.Frame();
            return menu;
        }

        static SKRect PlaceOf(GeneralMenu menu) => menu.Find<VerticalExpendUI>()!.ScreenBounds();
    }

    [Fact]
    public void AModelShowsItsNearSide()
    {
        var model = new ModelInUI(Lantern());
        Host.Scenes.Add(new Panel { model });
        Host.Frame();
        Assert.Equal(Palette.Cinnabar, Middle());

        // Half a turn around the upright axis brings the far side, which is malachite, to the
        // front.
        model.SetRotation(0, 180, 0);
        Assert.Equal(Palette.Malachite, Middle());
        model.SetRotation(-25, 35, 0);
        Pictures("model");

        // Draws to a surface of its own and reads one pixel near the middle, where the model
        // stands, so the colour tells which side is nearest.
        SKColor Middle()
        {
            using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));
            Host.Draw(surface.Canvas);
            using var pixel = new SKBitmap(1, 1);
            Assert.True(surface.ReadPixels(pixel.Info, pixel.GetPixels(), pixel.RowBytes, 960, 530));
            return pixel.GetPixel(0, 0);
        }
    }

    [Fact]
    public void ADraggedButtonIsNotClicked()
    {
        var button = new UiDrag("拖着走", () => told.Add("clicked")) { Left = 200, Top = 200 };
        var panel = new Panel { button };
        panel.Fill();
        Host.Scenes.Add(panel);
        Host.Frame();
        var from = new SKPoint(button.ScreenBounds().MidX, button.ScreenBounds().MidY);

        // The button's middle follows the pointer to the point of release, and letting go there
        // must not count as a click. A plain click afterwards still does.
        Player.Drag(from, new(1200, 700));
        Pictures("drag");
        Assert.Empty(told);
        Assert.Equal((1200f, 700f), (button.Bounds.MidX, button.Bounds.MidY));
        Player.Click("拖着走");
        Assert.Equal(["clicked"], told);
    }

    [Fact]
    public void WhatIsStrewnStaysWithinItsReach()
    {
        var leaves = new ScaleShake { Width = 800, Height = 500, streath = 0.3f };
        // Eight seals to a row, 100 apart, make five rows for the forty.
        for (var i = 0; i < 40; i++) leaves.Add(new Seal("", 56, Palette.Grades[i % 7]) { Left = i % 8 * 100, Top = i / 8 * 100 });
        // A hidden child is left out of the scattering, so its offset is still zero below.
        leaves.Children[0].SetActive(false);
        var all = new RandomChildPos { streth = 30 }.With(leaves);
        Host.Scenes.Add(all);
        Host.Frame();

        // The seals are children of the inner control, not of the one called here, so the
        // scattering has to reach one level further down.
        all.RandomAll();
        leaves.Shake();
        Pictures("strewn");
        SKPoint[] ways = [.. leaves.Children.Cast<Seal>().Select(leaf => leaf.Offset)];
        Assert.Equal(default, ways[0]);
        Assert.All(ways, way => Assert.True(Math.Abs(way.X) <= 30 && Math.Abs(way.Y) <= 30));
        Assert.Equal(ways.Length, ways.Distinct().Count());
        // The strength of 0.3 is the furthest a scale may stray from 1.
        Assert.All(leaves.Children.Cast<Seal>(), leaf => Assert.InRange(leaf.Scale, 0.7f, 1.3f));
    }

    [Fact]
    public void MoreAboutAThingOpensAndCloses()
    {
        var detail = new Detial { gameObjectSwtich = true }.With(new Sheet("铁剑") { Width = 420 }.With(new Text("寻常铁匠铺里打的剑。")));
        // Recording the active state fixes the order: OnOpen is raised before the control is
        // switched on, and OnClose before it is switched off.
        detail.OnOpen += () => told.Add($"open {detail.ActiveSelf}");
        detail.OnClose += () => told.Add($"close {detail.ActiveSelf}");
        detail.SetActive(false);
        Host.Scenes.Add(detail);

        detail.Open();
        Pictures("detail");
        detail.Close();
        Assert.Equal(["open False", "close True"], told);
        Assert.False(detail.IsActive);
    }

    [Fact]
    public void AMaskLeavesOnlyItsTargetUncovered()
    {
        var target = new PushButton("点这里", () => told.Add("clicked")) { Left = 700, Top = 500 };
        // On a 1920 by 1080 screen these margins leave the mask covering 300 to 1620 across and
        // 200 to 880 down, so it lies over both buttons.
        var mask = new HollowOutMask { Left = 300, Top = 200, Right = 300, Bottom = 200 };
        var panel = new Panel { target, new PushButton("别处", () => told.Add("elsewhere")) { Left = 500, Top = 700 }, mask };
        panel.Fill();
        Host.Scenes.Add(panel);
        mask.SetTarget(target);
        Host.Frame();

        // Lands on the other button, but the mask takes the click; the next one goes through the
        // opening over the target.
        Click(550, 720);
        Click(750, 520);
        // The opening follows its target once a frame has run.
        target.Left = 900;
        Host.Frame();
        Click(950, 520);
        Pictures("mask");
        // Without a target there is no opening, so the same point that was clicked before is now
        // covered and the count stays at two.
        mask.SetTarget(null);
        Click(950, 520);
        Assert.Equal(["clicked", "clicked"], told);

        void Click(float x, float y)
        {
            Player.ClickAt(new(x, y));
            Player.Wait(0.5);
        }
    }

    void Show(string name, Control control)
    {
        control.Fill();
        Host.Scenes.Add(control);
        Host.Frame();
        Pictures(name);
    }

    /// <summary>On a small screen and on a large one.</summary>
    void Pictures(string name, double wait = 0.2)
    {
        // The large size comes last on purpose: tests go on with fixed coordinates after their
        // pictures and need the screen at 1920 by 1080.
        foreach (var (width, height) in new[] { (1280, 720), (1920, 1080) })
        {
            Host.Screen.Resize(width, height);
            if (wait > 0) Player.Wait(wait);
            Picture($"widget-{name}-{width}");
        }
    }

    void Rest(Control control, double seconds)
    {
        // The place is read at the time of the call, so a frame must have laid out the control
        // first.
        Host.Input.Move(new(control.ScreenBounds().MidX, control.ScreenBounds().MidY));
        Host.Advance(seconds);
    }

    /// A box whose sides differ: red before, green behind.
    static Model Lantern()
    {
        (Vector3 Normal, SKColor Color)[] sides =
        [
            (-Vector3.UnitZ, Palette.Cinnabar), (Vector3.UnitZ, Palette.Malachite), (Vector3.UnitX, Palette.Ochre),
            (-Vector3.UnitX, Palette.Gold), (Vector3.UnitY, Palette.HeavyInk), (-Vector3.UnitY, Palette.BurntInk),
        ];
        // Each side gets four corners of its own, so neighbouring sides share no corner and keep
        // their colours apart. The first axis has to be at right angles to the normal, hence
        // another one for top and bottom; the cross product gives the second.
        var corners = sides.SelectMany(side =>
        {
            var a = side.Normal.Y == 0 ? Vector3.UnitY : Vector3.UnitX;
            var b = Vector3.Cross(side.Normal, a);
            return new[] { side.Normal + a + b, side.Normal + a - b, side.Normal - a - b, side.Normal - a + b };
        });
        // Two triangles per side, shifted by four corners each: side 1 uses 4, 5, 6 and 4, 6, 7.
        var triangles = Enumerable.Range(0, sides.Length).SelectMany(side => new[] { 0, 1, 2, 0, 2, 3 }.Select(i => (ushort)(side * 4 + i)));
        // Every colour is repeated four times to match the corners one to one, in the same order
        // of sides.
        return new([.. corners], [.. triangles], [.. sides.SelectMany(side => Enumerable.Repeat(side.Color, 4))]);
    }
}
