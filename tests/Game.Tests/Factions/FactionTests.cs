/*
 * Checks the rules for sects and martial families on bare data, with no window: who is whose
 * enemy, who lives where, how names and titles are given, and how perks shift attributes. The
 * constructor installs a fresh GameData as the global one and keeps its world. Tests fill that
 * world's lists, call a refresh and compare what it wrote back.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Martial;
using Canglan.Game.World;
using Canglan.Stage;

namespace Canglan.Game.Tests.Factions;

public class FactionTests : GameTest
{
    readonly WorldData world;

    /// <summary>
    /// The code under test reaches the world through the global GameData.I, so the lists filled
    /// here must belong to that same instance.
    /// </summary>
    public FactionTests() => world = (GameData.I = new()).worldData;

    [Theory]
    [InlineData(6, 0)]
    [InlineData(7, 1)]
    public void EverySectHasAnEnemyAndOnlyAnOddOneHatesAlone(int count, int alone)
    {
        for (var i = 0; i < count; i++) world.allSects.Add(new() { id = $"{i}", sectName = $"门{i}" });
        (world.allSects[1].enemySectId, world.allSects[4].enemySectId) = ("4", "1");
        // Sects 1 and 4 already hate each other and must stay a pair. This one-sided hatred has to
        // be replaced, or 6 sects couldn't end with 0 alone: 0, 2, 3 and 5 make up two more pairs.
        world.allSects[0].enemySectId = "1";   // who hates somebody else
        var warnings = 0;
        Host.Log.Written += line => warnings += line.Kind == LogKind.Warning ? 1 : 0;

        world.RefreshSect();

        Assert.Equal(("4", "1"), (world.GetSectById("1")!.enemySectId, world.GetSectById("4")!.enemySectId));
        // Counts sects whose enemy has a different enemy. The odd one still needs an existing
        // enemy, as the lookup would otherwise give null and fail here.
        Assert.Equal(alone, world.allSects.Count(sect => world.GetSectById(sect.enemySectId)!.enemySectId != sect.id));
        Assert.DoesNotContain(world.allSects, sect => sect.enemySectId == sect.id);
        Assert.Equal(alone, warnings);
    }

    [Fact]
    public void VillainsAndThePlayersOwnSectHaveNeitherHomeNorEnemy()
    {
        GameData.I.sect = new() { id = "own" };
        world.allSects.AddRange(
            [GameData.I.sect, new() { id = "恶侠会111", sectName = "恶侠会" }, new() { id = "a" }, new() { id = "b" }]);

        world.RefreshSect();

        // Results follow the order of the list: own sect, villains, a, b. Only the last two may be
        // paired.
        Assert.Equal(["", "", "b", "a"], world.allSects.Select(sect => sect.enemySectId));
        Assert.Equal([true, true, false, false], world.allSects.Select(sect => sect.areaDataInfo.areaName == ""));
    }

    [Fact]
    public void NobodySharesARegionWhileOneIsFree()
    {
        var areas = MapData.I.AreaNames;
        // Runs up to and including Count, which makes one family more than there are regions, so
        // exactly one has to share.
        for (var i = 0; i <= areas.Count; i++) world.martialFamilies.Add(new());
        world.martialFamilies[3].areaDataInfo.areaName = areas[5];

        world.EnsureAreaInfoForMartialFamilies();

        var homes = world.martialFamilies.Select(family => family.areaDataInfo.areaName).ToArray();
        Assert.Equal(areas[5], homes[3]);
        // With duplicates removed the homes equal the full list of regions, so none was left empty
        // while another was shared.
        Assert.Equal(areas.Order(), homes.Distinct().Order());
    }

    [Fact]
    public void NoNewSectTakesTheNameOfALivingOne()
    {
        // Each name joins the world at once, so the next draw can see it and avoid it.
        for (var founded = 0; founded < 500; founded++) world.allSects.Add(new() { sectName = SectManager.Instance.GetName() });

        Assert.Equal(500, world.allSects.DistinctBy(sect => sect.sectName).Count());
    }

    /// <summary>
    /// Halves go to the even number: 2.5 becomes 2 and 3.5 becomes 4, and what is gained is taken
    /// from the source. A negative value is left alone. The 100 in self must play no part.
    /// </summary>
    [Theory]
    [InlineData(5, 3, 2)]    // half of it is 2.5
    [InlineData(7, 3, 4)]    // 3.5
    [InlineData(-4, -4, 0)]
    public void APerkTurnsAShareOfOneElementIntoAnother(int outside, int left, int gained)
    {
        var statu = new CharacterStatu { addtional = { jin = outside }, self = { jin = 100 } };
        new TurnWuXing { rate = 0.5f, from = WuXingXiangXing.Jin, to = WuXingXiangXing.Shui }.AttributeFix(statu);
        Assert.Equal((left, gained), (statu.addtional.jin, statu.addtional.shui));
    }

    [Fact]
    public void APerkRaisesAnAttributeByAShareOfAllThatThePersonHas()
    {
        var statu = new CharacterStatu { self = { gengu = 15 }, addtional = { gengu = 4 } };
        new RateAttCell { amount = 0.1f, typ = Attributes.GenGu }.AttributeFix(statu);
        // A tenth of 15 + 4 is 1.9, and the fraction is dropped. The gain is stored under sect,
        // apart from the two values it was counted from.
        Assert.Equal(1, statu.sect.gengu);
    }

    [Fact]
    public void MostOfAFamilyStandsInTheMiddleOfTheLadder()
    {
        // The draw is random, so it is repeated. Steps 1 to 3 count as low, 4 to 8 as middle and 9
        // to 11 as high; the middle must outnumber the larger of the other two.
        for (var i = 0; i < 200; i++)
        {
            var steps = FamilyRanks.Draw(18, 1, 11);
            int low = steps.Count(step => step <= 3), high = steps.Count(step => step >= 9);
            Assert.Equal(18, steps.Length);
            Assert.True(steps.Length - low - high > Math.Max(low, high));
            Assert.All(steps, step => Assert.InRange(step, 1, 11));
            Assert.True(steps.Count(step => step == 11) >= 2 && steps.Contains(1));
        }
        Assert.Equal([4, 4, 4], FamilyRanks.Draw(3, 4, 4));
    }

    [Fact]
    public void AMemberIsShownWithTheirFamilysTitleAndKeepsTheirStepOfTheLadder()
    {
        var family = new MartialFamilyData { familyId = "沈", titleStyleId = 1 };
        world.martialFamilies.Add(family);
        var member = new FamilyCharacter { familyId = "沈", title = "在世传奇" };

        CharacterMgr.Instance.ApplyFamilyTitleForCharacter(member);
        Assert.Equal(("万人敌", "在世传奇", "将门"), (member.title, member.originTitle, family.titleStyleName));

        // The shown title is worked out from originTitle each time, not from the title shown
        // before, so applying it twice doesn't lose the member's step.
        member.originTitle = "习武布衣";
        CharacterMgr.Instance.ApplyFamilyTitleForCharacter(member);
        Assert.Equal("牵马", member.title);
    }
}
