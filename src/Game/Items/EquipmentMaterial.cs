namespace Canglan.Game.Items;

/// <summary>What a piece is made of: nothing, soft or hard.</summary>
public enum EquipmentMaterial
{
    None,
    Ruan,
    Ying,
}
