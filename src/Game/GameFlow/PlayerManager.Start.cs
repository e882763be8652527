namespace Canglan.Game.GameFlow;

/// How a life begins: a new one in a new world, another one in the same world, and one that comes from a save.
partial class PlayerManager
{
    /// The first words of a life have been read: the questions may begin.
    public Action? NewGame;

    /// <summary>The full effects are on. It is kept as a preference.</summary>
    public bool EffectiveMode
    {
        get => throw new NotImplementedException();
        set => throw new NotImplementedException();
    }

    /// <summary>A new playthrough, of which nothing but its empty records exists.</summary>
    public void Init() => throw new NotImplementedException();

    /// <summary>Shows the first words of a life; the windows that make the player follow.</summary>
    public void NewStart() => throw new NotImplementedException();

    /// <summary>Makes the world around the new player and begins the first month.</summary>
    public void OnFirstStart() => throw new NotImplementedException();

    /// <summary>Begins a new life in the same world, twenty years later.</summary>
    public void OnReturnStart() => throw new NotImplementedException();

    /// <summary>After a load: the player stands where he stood, and still sits in prison if he did.</summary>
    public void InitWithData() => throw new NotImplementedException();
}
