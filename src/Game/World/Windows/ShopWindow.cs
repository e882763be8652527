/*
 * Runs a trade between a town's shop and the player. Show starts a new Deal for a city; cells and
 * leaves then alter it through Offer, the bulk choice through SellAll, and both end in
 * Recalculate, which rebuilds the four lists and the sums. OnTrade checks the deal, strikes it,
 * waits under a mask and calls Show for the next one. ShowDetial opens the leaf that fits a good
 * and closes the others.
 */
namespace Canglan.Game.World;

/// <summary>
/// A town's shop: at the left its goods, at the right the player's, and between them what is about to change hands. A deal that
/// isn't struck is forgotten when the window closes.
/// </summary>
public sealed class ShopWindow : WindowInstance<ShopWindow>, IShowsTown
{
    public enum ItemType { none, Item, Equipmemnt, Miji }

    const float BasketHeight = 382, BasketPitch = 422, TradeTime = 1.5f;

    static readonly SKSize cell = new(128, 144);
    static readonly TextStyle amount = new(46, Palette.BurntInk, 1.15f) { IsBold = true };

    readonly Text nextRefreshMonth = new(), playerMoney = new("", TextStyle.Button with { IsBold = true });
    readonly Text currentMoney = new("", amount);
    readonly ScrollList<Ware> shopRoot = List(ware => new ShopItem(ware)), inventoryRoot = List(ware => new InventoryItem(ware));
    readonly ScrollList<Ware> buyRoot = List(ware => new BuyRootCell(ware)), sellRoot = List(ware => new SellRootItem(ware));
    readonly PushButton tradeBtn, multiSelectBtn;
    readonly MultiSellSelect multiSellSelect;
    /// <summary>
    /// ShowDetial chooses among these by Type, so a further kind of good needs a leaf of its own
    /// here to be shown.
    /// </summary>
    readonly ShopDetial[] detials = [new ShopItemDetial(), new ShopEquipmentDetial(), new ShopMijiDetial()];

    /// Nothing can be done while the goods change hands.
    readonly Backdrop street = new("town-day", 0.5f);
    /// <summary>
    /// Its active state also tells OnEscape that a trade is still being shown.
    /// </summary>
    readonly Veil jiaoyizhongMask = new();
    /// <summary>
    /// Remembers the city last shown, so that SellAll and OnTrade can start another deal there.
    /// </summary>
    CityData cityData = new();
    /// <summary>
    /// Set by Show, which has to run before anything is offered, sold in bulk or traded.
    /// </summary>
    Deal deal = null!;

    public ShopWindow()
    {
        exitButton = new CloseButton();
        tradeBtn = new("交易", OnTrade) { Width = 230, IsCostly = true };
        multiSellSelect = new(SellAll);
        multiSelectBtn = new("批量卖出", multiSellSelect.Show) { Shortcut = Key.Q };
        jiaoyizhongMask.SetActive(false);
        var purse = new Row { Gap = 8, Padding = new(0, 0, 62, 0) };
        // The sheet with the sum takes what the baskets leave of their column: only its Top is
        // moved, so it reaches from 888 down to the column's foot at 1036.
        this.With(street, new Panel { Width = ShopColumns.Bag.Right, Height = 1080 }.With(
            Place(ShopColumns.Shop).With(Head("店中货物", nextRefreshMonth), new Rule(), shopRoot),
            Place(Basket(0)).With(Head("买入", new Text("点一下，退回一件", TextStyle.Note)), buyRoot),
            Place(Basket(1)).With(Head("卖出", new Text("点一下，取回一件", TextStyle.Note)), sellRoot),
            Place(ShopColumns.Baskets with { Top = ShopColumns.Baskets.Top + 2 * BasketPitch }).With(
                new Row { Along = Align.Stretch, Padding = (16, 8) }.With(
                    new Column { new Text("收支相抵", TextStyle.Body.In(Palette.HeavyInk)), currentMoney }, tradeBtn)),
            Place(ShopColumns.Bag).With(
                Head("我的行囊", purse.With(new Picture("icons/money-coin") { Width = 34, Height = 34 }, playerMoney)), new Rule(),
                inventoryRoot, new Row { Along = Align.Centre }.With(multiSelectBtn), exitButton)
            ).With(detials), multiSellSelect, jiaoyizhongMask);
    }

    /// <summary>The good whose leaf lies open.</summary>
    public Ware? Shown => Array.Find(detials, detial => detial.OpenSelf)?.Ware;

    /// <summary>
    /// Serves as the reset as well: SellAll and OnTrade call it to replace the current deal.
    /// </summary>
    public void Show(CityData city)
    {
        (cityData, deal) = (city, new(city));
        street.Picture = CityWindow.Street(city.cityId);
        // An open leaf still holds a ware of the previous deal, so it must not stay open over the
        // new one.
        foreach (var detial in detials) detial.Close();
        nextRefreshMonth.Content = $"下次刷新{city.nextRefreshCount}个月后";
        Open();
        Recalculate();
    }

