namespace Canglan.Game.Items;

/// <summary>Hands out the pieces made by hand, each time a new copy with a code of its own. Mounts come only from here.</summary>
public sealed class SpeicalEquipmentMgr : MonoSingleton<SpeicalEquipmentMgr>
{
    public EquiomentData? Get(string id) => throw new NotImplementedException();

    /// <summary>A piece of the grade, or of the next lower one that has any.</summary>
    public EquiomentData? GetByRarity(int rarity) => throw new NotImplementedException();
}
