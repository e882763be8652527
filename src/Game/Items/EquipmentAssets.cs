namespace Canglan.Game.Items;

/// <summary>A piece made by hand.</summary>
public sealed class EquipmentAssets
{
    public string id = "";
    public EquiomentData data = null!;
}
