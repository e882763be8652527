using Canglan.Game.Combat;

namespace Canglan.Game.Tests.Combat;

public class BattleLogTests : GameTest
{
    [Fact]
    public void TheTenLatestFightsAreKept()
    {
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
        BattleLogManager.SetSkillContext("听雨拳");
        Hit("player", 30, chance: 80);
        Hit("enemy", 5, chance: 90);
        Hit("player", 0, chance: 90);       // no hit at all
        var log = BattleLogManager.CurrentLog!;

        Assert.Equal([("普攻", 10), ("听雨拳", 35)], log.damageBySkill.Select(skill => (skill.Key, skill.Value)));
        Assert.Equal((45, 40, 5, 3), (log.totalDamage, log.playerDamage, log.enemyDamage, log.totalHits));
        Assert.True(log.TryGetSkillHitChance("听雨拳", out var chance));
        Assert.Equal(85, chance);
        Assert.False(log.TryGetSkillTriggerChance("听雨拳", out _));
        Assert.Equal("甲对乙造成30点外伤伤害（暴击）【听雨拳】", log.events[2].content);

        static void Hit(string side, int amount, int chance) =>
            BattleLogManager.RecordDamage(1, "甲", "乙", "", amount, DamageMode.Wai, isCritical: true, side, chance);
    }

    [Fact]
    public void WithoutAFightNothingIsWritten()
    {
        BattleLogManager.RecordAction(1, "甲开始行动");
        BattleLogManager.EndBattle(playerWin: true, isRunAway: false);

        Assert.Empty(BattleLogManager.RecentLogs);
    }
}
