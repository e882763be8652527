namespace Canglan.Game.Items;

/// <summary>All about a stack of items, of which the player can use or throw away their own.</summary>
public sealed class ItemDetial : DetialWindow<ItemDetial>
{
    readonly ItemLeaf leaf;
    readonly PushButton useBtn, deleteBtn;
    readonly DropItem dropItem;

    public ItemDetial() : this(new()) { }

    ItemDetial(ItemLeaf leaf) : base(leaf)
    {
        this.leaf = leaf;
        dropItem = new(OnDropped);
        useBtn = new("使用", OnUseBtnClick) { IsMain = true };
        deleteBtn = new("丢弃", () => dropItem.Show(current!));
        leaf.Foot.With(useBtn, deleteBtn);
        leaf.Add(dropItem);
    }

    /// <summary>The item shown.</summary>
    public ItemJsonData? current { get; private set; }

    /// <summary>How many are left of those that it was shown with.</summary>
    public int currentAmount { get; private set; }

    /// <param name="canUse">It can be used, if it is for use at all.</param>
    /// <param name="canDrop">It can be thrown away.</param>
    public void Show(ItemJsonData item, int amount, bool canUse = false, bool canDrop = false)
    {
        ClearExternalAction();
        Open();
        Refresh(item, amount);
        useBtn.SetActive(canUse && item.useable);
        deleteBtn.SetActive(canDrop);
    }

    protected override void OnEscape()
    {
        if (dropItem.IsActive) dropItem.SetActive(false);
        else base.OnEscape();
    }

    void Refresh(ItemJsonData item, int amount)
    {
        (current, currentAmount) = (item, amount);
        leaf.Show(item, amount);
        dropItem.SetActive(false);
    }

    void OnUseBtnClick()
    {
        var item = current!;
        if (currentAmount < 1)
        {
            MessageUI.Tell("错误物品数量");
            Close();
        }
        else if (Refusal(item) is { } reason) MessageUI.Tell(reason);
        else if (item.Use(tip: true))
        {
            GameData.Player.MinusItem(item.itemID, 1);
            leaf.Amount = $"x{--currentAmount}";
            if (currentAmount == 0) Close();
            InventoryUI.OnGoodsChanged();
        }
    }

    static string? Refusal(ItemJsonData item) =>
        !ItemJsonUseHandler.CanUseDiscoverItem(item, out var message) ? message
        : item.subType != "菜肴" ? null
        : GameData.Player.Statu.currrentHpRate >= 1 ? "气血已满，无法使用"
        : CampDiscoverState.IsActive ? "营地中无法使用食物恢复气血"
        : null;

    void OnDropped()
    {
        var left = GameData.Player.GetItemCount(current!.itemID);
        if (left == 0) Close();
        else Refresh(current, left);
        InventoryUI.OnGoodsChanged();
    }
}
