namespace Canglan.Game.World;

/// <summary>The decorations to choose from, along the lower edge.</summary>
sealed class SpriteViewrRootUI : Sheet
{
    public SpriteViewrRootUI(Action<string> select)
    {
        (Left, Right, Bottom, Padding) = (16, 16, 12, new(36, 22, 36, 18));
        Add(new Row { Along = Align.Stretch }.With(
            [.. Ornaments.Decorations.Select(name => new SpriteViewUI(name, Ornaments.Decoration(name, isNight: false), () => select(name)))]));
    }
}

/// <summary>The lights to choose from, on the dark in which they shine.</summary>
sealed class LightListUI : Sheet
{
    public LightListUI(Action<string> select)
    {
        (Right, Top, Padding) = (24, 128, 32);
        Add(new Grid { Columns = 2, Cell = new(SpriteViewUI.LightSide, SpriteViewUI.LightSide), Gap = new(16, 16) }.With(
            [.. Ornaments.Lights.Select(name => new SpriteViewUI(name, Ornaments.Light(name), () => select(name), isLight: true))]));
    }
}

/// <summary>One thing to place, with its name.</summary>
sealed class SpriteViewUI : Clickable
{
    public const float LightSide = 185;

    const float Side = 128, Icon = 100;

    readonly Text n;
    readonly bool isLight;

    public SpriteViewUI(string name, string picture, Action select, bool isLight = false) : base(select)
    {
        (this.isLight, Width, Height) = (isLight, isLight ? LightSide : Side, isLight ? LightSide : Side + 16);
        n = new(name) { IgnoresLayout = true, Bottom = 6, Color = isLight ? SKColors.White : null };
        var icon = new Picture(picture) { IgnoresLayout = true };
        if (isLight) icon.Fill();
        else (icon.Top, icon.Width, icon.Height) = (4, Side, Icon);
        this.With(icon, n);
    }

    public override string Label => n.Label;

    protected override void Draw(Painter painter)
    {
        if (isLight) painter.Fill(SKRect.Create(Size), SKColors.Black);
        if (IsLit) Patch.Frame.DrawFramed(painter, Around(4, 4), Palette.Cinnabar, 48, 22);
    }
}
