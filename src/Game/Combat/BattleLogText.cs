/*
 * Turns a BattleLogRecord into painted text for reading, without changing the record. Overview
 * gives the sums, Shares ranks the player's arts by damage, and Boxes walks the events in order
 * and groups them by actor, folding a run of ordinary blows into one line. Sides are told apart by
 * comparing names with playerName, so a fighter of the same name is treated as the player.
 * Colouring goes through Paint, except for the outcome of a stance, which has colours of its own.
 */
using System.Text.RegularExpressions;

namespace Canglan.Game.Combat;

/// <summary>Lines of one actor, which belong together. What the fight itself does has none.</summary>
public sealed record BattleLogBox(string Actor, bool IsPlayers, List<string> Lines);

/// <summary>The log of a fight as it is read, with colours for the player, everybody else, and their arts.</summary>
public sealed class BattleLogText(BattleLogRecord record, string playerName)
{
    const string NormalAttackName = BattleLogManager.NormalAttackName;

    static readonly Rarity playerGrade = Rarity.LiuPin, enemyGrade = Rarity.ErPin, skillGrade = Rarity.SiPin;

    public IEnumerable<string> Overview()
    {
        var type = record.combatType switch
        {
            CombatType.Adventure => "遭遇战", CombatType.Character => "对决", CombatType.QieCuo => "切磋", _ => "未知",
        };
        var result = record.isRunAway ? "逃跑/投降" : record.playerWin ? "胜利" : "失败";
        yield return $"类型={type} 结果={Paint(result, record.playerWin ? playerGrade : enemyGrade)} 回合={record.totalRounds}";
        yield return $"总伤害={record.totalDamage} 玩家伤害={record.playerDamage} 敌方伤害={record.enemyDamage}";
        yield return $"暴击={record.totalCriticals} 闪避={record.totalEvades}";
    }

    /// <summary>What each of the player's arts did, and its share: the ordinary attack first, then the strongest.</summary>
    public List<(string Line, float Share)> Shares()
    {
        var damages = record.events
            .Where(happened => happened.eventType == BattleLogEventType.Damage && IsPlayer(happened.sourceName))
            .GroupBy(ArtOf)
            .Select(art => (Name: art.Key, Damage: art.Sum(happened => happened.amount))).ToArray();
        // At least 1, so that the shares below can't be divided by zero.
        var total = Math.Max(1, damages.Sum(art => art.Damage));
        // True sorts above false when descending, which brings 普攻 to the front whatever its
        // damage. With 普攻 30, A 50 and B 20 the order is 普攻 0.3, A 0.5, B 0.2.
        return [.. damages
            .OrderByDescending(art => art.Name == NormalAttackName)
            .ThenByDescending(art => art.Damage).ThenBy(art => art.Name, StringComparer.Ordinal)
            .Select(art => (Name: art.Name, art.Damage, Share: (float)art.Damage / total))
            .Select(art => ($"{Paint(art.Name, skillGrade)} 伤害={art.Damage} 占比={art.Share * 100:0.00}%", art.Share))];
    }

    /// <summary>All that happened. The blows of one attack stand in one line.</summary>
    public List<BattleLogBox> Boxes()
    {
        var boxes = new List<BattleLogBox>();
        var events = record.events.Where(happened => happened.eventType != BattleLogEventType.System).ToArray();
        // The header has no step because the body moves i on by as many events as it has used.
        for (var i = 0; i < events.Length;)
        {
            var first = events[i];
            // Empty unless the first event is itself an ordinary blow. Three such blows in a row
            // by one source in one round become one line and move i on by 3; an evade between them
            // ends the run.
            var blows = events.Skip(i).TakeWhile(next => IsBlow(next) && IsSameAttack(first, next)).ToArray();
            var actor = !first.sourceName.IsEmpty() ? first.sourceName : first.targetName;
            // Only the last box is compared, so the order of the fight is kept: A, B, A gives
            // three boxes. Events with neither source nor target, such as the start of a round,
            // fall under the empty actor.
            if (boxes.Count == 0 || boxes[^1].Actor != actor)
                boxes.Add(new(actor, first.sourceName.IsEmpty() || IsPlayer(first.sourceName), []));
            boxes[^1].Lines.Add(blows.Length > 0 ? Describe(blows) : Describe(first));
            i += Math.Max(1, blows.Length);
        }
        return boxes;
    }

    static bool IsBlow(BattleLogEvent happened) =>
        happened.eventType == BattleLogEventType.Damage && ArtOf(happened) == NormalAttackName;

