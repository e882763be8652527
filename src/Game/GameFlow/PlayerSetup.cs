namespace Canglan.Game.GameFlow;

/// <summary>The file PlayerManager.json: where and how a life begins, and what can happen in it.</summary>
public sealed class PlayerSetup
{
    public Loc firstStartIndex;

    /// How far one sees, in cells.
    public int sight;

    /// Things happen in the world at a month's end.
    public bool useEvent;

    /// Who can't pay at the post station may threaten.
    public bool badFrameSystem;
    public bool testMode;

    /// The first words of a life.
    public List<string> firstMask = [];
}
