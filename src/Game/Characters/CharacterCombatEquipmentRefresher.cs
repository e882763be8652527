/*
 * Adds what the pieces themselves are worth. AddAttributes runs before the base numbers are worked
 * out, the other three after, once addtional holds the forged amounts. AddWeapon and AddArmor then
 * replace those amounts in addtional by ones scaled with the quality of the piece, so running
 * either twice would scale and add again.
 */
namespace Canglan.Game.Characters;

/// <summary>What worn pieces give by themselves: attributes, attack, defence and elements.</summary>
static class CharacterCombatEquipmentRefresher
{
    /// A weapon or an armour of these values adds exactly itself; a better one also makes more of the forged attributes.
    const float PlainWeapon = 14, PlainArmor = 18;

    public static void AddAttributes(CharacterStatu statu, List<EquiomentData> worn)
    {
        foreach (var piece in worn)
        {
            Add(piece.attAmount);
            (piece switch { ArmorData armor => armor.attAmounts, JewelryData jewel => jewel.attAmounts, _ => null })?.ForEach(Add);
        }

        void Add(AttAmount bonus) => statu.addtional.Add(bonus.att, bonus.addAmount);
    }

    /// <summary>Without a weapon nobody gains from forged 内伤 and 外伤.</summary>
    public static void AddWeapon(CharacterStatu statu, List<EquiomentData> worn)
    {
        // Only the first weapon counts.
        if (worn.OfType<WeaponData>().FirstOrDefault() is not { } weapon) return;
        // A weapon of 28 with 20 forged and no 内攻 gains 2^0.2 - 1, about 0.149, of those 20: that
        // is 3, and 31 in all. 内攻 raises the gain but isn't added itself.
        var nei = weapon.neiAtt + Round(Gain(weapon.neiAtt + Sharpened("内攻")) * statu.addtional.neiAtt);
        var wai = weapon.waiAtt + Round(Gain(weapon.waiAtt + Sharpened("外攻")) * statu.addtional.waiAtt);

        (statu.addtional.neiAtt, statu.addtional.waiAtt) = (nei, wai);
        (statu.neiAtt, statu.neiAttBase) = (statu.neiAtt + nei, statu.neiAttBase + nei);
        (statu.waiAtt, statu.waiAttBase) = (statu.waiAtt + wai, statu.waiAttBase + wai);

        // Below 14 the factor is negative; the floor of 0 keeps a weak weapon from taking away
        // from its own attack.
        float Gain(int attack) => Math.Max(0, Factor(attack / PlainWeapon));
        int Sharpened(string name) =>
            worn.Sum(piece => piece.intensifyAtts.Sum(forged => forged.data == name ? forged.amount : 0));
    }

    public static void AddArmor(CharacterStatu statu, List<EquiomentData> worn)
    {
        List<ArmorData> armor = [.. worn.OfType<ArmorData>()];
        // Summed before the loop below, which overwrites the forged amounts in addtional.
        var nei = statu.addtional.neiDef + armor.Sum(piece => piece.neiDef);
        var wai = statu.addtional.waiDef + armor.Sum(piece => piece.waiDef);
        (statu.neiDef, statu.neiDefBase) = (statu.neiDef + nei, statu.neiDefBase + nei);
        (statu.waiDef, statu.waiDefBase) = (statu.waiDef + wai, statu.waiDefBase + wai);

        foreach (var piece in armor)
        {
            // Each piece works on the result of the one before. With 10 forged, a piece of 18
            // gives 0 + 18 = 18; a next one of 36 gives 2.7 + 36, rounded to 39.
            statu.addtional.neiDef = Round(Factor(piece.neiDef / PlainArmor) * statu.addtional.neiDef + piece.neiDef);
            statu.addtional.waiDef = Round(Factor(piece.waiDef / PlainArmor) * statu.addtional.waiDef + piece.waiDef);
        }
    }

    public static void AddElements(CharacterStatu statu, List<EquiomentData> worn)
    {
        foreach (var jewel in worn.OfType<JewelryData>()) statu.addtional.Add(jewel.wuxingType, jewel.count);
    }

    static float Factor(float quality) => MathF.Pow(quality, 0.2f) - 1;

    /// <summary>
    /// A half goes to the even neighbour: 2.5 becomes 2, and 3.5 becomes 4.
    /// </summary>
    static int Round(float value) => (int)MathF.Round(value);
}
