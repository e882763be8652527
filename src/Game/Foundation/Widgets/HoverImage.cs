namespace Canglan.Game.Foundation;

/// <summary>What a <see cref="HoverImage"/> tells.</summary>
public sealed class HoverImageSetting
{
    public Action? OnEnter { get; set; }
    public Action? OnExit { get; set; }

    /// <summary>So many seconds the pointer has to rest on it first.</summary>
    public float delayTime { get; init; }
}

/// <summary>A picture that tells when the pointer rests on it. Clicks go to what it lies on.</summary>
public class HoverImage : Picture
{
    readonly HoverImageSetting setting;

    public HoverImage(HoverImageSetting setting, Sprite? sprite = null) : base(sprite) =>
        (this.setting, TakesPointer) = (setting, true);

    /// <summary>The one under the pointer.</summary>
    public static HoverImage? current => Host.Current.Input.Hovered as HoverImage;

    protected override void OnHover(bool hovered)
    {
        base.OnHover(hovered);
        if (hovered) Start(Rest);
        else setting.OnExit?.Invoke();
    }

    async Task Rest()
    {
        await Wait.Seconds(setting.delayTime);
        if (IsHovered) setting.OnEnter?.Invoke();
    }
}
