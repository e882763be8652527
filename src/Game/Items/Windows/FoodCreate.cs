/*
 * Turns a set number of one chosen ingredient into a product. The picker hands back an id, which
 * becomes currentItem, and Refresh redraws the ring, name, kind and count from that field.
 * OnCreate checks the choice and the stock before it asks Cooking for a product, and a product
 * starts the timed ring and then the reward panel. Closing leaves currentItem alone, so WindowOpen
 * redraws to catch a count that has changed since.
 */
namespace Canglan.Game.Items;

/// <summary>One pot for food and for medicine. What is chosen stays chosen for a life, until something else is.</summary>
public sealed class FoodCreate : WindowInstance<FoodCreate>
{
    const float WorkTime = 0.5f;

    readonly WorkRing ring = new();
    readonly Text itemName = new("", TextStyle.Title with { Size = 46 }), itemType = new("", TextStyle.Note);
    readonly Text amountPreview = new("", new(32, Palette.BurntInk, 1.3f));
    readonly PushButton addBtn, createBtn;
    ItemJsonData? currentItem;

    public FoodCreate()
    {
        exitButton = new CloseButton();
        addBtn = new("选食材", SelectBtnClick) { Width = 220, Shortcut = Key.R };
        createBtn = new("下锅", OnCreate) { IsMain = true, IsCostly = true, Width = 260, Shortcut = Key.Space };
        this.With(new Veil(), new Sheet("烹制") { Width = 800, Height = 820, Padding = new(48, 36, 48, 40), Gap = 14 }.With(
            new Column { Grow = 1, Across = Align.Centre }.With(
                ring, new Row { Gap = 20, Height = 62 }.With(itemName, itemType), amountPreview),
            new Rule(),
            new Row { Along = Align.Centre, Gap = Space.Buttons, Height = 76 }.With(addBtn, createBtn),
            exitButton));
    }

    /// <summary>
    /// The window instance outlives a life, so the choice is dropped here or the next life would
    /// begin with it.
    /// </summary>
    protected override void Awake() => PlayerManager.Instance.OnStart += () => currentItem = null;

    protected override void WindowOpen()
    {
        base.WindowOpen();
        Refresh();
    }

    void SelectBtnClick() => ItemRootUI.I.Show(OnItemSelected, Cooking.Ingredients);

    void OnItemSelected(string id)
    {
        currentItem = ItemAssetMgr.Instance.GetItem(id);
        Refresh();
    }

    void Refresh()
    {
        // With nothing chosen the grade falls back to Qipin, so the ring still gets a colour.
        var grade = ColorMgr.GetRarityColor(currentItem?.GetRarity() ?? Rarity.Qipin);
        (ring.Icon, ring.Grade) = (currentItem?.GetSprite(), grade);
        (itemName.Content, itemName.Color) = (currentItem?.itemName ?? "", grade);
        itemType.Content = currentItem?.subType ?? "";
        // Without an item there is no id to count by, so the zero is written out.
        amountPreview.Content = currentItem == null
            ? $"0/{Cooking.Needed}"
            : MaterialView.Count(GameData.Player.GetItemCount(currentItem.itemID), Cooking.Needed);
    }

    void OnCreate()
    {
        // The order matters: the null test guards the itemID read after it, and Cook comes last
        // because a product from it is already in the bag. A null from Cook means that the
        // ingredient yields nothing.
        if (currentItem == null) WarningWindow.Tell("尚未添加材料");
        else if (GameData.Player.GetItemCount(currentItem.itemID) < Cooking.Needed) WarningWindow.Tell("物品数量不足无法完成制造");
        else if (Cooking.Cook(currentItem) is { } product) Start(() => Creating(product));
        else WarningWindow.Tell("放错东西了吧!");
    }

    /// <summary>The product is in the bag already.</summary>
    async Task Creating(ItemByAmount product)
    {
        SetCooking(true);
        // The finally gives the buttons back even if the ring's work throws, and the redraw shows
        // the stock left after cooking. The reward stands outside it, so a failure skips the
        // panel.
        try { await ring.Work(WorkTime); }
        finally
        {
            SetCooking(false);
            Refresh();
        }
        RewardPanel.I.Show("制作", [new(product, "物品")]);
    }

    void SetCooking(bool isRunning)
    {
        foreach (var button in new[] { exitButton!, addBtn, createBtn }) button.Enabled = !isRunning;
    }
}
