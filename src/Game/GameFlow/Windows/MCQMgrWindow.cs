namespace Canglan.Game.GameFlow;

/// <summary>Five questions about the player's childhood, each on a handscroll. The answers are their first points.</summary>
public sealed class MCQMgrWindow : WindowInstance<MCQMgrWindow>
{
    /// <summary>Forgets the answers of the last new life.</summary>
    public static void ClearAtts() => throw new NotImplementedException();
}
