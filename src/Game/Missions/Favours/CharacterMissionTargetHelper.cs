namespace Canglan.Game.Missions;

/// <summary>Whom the player's errands are about, and whom somebody can have a grudge against.</summary>
public static class CharacterMissionTargetHelper
{
    public static bool HasMissionTargetingCharacter(string characterId) => characterId != "" && GameData.I.currentMissions
        .Exists(mission => mission is CharacterMission errand && errand.IsAbout(characterId));

    /// <summary>Somebody of the same title whom the giver has nothing to do with. The player's enemies name nobody.</summary>
    public static CharacterBehavior? TryPickBadRelationTarget(CharacterBehavior giver)
    {
        var character = giver.character;
        if (character.relationTagType == RelationTagType.Enemy || character.title == "") return null;
        return Others(giver).FindAll(person => person.character.title == character.title
            && person.character.relationTagType != RelationTagType.Enemy
            && !character.allRelations.Contains(person.character.characterId)).Random();
    }

    public static CharacterBehavior? PickAnybody(CharacterBehavior giver) => Others(giver).Random();

    public static void AddBadRelation(Character giver, string targetId)
    {
        if (!giver.badRealtion.Contains(targetId)) giver.badRealtion.Add(targetId);
    }

    /// Whoever can be met on the road.
    static List<CharacterBehavior> Others(CharacterBehavior giver) => CharacterMgr.Instance.characters.FindAll(person =>
        person != giver && !FunctionalCharacterHelper.IsFunctional(person.character) && !person.IsInPrison());
}
