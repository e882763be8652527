namespace Canglan.Game.Items;

/// <summary>Hands out the pieces made by hand, each time a new copy with a code of its own. Mounts come only from here.</summary>
public sealed class SpeicalEquipmentMgr : MonoSingleton<SpeicalEquipmentMgr>
{
    readonly OrderedDictionary<string, EquipmentAssets> dictionary =
        Host.Current.Content.AssetsById("SpeicalEquipment", (EquipmentAssets piece) => piece.id);

    public EquiomentData? Get(string id) => dictionary.TryGetValue(id, out var piece) ? piece.Data() : null;

    /// <summary>A piece of the grade, or of the next lower one that has any.</summary>
    public EquiomentData? GetByRarity(int rarity) => dictionary.Values
        .Where(piece => piece.data.rarity <= rarity)
        .GroupBy(piece => piece.data.rarity)
        .MaxBy(grade => grade.Key)?.ToList().Random().Data();
}
