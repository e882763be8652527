/*
 * Follows each finished attack of the wearer with two more hits, one from neiDamage and one from
 * waiDamage, each scaled to a fifth, passed with a defenceEffect of zero and reported to the
 * fight.
 */
namespace Canglan.Game.Items;

public sealed class AddtionDamageEffect : EquipEffect
{
    const float Share = 0.2f;

    public override void CharacterAttackDone(EntityUnit self, EntityUnit target, string weaponType)
    {
        Hurt(DamageMode.Nei, self.neiDamage);
        Hurt(DamageMode.Wai, self.waiDamage);
        Show(self);

        void Hurt(DamageMode mode, int attack)
        {
            var damage = new Damage(mode, attack) * Share;
            target.OnHitDamage(mode, damage.amount, defenceEffect: 0, weaponType);
            self.Fight.Tell(new DamageShown(target, damage));
        }
    }

    protected override string Describe(EquiomentData piece) => "完成攻击后再给对手造成" + Value("真实伤害");
}
