/*
 * Rolls complete pieces of equipment, all through Make, which the public generators call with
 * whatever they leave open. Make fixes kind, grade, material and quality first, since the numbers,
 * name and effects are worked out from them. Then it sets the main numbers by class, adds forged
 * attributes, second attributes and effects, and gives the identity last. Amounts grow by grade in
 * AtGrade, and the main ones are then scaled by quality in WithQuality.
 */
namespace Canglan.Game.Items;

partial class EquipmentFactory
{
    /// <summary>A piece for a shop; the higher the difficulty, the rarer a good one.</summary>
    public static EquiomentData GenerateEquipment(int difficulty) =>
        Make(allType.Random(), EquipmentMaterial.None, RarityHelper.Roll(difficulty, [15, 100, 200, 310, 430, 560]), quality: 0);

    /// <summary>A piece of that grade; a quality below 1 is rolled.</summary>
    public static EquiomentData GenerateEquipment(int rarity, int quality) =>
        Make(allType.Random(), EquipmentMaterial.None, rarity, quality);

    /// <summary>
    /// The clamp turns -1 into 0, so the grade isn't rolled here as Make would do.
    /// </summary>
    public static EquiomentData GenerateByType(string mainType, int rarity) =>
        Make(GetSubTypeByType(mainType), EquipmentMaterial.None, Math.Clamp(rarity, 0, 6), quality: 0);

    /// <summary>What isn't fixed is rolled: an empty kind, the material None, the grade -1, a quality below 1.</summary>
    public static WeaponData GenerateWeapon(string subType, EquipmentMaterial material, int rarity, int quality) =>
        (WeaponData)Make(subType.IsEmpty() ? weaponType.Random() : subType, material, rarity, quality);

    /// <summary>
    /// A subType that isn't armour makes another class, and the cast throws.
    /// </summary>
    public static ArmorData GenerateArmor(string subType, EquipmentMaterial material, int rarity, int quality) =>
        (ArmorData)Make(subType.IsEmpty() ? armorType.Random() : subType, material, rarity, quality);

    public static JewelryData GenerateJewelry(string subType, EquipmentMaterial material, int rarity, int quality) =>
        (JewelryData)Make(subType.IsEmpty() ? jeType.Random() : subType, material, rarity, quality);

    /// <summary>Gives a piece its forged attributes, unless it has some.</summary>
    public static void CalculateIntensiftAtt(EquiomentData piece)
    {
        if (piece.intensifyAtts.Count > 0) return;
        var count = piece.rarity switch { 1 or 2 => 2, 3 or 4 => 3, 5 or 6 => 4, _ => 1 };
        // A while loop, because a useless name is thrown away and drawn again: a weapon gets no
        // defence, armour no attack. The same name can come twice.
        while (piece.intensifyAtts.Count < count)
        {
            var name = AttributeHelper.intensifyAtts.Random();
            var useless = piece.type switch
            {
                Weapon => AttributeHelper.defAtt.Contains(name),
                Armor => AttributeHelper.attAtt.Contains(name),
                _ => false,
            };
            if (!useless) piece.intensifyAtts.Add(Attribute(name, piece.rarity));
        }
    }

    public static List<IntensifyData> GetScondAttributes(int amount, int rarity) =>
        [.. Enumerable.Range(0, amount).Select(_ => Attribute(AttributeHelper.secondEquipAtts.Random(), rarity))];

    /// <summary>
    /// The first match counts, so a name in both lists takes the steeper growth of the second
    /// attributes. At grade 3 that is 5 * 4^1.5 = 40.
    /// </summary>
    public static int GetQiangHuaAmount(string attribute, int rarity) => attribute switch
    {
        "血量" => (int)AtGrade(85, rarity, 1.3f),
        _ when AttributeHelper.secondEquipAtts.Contains(attribute) => (int)AtGrade(5, rarity, 1.5f),
        _ when AttributeHelper.intensifyAtts.Contains(attribute) => (int)AtGrade(4, rarity, 1.2f),
        _ => 1,
    };

    public static string GetEffectWithType(string mainType) => EquipEffectMgr.Instance.GetRandomEffect(mainType);

