namespace Canglan.Game.World;

/// <summary>Something that an earlier life has left behind turns up in the world.</summary>
public static class SectTreasureEvent
{
    /// <summary>True when the month has had its event. So far nothing turns up.</summary>
    public static bool TryTrigger() => false;
}
