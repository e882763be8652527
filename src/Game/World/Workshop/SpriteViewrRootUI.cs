namespace Canglan.Game.World;

/// <summary>The decorations to choose from, along the lower edge. Resting on one shows it above, as large as on the land.</summary>
sealed class SpriteViewrRootUI : Sheet
{
    /// Below the cells there is room for the bar of a longer list.
    const float Bar = 26;

    public SpriteViewrRootUI(Action<string> select)
    {
        (Left, Right, Bottom, Padding) = (16, 16, 12, new(36, 22, 36, 0));
        var preview = new SpritePreview();
        var mpPool = new InfinityGridLayoutGroup<SpriteViewUI>(
            SpriteViewUI.Cell, () => new(select, preview), (index, cell) => cell.Show(Ornaments.Decorations[index]))
        {
            IsHorizontal = true, Gap = 12, Height = SpriteViewUI.Cell.Height + Bar,
        };
        mpPool.InitSetAmount(Ornaments.Decorations.Count);
        this.With(mpPool, preview);
    }
}

/// <summary>A decoration to place, with its name.</summary>
sealed class SpriteViewUI : Clickable
{
    public static readonly SKSize Cell = new(128, 144);

    const float Delay = 0.3f;

    readonly HoverImage icon;
    readonly Text n = new() { IgnoresLayout = true, Bottom = 6 };

    public SpriteViewUI(Action<string> select, SpritePreview preview)
    {
        Clicked += () => select(n.Content);
        icon = new(new()
        {
            delayTime = Delay, OnEnter = () => preview.Show(n.Content), OnExit = () => preview.SetActive(false),
        }) { IgnoresLayout = true, Top = 4, Width = Cell.Width, Height = 100 };
        this.With(icon, n);
    }

    public override string Label => n.Label;

    public void Show(string name) =>
        (icon.Sprite, n.Content) = (Host.Current.Resources.Sprite(Ornaments.Decoration(name, isNight: false)), name);

    protected override void Draw(Painter painter)
    {
        if (IsLit) Patch.Frame.DrawFramed(painter, Around(4, 4), Palette.Cinnabar, 48, 22);
    }
}

/// <summary>A decoration by day and by night.</summary>
public sealed class SpritePreview : Sheet
{
    readonly Picture day = new(default(Sprite)), night = new(default(Sprite));

    public SpritePreview()
    {
        (IgnoresLayout, IsGhost, Bottom) = (true, true, 210);
        Add(new Row { Gap = 24 }.With(day, new Dark { IsNight = true }.With(night)));
        SetActive(false);
    }

    public void Show(string name)
    {
        day.Sprite = Host.Current.Resources.Sprite(Ornaments.Decoration(name, isNight: false));
        night.Sprite = Host.Current.Resources.Sprite(Ornaments.Decoration(name, isNight: true));
        SetActive(true);
        this.Enter();
    }

    sealed class Dark : Panel
    {
        protected override void Draw(Painter painter) => painter.Fill(Around(12, 12), Palette.OldPaper);
    }
}
