/*
 * Further effects of combat arts; DamageModleData draws 1 or 2 by number.
 */
namespace Canglan.Game.Martial;

public enum EffectType
{
    None,
    AddtionalDamage,
    Heal,
}
