namespace Canglan.Game.Interaction;

/// <summary>A small plaque that leads to what it names.</summary>
sealed class SignButton : Clickable
{
    readonly Sign sign;

    public SignButton(SKColor color, Action open) : base(open) => Add(sign = new(color: color));

    /// <summary>Without a word there is no plaque.</summary>
    public string Text
    {
        set
        {
            sign.Text = Name = value;
            SetActive(value != "");
        }
    }

    protected override void DrawOver(Painter painter)
    {
        if (IsLit) Patch.Frame.DrawFramed(painter, Around(5, 5), Palette.Cinnabar, corner: 48, border: 10);
    }
}
