/*
 * Collects what happens in a fight into one open BattleLogRecord, both as lines and as running
 * sums. StartBattle opens the record, the Record methods add to it, and EndBattle completes it and
 * moves it to the front of the recent ones. The art and the move in progress are kept as context
 * between calls, so callers set them before the blows they belong to and clear them afterwards.
 * Add drops a line silently when no record is open, which lets callers report without checking
 * first.
 */
namespace Canglan.Game.Combat;

/// <summary>Writes fights down and keeps the latest ten. Without an open record nothing is written.</summary>
public static class BattleLogManager
{
    public const string NormalAttackName = "普攻";
    const int MaxLogCount = 10;

    /// <summary>The finished ones, the newest first.</summary>
    public static IReadOnlyList<BattleLogRecord> RecentLogs => My.recentLogs;

    public static BattleLogRecord? CurrentLog => My.currentLog;

    /// <summary>
    /// The state hangs on the current Host instead of on static fields, so every member here works
    /// on the record of whichever host is current.
    /// </summary>
    static State My => Host.Current.The(() => new State());

    static string ResolveSkillName => My.currentSkillName.IsEmpty() ? NormalAttackName : My.currentSkillName;

    public static void StartBattle(CombatType combatType, string combatPlace)
    {
        // A record that is still open is replaced here and doesn't reach the recent ones. It has
        // to be set before Add, which would otherwise drop the opening line or put it into the old
        // record.
        My.currentLog = new(combatType);
        Add(new(1, BattleLogEventType.System, $"战斗开始（{combatType}，地点：{Or(combatPlace, "未知地点")}）"));
    }

    public static void StartRound(int roundIndex)
    {
        if (My.currentLog is not { } log) return;
        // The highest round seen is kept, so a lower index coming later can't reduce the total.
        log.totalRounds = Math.Max(log.totalRounds, roundIndex);
        Add(new(roundIndex, BattleLogEventType.RoundStart, $"第{roundIndex}回合开始"));
    }

    public static void EndRound(int roundIndex) => Add(new(roundIndex, BattleLogEventType.RoundEnd, $"第{roundIndex}回合结束"));

    /// <summary>Whatever is recorded from now on comes of this art.</summary>
    public static void SetSkillContext(string skillName) => My.currentSkillName = Or(skillName, NormalAttackName);
    public static void ClearSkillContext() => My.currentSkillName = "";
    public static void SetNormalAttackMove(string move) => My.currentNormalAttackMove = move;
    public static void ClearNormalAttackMove() => My.currentNormalAttackMove = "";

    public static void RecordAction(int roundIndex, string content, string sourceName = "", string targetName = "") =>
        Add(new(roundIndex, BattleLogEventType.Action, content) { sourceName = sourceName, targetName = targetName });

    public static void RecordSkill(int roundIndex, string skillName, string content, int triggerChance, string sourceName)
    {
        // A negative chance is left out of the mean, but the line is written all the same.
        My.currentLog?.skillTriggerChance.Add(skillName, triggerChance);
        Add(new(roundIndex, BattleLogEventType.Skill, content)
        {
            skillName = skillName, triggerChance = triggerChance, sourceName = sourceName,
        });
    }

    public static void RecordEvade(int roundIndex, string content, int hitChance, string sourceName, string targetName)
    {
        if (My.currentLog is not { } log) return;
        log.totalEvades++;
        // Misses go under the same kind of key as hits do in RecordDamage, so the mean hit chance
        // of an art covers both.
        log.skillHitChance.Add(ResolveSkillName, hitChance);
        Add(new(roundIndex, BattleLogEventType.Evade, content)
        {
            skillName = ResolveSkillName, hitChance = hitChance, sourceName = sourceName, targetName = targetName,
        });
    }

