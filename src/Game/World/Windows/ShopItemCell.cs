namespace Canglan.Game.World;

/// <summary>A good in one of the shop's four places, with what one of it costs or brings there.</summary>
public abstract class ShopItemCell : Column
{
    const float Side = 108;

    /// From there on the price needs the whole line.
    const int LongPrice = 100000;

    static readonly TextStyle line = new(19, Palette.BurntInk, 1.3f);

    readonly Slot slot;

    protected ShopItemCell(Ware ware, int count, int price)
    {
        Ware = ware;
        var face = ware.Face;
        this.With(
            new Row { Along = Align.Centre }.With(slot = new(face.Icon, face.Grade, Side, OnCliCk)
            {
                Name = face.Name, Tooltip = face.Name, Count = ware.Id == "" ? "" : $"X{count}", Mark = face.IsStolen ? "赃" : "",
            }),
            new Row { Padding = (5, 2) }.With(
                new Text(price < LongPrice ? ware.Kind : "", line.In(Palette.HeavyInk)) { Grow = 1, MaxLines = 1 },
                new Text($"{price}", line with { IsBold = true })));
    }

    protected Ware Ware { get; }

    protected abstract void OnCliCk();

    protected override void Update() => slot.IsChosen = ShopWindow.I.Shown == Ware;
}

/// <summary>For sale in the shop.</summary>
public sealed class ShopItem(Ware ware) : ShopItemCell(ware, ware.Left, ware.Price())
{
    protected override void OnCliCk() => ShopWindow.I.ShowDetial(Ware, isSale: false);
}

/// <summary>In the player's bag.</summary>
public sealed class InventoryItem(Ware ware) : ShopItemCell(ware, ware.Left, ware.SellPrice())
{
    protected override void OnCliCk() => ShopWindow.I.ShowDetial(Ware, isSale: true);
}

/// <summary>About to be bought. A click gives one back.</summary>
public sealed class BuyRootCell(Ware ware) : ShopItemCell(ware, ware.Offered, ware.Price())
{
    protected override void OnCliCk() => ShopWindow.I.Offer(Ware, -1);
}

/// <summary>About to be sold. A click takes one back.</summary>
public sealed class SellRootItem(Ware ware) : ShopItemCell(ware, ware.Offered, ware.SellPrice())
{
    protected override void OnCliCk() => ShopWindow.I.Offer(Ware, -1);
}
