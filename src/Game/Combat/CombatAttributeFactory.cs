namespace Canglan.Game.Combat;

/// <summary>What can be learned in a fight.</summary>
public sealed class CombatAttributeFactory : MonoSingleton<CombatAttributeFactory>
{
    public readonly OrderedDictionary<string, CombatAttributeAsset> assets = [];

    protected override void Awake()
    {
        base.Awake();
        foreach (var deed in Host.Current.Content.Assets<CombatAttributeAsset>("CombatAttribute", deed => deed.id))
            assets.Add(deed.id, deed);
    }

    public CombatAttributeAsset? GetAsset(string id) => assets.GetValueOrDefault(id);
}
