namespace Canglan.Game.Missions;

/// <summary>A mission with a place of its own on the map.</summary>
public interface IBoundInteractionMission
{
    /// <summary>The code of the place; empty when there is none.</summary>
    string BoundInteractionSncCode { get; }

    /// <summary>
    /// After a load: the place as it has to be now, whether it has been found or must be made anew. Null when nothing is left to
    /// do there.
    /// </summary>
    InteractionData? RestorePlace(InteractionData? found);
}
