namespace Canglan.Game.Combat;

/// <summary>The moves of all weapons.</summary>
public sealed class AttackSquenceMgr : MonoSingleton<AttackSquenceMgr>
{
    /// <summary>Whoever has no weapon, or one without moves of its own, fights like this.</summary>
    public const string Fists = "拳套";

    public readonly OrderedDictionary<string, AttackSquenceAsset> squenceAssets =
        Host.Current.Content.AssetsById("AttackSquence", (AttackSquenceAsset asset) => asset.id);

    public AttackSquenceAsset Get(string id) => squenceAssets.GetValueOrDefault(id) ?? squenceAssets[Fists];
}
