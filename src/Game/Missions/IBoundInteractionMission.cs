namespace Canglan.Game.Missions;

/// <summary>A mission with a place of its own on the map, which <see cref="MissionPlaces"/> keeps there.</summary>
public interface IBoundInteractionMission
{
    /// <summary>The code of the place; empty when there is none.</summary>
    string BoundInteractionSncCode { get; set; }

    /// <summary>What follows the mission's own code in the codes of its places.</summary>
    string PlaceTag { get; }

    /// <summary>
    /// The place as it has to be now, whether it has been found on the map or must be made anew. Null when nothing is left to do
    /// there.
    /// </summary>
    InteractionData? RestorePlace(InteractionData? found);

    /// <summary>Where a new place is put; none when there is no room for it.</summary>
    Loc? PickGround(MissionBase mission) => MissionPlaces.PickGround(mission.baseLoc, mission.range);
}
