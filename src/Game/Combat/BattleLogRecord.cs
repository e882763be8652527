/*
 * Holds the lines, sums and mean chances of one fight as plain data, which BattleLogManager fills
 * while the fight runs and BattleLogText reads. The three Average fields share one rule for
 * leaving out chances that don't apply.
 */
namespace Canglan.Game.Combat;

/// <summary>The log of one fight, with its sums.</summary>
public sealed class BattleLogRecord(CombatType combatType)
{
    public string battleId = Guid.NewGuid().ToString("N");
    public CombatType combatType = combatType;
    /// <summary>
    /// endTime keeps its default value until BattleLogManager.EndBattle sets it.
    /// </summary>
    public DateTime startTime = DateTime.Now, endTime;
    public bool playerWin, isRunAway;
    public int totalRounds, totalDamage, playerDamage, enemyDamage, totalHits, totalCriticals, totalEvades;
    public readonly List<BattleLogEvent> events = [];
    /// <summary>
    /// Keyed by art alone, so an art that both sides use has a single entry with the damage of
    /// both.
    /// </summary>
    public readonly OrderedDictionary<string, int> damageBySkill = [];

    /// By art, in percent.
    public readonly Average skillTriggerChance = new(), skillHitChance = new(), skillEffectChance = new();

    public bool TryGetSkillTriggerChance(string skillName, out float chance) => skillTriggerChance.TryGet(skillName, out chance);
    public bool TryGetSkillHitChance(string skillName, out float chance) => skillHitChance.TryGet(skillName, out chance);
    public bool TryGetSkillEffectChance(string skillName, out float chance) => skillEffectChance.TryGet(skillName, out chance);

    /// <summary>The mean of all chances that were told of an art.</summary>
    public sealed class Average
    {
        readonly Dictionary<string, (int Sum, int Count)> chances = [];

        /// <summary>A negative chance is none.</summary>
        public void Add(string skillName, int chance)
        {
            if (chance < 0) return;
            // An art not met before starts from (0, 0). Adding 40 and then 60 stores (100, 2),
            // which TryGet returns as 50.
            var (sum, count) = chances.GetValueOrDefault(skillName);
            chances[skillName] = (sum + chance, count + 1);
        }

        public bool TryGet(string skillName, out float chance)
        {
            // An entry exists only after a chance was added, so Count is at least 1 and the
            // division is never by zero.
            var known = chances.TryGetValue(skillName, out var all);
            chance = known ? (float)all.Sum / all.Count : 0;
            return known;
        }
    }
}
