namespace Canglan.Game.Combat;

/// <summary>Something that an art leaves on an opponent. It acts at the beginning of their turns. Everybody gets their own.</summary>
public abstract record Buff(string buffID)
{
    /// Turns left.
    public int roundCount;

    public virtual void OnBuff(EntityUnit self) => roundCount--;
}

/// <summary>The turn is lost.</summary>
public sealed record DizzyBuff() : Buff("眩晕")
{
    public override void OnBuff(EntityUnit self)
    {
        base.OnBuff(self);
        self.Fight.Tell(new BuffActed(self, buffID, DamageMode.None, 0));
    }
}

/// <summary>Hurts for three turns, and makes hits of the same kind worse meanwhile.</summary>
public abstract record HurtingBuff(string buffID, DamageMode mode, int damageAmount) : Buff(buffID)
{
    public override void OnBuff(EntityUnit self)
    {
        base.OnBuff(self);
        var statu = self.current.Statu;
        var more = mode == DamageMode.Wai ? statu.waiAttFinalFix : statu.neiAttFinalFix;
        var damage = (int)MathF.Round(more * damageAmount + damageAmount);
        self.Fight.Tell(new BuffActed(self, buffID, mode, damage));
        self.OnHitDamage(mode, damage, defenceEffect: 0, AttackSquenceMgr.Fists);
    }
}

public sealed record BleedBuff(int damageAmount) : HurtingBuff(Id, DamageMode.Wai, damageAmount)
{
    public const string Id = "流血";
}

public sealed record PosionBuff(int damageAmount) : HurtingBuff(Id, DamageMode.Nei, damageAmount)
{
    public const string Id = "中毒";
}
