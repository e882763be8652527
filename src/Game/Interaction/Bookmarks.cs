namespace Canglan.Game.Interaction;

/// <summary>The people whom the player has marked, to find them again.</summary>
public static class Bookmarks
{
    static List<string> Ids => GameData.I.recordPerson;

    /// <summary>The first marked first. The dead are among them.</summary>
    public static IEnumerable<CharacterBehavior> People =>
        Ids.Select(CharacterMgr.Instance.GetCharacterById).OfType<CharacterBehavior>();

    public static bool Contains(Character character) => Ids.Contains(character.characterId);

    public static void Add(Character character)
    {
        if (!Contains(character)) Ids.Add(character.characterId);
    }

    /// <summary>Marks somebody, or forgets them.</summary>
    public static void Toggle(Character character)
    {
        if (!Ids.Remove(character.characterId)) Ids.Add(character.characterId);
    }

    /// <summary>Shows the way to somebody. False if there is none: players can't follow themselves, or the dead.</summary>
    public static bool Follow(Character character)
    {
        if (CharacterMgr.Instance.GetCharacterById(character.characterId) is not { IsInWorld: true } person) return false;
        GameData.I.CurrentFollowMission = person;
        return true;
    }
}
