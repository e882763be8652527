namespace Canglan.Game.Missions;

/// <summary>Whom the player's missions are about.</summary>
public static class CharacterMissionTargetHelper
{
    public static bool HasMissionTargetingCharacter(string characterId) => false;
}
