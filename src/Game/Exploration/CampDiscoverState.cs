namespace Canglan.Game.Exploration;

/// <summary>Whether the player is inside an enemy camp. In there, hardly anything heals.</summary>
public static class CampDiscoverState
{
    const float CampCombatHealRate = 0.1f;

    public static bool IsActive => DiscoverMap.Instance is { IsEnemyCampDiscover: true };

    public static float GetCombatHealRate() => IsActive ? CampCombatHealRate : 1;
}
