/*
 * Lists the people of a martial family on a sheet. ShowFamily opens the window and fills the list
 * from BuildSortedMembers, which turns the family's ids into characters and sorts them.
 */
namespace Canglan.Game.Factions;

/// <summary>The living members of a martial family, its head first.</summary>
public sealed class MartialFamilyCharacterWindow : WindowInstance<MartialFamilyCharacterWindow>, IShowsPeople
{
    const float RowHeight = 98;

    readonly PeopleList root = new(new(478, RowHeight), person => new RelationCharacterUI(person, RowHeight), "族中已经没有人了");

    public MartialFamilyCharacterWindow()
    {
        exitButton = new CloseButton();
        this.With(new Panel { Width = 1920, Height = 1080 }.With(
            new Sheet("族人") { Left = 736, Top = 50, Width = 1064, Height = 980 }.With(root, exitButton)));
    }

    public void ShowFamily(MartialFamilyData family)
    {
        CancelClosing();
        Open();
        root.Show(BuildSortedMembers(family));
    }

    /// <summary>After the head the higher title comes first.</summary>
    public static List<CharacterBehavior> BuildSortedMembers(MartialFamilyData family)
    {
        // The head is put in front in case the member ids lack them, and Distinct drops the repeat
        // if they don't. OfType drops ids for which no character is found.
        var people = family.memberCharacterIds.Prepend(family.leaderCharacterId).Distinct()
            .Select(CharacterMgr.Instance.GetCharacterById).OfType<CharacterBehavior>();
        // True sorts above false in descending order, which brings the head to the top. Equal
        // titles are settled by ordinal id, so the order doesn't depend on that of the member
        // list.
        return [.. people
            .OrderByDescending(person => person.character.characterId == family.leaderCharacterId)
            .ThenByDescending(person => CharacterTypeMgr.Instance.GetIndex(CharacterTitleDisplayHelper.GetColorTitle(person.character)))
            .ThenBy(person => person.character.characterId, StringComparer.Ordinal)];
    }
}
