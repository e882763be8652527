namespace Canglan.Game.Items;

/// <summary>
/// Making equipment from one material: its grade becomes the grade of the piece, the smith's skill its quality. Better materials
/// want a catalyst, and every fire leaves some.
/// </summary>
public static class Forging
{
    public const int Needed = 25;

    const int FewestLeft = 1, MostLeft = 2;

    /// <summary>The finer kinds of material that a kind of piece can be made of.</summary>
    public static IReadOnlyList<string> Materials(string subType) => EquipmentFactory.GetType(subType) switch
    {
        EquipmentFactory.Weapon => ["木材", "金属"],
        EquipmentFactory.Armor => ["皮质", "金属"],
        _ => ["宝石"],
    };

    public static EquipmentMaterial Hardness(ItemJsonData material) =>
        material.subType is "木材" or "皮质" ? EquipmentMaterial.Ruan : EquipmentMaterial.Ying;

    /// <summary>What a material of that grade needs besides; nothing for the two lowest.</summary>
    public static ItemByAmount? Catalyst(Rarity grade) =>
        grade < Rarity.WuPin ? null : new() { id = CatalystId((int)grade - 1), amount = (int)grade - 1 };

    /// <summary>What the smith may expect, in percent. It always becomes the best.</summary>
    public static (int Worst, int Best) Quality(int level) =>
        ((int)MathF.Round(MathF.Pow(level, 0.93f) + 15) - 10, (int)MathF.Pow(level, 1.05f) + 30);

    /// <summary>Why it can't be made; empty when it can.</summary>
    public static string Refusal(ItemJsonData? material)
    {
        var player = GameData.Player;
        if (material == null) return "尚未选择材料";
        if (player.GetItemCount(material.itemID) < Needed) return "材料数量不足";
        return Catalyst(material.GetRarity()) is { } need && player.GetItemCount(need.id) < need.amount ? "引子数量不足" : "";
    }

    /// <summary>Uses everything up and gives the player the piece, and what is left of the catalyst.</summary>
    public static Forged Forge(string subType, ItemJsonData material)
    {
        var (player, grade) = (GameData.Player, material.GetRarity());
        var quality = Quality(player.GetJiYiLevel(JiYiData.ZHIZUO)).Best;
        player.MinusItem(material.itemID, Needed);
        if (Catalyst(grade) is { } catalyst) player.MinusItem(catalyst.id, catalyst.amount);
        player.OnGianJiYiExp(JiYiData.ZHIZUO, MathF.Pow((int)grade + 1, 1.7f) * 2.5f);
        var piece = Make(subType, Hardness(material), (int)grade, quality);

        var step = Math.Clamp((int)grade, 1, 5);
        var left = new ItemByAmount { id = CatalystId(step), amount = grade == Rarity.Qipin ? FewestLeft : MostLeft };
        player.OnGianJiYiExp(JiYiData.ZHIZUO, step);
        player.AddItem(left.id, left.amount);

        Engrave(piece, player);
        player.AddItem(piece);
        AchivementData.I.craftCount++;
        return new(piece, left);
    }

    static string CatalystId(int step) => $"引子_{step}";

    static EquiomentData Make(string subType, EquipmentMaterial hardness, int grade, int quality) =>
        EquipmentFactory.GetType(subType) switch
        {
            EquipmentFactory.Weapon => EquipmentFactory.GenerateWeapon(subType, hardness, grade, quality),
            EquipmentFactory.Armor => EquipmentFactory.GenerateArmor(subType, hardness, grade, quality),
            _ => EquipmentFactory.GenerateJewelry(subType, hardness, grade, quality),
        };

    static void Engrave(EquiomentData piece, PlayerCharacter smith)
    {
        var skill = (int)(1.5f * MathF.Pow(smith.GetJiYiLevel(JiYiData.ZHIZUO), 0.45f));
        piece.createrName = smith.cNamhe;
        piece.attAmount = AttAmount.Random(Math.Max(1, skill * (piece.rarity + 1)));
    }
}

/// <summary>A finished piece, and what is left of the catalyst.</summary>
public sealed record Forged(EquiomentData Piece, ItemByAmount Left);
