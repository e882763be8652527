namespace Canglan.Game.Law;

/// <summary>Constables who come for the player.</summary>
public static class MingBuEncounterService
{
    public static Task StartEncounter() => Task.CompletedTask;
}
