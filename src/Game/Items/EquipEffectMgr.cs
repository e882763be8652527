namespace Canglan.Game.Items;

/// <summary>All effects of equipment, by name and by the type of piece that can have them.</summary>
public sealed class EquipEffectMgr : MonoSingleton<EquipEffectMgr>
{
    public readonly OrderedDictionary<string, EquipEffect> effs = [];
    public readonly OrderedDictionary<string, List<string>> allEffectByEquipType = [];

    protected override void Awake()
    {
        base.Awake();
        foreach (var effect in Host.Current.Content.Assets<EquipEffect>("EquipmentEffect", effect => effect.effectName))
            effs.Add(effect.effectName, effect);
        foreach (var type in effs.Values.GroupBy(effect => effect.targetEquipType))
            allEffectByEquipType.Add(type.Key, [.. type.Select(effect => effect.effectName)]);
    }

    public string GetRandomEffect(string mainType) => allEffectByEquipType[mainType].Random();

    /// <summary>Null for a name that no effect has any more.</summary>
    public EquipEffect? GetEffect(string name) => effs.GetValueOrDefault(name);
}
