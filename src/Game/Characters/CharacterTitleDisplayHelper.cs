namespace Canglan.Game.Characters;

/// <summary>Which title a person is shown with: their trade's, their family's, their sect's or the ladder's.</summary>
public static class CharacterTitleDisplayHelper
{
    public static string GetDisplayTitleForUI(Character? character) => throw new NotImplementedException();

    /// <summary>The same, but a family's head is shown like any member.</summary>
    public static string GetDisplayTitle(Character? character) => throw new NotImplementedException();
    public static string GetFamilyLeaderRoleTitle(Character? character) => throw new NotImplementedException();

    /// <summary>The title of the ladder, whose colour the shown one takes.</summary>
    public static string GetColorTitle(Character? character) =>
        character == null ? "" : character.originTitle != "" ? character.originTitle : character.title;
}
