namespace Canglan.Game.World;

/// <summary>A town or village from inside. No scene holds it yet, so nobody can enter.</summary>
public sealed class CityWindow : WindowInstance<CityWindow>
{
    public void Show(string type, CityData city, bool playSound) => Open();
}
