namespace Canglan.Game.Factions;

/// <summary>Names new sects.</summary>
public sealed class SectManager : MonoSingleton<SectManager>
{
    public string GetName() => throw new NotImplementedException();
}
