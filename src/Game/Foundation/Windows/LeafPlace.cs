using Canglan.Stage.Controls;

namespace Canglan.Game.Foundation;

/// <summary>
/// Where the leaves of a detail window lie: on the left page of the character sheet while it is open, so that the list beside it
/// stays in reach, and otherwise in the middle.
/// </summary>
public sealed class LeafPlace : Row
{
    const float OnTheSheet = 44;

    public LeafPlace() => (Height, Padding, Gap, Across) = (1080, new(0, 28, 0, 0), 30, Align.Start);

    protected override void OnShown() => Left = CharacterInfoViewUI.IsReady && CharacterInfoViewUI.I.IsActive ? OnTheSheet : null;
}
