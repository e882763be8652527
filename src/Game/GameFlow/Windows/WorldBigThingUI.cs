namespace Canglan.Game.GameFlow;

/// <summary>The age of the world. It comes down at the end of a month.</summary>
public sealed class WorldBigThingUI : MonoSingleton<WorldBigThingUI>
{
    /// <param name="month">Counted from the beginning of the world.</param>
    public void Show(int month) => throw new NotImplementedException();
}