    static EquiomentData Make(string subType, EquipmentMaterial material, int rarity, int quality)
    {
        EquiomentData piece = GetType(subType) switch
        {
            Weapon => new WeaponData(),
            Armor => new ArmorData(),
            _ => new JewelryData(),
        };
        piece.type = GetType(subType);
        piece.subType = subType;
        piece.rarity = rarity == -1 ? RarityHelper.Roll(10_000, [350, 1200, 2100, 3500, 5000, 6500]) : rarity;
        piece.caizhi = material != EquipmentMaterial.None ? material
            : Host.Current.Random.Next(2) == 0 ? EquipmentMaterial.Ruan : EquipmentMaterial.Ying;
        piece.quality = quality < 1 ? RollQuality() : quality;
        piece.nAme = EquipmentNameGenerator.BuildName(subType, piece.rarity);

        if (piece is WeaponData weapon) SetAttack(weapon);
        else if (piece is ArmorData armor) SetDefence(armor);
        else if (piece is JewelryData jewelry) SetElement(jewelry);
        CalculateIntensiftAtt(piece);
        piece.secoundAtt = GetScondAttributes(2, piece.rarity);
        // Grade 6 gets two effects, 4 and 5 one, lower grades none. Each is drawn on its own, so
        // both can be the same.
        for (var effects = piece.rarity switch { >= 6 => 2, >= 4 => 1, _ => 0 }; effects > 0; effects--)
            piece.allEffect.Add(GetEffectWithType(piece.type));

        // Without this code IsWorn takes the slot for empty.
        piece.sncCode = $"{piece.type}{piece.caizhi}{(Rarity)piece.rarity}{piece.quality}{Helper.GetSNCCode()}";
        return piece;
    }

    /// <summary>
    /// The upper bounds are excluded: 45 to 99 or 25 to 79.
    /// </summary>
    static int RollQuality() => Helper.GetChance(30) ? Host.Current.Random.Next(45, 100) : Host.Current.Random.Next(25, 80);

    static void SetAttack(WeaponData weapon)
    {
        // A soft 剑 of grade 0 and quality 50 has 27 here: 27 * 0.65 = 17.55 becomes 17 inner, 27 *
        // 0.45 = 12.15 becomes 12 outer. The two rates needn't add up to 1.
        var attack = WithQuality(AtGrade(27, weapon.rarity, 1.15f), weapon);
        weapon.neiAtt = (int)(attack * GetDamageRate(weapon.subType, weapon.caizhi, DamageMode.Nei));
        weapon.waiAtt = (int)(attack * GetDamageRate(weapon.subType, weapon.caizhi, DamageMode.Wai));
    }

    static void SetDefence(ArmorData armor)
    {
        var count = armor.rarity switch { <= 1 => 1, <= 4 => 2, _ => 3 };
        for (var i = 0; i < count; i++)
            armor.attAmounts.Add(AttAmount.Random(
                (int)MathF.Round(WithQuality(AtGrade(i == 0 ? 6 : 3, armor.rarity, 1.15f), armor))));

        var size = armor.subType switch { "帽" => 0.45f, "胸甲" => 1.45f, _ => 0.6f };
        var defence = WithQuality(AtGrade(11, armor.rarity, 1.1f), armor) * size;
        // Keep in step with the percentages that ArmorData.GetDes shows.
        var (nei, wai) = armor.caizhi == EquipmentMaterial.Ruan ? (0.7f, 0.3f) : (0.3f, 0.7f);
        armor.neiDef = (int)(defence * nei);
        armor.waiDef = (int)(defence * wai);
    }

    static void SetElement(JewelryData jewelry)
    {
        jewelry.wuxingType = (WuXingXiangXing)Host.Current.Random.Next(5);
        jewelry.count = Math.Max(1, (int)MathF.Round(WithQuality(AtGrade(3, jewelry.rarity, 1.35f), jewelry)));

        // Worked out once, so both bonuses are asked for with the same amount, while armour
        // favours its first.
        var amount = (int)WithQuality(AtGrade(3, jewelry.rarity, 1.15f), jewelry);
        for (var count = jewelry.rarity switch { <= 1 => 0, <= 4 => 1, _ => 2 }; count > 0; count--)
            jewelry.attAmounts.Add(AttAmount.Random(amount));
    }

    static IntensifyData Attribute(string name, int rarity) => new() { data = name, amount = GetQiangHuaAmount(name, rarity) };

    /// <summary>
    /// The + 1 keeps grade 0 at exactly the lowest amount; a bare 0 would make it nothing.
    /// </summary>
    static float AtGrade(float lowest, int rarity, float exponent) => lowest * MathF.Pow(rarity + 1, exponent);

    /// <summary>
    /// Quality 50 changes nothing, 100 adds half, and 1 takes nearly half away: 27 at quality 80
    /// becomes 27 + 27 * 0.3 = 35.1. Nothing caps a quality above 100.
    /// </summary>
    static float WithQuality(float amount, EquiomentData piece) => amount + amount * (piece.quality / 100f - 0.5f);
}
