/*
 * Moves a merchant along a journey whose goal is kept as two text notes in npcInfos, with the rest
 * after it in a third. TryTickMerchantJourney goes by these notes: a goal comes before a rest, and
 * a new goal is picked only when there is neither. SetOut writes the goal, Travel takes one step
 * along a found path, and End removes the goal and starts the rest. The move fields of the person
 * are set as well, but the journey doesn't read them back, so whatever clears them doesn't end it.
 */
using System.Globalization;

namespace Canglan.Game.Npc;

/// <summary>
/// Takes merchants from town to town, one cell a month, with two years of rest after each journey. Where they go and how long
/// they rest stands in their notes.
/// </summary>
public static class FunctionalMerchantJourneyHelper
{
    const string MERCHANT_JOURNEY_COOLDOWN = "商人旅途冷却";
    const string MERCHANT_JOURNEY_TARGET_X = "商人旅途目标X", MERCHANT_JOURNEY_TARGET_Y = "商人旅途目标Y";
    /// <summary>
    /// A rest is counted down to 0 before anything new is tried. UntilNextTry therefore costs one
    /// idle month, and the try falls in the month after it; after 24 months of rest the new goal is
    /// picked in the 25th.
    /// </summary>
    const int JourneyCooldownMonths = 24, UntilNextTry = 1, AsLongAsItTakes = 9999, MostTries = 12;

    static MapData Map => MapData.I;

    /// <summary>Once a month. Does nothing for other people.</summary>
    public static void TryTickMerchantJourney(CharacterBehavior merchant)
    {
        if (!FunctionalCharacterHelper.IsMerchant(merchant.character)) return;
        merchant.hasEvent = true;
        var (here, rest) = (merchant.currentPos, merchant.GetNPCInfo_Int(MERCHANT_JOURNEY_COOLDOWN));
        // The goal has to be looked at first, since a merchant under way may stand outside a town
        // with no rest left and would otherwise be given a new goal every month. From a town the
        // first step follows a month after the choice; from open land it is taken at once.
        if (GetJourneyTarget(merchant) is { } target) Travel(merchant, target);
        else if (rest > 0) Rest(merchant, rest - 1);
        else if (Map[here].IsInTown) SetOut(merchant, PickNewTownTarget(here));
        else if (SetOut(merchant, PickRecoveryTownTarget(here)) is { } refuge) Travel(merchant, refuge);
    }

    /// <summary>None between two journeys.</summary>
    public static Loc? GetJourneyTarget(CharacterBehavior merchant) =>
        int.TryParse(merchant.GetNPCInfo_String(MERCHANT_JOURNEY_TARGET_X), CultureInfo.InvariantCulture, out var x)
        && int.TryParse(merchant.GetNPCInfo_String(MERCHANT_JOURNEY_TARGET_Y), CultureInfo.InvariantCulture, out var y)
            ? new(x, y) : null;

    /// <summary>
    /// Gives the target back unchanged, so that the caller can travel in the same month. Null means
    /// that no town was found, and then only the short rest is noted.
    /// </summary>
    static Loc? SetOut(CharacterBehavior merchant, Loc? target)
    {
        if (target is { } loc)
        {
            merchant.npcInfos[MERCHANT_JOURNEY_TARGET_X] = loc.x.ToString(CultureInfo.InvariantCulture);
            merchant.npcInfos[MERCHANT_JOURNEY_TARGET_Y] = loc.y.ToString(CultureInfo.InvariantCulture);
            (merchant.hasMoveTarget, merchant.moveTarget, merchant.moveTargetRounds) = (true, loc, AsLongAsItTakes);
            merchant.moveIntent = MoveIntent.ToCity;
        }
        else Rest(merchant, UntilNextTry);
        return target;
    }

    static void Travel(CharacterBehavior merchant, Loc target)
    {
        // A failed step means there is no path. The goal is dropped and the move fields are reset,
        // so that another town can be picked after the short rest.
        if (!StepTowardTarget(merchant, target))
        {
            End(merchant, UntilNextTry);
            (merchant.hasMoveTarget, merchant.moveTargetRounds, merchant.moveIntent) = (false, 0, MoveIntent.Stay);
        }
        else if (merchant.currentPos == target) End(merchant, JourneyCooldownMonths);
    }

    static bool StepTowardTarget(CharacterBehavior merchant, Loc target)
    {
        // Somebody already at the goal counts as having stepped, so that Travel ends the journey
        // as an arrival and not as a failure.
        if (merchant.currentPos == target) return true;
        var path = WorldMap.Instance.Astar.FindPath(merchant.currentPos, target);
        // The path begins with the cell they stand on, so path[1] is the next one and fewer than
        // two cells leave nowhere to go.
        if (path.Count < 2) return false;
        merchant.MoveTo(path[1]);
        merchant.outRound++;
        merchant.inRound = 0;
        return true;
    }

    static void End(CharacterBehavior merchant, int rest)
    {
        merchant.npcInfos.Remove(MERCHANT_JOURNEY_TARGET_X);
        merchant.npcInfos.Remove(MERCHANT_JOURNEY_TARGET_Y);
        Rest(merchant, rest);
    }

    static void Rest(CharacterBehavior merchant, int months) => merchant.SetMonths(MERCHANT_JOURNEY_COOLDOWN, months);

    /// <summary>
    /// Only the present town is ruled out, not those that can't be reached; Travel finds that out
    /// when it looks for a path.
    /// </summary>
    static Loc? PickNewTownTarget(Loc from) => PickTown(city => city.index != from);

    /// The nearest town, or any other if there is no way to it.
    static Loc? PickRecoveryTownTarget(Loc from)
    {
        var nearest = Map.NearestCity(from);
        return nearest != null && IsReachable(nearest) ? nearest.index : PickTown(IsReachable);

        bool IsReachable(CellData city) => city.pathArea == Map[from].pathArea;
    }

    /// <summary>
    /// Draws at random up to twelve times, so null can come back although a fitting town exists.
    /// With a single town on the map, a merchant standing in it gets null.
    /// </summary>
    static Loc? PickTown(Func<CellData, bool> suits)
    {
        for (var tries = 0; tries < MostTries; tries++)
            if (Map.cityDatas.Random() is { } city && suits(city)) return city.index;
        return null;
    }
}
