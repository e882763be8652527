namespace Canglan.Game.World;

/// <summary>What the player buys and sells in a town. No scene holds it yet, so the shop has no sign.</summary>
public sealed class ShopWindow : WindowInstance<ShopWindow>
{
    public void Show(CityData city) => Open();
}
