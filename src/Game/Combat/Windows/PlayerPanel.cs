/*
 * Shows the player's portrait, name and life in a fight. The Show that takes a unit sets face and
 * name and passes the numbers on to the other, which alone writes the life text and the bar and
 * serves for later changes of life.
 */
namespace Canglan.Game.Combat;

/// <summary>The player's own face, name and life, in the corner where they always are.</summary>
public sealed class PlayerPanel : Row
{
    readonly FaceRing playerIcon = new(140);
    readonly Text playerName = new("", TextStyle.Title with { Size = 44, HasHalo = true })
    {
        Markup = false, MaxLines = 1, Width = 540,
    };
    readonly Text hpText = new("", TextStyle.Lead with { HasHalo = true });
    readonly LifeBar hpProgress = new() { Width = 400, Height = 28 };

    public PlayerPanel()
    {
        (Gap, IsGhost) = (26, true);
        this.With(playerIcon, new Column { Gap = 4 }.With(playerName, new Row { Gap = 18 }.With(hpProgress, hpText)));
    }

    public void Show(EntityUnit unit)
    {
        (playerIcon.Face, playerName.Content) = (CharacterPortraitResolver.ResolvePortrait(unit.current), unit.Name);
        // A new bar takes this life as its start, so no loss drains away from an earlier value.
        Show(unit.CurrentHp, unit.hpLimit, unit.maxRecoverHp, isNew: true);
    }

    public void Show(int life, int limit, int recoverable, bool isNew = false)
    {
        hpText.Content = $"{life}/{limit}";
        // Without the casts these would be whole divisions: 50 of 200 would give 0 instead of
        // 0.25.
        hpProgress.Show((float)life / limit, (float)recoverable / limit, isNew);
    }
}
