/*
 * Shows the members of a sect on one sheet and its history on another. Show opens the window and
 * fills both from the sect: the people sorted by rank, the history in the order in which
 * sect.datas holds it. Member and SectHisCell are the rows of the two lists.
 */
namespace Canglan.Game.Factions;

/// <summary>Who belongs to a sect now, and what it has been through.</summary>
public sealed class SectDetialWindow : WindowInstance<SectDetialWindow>, IShowsPeople
{
    const float RowHeight = 94;

    readonly PeopleList root = new(new(478, RowHeight), person => new Member(person), "门下还没有弟子");
    readonly ScrollArea hisRoot = new() { Grow = 1 };

    public SectDetialWindow()
    {
        exitButton = new CloseButton { Right = 24, Top = 24, HasGround = true };
        this.With(new Backdrop("sect-gate", mist: 0.5f), new Panel { Width = 1920, Height = 1080 }.With(
            new Sheet("门人") { Left = 60, Top = 50, Width = 1060, Height = 980 }.With(root),
            new ScrollSheet("门史") { Left = 1180, Top = 90, Width = 630, Height = 900 }.With(hisRoot),
            exitButton));
    }

    public void Show(Sect sect)
    {
        Open();
        // The current leader comes first whatever their title, as true sorts above false in
        // descending order. The sort is stable, so people of equal title keep their order in
        // allSectCharacters.
        root.Show(sect.allSectCharacters
            .OrderByDescending(person => person.character.characterId == sect.currentLeaderID)
            .ThenByDescending(person => Step(person.character)));
        hisRoot.Clear();
        foreach (var line in sect.datas) hisRoot.Add(new SectHisCell(line));
        // The window is used again for other sects, so a list left scrolled down starts from the
        // top.
        hisRoot.ScrollTo(0);
    }

    static int Step(Character character) =>
        CharacterTypeMgr.Instance.GetIndex(CharacterTitleDisplayHelper.GetColorTitle(character));

    /// <summary>All of them belong to the same sect, so it isn't named in each row.</summary>
    sealed class Member : RelationCharacterUI
    {
        public Member(CharacterBehavior person) : base(person, RowHeight) => menPaiSign.SetActive(false);
    }
}

/// <summary>A line of a sect's history, on the thread that runs through it.</summary>
sealed class SectHisCell : Column
{
    const float Mark = 15;

    public SectHisCell(HistoryData line)
    {
        // The 28 on the left keeps the words clear of the mark, which is 15 wide.
        Padding = new(28, 14, 8, 14);
        Add(new Text(line.CurrentTimeText, TextStyle.Note));
        Add(new Text(line.content, TextStyle.Body));
    }

    protected override void Draw(Painter painter)
    {
        // The thread runs the full height of the cell, so that cells standing edge to edge join
        // into one line. It starts at 7.5, about the middle of the mark, which is drawn later to
        // lie over it.
        painter.Fill(SKRect.Create(Mark / 2, 0, 2, Size.Height), Palette.ClearInk);
        Patch.Seal.Draw(painter, SKRect.Create(0, 20, Mark, Mark), Palette.Cinnabar);
    }
}
