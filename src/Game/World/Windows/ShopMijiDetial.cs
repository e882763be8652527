/*
 * Shows one manual over the column opposite its own, with a button that offers a single copy;
 * Refresh sets place, content and wording anew whenever the base class's Show runs.
 */
namespace Canglan.Game.World;

/// <summary>A manual to buy or to sell.</summary>
public sealed class ShopMijiDetial : ShopDetial
{
    readonly MijiLeaf leaf = new();
    readonly PushButton funBtn;

    public ShopMijiDetial() : base(ShopWindow.ItemType.Miji)
    {
        funBtn = new("", () => Offer(1)) { IsMain = true, Shortcut = Key.Space };
        leaf.Foot.Add(funBtn);
        Add(leaf.With(exitButton!));
    }

    protected override void Refresh(bool isSale)
    {
        leaf.At(Opposite(isSale));
        leaf.Show(Ware.Manual!);
        funBtn.Text = isSale ? "卖" : "买";
    }
}
