namespace Canglan.Game.Missions;

/// <summary>How much harder it is to find something for people who stand above the player.</summary>
public static class RenQingFindMissionDifficultyHelper
{
    /// How many titles they stand above.
    public const int TierNone = 0, TierHigh1 = 1, TierHigh2OrMore = 2;

    /// <summary>A title that isn't on the ladder makes nothing harder.</summary>
    public static int ResolveTierByTitles(string npcTitle, string playerTitle)
    {
        var ladder = CharacterTypeMgr.Instance;
        var (npc, player) = (ladder.GetIndex(npcTitle), ladder.GetIndex(playerTitle));
        return npc < 0 || player < 0 ? TierNone : Math.Clamp(npc - player, TierNone, TierHigh2OrMore);
    }

    /// <summary>The share of the player's strength that is left when they arrive.</summary>
    public static float GetEnergyRemainMultiplier(int tier) => tier switch { TierHigh1 => 0.5f, TierHigh2OrMore => 0.3f, _ => 1 };

    public static float GetMapScaleMultiplier(int tier) => tier >= TierHigh2OrMore ? 1.25f : 1;
}
