namespace Canglan.Game.Foundation;

/// <summary>A small menu that pops up beside what was clicked. There is one at a time; a click beside it or Esc closes it.</summary>
public sealed class GeneralMenu : Panel
{
    const float Margin = 22;

    readonly ContentBox box;
    readonly Stack stack = new();
    Action? onCollect;

    GeneralMenu(ContentBox box, Action? onCollect, Content[] contents)
    {
        (this.box, this.onCollect, TakesPointer) = (box, onCollect, true);
        Fill();
        Add(stack);
        foreach (var entry in contents)
            stack.Add(new PushButton(entry.title, () => Choose(entry), TextStyle.Body)
            {
                Height = 38, Left = Margin, Right = Margin, Enabled = entry.condition(),
            });
        stack.Refresh();
    }

    /// <summary>The side of the point on which the menu lies.</summary>
    public enum PiovtDir { RightMid, LeftMid, RightTop, RightUnder, LeftTop, LeftUnder }

    /// <param name="onMenuCollect">Once, when the menu closes, whatever closes it.</param>
    public static GeneralMenu CreateMenu(ContentBox contentBox, Action? onMenuCollect, params Content[] contents)
    {
        Collect();
        var menu = new GeneralMenu(contentBox, onMenuCollect, contents);
        contentBox.parent.Add(menu);
        return menu;
    }

    /// <summary>Closes the menu, if there is one.</summary>
    public static void Collect() => Host.Current.Root.Find<GeneralMenu>()?.Destroy();

    protected override void OnDestroy()
    {
        (var tell, onCollect) = (onCollect, null);
        tell?.Invoke();
    }

    protected override void ArrangeContent(SKSize size)
    {
        var menu = stack.Measure(size);
        var left = box.piovtDir is PiovtDir.LeftMid or PiovtDir.LeftTop or PiovtDir.LeftUnder ? box.pos.X - menu.Width : box.pos.X;
        var top = box.piovtDir switch
        {
            PiovtDir.RightMid or PiovtDir.LeftMid => box.pos.Y - menu.Height / 2,
            PiovtDir.RightTop or PiovtDir.LeftTop => box.pos.Y - menu.Height,
            _ => box.pos.Y,
        };
        var corner = new SKPoint(Within(left, size.Width - menu.Width), Within(top, size.Height - menu.Height));
        stack.Arrange(SKRect.Create(corner, menu));

        static float Within(float place, float last) => Math.Clamp(place, 0, Math.Max(0, last));
    }

    protected override bool OnPress(PointerEvent pointer)
    {
        Destroy();
        return true;
    }

    protected override bool OnKey(KeyEvent key)
    {
        if (key.Key == Key.Escape) Destroy();
        return true;
    }

    void Choose(Content entry)
    {
        entry.clickAction();
        Destroy();
    }

    /// <param name="condition">Whether it can be chosen; it is listed all the same.</param>
    public sealed record Content(string title, Func<bool> condition, Action clickAction);

    /// <param name="pos">On the parent, which covers the screen.</param>
    public sealed record ContentBox(SKPoint pos, PiovtDir piovtDir, Node parent);

    sealed class Stack : VerticalExpendUI
    {
        public Stack() => (TakesPointer, topSpacing, underSpacing, specing) = (true, 18, 18, 4);

        /// <summary>Between two entries the menu stays open.</summary>
        protected override bool OnPress(PointerEvent pointer) => true;

        protected override void Draw(Painter painter) => Strip.DrawSlip(painter, Size);
    }
}
