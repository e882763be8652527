namespace Canglan.Game.Items;

/// <summary>
/// What the person on the sheet carries, always in the same order. Opened while it is open, it keeps the family of goods that the
/// player is looking at.
/// </summary>
public sealed class InventoryUI : SheetPage<InventoryUI>
{
    readonly Row tabs = new() { Left = 0, Top = 0 };
    readonly Text weight = new("", TextStyle.Button) { Right = 16, Top = 8 };
    readonly ScrollList<object> root = new(new SKSize(262, 100), BuildCell)
    {
        Left = 0, Right = 0, Top = 66, Bottom = 0, Gap = 8,
    };
    readonly Text nothing = new("", TextStyle.Lead.In(Palette.HeavyInk)) { Top = 300 };
    readonly Tab allToogle;
    Tab chosen;
    Character? shown;

    public InventoryUI()
    {
        allToogle = chosen = AddTab("全部", Show);
        AddTab("行头", SortEquipment);
        AddTab("秘籍", SortMiji);
        AddTab("物品", SortItem);
        AddTab("菜肴", SortFood);
        this.With(tabs, weight, root, nothing);
    }

    static Character Current => CharacterInfoViewUI.I.current!;

    /// <summary>The player has gained or lost something: the open list shows it.</summary>
    public static void OnGoodsChanged()
    {
        if (IsReady && I.OpenSelf) I.Open();
    }

    public void Show() => List([.. Stacks(), .. Manuals(), .. Equipment(), .. Current.allBooks]);

    public void SortEquipment() => List([.. Equipment()]);
    public void SortMiji() => List([.. Manuals()]);
    public void SortItem() => List([.. Stacks()]);
    public void SortFood() => List([.. Stacks(item => item.subType == "菜肴")]);

    public void ReSetScrollView() => root.ScrollTo(0);

    /// <summary>The cell of the first such thing, scrolled into view. None while the list hasn't been laid out.</summary>
    public Control? Reveal(Predicate<object> isMeant)
    {
        if (root.Items.FirstOrDefault(thing => isMeant(thing)) is not { } found) return null;
        root.Reveal(found);
        return root.RowOf(found);
    }

    protected override void WindowOpen()
    {
        var isNew = !OpenSelf || shown != Current;
        base.WindowOpen();
        shown = Current;
        if (isNew) ReSetScrollView();
        (isNew ? allToogle : chosen).Click();
    }

    Tab AddTab(string word, Action show)
    {
        var tab = new Tab(word, style: TextStyle.Tab with { Size = 23 });
        tab.Clicked += () =>
        {
            chosen.IsChosen = false;
            chosen = tab;
            chosen.IsChosen = true;
            show();
        };
        tabs.Add(tab);
        return tab;
    }

    void List(IReadOnlyList<object> things)
    {
        ShowWeight();
        root.Items = things;
        nothing.Content = things.Count > 0 ? "" : chosen == allToogle ? "背包空空" : $"背包中没有{chosen.Label}";
    }

    void ShowWeight()
    {
        var (isTooMuch, limit) = (Current.ToMuchWeight, Current.GetWeightLimit());
        var load = $"{Current.weight:f1}";
        weight.SetActive(Current.IsPlayer);
        weight.Color = isTooMuch ? ColorMgr.Instance.YiPin : null;
        weight.Content = isTooMuch ? $"重量{load}/{limit}(超重)" : $"重量{ColorMgr.Package(load, ColorMgr.Instance.wu)}/{limit}";
    }

    static IEnumerable<object> Stacks(Predicate<ItemJsonData>? isWanted = null) =>
        InventoryItemSortHelper.BuildSortedItemIds(Current.itemByCount, isWanted)
            .Select(id => new ItemByAmount { id = id, amount = Current.GetItemCount(id) });

    /// The person's own list is sorted, so that every other window lists their manuals in the same order.
    static List<MiJiItem> Manuals()
    {
        Current.allMiji.SortOb(manual => manual.gongFaData.rarity);
        return Current.allMiji;
    }

    static List<EquiomentData> Equipment()
    {
        Current.equiomentData.SortOb(piece => piece.rarity);
        return Current.equiomentData;
    }

    static Control BuildCell(object thing) => thing switch
    {
        ItemByAmount stack => new ItemUI(stack, interactive: true),
        MiJiItem manual => new MijiUI(manual),
        EquiomentData piece => new EquipmentUI(piece, funtion: false, delete: true),
        _ => new BookItemUI((BookItem)thing),
    };
}
