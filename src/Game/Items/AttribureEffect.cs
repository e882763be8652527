/*
 * Turns a piece's grade into one share and applies it to a single attribute of the wearer. A
 * refresh puts the share into the bonuses, and the description shows it as a percentage, so both
 * follow Share.
 */
namespace Canglan.Game.Items;

public sealed class AttribureEffect : EquipEffect
{
    public AttType type;

    public enum AttType
    {
        None,
        WaiDef,
        NeiDef,
        WaiAtt,
        NeiAtt,
        QuanFa,
        DaoFa,
        JiuLiu,
        QiMen,
    }

    public override void OnCharacterRefresh(Character character, EquiomentData piece)
    {
        // By ref, so that the sums land in the character's own bonuses. They add up: a second call
        // without a reset counts the share twice.
        ref var bonus = ref character.Statu.addtional;
        var share = Share(piece);
        switch (type)
        {
            // These two raise the damage that is taken.
            case AttType.WaiDef: bonus.waiDamageDefFix -= share; break;
            case AttType.NeiDef: bonus.neiDamageDefFix -= share; break;
            case AttType.WaiAtt: bonus.waiFinalAttFix += share; break;
            case AttType.NeiAtt: bonus.neiFinalAttFix += share; break;
            case AttType.QuanFa: bonus.quanfa += share; break;
            case AttType.DaoFa: bonus.daofa += share; break;
            case AttType.JiuLiu: bonus.jiuliu += share; break;
            case AttType.QiMen: bonus.qimen += share; break;
        }
    }

    protected override string Describe(EquiomentData piece) =>
        "给予穿戴者" + Value($"{Share(piece).ToPercent()}%{Localization.GetStr($"{type}")}");

    /// <summary>
    /// Grade 0 gives 0.05, grade 6 about 0.05 * 3.9 = 0.195.
    /// </summary>
    static float Share(EquiomentData piece) => 0.05f * MathF.Pow(piece.rarity + 1, 0.7f);
}
