/*
 * Shows one classic with ten rows for its volumes and lets the player take in copies from the bag.
 * Show fills the shared fields and rows from the book and from the player's reading record. The
 * button calls OnTakeIn, which changes that record and then runs Show again, so the effect and the
 * marks follow it. The cells only display what Show passes to them.
 */
namespace Canglan.Game.Martial;

/// <summary>The ten volumes of a classic. Here the player reads the copies that they carry.</summary>
public sealed class BookWindow : WindowInstance<BookWindow>
{
    readonly Picture icon = new((Sprite?)null) { Width = 110, Height = 110 };
    readonly Text bookName = new("", TextStyle.Title with { Size = 48 }), effect = new("", TextStyle.Button);
    /// <summary>
    /// The string yields a cell for each numeral, so cell 0 is volume one and the order matches the
    /// record's Volumes.
    /// </summary>
    readonly BookCell[] cells = [.. "一二三四五六七八九十".Select(index => new BookCell($"{index}"))];
    readonly PushButton naru;
    BookSO? current;

    public BookWindow()
    {
        exitButton = new CloseButton();
        naru = new("纳入", OnTakeIn) { IsMain = true, Tooltip = "读背包里这部典籍的残卷，读过的残卷就用掉了" };
        var paper = new Sheet { Left = 0, Top = 0, Bottom = 0, Width = 640, Padding = (54, 44), Gap = 14 };
        Add(new Panel { Width = 1250, Height = 920 }.With(paper.With(
            new Row { Gap = 24 }.With(icon, new Column { Grow = 1 }.With(bookName, effect)),
            new Rule(),
            new ScrollArea { Grow = 1 }.With(cells),
            new Row { Along = Align.Centre }.With(naru),
            exitButton)));
    }

    public void Show(BookSO book)
    {
        // Kept for OnTakeIn, which relies on Show having run first.
        current = book;
        Open();
        (icon.Sprite, bookName.Content, bookName.Color) = (book.Icon, book.bookName, ColorMgr.GetRarityColor(book.rarity));
        effect.Content = $"{book.targetSkill}+{book.CurrentEffect}/{book.MaxEffect}";
        // A classic without a record gives null here, and the loop then shows all ten volumes as
        // unread. An existing record needs an entry for every cell, as the loop runs over the
        // cells and not over Volumes.
        var read = GameData.Player.allLearndBooks.GetValueOrDefault(book.id)?.Volumes;
        for (var i = 0; i < cells.Length; i++) cells[i].Show(book, read?[i] == true);
    }

    void OnTakeIn()
    {
        // The result chooses only the closing message; both windows are redrawn either way.
        var isNew = current!.TakeInCopies();
        Show(current);
        AllKnowlagyWindow.I.Refresh();
        WarningWindow.Tell(isNew ? "已补齐残卷" : "背包中并无此典籍残卷");
    }
}

/// <summary>One volume, and whether it has been read.</summary>
public sealed class BookCell : Row
{
    readonly Text name = new("", TextStyle.Button) { Grow = 1, MaxLines = 1 };
    readonly Seal mark = new("阅", 32, Palette.Malachite);
    readonly string index;

    public BookCell(string index)
    {
        this.index = index;
        (Height, Padding) = (57, (6, 0));
        this.With(name, mark);
    }

    public void Show(BookSO book, bool isRead)
    {
        name.Content = $"卷{index}·{book.bookName}";
        name.Color = isRead ? Palette.BurntInk : Palette.PaleInk;
        mark.SetActive(isRead);
    }

    /// <summary>
    /// One unit above the lower edge, so that the line falls inside the row: at a height of 57 it
    /// lies at 56.
    /// </summary>
    protected override void Draw(Painter painter) => DrawHairline(painter, Size.Height - 1);
}
