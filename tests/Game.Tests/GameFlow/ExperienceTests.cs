/*
 * Checks the catalogue of experiences: how gifts are summed and described, how cards are replaced,
 * and whether the data keeps its rules. ConfigToDic adds one experience into a shared dictionary,
 * while GenerateDes words it alone.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Items;

namespace Canglan.Game.Tests.GameFlow;

public class ExperienceTests : GameTest
{
    static ExperienceMgr All => ExperienceMgr.Instance;

    [Fact]
    public void GiftsOfSeveralExperiencesAreSummed()
    {
        var sums = new OrderedDictionary<string, float>();
        var one = new ExperienceAsset { des = "一句。", gengu = 2, quanFa = 0.05f, jin = -1 };
        one.ConfigToDic(sums);
        new ExperienceAsset { maimai = 3, jin = 1, gengu = 1 }.ConfigToDic(sums);

        Assert.Equal("一句。+2根骨-1金+5%拳法发挥", one.GenerateDes());
        // 根骨 is 2 + 1, and 金 stays listed although -1 + 1 makes zero. New keys join at the end,
        // and percentages are kept as fractions.
        Assert.Equal([new("根骨", 3), new("金", 0), new("拳法发挥", 0.05f), new("买卖", 3)], sums);
    }

    [Fact]
    public void ADealtExperienceIsReplacedByOneThatIsNotDealt()
    {
        List<string> dealt = [.. All.allTarget[..4].Select(target => All.GetAssets(target)!.id)];

        Assert.All(Enumerable.Range(0, 300), _ => Assert.DoesNotContain(All.GetAssets_Ads(dealt)!.id, dealt));
        // With all ids excluded nothing is left to draw, and the result is null.
        Assert.Null(All.GetAssets_Ads([.. All.expDic.Keys]));
    }

    [Fact]
    public void EveryStoryIsOneSentenceAndTellsWhatItGives() => Assert.All(All.expDic.Values, one =>
    {
        Assert.Equal(one.GenerateDes(), one.desFinal);
        // The first full stop must also be the last character, which rules out a second sentence.
        Assert.Equal(one.des.Length - 1, one.des.IndexOf('。'));
        Assert.True(one is { meili: 0, qinggong: 0, lianti: 0, jingmiao: 0 }, $"{one.id} promises what nobody gets.");
    });

    [Fact]
    public void EveryDrawFindsItsExperience()
    {
        Assert.Equal(Enum.GetValues<Rarity>(), All.rarityAssets.Keys.Order());
        Assert.True(All.allAdsGroup.Count >= 5);
    }
}
