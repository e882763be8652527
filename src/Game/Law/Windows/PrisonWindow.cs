namespace Canglan.Game.Law;

/// <summary>A town's prison: who sits there, and the storage room with what constables took from the player.</summary>
public sealed class PrisonWindow : WindowInstance<PrisonWindow>
{
    public void Show(CityData city) => throw new NotImplementedException();

    /// <summary>Somebody may have been freed.</summary>
    public void RefreshIfOpen() => throw new NotImplementedException();
}
