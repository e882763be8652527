namespace Canglan.Game.Missions;

/// <summary>The notes on a place that belongs to a favour.</summary>
public static class RenQingMissionKeys
{
    /// Only the prize counts, and whether it has been reached.
    public const string MissionFinalOnly = "RenQingFinalOnly", DiscoveryFinalReward = "RenQingFinalReward";

    /// One of the tiers of <see cref="RenQingFindMissionDifficultyHelper"/>.
    public const string FindMissionDifficultyTier = "RenQingFindMissionTier";
}
