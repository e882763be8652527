/*
 * Shows the icon, name and rate of one injured part. Show keeps the part, and the click handler,
 * attached once in the constructor, reads it only when clicked. The same control can therefore be
 * given another part by calling Show again.
 */
namespace Canglan.Game.Characters;

/// <summary>An injured part, and how badly it is hurt. A click opens the player's sheet there.</summary>
public sealed class ShangBingUI : Clickable
{
    static readonly TextStyle words = new(17, Palette.BurntInk, 1.15f) { HasHalo = true };

    readonly Picture icon = new() { Width = 48, Height = 48 };
    readonly Text nameS = new("", words), progress = new("", words.In(Palette.Grades[^1]) with { IsBold = true });

    BodyPart currentPart;

    public ShangBingUI()
    {
        Width = 74;
        Add(new Column { Grow = 1, Across = Align.Centre }.With(icon, nameS, progress));
        Clicked += () => CharacterInfoViewUI.ShowInjury(currentPart);
    }

    public void Show(BodyPart part, float rate)
    {
        currentPart = part;
        icon.Sprite = SpriteMgr.GetSprite(part.ToString());
        (nameS.Content, progress.Content) = (Localization.GetStr(part.ToString()), $"{rate.ToPercent()}%");
        // Uses the name set just before, so it has to come after it.
        Tooltip = $"{nameS.Content}有伤，不会自己好。点开寻药医治。";
    }
}
