namespace Canglan.Game.Law;

/// <summary>Constables who come for the player.</summary>
public static class MingBuEncounterService
{
    /// <summary>None has been sworn in yet.</summary>
    public static Task StartEncounter() => Task.CompletedTask;
}
