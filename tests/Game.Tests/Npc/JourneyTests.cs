/*
 * Checks how travelling merchants choose a town, walk there and rest before leaving again. The
 * towns are Meadow's West and East, ten steps apart, and PassMonths moves the merchants on month
 * by month.
 */
using Canglan.Game.Npc;
using Canglan.Game.World;

namespace Canglan.Game.Tests.Npc;

public class JourneyTests : Meadow
{
    const FunctionalCharacterIdentity Merchant = FunctionalCharacterIdentity.TravelingMerchant;

    [Fact]
    public void MerchantsWalkToAnotherTownAndRestForTwoYears()
    {
        var (merchant, guard) = (Put("merchant", West, Merchant), Put("guard", West, FunctionalCharacterIdentity.Bodyguard));
        NpcCompanionSystem.CreateFixedGroup(merchant, guard);

        // The first month only sets the goal and the second brings the first step, leaving 9 of
        // 10. Nine more reach East and clear the goal, which stays empty for 24 months until the
        // next one picks West.
        PassMonths();
        Assert.Equal((West, East), (merchant.currentPos, FunctionalMerchantJourneyHelper.GetJourneyTarget(merchant)));
        PassMonths();
        Assert.Equal(9, Loc.Dictence(merchant.currentPos, East));
        Assert.Equal(merchant.currentPos, guard.currentPos);
        PassMonths(9);
        Assert.Equal((East, null), (merchant.currentPos, FunctionalMerchantJourneyHelper.GetJourneyTarget(merchant)));
        PassMonths(24);
        Assert.Equal((East, null), (merchant.currentPos, FunctionalMerchantJourneyHelper.GetJourneyTarget(merchant)));
        PassMonths();
        Assert.Equal(West, FunctionalMerchantJourneyHelper.GetJourneyTarget(merchant));
    }

    [Fact]
    public void AMerchantOnTheRoadMakesForTheNearestTownThatCanBeReached()
    {
        // The blocked column and the separate pathArea cut West off. From x = 9 West would be
        // nearer, 4 steps against 6, yet East must be chosen, and the first step falls in the same
        // month.
        for (var y = 0; y < MapData.I.Height; y++) MapData.I[8, y].type = CellData.Blocked;
        for (var x = 9; x < MapData.I.Width; x++)
            for (var y = 0; y < MapData.I.Height; y++) MapData.I[x, y].pathArea = "beyond the river";
        var merchant = Put("merchant", new(9, 5), Merchant);

        PassMonths();

        Assert.Equal(new(10, 5), merchant.currentPos);
        Assert.Equal(East, FunctionalMerchantJourneyHelper.GetJourneyTarget(merchant));
    }
}
