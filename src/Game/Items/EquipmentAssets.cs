namespace Canglan.Game.Items;

/// <summary>A piece made by hand, which is never handed out itself.</summary>
public sealed class EquipmentAssets
{
    public string id = "";
    public EquiomentData data = null!;

    public EquiomentData Data()
    {
        var copy = data.BaseClone();
        copy.sncCode = $"{copy.subType}_{Helper.GetSNCCode()}";
        return copy;
    }
}