    static string ArtOf(BattleLogEvent happened) => happened.skillName.IsEmpty() ? NormalAttackName : happened.skillName;

    /// <summary>
    /// Targets are not compared, so blows of one round against several opponents share a line,
    /// which names only the attacker.
    /// </summary>
    static bool IsSameAttack(BattleLogEvent a, BattleLogEvent b) =>
        (a.roundIndex, a.sourceName) == (b.roundIndex, b.sourceName);

    string Describe(BattleLogEvent[] blows) =>
        $"[第{blows[0].roundIndex}回合][伤害] {Actor(blows[0].sourceName)}普攻 {string.Join(' ', blows.Select(Blow))}";

    static string Blow(BattleLogEvent blow) =>
        $"{(blow.attackMove.IsEmpty() ? NormalAttackName : blow.attackMove)}伤害{blow.amount}{(blow.isCritical ? "（暴击）" : "")}";

    string Describe(BattleLogEvent happened)
    {
        var type = happened.eventType switch
        {
            BattleLogEventType.RoundStart => "回合开始",
            BattleLogEventType.RoundEnd => "回合结束",
            BattleLogEventType.Action => "行动",
            BattleLogEventType.Skill => "技能",
            BattleLogEventType.QingGong => "轻功架势",
            BattleLogEventType.Damage => "伤害",
            BattleLogEventType.Evade => "闪避",
            _ => "结果",
        };
        return $"[第{happened.roundIndex}回合][{type}] {Content(happened)}{Chances(happened)}";
    }

    string Content(BattleLogEvent happened)
    {
        // Damage is written anew from the fields, so here the names can be painted directly
        // instead of being searched for in the content.
        if (happened.eventType == BattleLogEventType.Damage)
            return $"{Actor(happened.sourceName)}对{Actor(happened.targetName)}造成{happened.amount}点{happened.damageMode}伤害"
                + $"{(happened.isCritical ? "（暴击）" : "")}【{Paint(happened.skillName, skillGrade)}】";

        var painted = new Dictionary<string, string>();
        void Known(string word, string inColor)
        {
            // An empty word would become an empty alternative in the pattern and match at every
            // position. As TryAdd keeps the first entry, an art that shares its name with a
            // fighter keeps the colour of the art.
            if (word != "") painted.TryAdd(Markup.Plain(word), inColor);
        }
        Known(happened.skillName, Paint(happened.skillName, skillGrade));
        // The player's name is added even if they are neither source nor target, since the content
        // may still mention them.
        foreach (var name in new[] { happened.sourceName, happened.targetName, playerName }) Known(name, Actor(name));
        if (happened.eventType == BattleLogEventType.QingGong)
        {
            if (happened.isSuccess) Known("成功", ColorMgr.Package("成功", Palette.Malachite));
            else Known("失败", ColorMgr.Package("失败", Palette.Cinnabar));
        }
        if (painted.Count == 0) return happened.content;
        // A regex takes the first alternative that fits, so longer words must come first: with 张三
        // ahead of 张三丰, only part of the longer name would be painted. Escaping keeps signs in
        // names from acting as pattern syntax.
        var words = string.Join('|', painted.Keys.OrderByDescending(word => word.Length).Select(Regex.Escape));
        // One pass over the text replaces all words together, so colour markup that was just
        // inserted is not searched again. The content goes through Markup.Plain like the keys, so
        // that both are in the same form.
        return Regex.Replace(Markup.Plain(happened.content), words, word => painted[word.Value]);
    }

    static string Chances(BattleLogEvent happened)
    {
        if (happened.eventType == BattleLogEventType.QingGong) return $" 成功率{happened.triggerChance}%";
        (string Name, int Percent)[] chances =
            [("触发", happened.triggerChance), ("命中", happened.hitChance), ("效果", happened.effectChance)];
        // A chance of 0 is shown, while -1 means it doesn't apply. Trigger -1, hit 85 and effect
        // -1 give " 概率[命中85%]".
        var known = string.Join(' ', chances.Where(one => one.Percent >= 0).Select(one => $"{one.Name}{one.Percent}%"));
        return known == "" ? "" : $" 概率[{known}]";
    }

    bool IsPlayer(string name) => name != "" && name == playerName;

    string Actor(string name) => name == "" ? "" : Paint(name, IsPlayer(name) ? playerGrade : enemyGrade);

    static string Paint(string words, Rarity grade) => ColorMgr.Package(Markup.Plain(words), ColorMgr.GetRarityColor(grade));
}
