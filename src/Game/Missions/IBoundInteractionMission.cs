namespace Canglan.Game.Missions;

/// <summary>A mission with a place of its own on the map.</summary>
public interface IBoundInteractionMission
{
    /// <summary>The code of the place; empty when there is none.</summary>
    string BoundInteractionSncCode { get; }
}
