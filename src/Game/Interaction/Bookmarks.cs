namespace Canglan.Game.Interaction;

/// <summary>The people whom the player has marked, to find them again.</summary>
public static class Bookmarks
{
    static List<string> Ids => GameData.I.recordPerson;

    /// <summary>Those who are still in the world, the first marked first.</summary>
    public static List<CharacterBehavior> People =>
        [.. Ids.Select(CharacterMgr.Instance.GetCharacterById).OfType<CharacterBehavior>().Where(person => person.IsInWorld)];

    public static bool Contains(Character character) => Ids.Contains(character.characterId);

    /// <summary>Marks somebody, or forgets them.</summary>
    public static void Toggle(Character character)
    {
        if (!Ids.Remove(character.characterId)) Ids.Add(character.characterId);
    }
}
