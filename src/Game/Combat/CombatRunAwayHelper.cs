namespace Canglan.Game.Combat;

/// <summary>What running away means.</summary>
public static class CombatRunAwayHelper
{
    /// <summary>Whoever flees from a real fight is gone; after a spar both stay.</summary>
    public static bool ShouldMoveAfterRunAway(CombatType type) => type != CombatType.QieCuo;
}
