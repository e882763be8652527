namespace Canglan.Game.Interaction;

/// <summary>Something that the player can do with the person before him. Crimes are written in red.</summary>
public sealed class ConversionButtonUI : PushButton
{
    const double Pause = 1;
    const float Still = 24;

    readonly (double Time, SKPoint Pointer) beginning = (Host.Current.Clock.RealTime, Host.Current.Input.Position);

    public ConversionButtonUI(string text, Action click, Key key = Key.None, bool isCrime = false) : base(text, click)
    {
        (Height, Shortcut, Tooltip) = (Space.Button, key, Localization.Explain(text));
        if (isCrime) Ink = Palette.Cinnabar;
    }

    /// It came up under the pointer, where a list of people was: a second click there means the list.
    bool IsMeantForTheList => Host.Current.Clock.RealTime - beginning.Time < Pause
        && SKPoint.Distance(Host.Current.Input.Position, beginning.Pointer) < Still;

    protected override bool OnPress(PointerEvent pointer) => IsMeantForTheList || base.OnPress(pointer);
}