    /// <summary>Opens all about a good, over the column opposite to its own.</summary>
    public void ShowDetial(Ware ware, bool isSale)
    {
        // With the others closed, Shown, which takes the first open leaf, can only find the right
        // one.
        foreach (var detial in detials)
        {
            if (detial.Type == ware.Type) detial.Show(ware, isSale);
            else detial.Close();
        }
    }

    /// <summary>Puts so many into their basket; less than nothing takes out of it.</summary>
    public void Offer(Ware ware, int count)
    {
        ware.Offer(count);
        Recalculate();
    }

    protected override void Update()
    {
        // The leaves' main buttons use Space too, so the trade button takes that key only while no
        // leaf and no bulk choice is open.
        var isMain = !Array.Exists(detials, detial => detial.OpenSelf) && !multiSellSelect.OpenSelf;
        tradeBtn.IsVain = buyRoot.Items.Count + sellRoot.Items.Count == 0;
        (tradeBtn.IsMain, tradeBtn.Shortcut) = (isMain && !tradeBtn.IsVain, isMain ? Key.Space : Key.None);
    }

    protected override void OnEscape()
    {
        // Escape does nothing under the mask, so the window stays until the next deal is laid out.
        if (!jiaoyizhongMask.ActiveSelf) base.OnEscape();
    }

    protected override void WindowClose()
    {
        foreach (var detial in detials) detial.Close();
        // Show closes the leaves but not the bulk choice, so that one has to be closed here.
        multiSellSelect.Close();
    }

    static ScrollList<Ware> List(Func<Ware, ShopItemCell> build) => new(cell, build) { Grow = 1, Gap = 4 };

    static Sheet Place(SKRect place) => new Sheet { Padding = (19, 20), Gap = 8 }.At(place);

    /// <summary>
    /// Basket 0 reaches from 44 to 426 and basket 1 from 466 to 848; the pitch exceeds the height
    /// by the gap of 40.
    /// </summary>
    static SKRect Basket(int index)
    {
        var column = ShopColumns.Baskets;
        return SKRect.Create(column.Left, column.Top + index * BasketPitch, column.Width, BasketHeight);
    }

    static Row Head(string title, Control note) =>
        new Row { Along = Align.Stretch, Padding = (12, 0) }.With(new Text(title, TextStyle.Heading), note);

    void Recalculate()
    {
        // Only a sum below 0 turns cinnabar; an even deal of 0 counts as malachite.
        var total = deal.totalAmount;
        (currentMoney.Content, currentMoney.Color) = ($"{total}", total < 0 ? Palette.Cinnabar : Palette.Malachite);
        playerMoney.Content = $"{GameData.Player.money}文";
        // A ware can stand in two lists at once: with 3 left and 2 offered it appears both in its
        // own column and in the basket.
        shopRoot.Items = [.. deal.Shop.Where(ware => ware.Left > 0)];
        buyRoot.Items = [.. deal.Shop.Where(ware => ware.Offered > 0)];
        inventoryRoot.Items = [.. deal.Inventory.Where(ware => ware.Left > 0)];
        sellRoot.Items = [.. deal.Inventory.Where(ware => ware.Offered > 0)];
    }

    /// <summary>Both baskets are emptied first.</summary>
    void SellAll(IReadOnlyCollection<Rarity> grades, IReadOnlyCollection<string> families)
    {
        Show(cityData);
        deal.SellAll(grades, families);
        Recalculate();
        // An empty basket has two causes, told apart below: no grade or no family was chosen, or
        // nothing in the bag matched.
        if (sellRoot.Items.Count > 0) return;
        MessageUI.Tell(grades.Count == 0 || families.Count == 0 ? "品级与种类，各要选上一样" : "行囊里没有这样的货");
    }

    async Task OnTrade()
    {
        // A deal overtaken by changes is replaced before the warning, whereas a refused one stays
        // as it is, for the player to adjust.
        if (!deal.IsStillPossible())
        {
            Show(cityData);
            WarningWindow.Tell("货物已有变动,还请重新挑选");
        }
        else if (deal.Refusal() is not "" and var refusal) WarningWindow.Tell(refusal);
        else
        {
            deal.Strike();
            await OnTradeTween();
        }
    }

    /// <summary>Goods and money have changed hands already: this only shows it.</summary>
    async Task OnTradeTween()
    {
        AduioMgr.Instance.PlayMoment("coin");
        StatuCanvas.I.Show("交易中", TradeTime);
        jiaoyizhongMask.SetActive(true);
        // The mask is lifted even if the wait fails; otherwise Escape would stay blocked.
        try { await Wait.Seconds(TradeTime); }
        finally { jiaoyizhongMask.SetActive(false); }
        Show(cityData);
    }
}
