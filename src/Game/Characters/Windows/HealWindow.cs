/*
 * Lists the medicines that the player has and uses the chosen one on the part given to Show. A
 * click goes through OnUse, which first warns if the part isn't hurt, and then to Ask, which names
 * the expected effect. Only a confirmed question calls Treat. If that succeeds, ShowTreatment
 * waits a moment and then refreshes the list and the other windows that depend on the injury or
 * the goods.
 */
namespace Canglan.Game.Characters;

/// <summary>The player's medicines, one of which treats the injury shown beside them.</summary>
public sealed class HealWindow : WindowInstance<HealWindow>
{
    const float HealWaitSeconds = 1;

    readonly ScrollArea tran = new() { Grow = 1 };
    readonly Text none = new("没有药品", TextStyle.Lead.In(Palette.PaleInk)) { Along = Align.Centre };
    BodyPart current;

    public HealWindow()
    {
        exitButton = new CloseButton();
        Add(new LeafPlace(1306)
        {
            new Sheet("药品") { Width = 574, Height = 976, Padding = (40, 40) }.With(none, tran, exitButton),
        });
    }

    static PlayerCharacter Player => GameData.Player;

    /// <summary>
    /// Looked up at each use, so it already shows the result after a treatment. A part without an
    /// entry counts as 0, which is unhurt.
    /// </summary>
    float Rate => Player.shangBingRate.GetValueOrDefault(current);

    public void Show(BodyPart part)
    {
        // Must be set before the list is built, because Rate and with it the verdict on each
        // medicine depend on it.
        current = part;
        Open();
        RefreshItemList();
    }

    void RefreshItemList()
    {
        tran.Clear();
        // Used-up stacks and things other than medicine are passed over. HasLine is worked out
        // before the row is added, so the first row has no line.
        foreach (var (id, count) in Player.itemByCount.Where(stack => stack.Value > 0))
            if (ItemAssetMgr.Instance.GetItem(id) is { subType: Treatment.Medicine } item)
                tran.Add(new HealItemCell(item, count, Treatment.Helps(item, Rate), () => OnUse(item)) { HasLine = tran.Children.Count > 0 });
        none.SetActive(tran.Children.Count == 0);
    }

    void OnUse(ItemJsonData medicine)
    {
        if (Rate > 0) Ask(medicine);
        else WarningWindow.Tell("是药三分毒,没事还是不吃的好", () => Ask(medicine));
    }

    void Ask(ItemJsonData medicine)
    {
        // One decimal at most: an effect of 0.256 reads 25.6%, and 0.3 reads 30%.
        var share = $"{100 * Treatment.Effect(Player, medicine, Rate):0.#}%";
        var (question, effect) = Treatment.Helps(medicine, Rate)
            ? ("此药对此伤甚好", $"可以医治{share}的伤势")
            : ("此药看来不甚好用", $"只能勉强治疗{share}的伤势");
        FuntionWindows.I.Show(question, effect, () =>
        {
            // When Treat returns false, neither the wait nor the refresh takes place.
            if (Treatment.Treat(Player, current, medicine)) Start(ShowTreatment);
        });
    }

    /// <summary>The medicine has done its work already; whoever closes the window only sees less of it.</summary>
    async Task ShowTreatment()
    {
        tran.IsGhost = true;
        StatuCanvas.I.Show("医疗中", HealWaitSeconds);
        try { await Wait.Seconds(HealWaitSeconds); }
        finally
        {
            // Being in the finally block, this and the refreshes also run when the wait ends in an
            // exception.
            tran.IsGhost = false;
            RefreshItemList();
            CharacterShangBingUI.I.Refresh();
            InventoryUI.OnGoodsChanged();
            // A healed part needs no detail any more. Otherwise the detail is redrawn only while
            // open, so that one closed during the wait doesn't come back.
            if (Rate <= 0) ShangBingDetial.I.Close();
            else if (ShangBingDetial.I.OpenSelf) ShangBingDetial.I.Show(current);
        }
    }

    /// <summary>One medicine, how many there are of it, and whether it is strong enough here.</summary>
    sealed class HealItemCell : ListRow
    {
        public HealItemCell(ItemJsonData item, int amount, bool helps, Action ac) : base(ac)
        {
            (Height, Gap, Padding) = (124, 22, new(8, 0, 18, 0));
            var face = ThingFace.Of(new ItemByAmount { id = item.itemID, amount = amount });
            this.With(
                new Slot(face.Icon, face.Grade, 100) { Name = "", IsGhost = true },
                new Column { Grow = 1, Gap = 4 }.With(
                    new Text(face.Name, TextStyle.Lead with { IsBold = true }) { Color = face.Grade },
                    new Text(helps ? "对症" : "药力不足", TextStyle.Body.In(helps ? Palette.Malachite : Palette.PaleInk))),
                new Text($"{amount}", TextStyle.Lead with { IsBold = true }));
        }
    }
}
