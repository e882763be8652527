namespace Canglan.Game.Items;

/// <summary>All effects of equipment, by name and by the type of piece that can have them.</summary>
public sealed class EquipEffectMgr : MonoSingleton<EquipEffectMgr>
{
    public readonly OrderedDictionary<string, EquipEffect> effs = [];
    public readonly OrderedDictionary<string, List<string>> allEffectByEquipType = [];

    public string GetRandomEffect(string mainType) => throw new NotImplementedException();
    public EquipEffect? GetEffect(string name) => effs.GetValueOrDefault(name);
}
