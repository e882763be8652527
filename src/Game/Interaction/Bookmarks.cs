namespace Canglan.Game.Interaction;

/// <summary>The people whom the player has marked, to find them again.</summary>
public static class Bookmarks
{
    static List<string> Ids => GameData.I.recordPerson;

    /// <summary>The first marked first. The dead are among them.</summary>
    public static IEnumerable<CharacterBehavior> People =>
        Ids.Select(CharacterMgr.Instance.GetCharacterById).OfType<CharacterBehavior>();

    public static bool Contains(Character character) => Ids.Contains(character.characterId);

    /// <summary>Marks somebody, or forgets them.</summary>
    public static void Toggle(Character character)
    {
        if (!Ids.Remove(character.characterId)) Ids.Add(character.characterId);
    }
}
