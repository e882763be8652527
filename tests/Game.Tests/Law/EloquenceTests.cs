/*
 * Holds the two chance formulas of KouCaiHelper to exact whole numbers: at level 0, a constable's
 * chance drops from 20 to 5 as the wanted value climbs from 6 to 50, while a skilled speaker's
 * rises.
 */
using Canglan.Game.Law;

namespace Canglan.Game.Tests.Law;

public class EloquenceTests
{
    [Theory]
    [InlineData(6, 0, 20)]
    [InlineData(20, 50, 44)]
    [InlineData(0, 100, 60)]
    [InlineData(50, 0, 5)]
    public void ConstablesAreHarderToTalkRoundTheMoreOneIsWanted(float wanted, int level, int chance) =>
        Assert.Equal(chance, KouCaiHelper.CalculateMingBuPersuadeChance(wanted, level));

    [Theory]
    [InlineData(0, 5, 0, 30)]
    [InlineData(50, 5, 10, 35)]
    [InlineData(30, 0, 10, 19)]
    [InlineData(200, 20, 10, 60)]
    public void ACaughtThiefIsBelievedForWordsAndForWhoHeIs(int level, int own, int victims, int chance) =>
        Assert.Equal(chance, KouCaiHelper.CalculateStealArgumentChance(level, own, victims));
}
