namespace Canglan.Game.World;

/// <summary>A swindler lets the player guess where his coin is. So far he doesn't come.</summary>
public static class JianghuPianziEvent
{
    public static void TryTrigger() { }
}
