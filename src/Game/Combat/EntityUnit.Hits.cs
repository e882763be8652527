namespace Canglan.Game.Combat;

/// How a blow lands, and what healing gives back.
partial class EntityUnit
{
    /// <summary>What this fighter has seen through of each opponent, as a share of more damage.</summary>
    readonly Dictionary<EntityUnit, float> kanpo = [];

    /// <summary>Numbers of the attack that is going on. They are shown when its last move is made.</summary>
    readonly List<Damage> cacahDamageText = [];

    /// <summary>A whole blow: it can be evaded, and what is worn answers it.</summary>
    /// <param name="defenceEffect">How much of the defence counts.</param>
    /// <param name="useCacah">The number waits for the end of the attack.</param>
    public void OnHit(Damage damage, EntityUnit from, float defenceEffect, string weaponType, bool useCacah = false)
    {
        var force = (int)MathF.Round((1 + Fight.Fatigue) * damage.amount);
        if (from.kanpo.TryGetValue(this, out var bonus))
        {
            Tell(new MessageAdded($"由于被{from.Name}[识破] +{Percent(bonus)}%伤害"));
            force = (int)MathF.Round((1 + bonus) * force);
        }

        var (mine, theirs) = (current.Statu, from.current.Statu);
        var evade = (int)MathF.Round(100
            * AttributeHelper.CalculateEvade(mine.shanbi + combatAtt.shanbi, theirs.mingzhong + from.combatAtt.mingzhong));
        if (Helper.GetChance(evade))
        {
            Tell(new Evaded(this, from));
            BattleLogManager.RecordEvade(Fight.Round, $"{Name}闪避了{from.Name.TrimEnd('的')}的攻击", 100 - evade, Name, from.Name);
            return;
        }

        var pierced = AttributeHelper.CalculateAntiArmor(
            theirs.chuanjia + from.combatAtt.chuanjia, mine.huajie + combatAtt.huajie);
        ForEachEffect(effect => effect.CharacterHit(this, from));

        var more = damage.damageMode == DamageMode.Wai ? mine.waiDamageFinalFix : mine.neiDamageFinalFix;
        var taken = OnHitDamage(damage.damageMode, (int)MathF.Round(force * (1 + more)),
            Math.Min(defenceEffect, 1 - pierced), weaponType);
        BattleLogManager.RecordDamage(Fight.Round, from.Name, Name, "", taken, damage.damageMode, damage.critcal, from.tag, 100 - evade);
        if (taken <= 1) Tell(new Defended(this, from));
        else if (useCacah) cacahDamageText.Add(damage with { amount = taken });
        else Tell(new DamageShown(this, damage with { amount = taken }));
    }

    /// <summary>Damage that nobody can evade any more. Returns what it took.</summary>
    /// <param name="hurtsInjuries">An injured organ answers the hit.</param>
    public int OnHitDamage(DamageMode mode, int damage, float defenceEffect, string weaponType, bool hurtsInjuries = true)
    {
        const int SparedInAdventures = 45;

        damage = Math.Max(0, damage);
        var isOutside = mode == DamageMode.Wai;
        if (buffs.Exists(buff => buff.buffID == (isOutside ? BleedBuff.Id : PosionBuff.Id)))
        {
            var worse = (int)MathF.Round(damage * 1.25f) - damage;
            Tell(new Festered(this, mode, worse));
            CurrentHp -= worse;
        }

        var defence = Math.Max(0, (int)MathF.Round((isOutside ? waiDef : neiDef) * defenceEffect));
        var taken = damage == 0 ? 0 : (int)((float)damage / (damage + defence) * damage * 0.65f);
        taken -= (int)((isOutside ? finalWaiHurtFix : finalNeiHurtFix) * taken);
        if (Fight.combatType == CombatType.Adventure && current.IsPlayer) taken -= SparedInAdventures;
        taken = Math.Max(1, taken);

        Tell(new Struck(this, mode, weaponType));
        LowerRecoverLimit(taken);
        CurrentHp -= taken;
        CauculateShangBing(mode, (float)taken / hpLimit);
        if (hurtsInjuries) HurtByInjuries(ActionType.OnHit);
        if (!IsPlayerSide && taken > hpLimit * (isOutside ? 1 / 0.3f : 0.3f)) Fight.Earn("一招制敌");
        return taken;
    }

    /// <summary>Heals as far as the hits so far allow.</summary>
    public void HealHp(int amount) => HealHp(amount, current.IsPlayer ? maxRecoverHp : hpLimit);

    public void HealHp(int amount, int limit)
    {
        if (IsDead) return;
        CurrentHp = Math.Max(CurrentHp, Math.Min(CurrentHp + amount, limit));
        Tell(new Healed(this, amount));
    }

    void ShowCacah()
    {
        foreach (var damage in cacahDamageText) Tell(new DamageShown(this, damage));
        cacahDamageText.Clear();
    }

    void LowerRecoverLimit(int taken)
    {
        if (current.IsPlayer) maxRecoverHp = Math.Max(1, maxRecoverHp - Math.Max(1, (int)MathF.Round(taken * 0.25f)));
    }

    void ForEachEffect(Action<EquipEffect> act)
    {
        foreach (var name in allEquips.SelectMany(piece => piece.allEffect))
            if (EquipEffectMgr.Instance.GetEffect(name) is { } effect) act(effect);
    }

    static string Percent(float share) => $"{share * 100:0.0}";
}
