/*
 * Checks the numbers behind a single hit: critical chance, elements, defence, evasion, poison,
 * injuries, healing, and the effects of weapons and armour. The first theories call the formulas
 * directly; later tests hit a unit taken from a fight, or play one action, and compare its health
 * with the 1000 it starts with. A hit of 100 on someone without defence takes 65, and many
 * expected values build on that.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;

namespace Canglan.Game.Tests.Combat;

public class HitTests : FightTest
{
    const DamageMode Nei = DamageMode.Nei, Wai = DamageMode.Wai;

    /// <summary>
    /// The chance comes to 0.6 both at 300 against 50 and at 1 against 0, and to 0.13 when the two
    /// are equal. Zero or less gives none, also where both are zero and a ratio couldn't be formed.
    /// </summary>
    [Theory]
    [InlineData(300, 50, 0.6f)]
    [InlineData(50, 50, 0.13f)]
    [InlineData(-5, 50, 0)]
    [InlineData(0, 0, 0)]
    [InlineData(1, 0, 0.6f)]
    public void WhoeverSeesMoreStrikesCritically(int huixin, int chaizhao, float chance) =>
        Assert.Equal(chance, AttributeHelper.CalculateCritical(huixin, chaizhao), 0.001f);

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(10, 100, 0.45f)]
    [InlineData(100, 10, 2.2f)]
    [InlineData(40, 20, 1.57f)]
    public void AnElementMeetsItsDefence(int attack, int defence, float factor) =>
        Assert.Equal(factor, AttributeHelper.CalaulteElementAtt(attack, defence), 0.01f);

    /// <summary>
    /// From 100 damage 65 get through without defence, half of that at 100 (32.5, cut to 32) and a
    /// quarter at 300 (16.25, cut to 16). Zero or negative damage still takes 1.
    /// </summary>
    [Theory]
    [InlineData(100, 100, 32)]
    [InlineData(100, 0, 65)]
    [InlineData(100, 300, 16)]
    [InlineData(1, 300, 1)]
    [InlineData(0, 0, 1)]
    [InlineData(-50, 50, 1)]
    public void DefenceWeakensAHitButNeverStopsIt(int damage, int defence, int taken)
    {
        var target = Between(Player(defence: defence), Enemy()).current;

        Assert.Equal(taken, target.OnHitDamage(Nei, damage, defenceEffect: 1, "无"));
        Assert.Equal(1000 - taken, target.CurrentHp);
    }

    /// <summary>
    /// Evasion is a matter of chance, so fifty blows are struck to see one. The name already ends
    /// in 的, and the log line must not add a second one.
    /// </summary>
    [Fact]
    public void AnEvadedBlowIsToldWithOneParticle()
    {
        var (quick, porter) = (Player(), Enemy());
        quick.Statu.addtional.shanbi = 10_000;
        porter.cNamhe = "背炭的";
        var fight = Between(quick, porter);

        for (var blows = 0; blows < 50; blows++) fight.current.OnHit(new(Wai, 1), fight.enemyUnits[0], 1, "无");

        Assert.Contains(BattleLogManager.CurrentLog!.events, line => line.content == "我闪避了背炭的攻击");
    }

    /// <summary>
    /// The poisoned target loses 65 plus 25 to the inner hit but just 65 to the outer one, leaving
    /// 910 and then 845.
    /// </summary>
    [Fact]
    public void APoisonMakesInnerHitsWorseAndABleedingOuterOnes()
    {
        var target = Between(Player(), Enemy()).current;
        target.AddBuff(new PosionBuff(1) { roundCount = 3 });

        target.OnHitDamage(Nei, 100, 1, "无");
        Assert.Equal(1000 - 25 - 65, target.CurrentHp);
        target.OnHitDamage(Wai, 100, 1, "无");
        Assert.Equal(1000 - 25 - 65 - 65, target.CurrentHp);
    }

    [Fact]
    public void OnlyThePlayerIsSparedInAdventures()
    {
        var fight = Between(Player(), CombatType.Adventure, Enemy());

        // In an adventure 45 is taken off the player's 65, while the enemy gets the full hit.
        Assert.Equal(65 - 45, fight.current.OnHitDamage(Wai, 100, 1, "无"));
        Assert.Equal(65, fight.enemyUnits[0].OnHitDamage(Wai, 100, 1, "无"));
    }

    /// <summary>
    /// The hit takes 650, and a quarter of it, 162 in whole numbers, can't be healed any more.
    /// Healing by 5000 therefore stops at 838.
    /// </summary>
    [Fact]
    public void HealingReachesLessFarAfterEveryHit()
    {
        var player = Between(Player(), Enemy()).current;
        player.OnHitDamage(Wai, 1000, 1, "无");
        player.HealHp(5000);

        Assert.Equal(1000 - 650 / 4, player.CurrentHp);
    }

    /// <summary>
    /// The effect begins at a severity of 0.3. It reports 41, but health falls by the usual 0.65 of
    /// that, 26, to 974. A passing round must do nothing.
    /// </summary>
    [Theory]
    [InlineData(0.29f, 0)]
    [InlineData(0.3f, 41)]
    public void AnInjuredLungHurtsAtEachHitOnceItIsBad(float severity, int hurt)
    {
        var character = Player();
        character.shangBingRate[BodyPart.Fei] = severity;
        var player = Between(character, Enemy()).current;
        var injury = ShangBingManager.Instance.GetAsset(BodyPart.Fei)!;

        Assert.Equal(hurt, injury.OnEffect(player, severity, ActionType.OnHit));
        Assert.Equal(0, injury.OnEffect(player, severity, ActionType.RoundPass));
        Assert.Equal(1000 - (int)(hurt * 0.65f), player.CurrentHp);
    }

    [Theory]
    [InlineData("逢春", 0)]                     // heals, but nobody is hurt yet
    [InlineData("余雷", 13 + 13)]               // a fifth of both attacks of 100, which no defence stops
    [InlineData("倒悬", 4 * 32)]                // all elements together, with each of four moves
    public void AWeaponsEffectComesWithItsAttack(string effect, int more)
    {
        var (armed, plain) = (Attacker(effect), Attacker());

        // Both attackers strike alike, so their ordinary damage cancels out and the difference is
        // the effect's own.
        Assert.Equal(more, DamageOf(armed) - DamageOf(plain));

        int DamageOf(Character attacker)
        {
            // With 100,000 health the enemy outlives the action and its loss can be read in full.
            var fight = Between(attacker, Enemy(hp: 100_000));
            Play(fight, actions: 1);
            return 100_000 - fight.enemyUnits[0].CurrentHp;
        }
    }

    [Theory]
    [InlineData("倒棘")]
    [InlineData("回潮")]
    public void ArmourCanAnswerEachBlow(string effect)
    {
        var wearer = Enemy();
        wearer.body = new() { nAme = "甲", sncCode = "1", allEffect = [effect] };
        wearer.Statu.neiAttBase = 100;
        var fight = Between(Player(attack: 10), wearer);
        Play(fight, actions: 1);

        // After one action current is still the player who struck. Four blows, each answered with
        // 13, leave 948.
        Assert.Equal(1000 - 4 * 13, fight.current.CurrentHp);
        Assert.Equal(4, Told<EquipmentActed>().Count(acted => acted.EffectName == effect));
    }

    /// <summary>
    /// The five elements add up to 100: three of 30 and two of 5. Tests with a weapon effect rely
    /// on these values.
    /// </summary>
    static Character Attacker(params string[] effects)
    {
        var attacker = Player(attack: 100);
        attacker.wp = new() { subType = "拳套", sncCode = "1", allEffect = [.. effects] };
        attacker.Statu.addtional.jin = attacker.Statu.addtional.mu = attacker.Statu.addtional.shui = 30;
        attacker.Statu.addtional.huo = attacker.Statu.addtional.tu = 5;
        return attacker;
    }
}
