namespace Canglan.Game.Missions;

/// <summary>Goods to carry to another town, at walking pace.</summary>
[MessagePackObject(true)]
public class CarrireMissionData : MissionData
{
    /// The id of the town that waits for them.
    public string targetTown = "";
}
