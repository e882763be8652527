namespace Canglan.Game.Missions;

/// <summary>Goods that a town needs.</summary>
[MessagePackObject(true)]
public sealed class RequireMissionData : MissionData
{
    public string itemID = "";
    public int requireAmount;
}
