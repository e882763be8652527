/*
 * Finds a person's family by the id that a FamilyCharacter carries, and for anybody else by
 * searching the families' member lists; the other lookups build on that id.
 */
namespace Canglan.Game.Factions;

/// <summary>Who belongs to which martial family.</summary>
public static class FamilyCharacterHelper
{
    /// <summary>Empty for whoever has none.</summary>
    public static string GetFamilyId(Character? character) => character switch
    {
        FamilyCharacter member => member.familyId,
        null => "",
        _ => GameData.World.martialFamilies.Find(family => family.memberCharacterIds.Contains(character.characterId))?.familyId
            ?? "",
    };

    public static MartialFamilyData? GetFamily(Character character)
    {
        var id = GetFamilyId(character);
        return GameData.World.martialFamilies.Find(family => family.familyId == id);
    }

    /// <summary>Empty for whoever has none.</summary>
    public static string GetFamilyName(Character character) => GetFamily(character)?.familyName ?? "";

    /// <summary>
    /// Looks only at the id, so it can be true where GetFamily finds no family of that id.
    /// </summary>
    public static bool IsFamilyMember(Character? character) => GetFamilyId(character) != "";
}
