namespace Canglan.Game.Interaction;

/// <summary>Something that the player can do with the person before him. Crimes are written in red.</summary>
public sealed class ConversionButtonUI : PushButton
{
    public ConversionButtonUI(string text, Action click, Key key = Key.None, bool isCrime = false) : base(text, click)
    {
        (Height, Shortcut, Tooltip, IsCostly) = (Space.Button, key, Localization.Explain(text), true);
        if (isCrime) Ink = Palette.Cinnabar;
    }
}
