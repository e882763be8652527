using Canglan.Game.Online;

namespace Canglan.Game.Law;

/// How constables find the player: by what is known of the deeds, by the way from the nearest town, and by patience.
partial class CharacterEvent
{
    const float Wanted = 5;
    const int InTown = 3;
    const int MingBuMaxDistance = 60, MingBuMaxChance = 95;
    const float MingBuDistanceK = 12;
    const int MingBuPityStep = 2, MingBuPityMaxBonus = 20, MingBuPityForceCount = 12;

    /// <summary>Each failure makes the next roll better, until constables come for certain.</summary>
    /// <param name="baseChance">In percent, at a town's gate.</param>
    public bool TryTriggerMingBuByDistance(int baseChance)
    {
        if (TownDistance() is not { } distance) return Helper.GetChance(baseChance);
        if (distance > MingBuMaxDistance) return false;
        var bonus = Math.Min(MingBuPityStep * mingBuPity, MingBuPityMaxBonus);
        var chance = MathF.Min(CalculateMingBuDistanceFactor(distance) * baseChance + bonus, MingBuMaxChance);
        var isFound = mingBuPity >= MingBuPityForceCount || Helper.GetChance((int)MathF.Round(chance));
        mingBuPity = isFound ? 0 : mingBuPity + 1;
        return isFound;
    }

    public static float CalculateMingBuDistanceFactor(int distance) => 1 / (MathF.Pow(distance / MingBuDistanceK, 2) + 1);

    /// <summary>They come when the month has begun, unless somebody else wants to fight the player already.</summary>
    public bool TryQueueMingBuFight()
    {
        if (CharacterBehavior.hasFightPlayer) return false;
        mingBuCount++;
        CharacterBehavior.hasFightPlayer = true;
        PlayerManager.Instance.roundActions.Add(new(CAvtions.Fight, () =>
        {
            NetWorkPlyaerMgr.I.UnLockAc("bukuai");
            return MingBuEncounterService.StartEncounter();
        }));
        return true;
    }

    /// Triple in a town, where everybody sees the player.
    int BaseChance() => badFrame switch { > 70 => 80, > 50 => 60, > 30 => 40, _ => 20 }
        * (PlayerManager.Instance.currentCell.IsInTown ? InTown : 1);

    static int? TownDistance() =>
        WorldMap.Instance.Astar.StepsToNearest(GameData.I.currentPos, loc => MapData.I[loc].IsInTown);
}
