/*
 * Lists people over the meeting backdrop, either to look at or, through Ask, to choose one for a
 * waiting story. The field asked tells the two apart: while it is set, a row built then answers
 * with its person instead of offering options. Choosing, closing the window or showing another
 * list each answers a pending question.
 */
namespace Canglan.Game.Interaction;

/// <summary>The people around somebody: their kin and friends, or whoever travels with them.</summary>
public sealed class RelationWindow : WindowInstance<RelationWindow>, IShowsPeople
{
    const string relationTitle = "关系", companionTitle = "查看结伴";

    readonly MeetingPlace place = new(0, 1140);
    readonly Sheet sheet = new() { Left = 792, Top = 56, Width = 912, Height = 968 };
    readonly PeopleList root;
    Answer<Character?>? asked;

    public RelationWindow()
    {
        exitButton = new CloseButton();
        root = new(new(0, 112), person => new RelationCharacterUI(person) { Pick = asked == null ? null : Choose }, "没有旁人");
        this.With(place, new Panel { Width = 1920, Height = 1080 }.With(
            sheet.With(root, exitButton)));
    }

    public void Show(IEnumerable<CharacterBehavior> people, string title = relationTitle)
    {
        asked?.Give(null);
        (sheet.Title, asked) = (title, null);
        Fill(people);
    }

    public void ShowCompanion(CharacterBehavior owner) =>
        Show(NpcCompanionSystem.GetActiveCompanionMembers(owner.character.characterId), companionTitle);

    /// <summary>For stories: whom the player chooses, or null when they close the window.</summary>
    public async Task<Character?> Ask(IEnumerable<CharacterBehavior> people)
    {
        // Ends any earlier question with null and resets the title. The new question must be set
        // before Fill, because a row reads asked as it is built.
        Show([]);
        var answer = asked = new();
        Fill(people);
        return await answer;
    }

    protected override void WindowClose() => asked?.Give(null);

    void Fill(IEnumerable<CharacterBehavior> people)
    {
        CancelClosing();
        Open();
        // The backdrop keeps the person of the conversation, whoever's people are listed.
        place.Show(ConverstionWindow.I.currentBH);
        root.Show(people);
    }

    void Choose(Character character)
    {
        if (asked!.Give(character)) Close();
    }
}