    public static void RecordDamage(int roundIndex, string sourceName, string targetName, string skillName, int amount,
        DamageMode damageMode, bool isCritical, string sourceTag, int hitChance)
    {
        // A blow that does less than 1 leaves no trace: no line, no hit counted, and no hit chance
        // in the mean.
        if (amount < 1 || My.currentLog is not { } log) return;
        log.totalDamage += amount;
        log.totalHits++;
        if (isCritical) log.totalCriticals++;
        // Any other tag raises only totalDamage, so the two sides need not add up to the total.
        if (sourceTag == "player") log.playerDamage += amount;
        if (sourceTag == "enemy") log.enemyDamage += amount;

        // A name given by the caller wins over the context, and the context over 普攻. With an empty
        // skillName and no context set, the blow is booked as 普攻 and also carries the current
        // move.
        var (skill, mode) = (Or(skillName, ResolveSkillName), damageMode == DamageMode.Nei ? "内伤" : "外伤");
        log.damageBySkill[skill] = log.damageBySkill.GetValueOrDefault(skill) + amount;
        log.skillHitChance.Add(skill, hitChance);
        Add(new(roundIndex, BattleLogEventType.Damage,
            $"{sourceName}对{targetName}造成{amount}点{mode}伤害{(isCritical ? "（暴击）" : "")}【{skill}】")
        {
            amount = amount, sourceName = sourceName, targetName = targetName, skillName = skill, damageMode = mode,
            isCritical = isCritical, hitChance = hitChance,
            attackMove = skill == NormalAttackName ? My.currentNormalAttackMove : "",
        });
    }

    public static void RecordSkillEffectChance(int roundIndex, string skillName, int effectChance, string note)
    {
        My.currentLog?.skillEffectChance.Add(skillName, effectChance);
        Add(new(roundIndex, BattleLogEventType.Skill, $"{skillName}效果判定：{note} 概率={effectChance}%")
        {
            skillName = skillName, effectChance = effectChance, chanceNote = note,
        });
    }

    public static void RecordQingGongStance(int roundIndex, string sourceName, string qingGongName, int stanceChance,
        bool isSuccess, string effectText, string note)
    {
        // The defaults are filled in before the line is built, so its text and its sourceName and
        // skillName fields agree.
        var (name, art) = (Or(sourceName, "未知角色"), Or(qingGongName, "未知轻功"));
        var remark = note.IsEmpty() ? "" : $"（{note}）";
        Add(new(roundIndex, BattleLogEventType.QingGong,
            $"{name}轻功架势：{art}{remark} {(isSuccess ? "成功" : "失败")} 效果={Or(effectText, "无")}")
        {
            sourceName = name, skillName = art, triggerChance = Math.Clamp(stanceChance, 0, 100), chanceNote = note,
            isSuccess = isSuccess,
        });
    }

    public static void EndBattle(bool playerWin, bool isRunAway)
    {
        // The record is taken away at the end of this method, so a second call for the same fight
        // does nothing.
        if (My.currentLog is not { } log) return;
        (log.playerWin, log.isRunAway, log.endTime) = (playerWin, isRunAway, DateTime.Now);
        var result = isRunAway ? "逃跑/投降" : playerWin ? "胜利" : "失败";
        // A fight that ends before any round has started is booked under round 1. The line must be
        // added while the record is still open.
        Add(new(Math.Max(1, log.totalRounds), BattleLogEventType.Result, $"战斗结束（{result}），总伤害：{log.totalDamage}"));

        My.recentLogs.Insert(0, log);
        // The list grows by one at a time, so dropping index 10, the oldest, is enough to hold it
        // at ten.
        if (My.recentLogs.Count > MaxLogCount) My.recentLogs.RemoveAt(MaxLogCount);
        My.currentLog = null;
        // An art or move left over here would be credited with the first blows of the next fight.
        My.currentSkillName = My.currentNormalAttackMove = "";
    }

    static void Add(BattleLogEvent line) => My.currentLog?.events.Add(line);

    static string Or(string text, string otherwise) => text.IsEmpty() ? otherwise : text;

    sealed class State
    {
        public readonly List<BattleLogRecord> recentLogs = [];
        public BattleLogRecord? currentLog;
        public string currentSkillName = "", currentNormalAttackMove = "";
    }
}
