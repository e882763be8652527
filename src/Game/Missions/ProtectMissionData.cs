namespace Canglan.Game.Missions;

/// <summary>Valuables to see safely to another town.</summary>
[MessagePackObject(true)]
public sealed class ProtectMissionData : CarrireMissionData
{
    /// Ambushes suffered so far.
    public int enemyCount;
}
