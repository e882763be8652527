namespace Canglan.Game.World;

/// <summary>A town or village from inside. No scene holds it yet, so nobody can enter.</summary>
public sealed class CityWindow : WindowInstance<CityWindow>
{
    /// <summary>The place that the player is in, or was in last.</summary>
    public CityData current { get; private set; } = new();

    public void Show(string type, CityData city, bool playSound)
    {
        current = city;
        Open();
    }
}
