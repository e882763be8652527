using Canglan.Stage.Controls;
using Canglan.Stage.Painting;
using Canglan.Stage.Text;

namespace Canglan.Game.Characters;

/// <summary>An injured part, and how badly it is hurt.</summary>
public sealed class ShangBingUI : Column
{
    static readonly TextStyle words = new(17, Palette.BurntInk, 1.15f) { HasHalo = true };

    readonly Picture icon = new() { Width = 48, Height = 48 };
    readonly Text nameS = new("", words), progress = new("", words.In(Palette.Grades[^1]) with { IsBold = true });

    public ShangBingUI()
    {
        (Width, Across, TakesPointer) = (62, Align.Centre, true);
        this.With(icon, nameS, progress);
    }

    public void Show(BodyPart part, float rate)
    {
        icon.Sprite = SpriteMgr.GetSprite(part.ToString());
        (nameS.Content, progress.Content) = (Localization.GetStr(part.ToString()), $"{rate.ToPercent()}%");
        Tooltip = $"{nameS.Content}有伤，不会自己好。寻药医治。";
    }
}
