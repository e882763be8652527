namespace Canglan.Game.Characters;

/// <summary>One person, or a few, to look at from afar.</summary>
public sealed class CharacterViewerWindow : WindowInstance<CharacterViewerWindow>, IShowsPeople
{
    const float RowHeight = 118;

    readonly ScrollList<CharacterBehavior> root = new(RowHeight, person => new RelationCharacterUI(person, RowHeight)) { Grow = 1 };
    readonly Sheet sheet = new("人物") { Width = 712, Top = 66 };

    public CharacterViewerWindow()
    {
        exitButton = new CloseButton();
        this.With(new Veil(), sheet.With(new Rule(), root, exitButton));
    }

    public void ShowCharacters(IEnumerable<CharacterBehavior> people)
    {
        root.Items = [.. people.Where(person => person.IsInWorld)];
        Open();
    }

    public void ShowCharacter(CharacterBehavior person) => ShowCharacters([person]);
}
