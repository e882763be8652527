namespace Canglan.Game.GameFlow;

/// <summary>The name of a region, for a moment, when the player enters it.</summary>
public sealed class EnterTitle : MonoSingleton<EnterTitle>
{
    public void Show(string area) => throw new NotImplementedException();
}
