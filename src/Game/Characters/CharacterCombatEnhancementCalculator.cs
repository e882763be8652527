/*
 * Adds the engraved and forged attributes of worn gear in two passes over the same list. AddHealth
 * takes only 血量, which goes to hpAddtional; Add sorts the others into the addtional block by their
 * Chinese names. Each pass skips the names it doesn't know, so both can walk through everything
 * that InForce yields.
 */
namespace Canglan.Game.Characters;

/// <summary>What the engraved and forged attributes of worn pieces give. Forged ones count up to the piece's level.</summary>
static class CharacterCombatEnhancementCalculator
{
    /// <summary>Comes before the stats are worked out, all the others after.</summary>
    public static void AddHealth(CharacterStatu statu, List<EquiomentData> worn, int moreForged)
    {
        foreach (var forged in InForce(worn, moreForged))
            if (forged.data == "血量") statu.hpAddtional += forged.amount;
    }

    public static void Add(CharacterStatu statu, List<EquiomentData> worn, int moreForged)
    {
        foreach (var forged in InForce(worn, moreForged)) Add(ref statu.addtional, forged);
    }

    /// <summary>
    /// Engraved attributes all count, forged ones only from the front of their list. At level 3
    /// with 1 extra, the first 4 of 6 are in force; a sum beyond the list's length simply takes
    /// them all. The order of intensifyAtts therefore matters.
    /// </summary>
    static IEnumerable<IntensifyData> InForce(List<EquiomentData> worn, int moreForged) => worn.SelectMany(piece =>
        piece.secoundAtt.Concat(piece.intensifyAtts.Take(piece.qiangHuaLevel + moreForged)));

    /// <summary>
    /// The block is a struct, so without ref the amounts would land in a copy and be lost.
    /// </summary>
    static void Add(ref AttInfos to, IntensifyData forged)
    {
        // 内攻 and 外攻 have no case here: AddWeapon reads them itself to raise a weapon's gain.
        switch (forged.data)
        {
            case "外伤": to.waiAtt += forged.amount; break;
            case "内伤": to.neiAtt += forged.amount; break;
            case "外防": to.waiDef += forged.amount; break;
            case "内防": to.neiDef += forged.amount; break;
            case "会心": to.huixin += forged.amount; break;
            case "拆招": to.chaizhao += forged.amount; break;
            case "闪避": to.shanbi += forged.amount; break;
            case "命中": to.mingzhong += forged.amount; break;
            case "穿甲": to.chuanjia += forged.amount; break;
            case "化解": to.huajie += forged.amount; break;
            case "炎阳强化": to.ranshao += forged.amount; break;
            case "阴寒强化": to.hanbing += forged.amount; break;
            case "筋韧强化": to.leidian += forged.amount; break;
            case "击骨强化": to.dadi += forged.amount; break;
            case "脉络强化": to.kongqi += forged.amount; break;
            case "炎阳抵抗": to.ranshaoDef += forged.amount; break;
            case "阴寒抵抗": to.hanbingDef += forged.amount; break;
            case "筋韧抵抗": to.leidianDef += forged.amount; break;
            case "击骨抵抗": to.dadiDef += forged.amount; break;
            case "脉络抵抗": to.kongqiDef += forged.amount; break;
        }
    }
}
