namespace Canglan.Game.Characters;

/// <summary>Which title a person is shown with: their trade's, their family's, their sect's, their gang's or the ladder's.</summary>
public static class CharacterTitleDisplayHelper
{
    public static string GetDisplayTitleForUI(Character? character) =>
        character is BangPaiCharacter { IsRevealed: true } gangster ? gangster.bangPaiTitle : GetOwnTitle(character);

    /// <summary>The same, but a family's head is shown like any member.</summary>
    public static string GetDisplayTitle(Character? character) => character switch
    {
        null => "",
        FunctionalCharacter => FunctionalCharacterHelper.GetDisplayTitle(character),
        { title: not "" } when FamilyCharacterHelper.IsFamilyMember(character) => character.title,
        _ => SectTitleMapper.GetSectDisplayTitle(character),
    };

    /// <summary>Empty for everybody but the head of a family.</summary>
    public static string GetFamilyLeaderRoleTitle(Character? character) =>
        GameData.World.martialFamilies.Find(family => family.leaderCharacterId == character?.characterId)?.leaderRoleTitle ?? "";

    /// <summary>With the title that the best eight of the world bear besides. A gang's people are shown with their skill.</summary>
    public static string GetCombinedTitle(Character character)
    {
        var title = GetOwnTitle(character);
        var ranked = character is not BangPaiCharacter && CharacterMgr.Instance.TryGetRankIndex(character, out var place)
            ? Localization.GetStr($"排行头衔_{place}")
            : "";
        return string.Join('·', new[] { title, ranked }.Where(part => part != "").Distinct());
    }

    /// <summary>The title of the ladder, whose colour the shown one takes.</summary>
    public static string GetColorTitle(Character? character) =>
        character == null ? "" : character.originTitle != "" ? character.originTitle : character.title;

    static string GetOwnTitle(Character? character) =>
        FunctionalCharacterHelper.IsFunctional(character) || GetFamilyLeaderRoleTitle(character) is not { Length: > 0 } role
            ? GetDisplayTitle(character)
            : role;
}
