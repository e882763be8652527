namespace Canglan.Game.Missions;

/// <summary>Whom the player's missions are about.</summary>
public static class CharacterMissionTargetHelper
{
    /// <summary>There are no missions about people yet.</summary>
    public static bool HasMissionTargetingCharacter(string characterId) => false;
}
