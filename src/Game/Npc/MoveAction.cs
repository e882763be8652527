/*
 * Moves a person by one decision a month. Active asks in turn whether they follow a leader, have
 * been in or out of town too long, or stay in the town they are in, and the first that applies
 * ends the month. Otherwise they wait out a stay, or pick a target if they need one and take a
 * step toward it. inRound and outRound carry the length of stay and absence from month to month,
 * and the journeys of merchants change them too.
 */
namespace Canglan.Game.Npc;

/// <summary>
/// A person's way over the land, one cell a month, with a stay in every town. Nobody stays there for ever, and nobody gets lost.
/// </summary>
public sealed class MoveAction : CharacterAction
{
    const int LongestStay = 8, LongestAbsence = 9;

    /// <summary>
    /// Least and greatest distance in cells, indexed by the value of MoveRangeSize, so the order
    /// must match that enum.
    /// </summary>
    static readonly (int Min, int Max)[] ranges = [(1, 3), (3, 5), (5, 15)];

    static Random Random => Host.Current.Random;
    static MapData Map => MapData.I;

    protected override void Active()
    {
        // The order counts, since the calls do the moving themselves. A follower is taken along
        // before the limits are looked at, and the limits come before a further stay in town,
        // which would otherwise put off the departure.
        if (!behavior.canMove || FollowLeader() || PreCount() || StayInTown()) return;
        if (behavior is { moveIntent: MoveIntent.Stay, stayRounds: > 0 })
        {
            behavior.stayRounds--;
            behavior.hasMoveTarget = false;
            return;
        }
        // A target is given up when its rounds run out, even if it hasn't been reached. At most 8
        // rounds are given, so a target 15 cells away is dropped on the way.
        if (!behavior.hasMoveTarget || behavior.moveTargetRounds < 1 || behavior.currentPos == behavior.moveTarget)
            PickNewMoveTarget(behavior.currentPos);
        if (behavior.hasMoveTarget)
        {
            behavior.moveTargetRounds--;
            behavior.SetCurrentPos(StepToward(behavior.currentPos, behavior.moveTarget));
        }
        // Reached after a step, and also when no target was found. Months spent waiting out
        // stayRounds return earlier and raise neither counter.
        behavior.outRound++;
        behavior.inRound = 0;
    }

    /// <summary>
    /// The leader is in the company too and has to be let through, or nobody would choose the way.
    /// Clearing the target makes a follower pick a fresh one when the company ends.
    /// </summary>
    bool FollowLeader()
    {
        if (!NpcCompanionSystem.TryGetActiveCompanionLeader(character.characterId, out var leader)) return false;
        if (leader == behavior) return false;
        behavior.SetCurrentPos(leader.currentPos);
        (behavior.moveIntent, behavior.hasMoveTarget) = (MoveIntent.Companion, false);
        return true;
    }

    /// <summary>Sends away whoever has stayed too long, and back to a town whoever was away too long.</summary>
    bool PreCount()
    {
        // Nine counted stays bring inRound to 9, and the next call moves the person to a cell next
        // to them. Nine months away bring outRound to 9, and the next call puts them straight into
        // the nearest town, however far it is.
        if (behavior.inRound > LongestStay)
        {
            behavior.SetCurrentPos(Map.GetCellDataAround(behavior.currentPos).Random()!.index);
            behavior.inRound = 0;
            return true;
        }
        if (behavior.outRound < LongestAbsence) return false;
        behavior.SetCurrentPos(Map.NearestCity(behavior.currentPos)!.index);
        behavior.outRound = 0;
        return true;
    }

    bool StayInTown()
    {
        if (!Map[behavior.currentPos].IsInTown || !Helper.GetChance(70)) return false;
        behavior.outRound = 0;
        behavior.inRound++;
        Stay();
        return true;
    }

    void Stay()
    {
        (behavior.hasMoveTarget, behavior.moveIntent) = (false, MoveIntent.Stay);
        behavior.stayRounds = Random.Next(1, 4);
    }

    /// <summary>
    /// The chances are rolled one after another, so a later one applies only to those whom the
    /// earlier branches left over. A person in town for whom no near target is found goes on to the
    /// later branches. If the last search fails as well, hasMoveTarget stays false and the person
    /// doesn't move this month.
    /// </summary>
    void PickNewMoveTarget(Loc from)
    {
        (behavior.hasMoveTarget, behavior.moveTargetRounds, behavior.stayRounds) = (false, Random.Next(4, 9), 0);
        if (FunctionalCharacterHelper.IsFunctional(character) && Helper.GetChance(55)) GoToCity();
        else if (Map[from].IsInTown && TryPickRandomTargetBySize(from, MoveRangeSize.Small) is { } near) Wander(near);
        else if (Helper.GetChance(20)) Stay();
        else if (Helper.GetChance(10)) GoToCity();
        else if (TryPickRandomTargetBySize(from, Helper.GetChance(25) ? MoveRangeSize.Large : MoveRangeSize.Medium) is { } far)
            Wander(far);
    }

    void Wander(Loc target) => Go(target, MoveIntent.Wander);
    void GoToCity() => Go(Map.cityDatas.Random()!.index, MoveIntent.ToCity);

    void Go(Loc target, MoveIntent intent) =>
        (behavior.moveTarget, behavior.hasMoveTarget, behavior.moveIntent) = (target, true, intent);

    /// <summary>The next cell on the straight way, or along one of its sides; the same cell when all that is blocked.</summary>
    public static Loc StepToward(Loc from, Loc to)
    {
        // From (2,2) to (5,1) the cells tried are (3,1), (3,2) and (2,1). There is no search for a
        // way round, so somebody behind an obstacle waits until the target is given up.
        var (x, y) = (from.x + Math.Sign(to.x - from.x), from.y + Math.Sign(to.y - from.y));
        return ((Loc[])[new(x, y), new(x, from.y), new(from.x, y)]).FirstOrDefault(IsWalkable, from);
    }

    /// <summary>Free ground at about that distance; none after a few tries.</summary>
    public static Loc? TryPickRandomTargetBySize(Loc center, MoveRangeSize size)
    {
        const int MostTries = 12;
        var (min, max) = ranges[(int)size];
        for (var tries = 0; tries < MostTries; tries++)
        {
            var (dx, dy) = (Helper.Between(-max, max), Helper.Between(-max, max));
            var loc = new Loc(center.x + dx, center.y + dy);
            // The larger of the two offsets is the distance, as a diagonal step counts as one. For
            // the range 3 to 5, offsets of 4 and -1 will do, while 2 and -2 are too near. Twelve
            // misses give null, even if free ground exists.
            if (Math.Max(Math.Abs(dx), Math.Abs(dy)) >= min && IsWalkable(loc)) return loc;
        }
        return null;
    }

    /// <summary>
    /// A place for which the map has no cell counts as blocked, so targets and steps can't leave
    /// the map.
    /// </summary>
    public static bool IsWalkable(Loc loc) => Map.GetCell(loc, Direction.None) is { IsBlock: false };
}
