/*
 * Checks how Refresh turns attributes, gear, injuries, skills, perks and elements into a person's
 * numbers. The constructor overwrites a few catalogue entries with round figures, so the expected
 * results can be worked out by hand. Each row of People holds an action that changes a plain
 * person and the sheet that must follow; Sheet writes the stats in the same form. The "naked" row,
 * 250 71/58 14/16 10, is the base from which the other rows can be read.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;

namespace Canglan.Game.Tests.Characters;

/// <summary>People with 10 of each base attribute, worked out by hand.</summary>
public class StatRefreshTests : GameTest
{
    const string Snake = "蛇山";

    static readonly AttInfos tens = new() { gengu = 10, qili = 10, congHui = 10, lingMin = 10, wuxing = 10, meili = 10 };

    public StatRefreshTests()
    {
        GameData.I = new() { playerCharacter = { characterId = Character.CHRARCTER_ID } };
        // Both parts do the same harm, so two wounds show how their effects combine. The figures
        // are for a full injury; the rows use 0.5 and so half of each.
        foreach (var part in new[] { BodyPart.XinZang, BodyPart.Gan })
            ShangBingManager.Instance.dictionary[part] =
                new() { part = part, hpRedece = 0.2f, speed = 0.5f, waiAtt = 0.4f, neiDef = 0.4f };
        // These two serve the rows "metal out of earth" and "metal against wood", whose shares,
        // 0.5/0 and then -0.5/0 with 0/0.25, are just these figures.
        WuXingMgr.Instance.allAssets["金相生"] = new() { wuxingID = "金相生", isGoodEffect = true, waiAttAdd = 0.5f };
        WuXingMgr.Instance.allAssets["金相克"] = new() { wuxingID = "金相克", waiAttAdd = -0.5f, neiShang = 0.25f };
        // "strong" adds half of GenGu, so 10 becomes 15; "fierce" adds 0.5 to the share of inner
        // damage dealt.
        SectCellDataMgr.Instance.sectCellDic["strong"] = new RateAttCell { typ = Attributes.GenGu, amount = 0.5f };
        SectCellDataMgr.Instance.sectCellDic["fierce"] = new DefAttData { neiAtt = 0.5f };
        SectCellDataMgr.Instance.sectCellDic["武神在世"] = new WuGongCellData();
        GameData.World.allSects.Add(new() { id = Snake, part_01 = ["strong", "fierce"], part_04 = ["武神在世"] });
        // Without the refresh the sect that was just added, and with it the perks, wouldn't be
        // found through menPaiID.
        GameData.World.RefreshSect();
    }

    /// Health, attack and defence without and within, speed; then the shares of damage dealt and taken.
    public static TheoryData<string, Action<Character>, string> People => new()
    {
        { "naked", person => { }, "250 71/58 14/16 10 | 0/0 0/0 None" },
        {
            "armed: what isn't forged yet already sharpens the blade", person =>
            {
                // Within, 58 + 14 gives 72. Without, 71 + 14 gives 85, and 10 more come on top.
                // The 434 itself isn't added, as qiangHuaLevel is 0.
                person.wp = new() { sncCode = "w", waiAtt = 14, neiAtt = 14, intensifyAtts = { Forged("外攻", 434) } };
                person.j1 = new() { sncCode = "j", secoundAtt = { Forged("外伤", 10), Forged("内伤", 10) } };
            },
            "250 95/72 14/16 10 | 0/0 0/0 None"
        },
        {
            "armed badly: a weak weapon takes nothing away", person =>
            {
                // Here the weapon gives only its own 7: 71 + 7 = 78 and 58 + 7 = 65. The 外伤 and 内伤
                // of the trinket neither add to that nor turn it into a loss.
                person.wp = new() { sncCode = "w", waiAtt = 7, neiAtt = 7 };
                person.j1 = new() { sncCode = "j", secoundAtt = { Forged("外伤", 10), Forged("内伤", 10) } };
            },
            "250 78/65 14/16 10 | 0/0 0/0 None"
        },
        {
            "armoured, with one of two forged attributes in force", person => person.body = new()
            {
                sncCode = "b", waiDef = 576, neiDef = 18,
                attAmounts = { new() { att = Attributes.GenGu, addAmount = 10 } },
                secoundAtt = { Forged("血量", 100), Forged("外防", 5) },
                intensifyAtts = { Forged("血量", 30), Forged("血量", 900) },
                qiangHuaLevel = 1,
            },
            "530 71/58 603/34 10 | 0/0 0/0 None"
        },
        {
            "injured twice", person =>
            {
                // Wounds multiply and don't add up: 250 × 0.9 × 0.9 = 202.5, cut to 202; the
                // attack share is 0.8 × 0.8 - 1 = -0.36, and the inner damage taken 1.2 × 1.2 - 1
                // = 0.44.
                person.AddShangBing(BodyPart.XinZang, 0.5f);
                person.AddShangBing(BodyPart.Gan, 0.5f);
            },
            "202 71/58 14/16 5 | -0.36/0 0/0.44 None"
        },
        {
            "practised, and injured", person =>
            {
                // A skill and a wound multiply as well: 1.067 × 0.8 = 0.853, which is shown as
                // -0.15. Inner attack isn't hurt by the wound and keeps the 0.07.
                person.Skill.AddJiYiLevel(JiYiData.LIANWU, 10);
                person.AddShangBing(BodyPart.Gan, 0.5f);
            },
            "225 71/58 14/16 7 | -0.15/0.07 0/0.2 None"     // 1.067 of the usual force, and a fifth less
        },
        {
            "with perks, which also double a half of the mastered art", person =>
            {
                // Five more GenGu give 75 health and 4 outer defence. In the armoured row ten more
                // give 150 and 8, to which the gear adds its own 100, 30 and 5.
                person.menPaiID = Snake;
                // The art raises the attack from 71 to 102 and from 58 to 73, about one and a half
                // times its 21 and 10.
                person.learnedGongFaDatas.Add(new WuGongData { Level = 10, waiAtt = 21, neiAtt = 10 });
            },
            "325 102/73 18/16 10 | 0/0.5 0/0 None"
        },
        {
            "practised", person =>
            {
                // Level 10 of the first skill gives the 0.07 dealt, as above; the other two
                // account for the 0.07 less taken and the one point of speed.
                foreach (var skill in new[] { JiYiData.LIANWU, JiYiData.LIANTI, JiYiData.SHENFA })
                    person.Skill.AddJiYiLevel(skill, 10);
            },
            "250 71/58 14/16 11 | 0.07/0.07 -0.07/-0.07 None"
        },
        { "one element too weak", Elements(19, 0, 0, 0, 19), "250 72/58 14/16 10 | 0/0 0/0 None" },
        { "metal out of earth", Elements(40, 0, 0, 0, 25), "250 72/58 14/16 10 | 0.5/0 0/0 Zeng" },
        { "metal against wood", Elements(40, 25, 0, 0, 0), "1499 72/58 14/16 10 | -0.5/0 0/0.25 Jian" },
        { "all elements in balance", Elements(20, 20, 20, 20, 20), "1210 72/58 14/16 10 | 0/0 0/0 HunDun" },
    };

    [Theory]
    [MemberData(nameof(People))]
    public void APersonsNumbersFollowFromAllTheyAre(string who, Action<Character> become, string sheet)
    {
        var person = new Character { statu = { self = tens, currrentHpRate = 0.5f } };
        // The actions run here, after the constructor has put its figures into the catalogues;
        // people finished in advance would have missed them.
        become(person);

        person.Refresh();
        var once = Sheet(person.statu);
        // A second Refresh must change nothing; bonuses laid on top of the last result would grow
        // with each call.
        person.Refresh();

        // The row's name is part of the comparison, so a failure tells which person it was.
        Assert.Equal((who, sheet), (who, $"{once} {person.currentEffect}"));
        Assert.Equal(once, Sheet(person.statu));
        // Current health follows the rate of 0.5 from the new limit. Halves go to the even number,
        // so 225 gives 112.
        Assert.Equal((int)MathF.Round(person.statu.hpLimit * 0.5f), person.statu.currentHp);
    }

    [Fact]
    public void ThePlayerIsAFifthStrongerAndAHealedWoundLeavesItSo()
    {
        var player = GameData.Player;
        player.statu.self = tens;

        player.Refresh();
        // The call after a change of health must neither drop the player's fifth nor add it again:
        // 71 × 1.2 = 85.2 and 58 × 1.2 = 69.6, both cut to whole numbers.
        player.OnHpChange();

        Assert.Equal("250 85/69 14/16 10 | 0/0 0/0", Sheet(player.statu));
        Assert.Equal((20, 20), (player.statu.huixin, player.statu.huajie));
    }

    /// <summary>
    /// A multiplier below 1 doesn't weaken: 0.5 leaves the 500 and the 3 as they were.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 500, 3, 0)]
    [InlineData(1.5f, 750, 4, 0)]   // 4.5 is rounded to the even number
    public void AConstableGrowsAsAWhole(float multiplier, int health, int attack, int critical)
    {
        var constable = new EnemyCharacter { statu = { hpLimit = 500, waiAtt = 3 } };

        // The multiplier is only stored here and takes effect in OnRefreshEnd, so this order
        // matters.
        constable.SetBattleStatMultiplier(multiplier);
        constable.OnRefreshEnd();

        Assert.Equal((health, attack, critical), (constable.statu.hpLimit, constable.statu.waiAtt, constable.statu.huixin));
    }

    /// <summary>
    /// The order is metal, wood, water, fire, earth. `with` makes a copy, so the shared tens stay
    /// as they are for the other rows. 19 of metal and earth is too little for an effect, 40 and 25
    /// is enough, and 20 of all five counts as balance.
    /// </summary>
    static Action<Character> Elements(int jin, int mu, int shui, int huo, int tu) =>
        person => person.statu.self = tens with { jin = jin, mu = mu, shui = shui, huo = huo, tu = tu };

    static IntensifyData Forged(string data, int amount) => new() { data = data, amount = amount };

    /// <summary>
    /// Shares are rounded to two places and lose their trailing zeros, so 0.067 reads 0.07 and
    /// nothing reads 0.
    /// </summary>
    static string Sheet(CharacterStatu of) =>
        $"{of.hpLimit} {of.waiAtt}/{of.neiAtt} {of.waiDef}/{of.neiDef} {of.speed} | "
        + $"{of.waiAttFinalFix:0.##}/{of.neiAttFinalFix:0.##} {of.waiDamageFinalFix:0.##}/{of.neiDamageFinalFix:0.##}";
}
