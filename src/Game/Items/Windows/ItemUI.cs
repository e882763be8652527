namespace Canglan.Game.Items;

/// <summary>A stack in a list. A click shows all about it.</summary>
public sealed class ItemUI : ThingCell
{
    /// <param name="interactive">The player can use it and throw it away, if it is theirs.</param>
    public ItemUI(ItemByAmount stack, bool interactive) : base(ThingFace.Of(stack), ItemAssetMgr.Instance.GetItem(stack.id)!.type)
    {
        current = ItemAssetMgr.Instance.GetItem(stack.id)!;
        Clicked += () =>
        {
            var isOwn = interactive && CharacterInfoViewUI.isPlayerInfo;
            ItemDetial.I.Show(current, stack.amount, canUse: isOwn, canDrop: isOwn);
        };
    }

    public ItemJsonData current { get; }

    protected override void Update() => IsChosen = ItemDetial.I.OpenSelf && ItemDetial.I.current == current;
}
