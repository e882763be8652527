/*
 * Ailments of combat arts; DamageModleData draws them by number, 1 to 3.
 */
namespace Canglan.Game.Martial;

public enum BuffType
{
    None,
    Dizzy,
    Bleed,
    Posion,
}
