namespace Canglan.Game.Combat;

/// <summary>Where a fight is seen. The fight goes on only when the last act has been played.</summary>
public interface IFightScreen
{
    /// <summary>Shows the fighters of a fight that is about to begin.</summary>
    void Show(Fight fight);

    /// <summary>Plays all that came of one action, or of the opening.</summary>
    Task Play(IReadOnlyList<FightEvent> act);

    /// <summary>Hides all, and lets time run as usual again.</summary>
    void Hide();
}
