/*
 * Shows the given people as rows in a window of its own, a single person being a list of one.
 */
namespace Canglan.Game.Characters;

/// <summary>One person, or a few, to look at from afar.</summary>
public sealed class CharacterViewerWindow : WindowInstance<CharacterViewerWindow>, IShowsPeople
{
    const float RowHeight = 118;

    /// <summary>
    /// The list and its rows share RowHeight, so a change to it reaches both.
    /// </summary>
    readonly PeopleList root = new(new(0, RowHeight), person => new RelationCharacterUI(person, RowHeight), "人已不在世上");

    public CharacterViewerWindow()
    {
        exitButton = new CloseButton();
        this.With(new Veil(), new Sheet("人物") { Width = 712, Top = 66 }.With(new Rule(), root, exitButton));
    }

    public void ShowCharacters(IEnumerable<CharacterBehavior> people)
    {
        // Filled first, so that the window opens with these people and not the last ones.
        root.Show(people);
        Open();
    }

    public void ShowCharacter(CharacterBehavior person) => ShowCharacters([person]);
}
