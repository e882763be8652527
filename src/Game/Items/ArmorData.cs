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

    public override string GetDes() => throw new NotImplementedException();
}
