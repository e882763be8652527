/*
 * Loads the CombatAttribute assets keyed by their id when the instance is created, and GetAsset
 * answers null for an unknown id.
 */
namespace Canglan.Game.Combat;

/// <summary>What can be learned in a fight.</summary>
public sealed class CombatAttributeFactory : MonoSingleton<CombatAttributeFactory>
{
    public readonly OrderedDictionary<string, CombatAttributeAsset> assets =
        Host.Current.Content.AssetsById("CombatAttribute", (CombatAttributeAsset deed) => deed.id);

    public CombatAttributeAsset? GetAsset(string id) => assets.GetValueOrDefault(id);
}
