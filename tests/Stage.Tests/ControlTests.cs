/*
 * Tests buttons, sliders, lists, text fields and tooltips by feeding pointer and key events to the
 * host's input. Place puts a control on the stage, Host.Frame lays it out, and Host.Advance lets
 * time pass. Callbacks write into the list told, whose content and order then show what reached
 * which control. Positions are taken from the screen bounds, so a frame has to run before the
 * pointer is aimed.
 */
using Canglan.Stage.Input;
using SkiaSharp;

namespace Canglan.Stage.Tests;
using Canglan.Stage.Controls;

public class ControlTests : StageTest
{
    /// <summary>
    /// xUnit makes a new instance for every test, so each one starts with an empty list.
    /// </summary>
    readonly List<string> told = [];

    [Fact]
    public void AClickIsAPressAndAReleaseOnTheSameButton()
    {
        var button = Place(new PushButton("住下", () => told.Add("clicked")));
        Host.Input.Clicked += control => told.Add("heard " + control.Label);

        Click(button);
        // Pressed on the button but released at (5, 5), this is no click, and neither is the one
        // on the disabled button. Just the first click leaves its two entries, with the listener
        // told before the action runs.
        Press(button);
        Host.Input.Move(new(5, 5));
        Host.Input.Release(PointerButton.Left);
        button.Enabled = false;
        Click(button);

        Assert.Equal(["heard 住下", "clicked"], told);
    }

    [Fact]
    public void TheOtherButtonDoesntInterruptADrag()
    {
        var slider = Place(new Slider { Left = 0, Top = 0, Width = 1000 });
        Host.Frame();

        Host.Input.Move(new(100, 10));
        Host.Input.Press(PointerButton.Left);
        Host.Input.Press(PointerButton.Right);
        Host.Input.Release(PointerButton.Right);
        Host.Input.Move(new(500, 10));

        // The slider is 1000 wide and starts at 0, so the pointer at 500 means 0.5. Had the right
        // button ended the drag, the value would have stayed near 0.1.
        Assert.Equal(0.5f, slider.Value, 0.01f);
    }

    [Fact]
    public void WhileAnAsyncClickRunsTheButtonTakesNoSecondOne()
    {
        var button = Place(new PushButton("付钱", async () =>
        {
            // Told before the wait, so the list shows at once whether a click was taken. The
            // second click falls within the second of waiting and is dropped, while the third
            // comes after 1.1 seconds and counts.
            told.Add("paid");
            await Wait.Seconds(1);
        }));

        Click(button);
        Click(button);
        Assert.Single(told);
        Host.Advance(1.1);
        Click(button);
        Assert.Equal(2, told.Count);
    }

    [Fact]
    public void UnderAVeilNothingTakesAClickOrAKey()
    {
        var below = Place(new PushButton("下", () => told.Add("below")) { Left = 0, Top = 0, Shortcut = Key.Space });
        var window = Place(new Panel { new Veil(), new PushButton("上", () => told.Add("above")) { Shortcut = Key.Enter } });
        window.Fill();

        // The veil lies between the pointer and the lower button and also keeps Space from it,
        // while Enter still works inside the window. Once the window is inactive, Space gets
        // through again.
        Click(below);
        Host.Input.PressKey(new(Key.Space));
        Host.Input.PressKey(new(Key.Enter));
        Assert.Equal(["above"], told);

        window.SetActive(false);
        Host.Input.PressKey(new(Key.Space));
        Assert.Equal(["above", "below"], told);
    }

    [Fact]
    public void ALongListBuildsOnlyTheRowsInViewAndKeepsThemWhileTheyAreSeen()
    {
        var list = Place(new ScrollList<int>(50, number =>
        {
            told.Add($"{number}");
            return new Text($"{number}");
        }) { Left = 0, Top = 0, Width = 300, Height = 200, Items = [.. Enumerable.Range(0, 10_000)] });
        Host.Frame();
        // Rows are 50 high and the view 200, so four are seen, and one spare row may be built.
        Assert.InRange(told.Count, 4, 5);

        told.Clear();
        list.ScrollTo(100);
        Host.Frame();
        // The view now reaches from 100 to 300, which shows rows 2 to 5 with 6 as the spare. Rows
        // 2 and 3 must not be built again, and 4 is left out because it may or may not have
        // existed before.
        Assert.Equal(["5", "6"], told.Except(["4"]));

        Host.Input.Move(new(100, 100));
        Host.Input.Turn(-1);
        Host.Advance(0.5);
        Assert.True(list.Position > 150);

        list.Items = [1, 2];
        Host.Frame();
        // Two rows are 100 high and fit into the view, so the old position past 150 can't stand
        // and falls back to 0.
        Assert.Equal(0, list.Position);
        Assert.Equal(["1", "2"], list.Children.Cast<Text>().Select(row => row.Content));
    }

