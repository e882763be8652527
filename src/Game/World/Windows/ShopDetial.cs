namespace Canglan.Game.World;

/// <summary>
/// All about one good of the shop or of the player. Its leaf covers the column opposite to the good, so that the list stays in
/// reach.
/// </summary>
public abstract class ShopDetial : WindowUI
{
    protected ShopDetial(ShopWindow.ItemType type)
    {
        Type = type;
        exitButton = new CloseButton();
    }

    public ShopWindow.ItemType Type { get; }

    /// <summary>The good shown.</summary>
    public Ware Ware { get; private set; } = null!;

    /// <param name="isSale">It is the player's.</param>
    public void Show(Ware ware, bool isSale)
    {
        Ware = ware;
        Open();
        Refresh(isSale);
    }

    protected abstract void Refresh(bool isSale);

    /// <summary>The column opposite to the good.</summary>
    protected static SKRect Opposite(bool isSale) => isSale ? ShopColumns.Shop : ShopColumns.Bag;

    /// <summary>Puts so many into the basket, and closes when nothing is left to put there.</summary>
    protected void Offer(int count)
    {
        ShopWindow.I.Offer(Ware, count);
        if (Ware.Left == 0) Close();
    }
}
