/*
 * Writes fights into the static BattleLogManager and checks what is kept, how damage is added up
 * and how BattleLogText words it. A log opens with StartBattle and moves to RecentLogs with
 * EndBattle; in between, CurrentLog collects the records. The skill context and the normal attack
 * move are set before a blow is recorded and decide how that blow is booked, so the order of the
 * calls matters.
 */
using Canglan.Game.Combat;
using Canglan.Stage.Text;

namespace Canglan.Game.Tests.Combat;

public class BattleLogTests : GameTest
{
    [Fact]
    public void TheTenLatestFightsAreKept()
    {
        // The round number serves as the fight's label. After eleven fights the first has dropped
        // out, and the rest are read from 11 down to 2.
        for (var fight = 1; fight <= 11; fight++)
        {
            BattleLogManager.StartBattle(CombatType.Character, "");
            BattleLogManager.StartRound(fight);
            BattleLogManager.EndBattle(playerWin: true, isRunAway: false);
        }

        Assert.Equal(Enumerable.Range(2, 10).Reverse(), BattleLogManager.RecentLogs.Select(log => log.totalRounds));
    }

    [Fact]
    public void DamageIsBookedUnderWhatCausedIt()
    {
        BattleLogManager.StartBattle(CombatType.Character, "");
        Hit("player", 10, chance: 80);
        // The context holds until it is changed, so the enemy's blow below is booked under this
        // art as well: 30 + 5 = 35.
        BattleLogManager.SetSkillContext("听雨拳");
        Hit("player", 30, chance: 80);
        Hit("enemy", 5, chance: 90);
        Hit("player", 0, chance: 90);       // no hit at all
        var log = BattleLogManager.CurrentLog!;

        Assert.Equal([("普攻", 10), ("听雨拳", 35)], log.damageBySkill.Select(skill => (skill.Key, skill.Value)));
        Assert.Equal((45, 40, 5, 3), (log.totalDamage, log.playerDamage, log.enemyDamage, log.totalHits));
        Assert.True(log.TryGetSkillHitChance("听雨拳", out var chance));
        // The mean of 80 and 90. Were the blow without damage counted, it would be about 86.7, and
        // there would be four hits.
        Assert.Equal(85, chance);
        // A trigger chance comes with RecordSkill, which this test doesn't call.
        Assert.False(log.TryGetSkillTriggerChance("听雨拳", out _));
        Assert.Equal("甲对乙造成30点外伤伤害（暴击）【听雨拳】", log.events[2].content);

        static void Hit(string side, int amount, int chance) =>
            BattleLogManager.RecordDamage(1, "甲", "乙", "", amount, DamageMode.Wai, isCritical: true, side, chance);
    }

    [Fact]
    public void WithoutAFightNothingIsWritten()
    {
        // No StartBattle came before, so both calls must pass without an error and leave no log
        // behind.
        BattleLogManager.RecordAction(1, "甲开始行动");
        BattleLogManager.EndBattle(playerWin: true, isRunAway: false);

        Assert.Empty(BattleLogManager.RecentLogs);
    }

    [Fact]
    public void TheBlowsOfOneAttackAreReadInOneLineAndEachActorHasHisOwnBox()
    {
        BattleLogManager.StartBattle(CombatType.Character, "");
        Strike("甲", "截江", 30);
        Strike("甲", "挂月", 10);
        BattleLogManager.RecordSkill(1, "听雨拳", "甲施展：听雨拳", 30, "甲");
        BattleLogManager.SetSkillContext("听雨拳");
        Strike("甲", "", 60);
        // Without this the next blow would be booked under the art instead of as a normal attack.
        BattleLogManager.SetSkillContext("");
        Strike("乙<b>", "叩门", 5);
        var text = new BattleLogText(BattleLogManager.CurrentLog!, playerName: "甲");

        Assert.Equal(
        [
            "left: [第1回合][伤害] 甲普攻 截江伤害30 挂月伤害10 / [第1回合][技能] 甲施展：听雨拳 概率[触发30%] / "
                + "[第1回合][伤害] 甲对丙造成60点外伤伤害【听雨拳】 概率[命中80%]",
            "right: [第1回合][伤害] 乙<b>普攻 叩门伤害5",
        ], text.Boxes().Select(box =>
            $"{(box.IsPlayers ? "left" : "right")}: {string.Join(" / ", box.Lines.Select(Markup.Strip))}"));
        // The player's blows make 30 + 10 = 40 and 60, together 100. The 5 points of the other
        // fighter are left out.
        Assert.Equal(["普攻 伤害=40 占比=40.00%", "听雨拳 伤害=60 占比=60.00%"], text.Shares().Select(art => Markup.Strip(art.Line)));

        static void Strike(string who, string move, int amount)
        {
            BattleLogManager.SetNormalAttackMove(move);
            BattleLogManager.RecordDamage(1, who, "丙", "", amount, DamageMode.Wai, isCritical: false, "", 80);
        }
    }
}