    [Fact]
    public void AFieldTakesTypedTextAsItIsAndUpToItsLimit()
    {
        var field = Place(new TextInput(maxLength: 6));
        var shortcut = Place(new PushButton("A", () => told.Add("shortcut")) { Left = 0, Top = 0, Shortcut = Key.A });
        Host.Frame();
        Click(field);

        // Six characters, though seven chars, so the field is now full and the 多 that follows is
        // refused.
        Host.Input.Type("沈𠮷<b>和");
        Assert.Equal("沈𠮷<b>和", field.Content);      // 𠮷 takes two chars and counts as one
        Host.Input.Type("多");
        // Left puts the cursor before 和, so Backspace removes the > and not the last character.
        Keys(Key.Left, Key.Backspace);
        Assert.Equal("沈𠮷<b和", field.Content);
        Host.Input.PressKey(new(Key.A, Control: true));
        Host.Input.PressKey(new(Key.X, Control: true));
        Assert.Equal(("", "沈𠮷<b和"), (field.Content, Host.Desktop.Clipboard));
        Host.Input.PressKey(new(Key.V, Control: true));
        // Home and Right put the cursor behind 沈, and Delete has to take both chars of 𠮷 at once.
        Keys(Key.Home, Key.Right, Key.Delete);
        Assert.Equal("沈<b和", field.Content);
        // While the field has the focus, the key belongs to it and not to the button's shortcut.
        // Escape gives the focus up, after which the same key clicks the button.
        Keys(Key.A);
        Assert.Empty(told);

        Keys(Key.Escape, Key.A);
        Assert.Equal(["shortcut"], told);
        Assert.NotNull(shortcut.Parent);
    }

    [Fact]
    public void AHeldKeyClicksOnceAndGoesOnOnlyInText()
    {
        Place(new PushButton("过月", () => told.Add("month")) { Left = 0, Top = 0, Shortcut = Key.Space });
        Hold(Key.Space);
        Assert.Equal(["month"], told);

        var field = Place(new TextInput("沈清和"));
        field.Submitted += told.Add;
        Host.Frame();
        Click(field);
        // Four presses meet three characters, and the last one finds the field empty and does no
        // harm. Enter, unlike Backspace, counts once however long it is held.
        Hold(Key.Backspace);
        Assert.Equal("", field.Content);
        Hold(Key.Enter);
        Assert.Equal(["month", ""], told);

        void Hold(Key key)
        {
            // Only the first of the four is a fresh press, the others are marked as repeats.
            for (var i = 0; i < 4; i++) Host.Input.PressKey(new(key, IsRepeat: i > 0));
        }
    }

    /// <summary>
    /// The gap is 14. Right of the first: 100 + 100 + 14 = 214. The second would end at 1914 + 300,
    /// past 1920, so it goes to 1800 - 14 - 300 = 1486. The third is lifted to 1080 - 200 = 880.
    /// </summary>
    [Theory]
    [InlineData(100, 100, 214, 100)]      // right of it
    [InlineData(1800, 100, 1486, 100)]    // left of it, where the screen ends
    [InlineData(100, 1050, 214, 880)]     // never below the screen
    public void ATooltipStandsBesideWhatItExplains(float x, float y, float left, float top) =>
        Assert.Equal(new(left, top), Tooltips.PlaceBeside(SKRect.Create(x, y, 100, 30), new(300, 200), new(1920, 1080)));

    /// <summary>
    /// The last argument tells whether a place is taken. On the right the tip would span 514 to 814
    /// and cover the point (550, 115), so it goes left: 400 - 14 - 300 = 86.
    /// </summary>
    [Fact]
    public void ATooltipKeepsClearOfTheNextButton() => Assert.Equal(new(86, 100), Tooltips.PlaceBeside(
        SKRect.Create(400, 100, 100, 30), new(300, 40), new(1920, 1080), place => place.Contains(new SKPoint(550, 115))));

    [Fact]
    public void ATooltipComesAfterAMomentAndGoesWithThePointer()
    {
        var button = Place(new PushButton("夺橹") { Tooltip = "臂力不足" });
        Host.Frame();
        var tip = Host.Root.Find<Tip>()!;

        Host.Input.Move(Middle(button));
        // The tip must still be hidden after 0.1 seconds and shown after 0.4. Silence hides it,
        // and when that ends the pointer, which has not moved, has to wait anew.
        Host.Advance(0.1);
        Assert.False(tip.IsActive);
        Host.Advance(0.3);
        Assert.Equal((true, "臂力不足"), (tip.IsActive, tip.Words.Content));
        Assert.False(tip.ScreenBounds().IntersectsWith(button.ScreenBounds()));
        Host.Tooltips.IsSilent = true;
        Host.Advance(0.1);
        Assert.False(tip.IsActive);
        Host.Tooltips.IsSilent = false;
        Host.Advance(0.4);
        Assert.True(tip.IsActive);
        Host.Input.Move(new(1, 1));
        Host.Advance(0.1);
        Assert.False(tip.IsActive);
    }

    [Fact]
    public void ATooltipCoversNoneOfManySmallButtons()
    {
        PushButton[] buttons = [.. Enumerable.Range(0, 7).Select(_ => new PushButton("") { Width = 46, Tooltip = "江湖史册" })];
        // Seven buttons of 46 with gaps of 22 fill 454 from 700 on. The gap is far too narrow for
        // a tip, so beside the first button it would cover its neighbours.
        Place(new Row { Left = 700, Top = 300, Gap = 22 }).With(buttons);
        Host.Frame();
        Host.Input.Move(Middle(buttons[0]));
        Host.Advance(0.5);

        var tip = Host.Root.Find<Tip>()!.ScreenBounds();
        Assert.DoesNotContain(buttons, button => button.ScreenBounds().IntersectsWith(tip));
    }

    void Keys(params Key[] keys)
    {
        foreach (var key in keys) Host.Input.PressKey(new(key));
    }

    void Click(Control control)
    {
        Press(control);
        Host.Input.Release(PointerButton.Left);
    }

    /// <summary>
    /// Runs a frame first, so that the bounds are up to date, and leaves the button down: the
    /// caller releases it.
    /// </summary>
    void Press(Control control)
    {
        Host.Frame();
        Host.Input.Move(Middle(control));
        Host.Input.Press(PointerButton.Left);
    }

    static SKPoint Middle(Control control) => new(control.ScreenBounds().MidX, control.ScreenBounds().MidY);
}
