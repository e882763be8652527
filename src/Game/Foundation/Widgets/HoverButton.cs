namespace Canglan.Game.Foundation;

/// <summary>What a <see cref="HoverButton"/> tells, and whether it can be clicked.</summary>
public sealed class HoverButtonSetting
{
    public Action? OnMouseEnter { get; set; }
    public Action? OnMouseExit { get; set; }

    /// <summary>So many seconds the pointer has to rest on it first.</summary>
    public float delayTime { get; init; }

    public bool interactive { get; set; } = true;
}

/// <summary>A button that tells when the pointer rests on it.</summary>
public class HoverButton(string text, HoverButtonSetting setting, Action? click = null) : PushButton(text, click)
{
    public override void Click()
    {
        if (setting.interactive) base.Click();
    }

    protected override void OnHover(bool hovered)
    {
        base.OnHover(hovered);
        if (hovered) Start(Rest);
        else setting.OnMouseExit?.Invoke();
    }

    async Task Rest()
    {
        await Wait.Seconds(setting.delayTime);
        if (IsHovered && IsEnabled && !IsPressed) setting.OnMouseEnter?.Invoke();
    }
}
