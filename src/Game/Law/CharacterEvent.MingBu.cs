using Canglan.Game.DevTools;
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
        var distance = TownDistance();
        var (chance, words) = Chance(baseChance, distance);
        var isFound = distance <= MingBuMaxDistance && mingBuPity >= MingBuPityForceCount || Helper.GetChance(chance);
        if (TestMgr.EnableMingBuChanceLog)
            Host.Current.Log.Message($"[名捕概率] {words}{(distance <= MingBuMaxDistance ? $" hit={isFound}" : "")}");
        if (distance <= MingBuMaxDistance) mingBuPity = isFound ? 0 : mingBuPity + 1;
        return isFound;
    }

    /// <summary>For the test console: how likely constables are now, and why.</summary>
    public string BuildMingBuChanceDebugInfo() => $"[名捕概率] badFrame={badFrame:F1} "
        + (badFrame < Wanted ? "reason=恶名未达触发阈值(>=5)" : Chance(BaseChance(), TownDistance()).Words);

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

    /// In percent, and how it comes about.
    (int Percent, string Words) Chance(int baseChance, int? distance)
    {
        if (distance is not { } steps) return (baseChance, $"base={baseChance}% distance=无效 pity={mingBuPity} reason=无法计算A*距离");
        if (steps > MingBuMaxDistance)
            return (0, $"base={baseChance}% distance={steps} max={MingBuMaxDistance} pity={mingBuPity} reason=距离过远");
        var (factor, bonus) = (CalculateMingBuDistanceFactor(steps), Math.Min(MingBuPityStep * mingBuPity, MingBuPityMaxBonus));
        var percent = (int)MathF.Round(MathF.Min(factor * baseChance + bonus, MingBuMaxChance));
        return (percent, $"base={baseChance}% dist={steps} factor={factor:F2} pity={mingBuPity} +{bonus}% final={percent}%"
            + $" force={mingBuPity >= MingBuPityForceCount}");
    }

    static int? TownDistance() =>
        WorldMap.Instance.Astar.StepsToNearest(GameData.I.currentPos, loc => MapData.I[loc].IsInTown);
}
