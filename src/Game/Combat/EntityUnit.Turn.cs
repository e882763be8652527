/*
 * Carries out one fighter's turn within a round. OnAction runs Act once, or twice with luck; Act
 * lets buffs pass and injuries hurt, attacks, and may then use an art. The enemies list is the
 * fight's own and OnDead shortens it during the turn, so life and the count are checked again
 * between steps. Fight renews CanActAgain when a round begins.
 */
namespace Canglan.Game.Combat;

/// What a fighter does when it is their turn.
partial class EntityUnit
{
    const string NoArts = "武神在世";
    const int AgainChance = 20;

    /// <summary>Who strikes fast enough may act twice, but only once a round.</summary>
    internal bool CanActAgain { get; set; }

    /// <summary>Buffs, old injuries, the attack, and with some luck an art. A fallen fighter's turn is over at once.</summary>
    public void OnAction(List<EntityUnit> enemies)
    {
        if (!Act(enemies, again: false) || enemies.Count == 0) return;
        if (!CanActAgain || !current.HasCircleAtt() || !Helper.GetChance(AgainChance)) return;
        CanActAgain = false;
        Act(enemies, again: true);
    }

    /// False if the fighter couldn't act, or hasn't survived it.
    bool Act(List<EntityUnit> enemies, bool again)
    {
        Tell(new TurnBegan(this, again));
        BattleLogManager.RecordAction(Fight.Round, $"{Name}开始行动", Name, "");
        if (PassBuffs() || IsDead) return false;

        BattleLogManager.SetSkillContext(BattleLogManager.NormalAttackName);
        HurtByInjuries(ActionType.RoundPass);
        // Picks the lowest life in points, not as a share of the limit; the first in line wins a
        // tie.
        if (!IsDead) Attack(enemies.MinBy(enemy => enemy.CurrentHp)!);
        if (!IsDead && RollForSkill() && enemies.Count > 0) UseSkill(enemies);
        BattleLogManager.ClearSkillContext();
        return !IsDead;
    }

    /// Whether one of them takes the turn away.
    bool PassBuffs()
    {
        var isDizzy = false;
        // Goes through a copy, from the last buff to the first, because RemoveBuff changes the
        // list during the loop.
        foreach (var buff in buffs.AsEnumerable().Reverse().ToArray())
        {
            buff.OnBuff(this);
            // Dizziness that runs out right now still costs this turn.
            isDizzy |= buff is DizzyBuff;
            if (buff.roundCount < 1) RemoveBuff(buff);
        }
        return isDizzy;
    }

    void Attack(EntityUnit target)
    {
        Tell(new AttackBegan(this, target));
        BattleLogManager.RecordAction(Fight.Round, $"{Name}攻击{target.Name}", Name, target.Name);
        TrySeeThrough(target);
        foreach (var move in attackSquence.squences) Strike(target, move);
        target.ShowCacah();
        ForEachEffect(effect => effect.CharacterAttackDone(this, target, attackSquence.id));
    }

    void TrySeeThrough(EntityUnit target)
    {
        const float Bonus = 0.05f;

        // Equal wuxing gives 30%, twice the target's about 38%. The divisor is at least 1, so a
        // target with 0 causes no division by zero.
        var insight = Math.Max(0f, current.Statu.wuxing) / Math.Max(1, target.current.Statu.wuxing);
        if (!Helper.GetChance((int)Math.Min(100, MathF.Pow(insight, 0.35f) * 30))) return;
        Tell(new MessageAdded($"[识破] {Name}对{target.Name}伤害+5%"));
        // Adds up for the rest of the fight: three successes against the same target make 15%.
        // OnHit reads it, so it already counts for the blows of this attack.
        kanpo[target] = kanpo.GetValueOrDefault(target) + Bonus;
        Tell(new SawThrough(this, target, kanpo[target]));
    }

    void Strike(EntityUnit target, ZhaoShiAmount move)
    {
        var (statu, isOutside) = (current.Statu, move.damageMode == DamageMode.Wai);
        Tell(new MoveMade(this, target, move.zhaoshi, move.damageMode));
        Fight.Earn(isOutside ? "益于外功" : "益于内功");

        // The final fix multiplies only the base attack. A move of 1.2 with attack 100, base 80
        // and a fix of 0.1 makes 120 + 9.6, rounded to 130; a critical blow doubles that to 260.
        var force = isOutside
            ? MathF.Round(move.amount * waiDamage) + move.amount * (statu.waiAttFinalFix * basewaiDamage)
            : MathF.Round(move.amount * neiDamage) + move.amount * (statu.neiAttFinalFix * baseneiDamage);
        var damage = new Damage(move.damageMode, Math.Max(1, (int)MathF.Round(force)));

        BattleLogManager.SetNormalAttackMove(move.zhaoshi);
        var critical = AttributeHelper.CalculateCritical(statu.huixin + combatAtt.huixin, statu.chaizhao + combatAtt.chaizhao);
        if (Helper.GetChance((int)(critical * 100)))
        {
            current.OnGianJiYiExp(JiYiData.JINGMIAO, 0.5f);
            damage = new(damage.damageMode, damage.amount * 2, critcal: true);
        }
        // A move meets only its part of the defence: with four moves, a quarter. Its number waits
        // until Attack calls ShowCacah.
        target.OnHit(damage, this, 1f / attackSquence.squences.Count, attackSquence.id, useCacah: true);
        BattleLogManager.ClearNormalAttackMove();
        ForEachEffect(effect => effect.CharacterAttack(this, target, move.damageMode, move.amount));
    }

    bool RollForSkill()
    {
        var roll = Host.Current.Random.Next(100);
        var succeeds = roll <= SkillChance;
        // Told before the other conditions are checked, so a good roll can be shown though no art
        // follows. Low rolls are the good ones, hence the turned number: 12 is told as 88.
        Tell(new StanceRolled(this, succeeds, 100 - roll));
        return succeeds && skillses.Count > 0 && !current.Relation.HasMasterPerk(NoArts);
    }

    /// Bandits aren't as practised as people.
    int SkillChance => !current.IsPlayer && Fight.combatType == CombatType.Adventure ? 25 : 30;

    void UseSkill(List<EntityUnit> enemies)
    {
        var skill = skillses[Host.Current.Random.Next(skillses.Count)];
        Fight.Earn("学以致用");
        current.OnGianJiYiExp(JiYiData.NEIXIU, 0.01f);
        Tell(new SkillUsed(this, skill));
        // Takes over from the context of the ordinary attack; Act clears it after the art.
        BattleLogManager.SetSkillContext(skill.skillName);
        BattleLogManager.RecordSkill(Fight.Round, skill.skillName, $"{Name}施展：{skill.skillName}", SkillChance, Name);
        skill.OnAction(this, enemies);
        HurtByInjuries(ActionType.BeforeSkill);
    }
}
