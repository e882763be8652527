namespace Canglan.Game.World;

/// <summary>A piece of equipment to buy or to sell, beside what the player wears in its place.</summary>
public sealed class ShopEquipmentDetial : ShopDetial
{
    readonly ComparedLeaves leaves;
    readonly PushButton funBtn;

    public ShopEquipmentDetial() : base(ShopWindow.ItemType.Equipmemnt)
    {
        leaves = new(exitButton);
        funBtn = new("", () => Offer(1)) { IsMain = true, Shortcut = Key.Space };
        leaves.Leaf.Foot.Add(funBtn);
        this.With(leaves.Leaf, leaves.Worn);
    }

    protected override void Refresh(bool isSale)
    {
        leaves.Leaf.At(ShopColumns.Baskets);
        leaves.Worn.At(Opposite(isSale));
        leaves.Show(Ware.Equipment!, GameData.Player);
        funBtn.Text = isSale ? "卖" : "买";
    }
}
