/*
 * Each attack heals the attacker by a share of their own attack value; neither the target nor
 * damageRate plays a part.
 */
namespace Canglan.Game.Items;

public sealed class HealEffect : EquipEffect
{
    const float Share = 0.05f;

    public override void CharacterAttack(EntityUnit self, EntityUnit target, DamageMode damageMode, float damageRate)
    {
        var attack = damageMode switch { DamageMode.Wai => self.waiDamage, DamageMode.Nei => self.neiDamage, _ => 0 };
        // The floor of 1 comes before the camp rate, so a rate of 0.4 can still round to 0.
        var healed = (int)MathF.Round(Math.Max(1, Share * attack) * CampDiscoverState.GetCombatHealRate());
        if (healed > 0) self.HealHp(healed);
    }

    protected override string Describe(EquiomentData piece) => "攻击时,根据造成伤害,恢复使用者的" + Value("气血");
}
