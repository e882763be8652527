/*
 * Holds the two defences and extra bonuses of a piece of armour, and derives its weight and window
 * text from its kind and material.
 */
namespace Canglan.Game.Items;

[MessagePackObject(true)]
public sealed class ArmorData : EquiomentData
{
    public int neiDef, waiDef;
    public List<AttAmount> attAmounts = [];

    public override float GetWeight()
    {
        var soft = subType switch { "帽" => 0.5f, "胸甲" => 1.5f, "鞋" => 0.75f, _ => 0 };
        return caizhi == EquipmentMaterial.Ruan ? soft : soft * 2;
    }

    public override string GetDes()
    {
        // Must agree with the split that SetDefence uses for the same material.
        var (wai, nei) = caizhi == EquipmentMaterial.Ruan ? (30, 70) : (70, 30);
        return Heading("护甲防御") + NewLine
            + $"[外防加持]外防{wai}% {Value($"+{waiDef}")}{NewLine}"
            + $"[内防加持]内防{nei}% {Value($"+{neiDef}")}{NewLine}"
            + Heading("属性") + NewLine
            + Lines(attAmounts)
            + GearDes();
    }
}
