namespace Canglan.Game.World;

/// <summary>Where things stand in the shop: its goods, the baskets, the player's bag.</summary>
static class ShopColumns
{
    const float Pitch = 624;

    public static readonly SKRect
        Shop = SKRect.Create(0, 44, 592, 992),
        Baskets = SKRect.Create(Pitch, 44, 592, 992),
        Bag = SKRect.Create(2 * Pitch, 44, 592, 992);

    public static T At<T>(this T control, SKRect place) where T : Control
    {
        (control.Left, control.Top, control.Width, control.Height) = (place.Left, place.Top, place.Width, place.Height);
        return control;
    }
}
