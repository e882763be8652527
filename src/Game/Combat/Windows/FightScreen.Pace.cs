namespace Canglan.Game.Combat;

/// How much time the player gets to see things.
partial class FightScreen
{
    double seen;

    /// A long fight quickens: nobody wants to see the fortieth blow as slowly as the first.
    double haste = 1;

    /// With what is parried or missed it is twice as quick.
    double pace = 1;

    /// <summary>The next thing that takes time waits at least so long.</summary>
    void Linger(double seconds) => seen = Math.Max(seen, Host.Current.Clock.Time + seconds / pace);

    Wait AllSeen() => Wait.Until(() => Host.Current.Clock.Time >= seen);

    /// A whole attack, or one move of it, that does nothing to anybody.
    static bool IsInVain(IReadOnlyList<FightEvent> act, int begin)
    {
        var attack = act.Skip(begin + 1).TakeWhile(next => next is not (StanceRolled or SkillUsed));
        return act[begin] switch
        {
            AttackBegan => !attack.Any(next => next is DamageShown),
            MoveMade => attack.TakeWhile(next => next is not MoveMade).Any(next => next is Evaded or Defended),
            _ => false,
        };
    }

    void Hurry(bool isInVain)
    {
        pace = isInVain ? 2 * haste : haste;
        foreach (var unit in unitOf.Values) unit.Haste = pace;
    }
}
