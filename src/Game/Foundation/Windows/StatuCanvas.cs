namespace Canglan.Game.Foundation;

/// <summary>Says on one black stroke what the hero is doing while it takes its moment.</summary>
public sealed class StatuCanvas : WindowInstance<StatuCanvas>
{
    const float IconSize = 92, UsualTop = 196;

    readonly Text content = new("", TextStyle.Title.In(Tones.OnInk));
    readonly Picture icon = new() { Width = IconSize, Height = IconSize };
    readonly Banner banner = new();

    public StatuCanvas()
    {
        (isModal, IsGhost) = (false, true);
        Add(banner.With(icon, content));
    }

    /// <summary>A second banner takes the place of the first, but goes with the first one's time if that ends earlier.</summary>
    public void Show(string type, float time, float top = UsualTop)
    {
        Open();
        banner.Top = top;
        content.Content = type;
        icon.Sprite = SpriteMgr.GetSprite("statu_" + type) ?? SpriteMgr.GetSprite("statu_default");
        CallLater("OnClose", time, Close);
    }

    sealed class Banner : Row
    {
        public Banner() => (Gap, Padding) = (26, new(84, 6, 130, 6));

        protected override void Draw(Painter painter) =>
            Patch.StrongStroke.Draw(painter, SKRect.Create(-20, -10, Size.Width + 40, Size.Height + 20), Palette.BurntInk);
    }
}
