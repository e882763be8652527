/*
 * Adds rate to the final hurt fix of the one damage mode chosen, Nei or Wai; another mode changes
 * nothing.
 */
namespace Canglan.Game.Factions;

/// <summary>Members take less damage.</summary>
public sealed class AddDefData : SectCellData
{
    public float rate;
    public DamageMode damageMode;

    public override void EffectFix(CharacterStatu statu)
    {
        if (damageMode == DamageMode.Nei) statu.addtional.finalNeiHurtFix += rate;
        if (damageMode == DamageMode.Wai) statu.addtional.finalWaiHurtFix += rate;
    }
}
