/*
 * Checks what the equipment factory, the name generator, the effects and the description text make
 * of a piece. Fixed results are compared number by number, while random ones are drawn many times
 * and checked for a rule or a share. Most tests need only the static factory and the loaded
 * tables; the one on old names also fills GameData.I, because the renaming walks through the whole
 * saved world.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;

namespace Canglan.Game.Tests.Items;

public class EquipmentTests : GameTest
{
    /// <summary>
    /// Short names for the rows below; being constants, they may stand in attributes.
    /// </summary>
    const EquipmentMaterial Soft = EquipmentMaterial.Ruan, Hard = EquipmentMaterial.Ying;

    /// <summary>
    /// The last two numbers are the inner and the outer attack. At grade 0 and quality 50 all three
    /// rows add up to 27, and kind and material only divide it: a soft blade has 6 and 21, a hard
    /// one 0 and 27, soft gloves 27 and 0.
    /// </summary>
    [Theory]
    [InlineData("刀", Soft, 0, 50, 6, 21)]
    [InlineData("剑", Hard, 6, 99, 169, 245)]
    [InlineData("刀", Hard, 0, 50, 0, 27)]
    [InlineData("拳套", Soft, 0, 50, 27, 0)]
    public void AWeaponHitsAsItsKindMaterialGradeAndQualitySay(
        string kind, EquipmentMaterial material, int grade, int quality, int within, int without)
    {
        var weapon = EquipmentFactory.GenerateWeapon(kind, material, grade, quality);

        Assert.Equal((within, without), (weapon.neiAtt, weapon.waiAtt));
    }

    /// <summary>
    /// Inner defence comes before outer. The array holds the attribute bonuses in their order, so
    /// their number is checked too: three at grade 6, the first twice as large as the others, and
    /// one at grade 0.
    /// </summary>
    [Theory]
    [InlineData("胸甲", Soft, 6, 99, 141, 60, new[] { 84, 42, 42 })]
    [InlineData("帽", Hard, 0, 25, 1, 2, new[] { 4 })]
    public void ArmourProtectsAndRaisesAttributes(
        string kind, EquipmentMaterial material, int grade, int quality, int within, int without, int[] attributes)
    {
        var armor = EquipmentFactory.GenerateArmor(kind, material, grade, quality);

        Assert.Equal((within, without), (armor.neiDef, armor.waiDef));
        Assert.Equal(attributes, armor.attAmounts.Select(bonus => bonus.addAmount));
        // A bonus on None would have an amount but raise nothing.
        Assert.DoesNotContain(armor.attAmounts, bonus => bonus.att == Attributes.None);
    }

    /// <summary>
    /// The empty array in the first row demands that a piece of grade 0 has no attribute bonus at
    /// all; the element is strengthened by jewelry.count.
    /// </summary>
    [Theory]
    [InlineData(0, 25, 2, new int[0])]
    [InlineData(2, 50, 13, new[] { 10 })]
    public void JewelleryStrengthensAnElement(int grade, int quality, int element, int[] attributes)
    {
        var jewelry = EquipmentFactory.GenerateJewelry("", EquipmentMaterial.None, grade, quality);

        Assert.Equal(element, jewelry.count);
        Assert.Equal(attributes, jewelry.attAmounts.Select(bonus => bonus.addAmount));
    }

    /// <summary>
    /// The three amounts belong to the grades 0, 1 and 6. Health counts on a larger scale than the
    /// rest, 85 against 5 at the lowest grade.
    /// </summary>
    [Theory]
    [InlineData("血量", 85, 209, 1066)]
    [InlineData("炎阳抵抗", 5, 14, 92)]
    [InlineData("会心", 5, 14, 92)]
    [InlineData("内伤", 4, 9, 41)]
    public void ASecondAttributeGrowsWithTheGrade(string attribute, int lowest, int next, int highest) => Assert.Equal(
        [lowest, next, highest],
        new[] { 0, 1, 6 }.Select(grade => EquipmentFactory.GetQiangHuaAmount(attribute, grade)));

    /// <summary>
    /// The numbers are the forging steps and the effects; second attributes are always 2. Grades
    /// beyond the ladder are accepted: -3 gives the same counts as 0, and 9 still gives a piece.
    /// </summary>
    [Theory]
    [InlineData("武器", 0, 1, 0)]
    [InlineData("武器", 4, 3, 1)]
    [InlineData("护甲", 9, 4, 2)]
    [InlineData("器物", -3, 1, 0)]
    public void APieceIsForgedAndEnchantedByItsGrade(string type, int grade, int forged, int effects)
    {
        // The attributes and effects are drawn at random, so one piece would prove little.
        for (var i = 0; i < 100; i++)
        {
            var piece = EquipmentFactory.GenerateByType(type, grade);

            Assert.Equal((type, forged, effects, 2),
                (piece.type, piece.intensifyAtts.Count, piece.allEffect.Count, piece.secoundAtt.Count));
            // Forging must suit the piece: no defence on a weapon, no attack on armour. Other
            // types are free in this.
            Assert.DoesNotContain(piece.intensifyAtts, attribute =>
                (type == "武器" && AttributeHelper.defAtt.Contains(attribute.data))
                || (type == "护甲" && AttributeHelper.attAtt.Contains(attribute.data)));
            // An effect name without an entry gives null and fails here, as does an effect meant
            // for another type.
            Assert.All(piece.allEffect, name => Assert.Equal(type, EquipEffectMgr.Instance.GetEffect(name)!.targetEquipType));
        }
    }

    [Fact]
    public void AShopSeldomHasAFinePiece()
    {
        // Of 20,000 draws 14,400 and 150 are expected for the two grades below. The ranges are
        // more than four standard deviations wide on each side, so chance alone hardly ever breaks
        // them, but a changed share does.
        var grades = Enumerable.Range(0, 20_000).Select(_ => EquipmentFactory.GenerateEquipment(difficulty: 2000).rarity)
            .CountBy(grade => grade).ToDictionary();

        Assert.InRange(grades[0], 14_100, 14_700);   // 72 %
        Assert.InRange(grades[6], 90, 220);          // 0.75 %
    }

    /// <summary>
    /// Lengths are counted without the dot between the parts, which is taken out before the name is
    /// measured. Taking it out also brings the characters on both sides of it together for the
    /// check on repeats.
    /// </summary>
    [Theory]
    [InlineData("扇", 0, 4, 4)]
    [InlineData("剑", 2, 3, 4)]
    [InlineData("剑", 5, 4, 4)]
    [InlineData("胸甲", 6, 4, 5)]
    [InlineData("物件", 3, 3, 3)]
    public void ANameIsShortAndDoesNotStutter(string kind, int grade, int shortest, int longest) => Assert.All(
        Enumerable.Range(0, 300).Select(_ => EquipmentNameGenerator.BuildName(kind, grade).Replace("·", "")),
        name =>
        {
            Assert.InRange(name.Length, shortest, longest);
            // Pairs each character with the next one, so a name like ABBC fails at its pair BB.
            Assert.DoesNotContain(name.Zip(name.Skip(1)), pair => pair.First == pair.Second);
        });

    [Fact]
    public void AThingWithoutWordsForItsKindStillGetsAName() =>
        Assert.Equal("凡器", EquipmentNameGenerator.BuildName("黄马", 0));

    /// <summary>
    /// The sword and the ware each lie in two places, and the horse is reached as somebody's mount.
    /// The count of 3 therefore shows that a shared piece is renamed once and not once for each
    /// place; counting places would give 5. The hero's own sword keeps its name, since he may have
    /// chosen it.
    /// </summary>
    [Fact]
    public void OldNamesAreReplacedOnceAndNotThePlayersOwn()
    {
        var (sword, horse) = (new WeaponData { subType = "剑", nAme = "old" }, new HorseData { subType = "红马", nAme = "old" });
        var (own, ware) = (new WeaponData { subType = "剑", nAme = "old" }, new ArmorData { subType = "帽", nAme = "old" });
        GameData.I = new()
        {
            lastLifeEquips = [sword],
            playerCharacter = { equiomentData = [own] },
            worldData =
            {
                allCharacters = [new() { character = new() { equiomentData = [sword], ride = horse } }],
                cityDatas = new() { [""] = new() { allSaleEquipments = [ware], storageChests = [new() { equipments = [ware] }] } },
            },
        };

        Assert.Equal(3, EquipmentFactory.FixOldEquipmentNames());
        Assert.EndsWith("剑", sword.nAme);
        Assert.NotEqual("old", horse.nAme);
        Assert.EndsWith("帽", ware.nAme);
        Assert.Equal("old", own.nAme);
    }

    [Fact]
    public void ADescriptionTellsEverythingInItsOrder()
    {
        // Every section of the text gets something to show. Only one of the two forging steps is
        // reached, and the maker's name contains a tag that has to appear as typed instead of
        // working as markup.
        var sword = new WeaponData
        {
            subType = "刀", type = "武器", caizhi = Soft, rarity = 6, waiAtt = 21, neiAtt = 6,
            secoundAtt = [new() { data = "会心", amount = 5 }],
            allEffect = ["开碑"],
            qiangHuaLevel = 1,
            intensifyAtts = [new() { data = "血量", amount = 85 }, new() { data = "外伤", amount = 4 }],
            createrName = "<b>某人", attAmount = new() { att = Attributes.Liqi, addAmount = 3 },
        };

        var text = sword.GetDes();

        Assert.Equal(
            """
            武器伤害
            [外功加持](80%) 攻击21
            [内功加持](25%) 攻击6
            属性
            [会心] +5
            效果
            [开碑]给予穿戴者20%外功威力
            锻造
            [一]阶血量 +85
            [二]阶外伤 +4
            [铭刻-<b>某人]气力 +3
            """,
            Stage.Text.Markup.Strip(text).ReplaceLineEndings("\n"));
        // The colour tells a reached step from one still to come: at level 1 the second is grey,
        // and asking for level 2 gives it the colour of the first.
        Assert.Contains("<color=#2F5D7E>[一]阶", text);
        Assert.Contains("<color=#808080>[二]阶", text);
        Assert.Contains("<color=#2F5D7E>[二]阶", sword.InsfiDesWithLevel(2));
    }

    [Fact]
    public void WornEffectsStrengthenTheWearer()
    {
        var (person, piece) = (new Character(), new ArmorData { rarity = 6 });
        // Calls both refresh hooks, health first, so the list below need not know which of them an
        // effect uses.
        void Wear(string name)
        {
            EquipEffectMgr.Instance.GetEffect(name)!.OnCharacterRefreshHp(person, piece);
            EquipEffectMgr.Instance.GetEffect(name)!.OnCharacterRefresh(person, piece);
        }

        // One name stands twice, as if two pieces bore the same effect, so the totals include a
        // repeat.
        foreach (var name in new[] { "不倒", "听泉", "听泉", "铁壁", "开碑" }) Wear(name);

        Assert.Equal((1046, 32), (person.statu.hpAddtional, person.statu.addtional.shui));
        Assert.Equal(0.195f, person.statu.addtional.waiFinalAttFix, 0.001f);
        Assert.Equal(-0.195f, person.statu.addtional.waiDamageDefFix, 0.001f);   // a share of the damage taken
    }
}
