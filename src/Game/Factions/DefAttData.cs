/*
 * Adds its four fields to the matching running totals of a character's stats, so negative values
 * lower them and each further call adds again.
 */
namespace Canglan.Game.Factions;

/// <summary>Members hit and withstand better, or worse.</summary>
public sealed class DefAttData : SectCellData
{
    public float neiAtt, waiAtt, neiDef, waiDef;

    public override void EffectFix(CharacterStatu statu)
    {
        statu.addtional.neiFinalAttFix += neiAtt;
        statu.addtional.waiFinalAttFix += waiAtt;
        statu.addtional.neiDamageDefFix += neiDef;
        statu.addtional.waiDamageDefFix += waiDef;
    }
}
