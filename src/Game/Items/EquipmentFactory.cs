namespace Canglan.Game.Items;

/// <summary>Makes every piece of equipment that nobody made by hand.</summary>
public sealed class EquipmentFactory : MonoSingleton<EquipmentFactory>
{
    public const string Weapon = "武器", Armor = "护甲", Jewelry = "器物", Mount = "坐骑";

    public static readonly IReadOnlyList<string> allMainType = [Weapon, Armor, Jewelry];
    public static readonly IReadOnlyList<string> weaponType = ["剑", "刀", "拳套", "飞镖", "扇", "鞭"];
    public static readonly IReadOnlyList<string> armorType = ["胸甲", "帽", "鞋"];
    public static readonly IReadOnlyList<string> jeType = ["手镯", "玉佩", "物件"];
    public static readonly IReadOnlyList<string> allType = [.. weaponType, "帽", "胸甲", "鞋", .. jeType];

    /// <summary>The main type of a piece; empty for anything that isn't made here.</summary>
    public static string GetType(string subType) =>
        weaponType.Contains(subType) ? Weapon : armorType.Contains(subType) ? Armor : jeType.Contains(subType) ? Jewelry : "";

    public static string GetSubTypeByType(string mainType) => throw new NotImplementedException();

    public static string GetItemUnit(string subType) => throw new NotImplementedException();

    /// <summary>The share of a weapon's attack that counts for a blow within or without.</summary>
    public static float GetDamageRate(string subType, EquipmentMaterial material, DamageMode mode) =>
        throw new NotImplementedException();

    /// <summary>A piece for a shop; the higher the difficulty, the rarer a good one.</summary>
    public static EquiomentData GenerateEquipment(int difficulty) => throw new NotImplementedException();

    /// <summary>A piece of that grade; a quality below 1 is rolled.</summary>
    public static EquiomentData GenerateEquipment(int rarity, int quality) => throw new NotImplementedException();

    public static EquiomentData GenerateByType(string mainType, int rarity) => throw new NotImplementedException();

    /// <summary>What isn't fixed is rolled: an empty kind, the material None, the grade -1, a quality below 1.</summary>
    public static WeaponData GenerateWeapon(string subType, EquipmentMaterial material, int rarity, int quality) =>
        throw new NotImplementedException();

    public static ArmorData GenerateArmor(string subType, EquipmentMaterial material, int rarity, int quality) =>
        throw new NotImplementedException();

    public static JewelryData GenerateJewelry(string subType, EquipmentMaterial material, int rarity, int quality) =>
        throw new NotImplementedException();

    /// <summary>Gives a piece its forged attributes, unless it has some.</summary>
    public static void CalculateIntensiftAtt(EquiomentData piece) => throw new NotImplementedException();

    public static List<IntensifyData> GetScondAttributes(int amount, int rarity) => throw new NotImplementedException();

    public static int GetQiangHuaAmount(string attribute, int rarity) => throw new NotImplementedException();
}
