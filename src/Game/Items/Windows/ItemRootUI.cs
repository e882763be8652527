/*
 * Offers the player's stacks that match a filter and passes the id of the clicked one to a
 * callback. Both public Show methods build a filtered sequence and end in the private one, which
 * stores the callback, fills the list and opens the window. OnClick closes the window and then
 * calls back; leaving by the exit button picks nothing.
 */
namespace Canglan.Game.Items;

/// <summary>Lets the player pick one of their stacks.</summary>
public sealed class ItemRootUI : WindowInstance<ItemRootUI>
{
    readonly ScrollList<ItemByAmount> root;
    readonly Text nothing = new("", TextStyle.Lead.In(Palette.HeavyInk));
    /// <summary>
    /// Replaced by each Show, so a pick goes to the latest caller.
    /// </summary>
    Action<string>? onEnter;

    public ItemRootUI()
    {
        exitButton = new CloseButton();
        root = new(new SKSize(328, 102), stack => new ItemRootCell(stack, OnClick)) { Gap = 12 };
        root.Fill();
        this.With(new Veil(), new Sheet { Width = 790, Height = 780, Padding = new(44, 36, 44, 40), Gap = 14 }.With(
            new Text("挑一样", TextStyle.Heading), new Panel { Grow = 1 }.With(root, nothing), exitButton));
    }

    /// <summary>Stacks of these finer kinds, in their order.</summary>
    public void Show(Action<string> onEnter, params IReadOnlyList<string> subTypes) =>
        Show(subTypes.SelectMany(subType => Stacks(item => item.subType == subType)), string.Join('、', subTypes), onEnter);

    /// <summary>Stacks of a kind, and of a finer one unless that is "all".</summary>
    public void Show(string type, string subType, Action<string> onEnter) =>
        Show(Stacks(item => item.type == type && (subType == "all" || item.subType == subType)), type, onEnter);

    /// <summary>
    /// Leaves out stacks with a count of zero and ids for which the asset manager has no item. The
    /// cells depend on that, as they look the item up again without a null test.
    /// </summary>
    static IEnumerable<ItemByAmount> Stacks(Predicate<ItemJsonData> isWanted) => GameData.Player.itemByCount
        .Where(stack => stack.Value > 0 && ItemAssetMgr.Instance.GetItem(stack.Key) is { } item && isWanted(item))
        .Select(stack => new ItemByAmount { id = stack.Key, amount = stack.Value });

    void Show(IEnumerable<ItemByAmount> stacks, string wanted, Action<string> callback)
    {
        onEnter = callback;
        // The lazy filter runs here, so the list is a snapshot of the bag at this moment.
        root.Items = [.. stacks];
        nothing.Content = root.Items.Count > 0 ? "" : $"背包中没有{wanted}";
        root.ScrollTo(0);
        Open();
    }

    void OnClick(string id)
    {
        // A second click while the window closes is ignored, so one choice calls back once.
        // Closing comes before the callback, so a callback that opens this window again doesn't
        // have it shut behind it.
        if (IsClosing) return;
        Close();
        onEnter?.Invoke(id);
    }
}

/// <summary>One stack to pick.</summary>
public sealed class ItemRootCell(ItemByAmount stack, Action<string> pick) : ThingCell(
    ThingFace.Of(stack) with { Amount = $"{stack.amount}" },
    ItemAssetMgr.Instance.GetItem(stack.id)!.type,
    () => pick(stack.id));
