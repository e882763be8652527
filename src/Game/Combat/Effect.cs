namespace Canglan.Game.Combat;

/// <summary>What an art does to each target after its damage.</summary>
public abstract class Effect(string id)
{
    public string id { get; } = id;

    /// <param name="orginal">The damage of the art itself, before anybody defended.</param>
    public abstract void OnEffect(IReadOnlyList<Damage> orginal, EntityUnit self, EntityUnit target);
}

/// <summary>Strikes once more with a part of the force, and no defence helps.</summary>
public sealed class AddtionDamage() : Effect("追击")
{
    const float Share = 0.35f;

    public override void OnEffect(IReadOnlyList<Damage> orginal, EntityUnit self, EntityUnit target)
    {
        var statu = self.current.Statu;
        foreach (var damage in orginal.Select(damage => damage * Share))
        {
            var more = damage.damageMode == DamageMode.Wai ? statu.waiAttFinalFix : statu.neiAttFinalFix;
            target.OnHitDamage(damage.damageMode, (int)MathF.Round(more * damage.amount + damage.amount),
                defenceEffect: 0, AttackSquenceMgr.Fists);
        }
    }
}

/// <summary>Turns a part of the force into the fighter's own life, however hard he has been hit before.</summary>
public sealed class Leech() : Effect("回生")
{
    const float Share = 0.17f;

    public override void OnEffect(IReadOnlyList<Damage> orginal, EntityUnit self, EntityUnit target)
    {
        var amount = (int)MathF.Round(CampDiscoverState.GetCombatHealRate() * MathF.Round(Share * orginal.Sum(damage => damage.amount)));
        if (amount > 0) self.HealHp(amount, self.hpLimit);
    }
}
