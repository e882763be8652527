namespace Canglan.Game.Interaction;

/// <summary>
/// The people on the player's cell, to choose from: first those whom the player has to do with, companions side by side. It
/// follows who comes and goes, and closes when nobody is left.
/// </summary>
public sealed class LocalCharacterWindow : WindowInstance<LocalCharacterWindow>, IShowsPeople
{
    const float RowHeight = 126;

    readonly ScrollList<CharacterBehavior> root;

    /// What everybody has said, and to whom: to a stranger, a friend or a foe. No two of them say the same, while other words fit.
    readonly Dictionary<CharacterBehavior, (string Words, string Tie)> greetings = [];
    List<CharacterBehavior> shown = [];

    public LocalCharacterWindow()
    {
        exitButton = new CloseButton();
        root = new(RowHeight, person => new CharacterUI(person, Greet(person))) { Grow = 1 };
        var beside = new Clickable(Close) { Name = "旁边" };
        beside.Fill();
        this.With(beside, new Sheet { Right = 40, Top = 24, Width = 700, Height = 1014, Gap = 8, Padding = new(40, 22, 40, 34) }.With(
            new Text("本地人物", TextStyle.Heading), new Rule(), root, exitButton));
    }

    public void Show(IReadOnlyList<CharacterBehavior> people)
    {
        greetings.Clear();
        Fill(people);
        root.ScrollTo(0);
        Open();
    }

    protected override void Update()
    {
        var here = PlayerManager.Instance.currentCellCharacter;
        if (here.SequenceEqual(shown) && !greetings.Any(IsOutdated)) return;
        if (here.Count > 0) Fill(here);
        else if (!IsClosing) Close();
    }

    string Greet(CharacterBehavior person)
    {
        if (greetings.TryGetValue(person, out var greeting)) return greeting.Words;
        var words = BehaviorMgr.GetGreeting(person, [.. greetings.Values.Select(heard => heard.Words)]);
        greetings.Add(person, (words, Tie(person)));
        return words;
    }

    static bool IsOutdated(KeyValuePair<CharacterBehavior, (string Words, string Tie)> greeting) =>
        greeting.Value.Tie != Tie(greeting.Key);

    static string Tie(CharacterBehavior person) => person.character is { IsKnownToPlayer: true } known
        ? $"{known.relationTagType} {Liking.Word(known.RelationWithPlayer)}" : "";

    void Fill(IReadOnlyList<CharacterBehavior> people)
    {
        shown = [.. people];
        foreach (var greeting in greetings.Where(IsOutdated).ToArray()) greetings.Remove(greeting.Key);
        root.Items = Ordered(people);
    }

    /// <summary>A group stands where its foremost member does.</summary>
    static List<CharacterBehavior> Ordered(IReadOnlyList<CharacterBehavior> people)
    {
        var sorted = people.OrderByDescending(DisplayPriority.Of).ToArray();
        return [.. sorted.GroupBy(person => CompanyOf(person)).SelectMany(company => company)];
    }

    /// <summary>Whoever travels alone is a company of one.</summary>
    static object CompanyOf(CharacterBehavior person) =>
        NpcCompanionSystem.IsActiveCompanion(person.character.characterId) ? person.companionGroupId : person;
}
