/*
 * Compares the sets of grades that the random draws of RarityHelper can give. Drawn repeats a draw
 * 2,000 times and writes the different results in rising order, so a row such as "0 1 2" fails
 * both for a grade too many and for one that never comes. The shares of the grades are not
 * checked.
 */
using Canglan.Game.Items;

namespace Canglan.Game.Tests.Items;

public class RarityTests : GameTest
{
    /// <summary>
    /// The rows have to be read one by one, as the argument is not simply the highest result: 5
    /// gives up to 4, while 6 gives up to 6.
    /// </summary>
    [Theory]
    [InlineData(1, "0 1")]
    [InlineData(3, "0 1 2 3")]
    [InlineData(4, "0")]
    [InlineData(5, "0 1 2 3 4")]
    [InlineData(6, "0 1 2 3 4 5 6")]
    public void AMaximumGivesItsGrades(int maximum, string grades) =>
        Assert.Equal(grades, Drawn(() => RarityHelper.GetTargetRarity(maximum)));

    /// <summary>
    /// The three sets are the low, usual and high draw for one title. A better draw drops grades
    /// from the bottom, as 1 2 3 4 becomes 2 3 4, and the last title gets 0 in all three.
    /// </summary>
    [Theory]
    [InlineData("习武布衣", "0 1 2", "1 2", "1 2")]
    [InlineData("门派长老", "2 3 4", "2 3 4", "3 4")]
    [InlineData("苍岚豪客", "1 2 3 4", "2 3 4", "2 3 4")]
    [InlineData("在世传奇", "5 6", "5 6", "6")]
    [InlineData("无名之辈", "0", "0", "0")]
    public void ATitleGivesItsGrades(string title, string low, string usual, string high) => Assert.Equal(
        (low, usual, high),
        (Drawn(() => RarityHelper.GetRarityByTitle_Low(title)), Drawn(() => RarityHelper.GetRarityByTitle(title)),
            Drawn(() => RarityHelper.GetRarityByTitle_High(title))));

    [Fact]
    public void AStepNeverLeavesTheLadder()
    {
        // At the ends a step is cut off: 6 stays 6, and one step either way from 0 gives 0 or 1,
        // never -1.
        Assert.Equal("6", Drawn(() => RarityHelper.GetRarityAdd_1(6)));
        Assert.Equal("0 1", Drawn(() => RarityHelper.GetRarityRandom_1_1(0)));
        Assert.Equal("2 3", Drawn(() => RarityHelper.GetRarityRandom_0(3)));
        Assert.Equal("3 4", Drawn(() => RarityHelper.GetRarityRandom_1(3)));
    }

    /// <summary>
    /// Sorting is needed because Distinct keeps the order of drawing. A grade with a chance of 1 %
    /// is practically never missed in 2,000 draws, but one of 0.1 % would be missed about one time
    /// in seven.
    /// </summary>
    static string Drawn(Func<int> draw) => string.Join(' ', Enumerable.Range(0, 2000).Select(_ => draw()).Distinct().Order());
}
