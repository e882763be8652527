namespace Canglan.Game.Items;

/// <summary>Knows the kinds of equipment, and makes every piece that nobody made by hand.</summary>
public sealed partial class EquipmentFactory : MonoSingleton<EquipmentFactory>
{
    public const string Weapon = "武器", Armor = "护甲", Jewelry = "器物", Mount = "坐骑";

    public static readonly IReadOnlyList<string> allMainType = [Weapon, Armor, Jewelry];
    public static readonly IReadOnlyList<string> weaponType = ["剑", "刀", "拳套", "飞镖", "扇", "鞭"];
    public static readonly IReadOnlyList<string> armorType = ["胸甲", "帽", "鞋"];
    public static readonly IReadOnlyList<string> jeType = ["手镯", "玉佩", "物件"];
    public static readonly IReadOnlyList<string> allType = [.. weaponType, "帽", "胸甲", "鞋", .. jeType];

    static readonly Dictionary<string, (float Wai, float Nei, float HardWai, float HardNei)> damageRates = new()
    {
        ["剑"] = (0.45f, 0.65f, 0.65f, 0.45f),
        ["刀"] = (0.8f, 0.25f, 1, 0),
        ["拳套"] = (0, 1, 0.3f, 0.75f),
        ["飞镖"] = (0.45f, 0.75f, 0.85f, 0.25f),
        ["扇"] = (0.3f, 0.85f, 0.85f, 0.3f),
        ["鞭"] = (0.3f, 0.8f, 0.8f, 0.3f),
    };

    /// <summary>The main type of a piece; empty for anything that isn't made here.</summary>
    public static string GetType(string subType) =>
        weaponType.Contains(subType) ? Weapon : armorType.Contains(subType) ? Armor : jeType.Contains(subType) ? Jewelry : "";

    public static string GetSubTypeByType(string mainType) => mainType switch
    {
        Weapon => weaponType.Random(),
        Armor => armorType.Random(),
        Jewelry => jeType.Random(),
        _ => "",
    };

    /// <summary>The one character that a piece's name can end in.</summary>
    public static string GetItemUnit(string subType) => subType switch
    {
        "剑" or "刀" or "扇" or "鞭" or "帽" or "鞋" => subType,
        "拳套" => "拳",
        "飞镖" => "镖",
        "胸甲" => "甲",
        "手镯" => "镯",
        "玉佩" => "佩",
        "物件" => (Helper.GetChance(35), Helper.GetChance(35)) switch
        {
            (true, true) => "珠",
            (true, false) => "石",
            (false, true) => "木",
            _ => "符",
        },
        _ => "",
    };

    /// <summary>The picture's name: only weapons and armour look different when they are hard.</summary>
    public static string PictureOf(string subType, EquipmentMaterial material) =>
        jeType.Contains(subType) ? subType : material + subType;

    /// <summary>The share of a weapon's attack that counts for a blow within or without.</summary>
    public static float GetDamageRate(string subType, EquipmentMaterial material, DamageMode mode)
    {
        var rates = damageRates.GetValueOrDefault(subType);
        return (material == EquipmentMaterial.Ruan, mode == DamageMode.Nei) switch
        {
            (true, true) => rates.Nei,
            (true, false) => rates.Wai,
            (false, true) => rates.HardNei,
            _ => rates.HardWai,
        };
    }
}
