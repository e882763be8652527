namespace Canglan.Game.Items;

/// <summary>All effects of equipment, by name and by the type of piece that can have them.</summary>
public sealed class EquipEffectMgr : MonoSingleton<EquipEffectMgr>
{
    public readonly OrderedDictionary<string, EquipEffect> effs =
        Host.Current.Content.AssetsById("EquipmentEffect", (EquipEffect effect) => effect.effectName);

    public readonly OrderedDictionary<string, List<string>> allEffectByEquipType;

    public EquipEffectMgr() => allEffectByEquipType = effs.Keys.Grouped(name => effs[name].targetEquipType);

    public string GetRandomEffect(string mainType) => allEffectByEquipType[mainType].Random();

    /// <summary>Null for a name that no effect has any more.</summary>
    public EquipEffect? GetEffect(string name) => effs.GetValueOrDefault(name);
}
