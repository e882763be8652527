namespace Canglan.Game.GameFlow;

/// <summary>The new player at a glance, with a name and a face to choose. From here the way leads into the world.</summary>
public sealed class LastOverViewWindow : WindowUI
{
    /// <summary>The next start is a succession: the world stays, and the predecessor leaves their arts to it.</summary>
    public static bool zhuanSheng
    {
        get => throw new NotImplementedException();
        set => throw new NotImplementedException();
    }
}
