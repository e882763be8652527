namespace Canglan.Game.Interaction;

/// <summary>Everybody who likes the player or doesn't, and on further pages those whom the player has marked, and the factions.</summary>
public sealed class AllRelationShipWindow : WindowInstance<AllRelationShipWindow>, IShowsPeople
{
    const int AllPage = 0, RecordPage = 1, FactionPage = 2;

    readonly TabBar pages = new("全部关系", "记录之人", "门派世家") { Left = 60, Top = 28 };
    readonly RelationColumn positive = new("友", "交好", Palette.Malachite, "还没有交情深厚的人");
    readonly RelationColumn negative = new("仇", "交恶", Palette.Cinnabar, "还没有人记恨你");
    readonly Row allRelationRoot = new() { Left = 0, Top = 104, Gap = 40 };
    readonly RecordWindow specialRecordRoot = new() { Left = 0, Top = 104 };
    readonly FactionRelationWindow factionRelationRoot = new() { Left = 0, Top = 104 };

    public AllRelationShipWindow()
    {
        exitButton = new CloseButton { Right = 60, Top = 30, HasGround = true };
        pages.Changed += _ =>
        {
            positive.Turn(to: 0);
            negative.Turn(to: 0);
            Refresh();
        };
        this.With(new Backdrop("wilderness", mist: 0.6f), new Panel { Width = 1800, Height = 1080 }.With(
            pages, allRelationRoot.With(positive, negative), specialRecordRoot, factionRelationRoot, exitButton));
    }

    public void Show() => Open();

    /// <summary>Somebody has been marked, and the player sees it here the next time at the latest.</summary>
    public void SwitchToSpecialRecord()
    {
        pages.Choose(RecordPage);
        Refresh();
    }

    public void Refresh()
    {
        allRelationRoot.SetActive(pages.Chosen == AllPage);
        specialRecordRoot.SetActive(pages.Chosen == RecordPage);
        factionRelationRoot.SetActive(pages.Chosen == FactionPage);
        if (pages.Chosen == RecordPage) specialRecordRoot.Show();
        else if (pages.Chosen == FactionPage) factionRelationRoot.Show();
        else ShowAll();
    }

    protected override void WindowOpen()
    {
        base.WindowOpen();
        Refresh();
    }

    void ShowAll()
    {
        var people = CharacterMgr.Instance.Everybody.ToLookup(person => Math.Sign(person.character.RelationWithPlayer));
        positive.Show(Sorted(people[1]));
        negative.Show(Sorted(people[-1]));
    }

    /// <summary>The warmest friend and the bitterest foe come first, after those whom the player has to do with.</summary>
    static List<CharacterBehavior> Sorted(IEnumerable<CharacterBehavior> people) => [.. people
        .OrderByDescending(DisplayPriority.Of).ThenByDescending(person => MathF.Abs(person.character.RelationWithPlayer))];
}
