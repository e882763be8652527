namespace Canglan.Game.Interaction;

/// <summary>Whom the player looks for first in a list of people.</summary>
public static class DisplayPriority
{
    public static int Of(CharacterBehavior person) => person.character switch
    {
        _ when GameData.I.currentTrack == person => 5,
        var character when CharacterMissionTargetHelper.HasMissionTargetingCharacter(character.characterId) => 4,
        { renQingToPlayer: not 0 } => 3,
        { RelationWithPlayer: not 0 } => 2,
        { IsKnownToPlayer: true } => 1,
        _ => 0,
    };
}
