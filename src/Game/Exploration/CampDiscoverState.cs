namespace Canglan.Game.Exploration;

/// <summary>Whether the player is inside an enemy camp. In there, hardly anything heals.</summary>
public static class CampDiscoverState
{
    const float CampCombatHealRate = 0.1f;

    public static CampMissionType CurrentMissionType => Session.I.CampMission;
    public static bool IsActive => CurrentMissionType != CampMissionType.None;

    public static void EnterCamp(DiscoverData data) => Session.I.CampMission = data.campMissionType;
    public static void ExitCamp() => Session.I.CampMission = CampMissionType.None;

    public static float GetCombatHealRate() => IsActive ? CampCombatHealRate : 1;
}
