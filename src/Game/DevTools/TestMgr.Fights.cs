/*
 * Test buttons that write recorded fights to the log, either all of them in brief or the latest
 * with its events. Both use PrintFight for the result and the damage by skill, and Chances adds
 * the probabilities that are known to skills and events alike. The records are only read.
 */
using System.ComponentModel;

namespace Canglan.Game.DevTools;

/// What the latest fights were like.
partial class TestMgr
{
    [AdmBtn("最近战斗概要"), Category("战报")]
    public void PrintBattleLogSummary()
    {
        var fights = BattleLogManager.RecentLogs;
        if (fights.Count == 0)
        {
            Warn("暂无战斗日志记录。");
            return;
        }
        Info($"最近战斗日志数量={fights.Count}（最多保留10条）");
        // Fights are numbered from 1, in the order of the list.
        foreach (var (i, fight) in fights.Index()) PrintFight(fight, i + 1, topCount: 10);
    }

    [AdmBtn("最近一战详情")]
    public void PrintLatestBattleLogDetail()
    {
        // The first record is taken as the latest, so RecentLogs must keep the newest in front.
        if (BattleLogManager.RecentLogs.FirstOrDefault() is not { } fight)
        {
            Warn("暂无战斗日志记录。");
            return;
        }
        PrintFight(fight, 1, topCount: 15);
        if (fight.events.Count == 0) Warn("最新战斗日志没有事件记录。");
        foreach (var e in fight.events)
            Tell($"[战斗日志][第{e.roundIndex}回合][{e.eventType}] {e.content}"
                + Chances(Percent(e.triggerChance), Percent(e.hitChance), Percent(e.effectChance)));

        // A negative chance means that there is none to show, and null makes Chances leave it out.
        // 0 is a real chance and appears as 0%.
        static float? Percent(int chance) => chance < 0 ? null : chance;
    }

    static void PrintFight(BattleLogRecord record, int index, int topCount)
    {
        // Flight is asked first, so such a fight is called neither won nor lost, whatever
        // playerWin says.
        var result = record.isRunAway ? "逃跑/投降" : record.playerWin ? "胜利" : "失败";
        Tell($"[战斗日志#{index}] 类型={record.combatType} 结果={result} 回合={record.totalRounds} "
            + $"总伤害={record.totalDamage} 玩家伤害={record.playerDamage} 敌方伤害={record.enemyDamage} "
            + $"暴击={record.totalCriticals} 闪避={record.totalEvades}");
        if (record.damageBySkill.Count == 0) Info("功法伤害统计为空。");
        // Sorted before the cut, so the skills that did the most damage remain. 50 of 200 gives
        // 25.00%, and a total of 0 is divided as 1.
        foreach (var (skill, damage) in record.damageBySkill.OrderByDescending(art => art.Value).Take(topCount))
            Tell($"[功法占比] {skill} 伤害={damage} 占比={(float)damage / Math.Max(1, record.totalDamage) * 100:0.00}%" + Chances(
                record.TryGetSkillTriggerChance(skill, out var trigger) ? trigger : null,
                record.TryGetSkillHitChance(skill, out var hit) ? hit : null,
                record.TryGetSkillEffectChance(skill, out var effect) ? effect : null));
    }

    /// <summary>Those that are known.</summary>
    static string Chances(float? trigger, float? hit, float? effect)
    {
        (string Name, float? Percent)[] all = [("触发", trigger), ("命中", hit), ("效果", effect)];
        // A trigger of 30, no hit and an effect of 12.5 give 触发30% 效果12.5%.
        var known = string.Join(' ', all.Where(one => one.Percent != null).Select(one => $"{one.Name}{one.Percent:0.#}%"));
        // The space in front belongs to the result, so callers append it directly and nothing
        // trails when no chance is known.
        return known == "" ? "" : $" 概率[{known}]";
    }
}
