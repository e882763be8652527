namespace Canglan.Game.World;

/// <summary>The mist over unknown ground. It never comes back while a scene lasts.</summary>
public sealed class WarFogManager : MonoSingleton<WarFogManager>
{
    public bool isInitData { get; private set; }

    /// <summary>Lifts it from a cell, which is known from now on.</summary>
    public void Show(Loc loc) => throw new NotImplementedException();

    /// <summary>Lifts it from every cell that the game knows.</summary>
    public void InitWithData() => throw new NotImplementedException();
}
