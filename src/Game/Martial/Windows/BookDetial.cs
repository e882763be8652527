namespace Canglan.Game.Martial;

/// <summary>All about a copy of a classic, and which of the ten volumes it holds.</summary>
public sealed class BookDetial : DetialWindow<BookDetial>
{
    readonly ThingLeaf leaf;
    readonly Text des = new("", TextStyle.Lead with { Size = 24 });
    readonly BookDetialCell[] cells = [.. Enumerable.Range(0, 10).Select(_ => new BookDetialCell())];
    readonly PushButton useBtn, deleteBtn;

    public BookDetial() : this(new()) { }

    BookDetial(ThingLeaf leaf) : base(leaf)
    {
        this.leaf = leaf;
        useBtn = new("使用", () => WarningWindow.Tell("请在书籍管理中点击目标书籍纳入"));
        deleteBtn = new("丢弃", OnDelete);
        leaf.Foot.With(useBtn, deleteBtn);
        leaf.Body.Add(des);
        foreach (var pair in cells.Chunk(2)) leaf.Body.Add(new Row { Gap = 30 }.With(pair));
    }

    /// <summary>The copy shown.</summary>
    public BookItem? current { get; private set; }

    /// <param name="isOwn">The player can do something with it.</param>
    public void Show(BookItem book, bool isOwn = true)
    {
        ClearExternalAction();
        current = book;
        Open();
        leaf.Show(ThingFace.Of(book) with { Icon = book.Icon }, Localization.GetStr(book.targetSkill), book.gainWay);
        des.Content = book.Des;
        for (var i = 0; i < cells.Length; i++)
            cells[i].Show($"{Localization.GetStr($"卷{i}")}·{book.Name}", book.contiansPic.Contains(i));
        ShowButtons(isOwn);
    }

    /// <summary>Without anything to do.</summary>
    public void ShowPreview(BookItem book) => Show(book, isOwn: false);

    void ShowButtons(bool isOwn)
    {
        useBtn.SetActive(isOwn);
        deleteBtn.SetActive(isOwn);
    }

    void OnDelete()
    {
        var book = current!;
        WarningWindow.Confirm("确认丢弃此书籍吗", () =>
        {
            GameData.Player.allBooks.RemoveAll(copy => copy.sncCode == book.sncCode);
            InventoryUI.OnGoodsChanged();
            ShowButtons(isOwn: false);   // it can still be looked at
        }, "丢弃");
    }
}

/// <summary>One of the ten volumes; pale when the copy doesn't hold it.</summary>
public sealed class BookDetialCell : Row
{
    readonly Text name = new("", TextStyle.Button) { MaxLines = 1 };

    public BookDetialCell()
    {
        (Grow, Height) = (1, Space.Row);
        Add(name);
    }

    public void Show(string text, bool isHeld)
    {
        name.Content = text;
        name.Color = isHeld ? ColorMgr.GetRarityColor(Rarity.ErPin) : Palette.PaleInk;
    }
}
