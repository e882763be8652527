namespace Canglan.Game.Interaction;

/// <summary>Something that the player can do with the person before him. Crimes are written in red.</summary>
public sealed class ConversionButtonUI : PushButton
{
    public ConversionButtonUI(string text, Action click, Key key = Key.None, bool isCrime = false) : base(text, click)
    {
        (Height, Shortcut, Tooltip) = (Space.Button, key, Localization.Explain(text));
        if (isCrime) Ink = Palette.Cinnabar;
    }
}
