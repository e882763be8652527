/*
 * Checks how martial arts are made, named, strengthened and passed on to a character.
 * GongFaGenerate makes single arts or fills the world's stock of manuals, and its results vary by
 * chance, so tests use ranges, repeated draws or a fixed second argument. Other cases build an art
 * by hand and watch its own fields change, or attach it and read the character's Statu. The
 * constructor supplies a world with one sect, which the naming tests rely on.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Stage.Text;

namespace Canglan.Game.Tests.Martial;

public class ArtTests : GameTest
{
    public ArtTests() => GameData.I = new() { worldData = { allSects = { new() { id = "s", sectName = "听潮派" } } } };

    static GongFaGenerate Maker => GongFaGenerate.Instance;

    /// <summary>
    /// The number of extras serves both arts: attributes for the body art, effects for the light
    /// one. Health may stray by a quarter, so 837 admits 627.75 to 1046.25. A requested level of 12
    /// comes out as 10, and a grade of -1 is accepted.
    /// </summary>
    [Theory]
    [InlineData(-1, 16, 5, 2, 1, 5, 85)]
    [InlineData(3, 45, 15, 32, 2, 28, 837)]
    [InlineData(9, 68, 23, 98, 3, 56, 2107)]
    public void WhatAnArtGivesGrowsWithItsGrade(
        int grade, int cost, int element, int speed, int extras, int attribute, int health)
    {
        var (body, light) = (Maker.GetLianTi(grade, 0), Maker.GetQingGong(grade, 12));

        Assert.Equal((cost, element), (body.ziZhiCost, body.wuXingAmout));
        Assert.Equal(Enumerable.Repeat(attribute, extras), body.attAmounts.Select(more => more.addAmount));
        Assert.InRange(body.hpAddtional, health * 0.75, health * 1.25);
        Assert.Equal((speed, extras, 10), (light.speed, light.effectAmount.Count, light.Level));
    }

    [Fact]
    public void ACombatArtHasTheStrengthsOfItsStyle()
    {
        var sword = Maker.GetWuGong(6, "剑法", 0);

        // The products are rounded to the nearest whole number: 322.79 gives 323 and 519.62 gives
        // 520.
        Assert.Equal((323, 520), (sword.neiAtt, sword.waiAtt));   // 393.65, of which 82 % within and 132 % without
        Assert.Equal([Attributes.GenGu, Attributes.Liqi, Attributes.Wuxing], sword.atts.Select(att => att.attId));
        // A style that does not exist is replaced by one from the list.
        Assert.Contains(Maker.GetWuGong(0, "no", 0).gongfaType, GongFaGenerate.ALL_WUGONG);
    }

    /// <summary>
    /// Without the second argument luck enters the result, so 200 draws are needed to show that
    /// grade 6 does not yield the lowest rarity. Grade 1000 shows where rarity and cost come to
    /// rest.
    /// </summary>
    [Fact]
    public void TheBetterTheLuckTheBetterTheArt()
    {
        Assert.All(Enumerable.Range(0, 200), _ => Assert.NotEqual(Rarity.Qipin, Maker.GetLianTi(6).rarity));
        Assert.Equal(Rarity.Yipin, Maker.GetWuGong(1000).rarity);
        Assert.Equal(92, Maker.GetWuGong(1000).ziZhiCost);
    }

    /// <summary>
    /// The stock holds 10,000 after both fills together. The second must carry on with fresh ids
    /// and leave the first art at the head, or two arts would answer to one id.
    /// </summary>
    [Fact]
    public void ALaterFillOfTheWorldBringsArtsThatNobodyHasTaught()
    {
        Maker.Generate();
        GameData.I.roundCount = 30;
        Maker.Generate();

        var stock = GameData.World.allGongFaMiji.ConvertAll(manual => manual.gongFaData);
        Assert.Equal(10_000, stock.Count);
        Assert.Equal("GongFa_0", stock[0].gongFaID);
        Assert.Distinct(stock.Select(art => art.gongFaID));
    }

    [Fact]
    public void NamesAreAsLongAsTheGradeDeserves()
    {
        Maker.Generate();

        Assert.All(GameData.World.allGongFaMiji, manual =>
        {
            // The shortest and longest length for the rarity; the dot between sect and name is not
            // counted.
            var (from, to) = manual.gongFaData.rarity switch
            {
                Rarity.Qipin => (3, 3),
                Rarity.LiuPin => (3, 4),
                Rarity.WuPin or Rarity.SiPin => (4, 4),
                Rarity.SanPin => (4, 5),
                _ => (6, 6),
            };
            Assert.InRange(manual.itemName.Replace("·", "").Length, from, to);
        });
    }

    /// <summary>
    /// Both attacks grow by half, with ties going to the even number: 5 becomes 7.5 and so 8, 3
    /// becomes 4.5 and so 4. The second call builds on the raised values, 8 to 12 and 4 to 6.
    /// </summary>
    [Fact]
    public void EachTimeThatASectTakesAnArtItGrowsStrongerAndIsNamedAnew()
    {
        GameData.World.RefreshSect();
        var art = new WuGongData { gongfaType = "拳法", neiAtt = 5, waiAtt = 3, neiRate = 1, writer = "佚名" };

        art.ToSect("s");
        Assert.Equal((8, 4, 1.2f), (art.neiAtt, art.waiAtt, art.neiRate));
        art.ToSect("s");
        Assert.Equal((12, 6), (art.neiAtt, art.waiAtt));
        Assert.StartsWith("听", art.dataName);
    }

    /// <summary>
    /// Describing the art already applies the gain, and attaching it must not apply it again, or
    /// 170 would become 289. The 5 grows to 8.5, which rounds to 8.
    /// </summary>
    [Fact]
    public void AFamilysArtGrowsStrongerOnceWhenItIsFirstLookedAt()
    {
        var art = new LianTiData
        {
            sourceType = GongFaSourceType.Family,
            hpAddtional = 100,
            attAmounts = { new() { att = Attributes.GenGu, addAmount = 5 } },
        };

        Assert.Contains("170", art.GetDes());
        art.AttachToCharacter(new());
        Assert.Equal((170, 8), (art.hpAddtional, art.attAmounts[0].addAmount));
    }

    /// <summary>
    /// Attack and attributes arrive only at level 10, while health and speed come by degrees.
    /// Health is full at level 9, but speed then stands at 13.5, rounded to 14, and needs level 10
    /// for its 15.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 10, 0, 2)]
    [InlineData(9, 0, 100, 0, 14)]
    [InlineData(10, 40, 100, 7, 15)]
    public void AnArtGivesMoreTheFurtherOneHasCome(int level, int attack, int health, int strength, int speed)
    {
        var person = new Character();
        GongFaData[] arts =
        [
            new WuGongData { neiAtt = 40 }, new QingGongData { speed = 15 },
            new LianTiData { hpAddtional = 100, attAmounts = { new() { att = Attributes.Liqi, addAmount = 7 } } },
        ];
        foreach (var art in arts)
        {
            // The level is set first because attaching reads it to decide how much the art gives.
            art.CurrentLevel = level;
            art.AttachToCharacter(person);
        }

        Assert.Equal((attack, health, strength),
            (person.Statu.gongfaNeiAtt, person.Statu.hpAddtional, person.Statu.addtional.qili));
        Assert.Equal(speed, person.Statu.speedAddtionl);
    }

    /// <summary>
    /// The 0.5 is an increase and not a factor: 5 becomes 7.5 and rounds to 8, while 35 becomes
    /// 52.5 and rounds to the even 52.
    /// </summary>
    [Fact]
    public void AnArtAboveItsGradeIsStrongerInAllThatItGives()
    {
        var light = new QingGongData { speed = 5, wuXingAmout = 5, effectAmount = { new() { effId = "会心发挥", rate = 35 } } };

        GongFaEnhanceHelper.ApplyPercentEnhance(light, 0.5f);

        Assert.Equal((8, 8, 52), (light.speed, light.wuXingAmout, light.effectAmount[0].rate));
    }

    /// <summary>
    /// A sect's art keeps the sect and its name, the last two parts. The five-part name is returned
    /// whole, and a blank one gets a stock name.
    /// </summary>
    [Theory]
    [InlineData("三品·武功·剑法·门派·听潮·断浪剑", "听潮·断浪剑")]
    [InlineData("三品·武功·剑法·野路·听潮剑", "三品·武功·剑法·野路·听潮剑")]
    [InlineData(" 寒江·断浪剑 ", "寒江·断浪剑")]
    [InlineData(" ", "无名功")]
    public void TheCoreOfAnOldLongNameIsFound(string name, string core) =>
        Assert.Equal(core, new WuGongData { dataName = name }.GetCoreName());

    /// <summary>
    /// The count of 2 is the shared art and the nameless QingGongData; the manual and the learner
    /// hold the same art, which must not be renamed twice.
    /// </summary>
    [Fact]
    public void AnArtThatSeveralHoldIsRenamedOnce()
    {
        var art = new WuGongData { dataName = "三品·武功·拳法·普通·旧名", gongfaType = "拳法" };
        GameData.World.allGongFaMiji.Add(new(art));
        GameData.World.allCharacters.Add(new() { character = new() { learnedGongFaDatas = { art, new QingGongData() } } });

        Assert.Equal(2, Maker.FixOldGongFaName());
        Assert.Equal(3, art.dataName.Length);
    }

    /// <summary>
    /// The character before the last is the one that qualifies the weapon, so that is where the
    /// unwanted ones are sought.
    /// </summary>
    [Fact]
    public void NoArtSoundsLikeABrokenWeapon() => Assert.DoesNotContain(
        Enumerable.Range(0, 300).Select(_ => Maker.GetWuGong(2, "刀法", 0).dataName), name => "断破碎".Contains(name[^2]));

    /// <summary>
    /// The figure in brackets is three tenths of the share for an art at its starting level: 90
    /// gives 27 and 10 gives 3.
    /// </summary>
    [Fact]
    public void AnArtTellsItsSharesOfDamageNowAndAtMastery() => Assert.Equal(
        "造成外伤90% (27%),造成内伤10% (3%)",
        Markup.Strip(new WuGongData { waiRate = 0.9f, neiRate = 0.1f }.GetFirstDes()));
}
