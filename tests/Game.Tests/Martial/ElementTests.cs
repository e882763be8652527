/*
 * Pins down the rules between the elements that WuXingMgr answers for. The first test spells out
 * the effect of all pairs as a matrix of enum numbers, the second derives the same relations from
 * IsXiangKe, GetSheng and GetNonDamage, so the two must be changed together. The last one checks
 * that the states have ids and assets.
 */
using Canglan.Game.Characters;
using Canglan.Game.Martial;

namespace Canglan.Game.Tests.Martial;

public class ElementTests : GameTest
{
    /// <summary>
    /// The order of the enum matters: it gives the rows and columns of the matrix, and [..5] relies
    /// on the mixture coming last.
    /// </summary>
    static readonly WuXingXiangXing[] elements = Enum.GetValues<WuXingXiangXing>();

    /// Main elements down, second ones across: 金 木 水 火 土 and the mixture.
    [Fact]
    public void TwoElementsFlowWellOrBadly() => Assert.Equal(
        [
            "020210",
            "201020",
            "100220",
            "212000",
            "022100",
            "000000",
        ],
        elements.Select(main => string.Concat(elements.Select(second => (int)WuXingMgr.GetWuXingEffect(main, second)))));

    [Fact]
    public void EachElementRestrainsOneAndIsGeneratedByOne()
    {
        // Pairs come out with the main element outermost, the order in which the expected list is
        // written. Restraint runs one way here, but the matrix has a 2 in both directions: metal
        // with wood and wood with metal.
        var restrained = elements.SelectMany(_ => elements, (main, target) => (main, target))
            .Where(pair => WuXingMgr.IsXiangKe(pair.main, pair.target));

        Assert.Equal(
            [
                (WuXingXiangXing.Jin, WuXingXiangXing.Mu), (WuXingXiangXing.Mu, WuXingXiangXing.Tu),
                (WuXingXiangXing.Shui, WuXingXiangXing.Huo), (WuXingXiangXing.Huo, WuXingXiangXing.Jin),
                (WuXingXiangXing.Tu, WuXingXiangXing.Shui),
            ],
            restrained);
        Assert.All(elements[..5], main =>
        {
            Assert.Equal(Character.WuXingEffect.Zeng, WuXingMgr.GetWuXingEffect(main, WuXingMgr.GetSheng(main)));
            // Asks thirty times, so that an answer that varies from call to call is caught as
            // well.
            Assert.All(Enumerable.Range(0, 30), _ =>
                Assert.Equal(Character.WuXingEffect.None, WuXingMgr.GetWuXingEffect(main, WuXingMgr.GetNonDamage(main))));
        });
    }

    [Fact]
    public void EveryStateOfEveryElementHasItsWords()
    {
        var states = WuXingMgr.Instance;

        // A round trip: the id found for an element and a good or bad state must be read by IsGood
        // as the same state.
        Assert.All(elements[..5], element => Assert.All([true, false], good =>
            Assert.Equal(good, states.IsGood(states.GetEffectAssetID(element, good)))));
        Assert.All(elements[..5], element => Assert.NotEqual("", states.GetEffectAssetID(element, false)));
        Assert.NotNull(states.GetAsset("五行混沌"));
    }
}
