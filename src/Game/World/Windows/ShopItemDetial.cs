namespace Canglan.Game.World;

/// <summary>A stack, which goes into the basket one by one or as a whole.</summary>
public sealed class ShopItemDetial : ShopDetial
{
    readonly ItemLeaf leaf = new();

    public ShopItemDetial() : base(ShopWindow.ItemType.Item)
    {
        leaf.Foot.With(
            new PushButton("添一件", Add) { IsMain = true, Shortcut = Key.Space },
            new PushButton("全部添入", () => Offer(Ware.Left)) { Shortcut = Key.A });
        Add(leaf.With(exitButton!));
    }

    protected override void Refresh(bool isSale)
    {
        leaf.At(Opposite(isSale));
        leaf.Show(ItemAssetMgr.Instance.GetItem(Ware.Id)!, Ware.Left);
    }

    void Add()
    {
        Offer(1);
        leaf.Amount = $"x{Ware.Left}";
    }
}
