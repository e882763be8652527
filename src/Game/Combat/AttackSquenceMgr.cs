namespace Canglan.Game.Combat;

/// <summary>The moves of all weapons.</summary>
public sealed class AttackSquenceMgr : MonoSingleton<AttackSquenceMgr>
{
    /// <summary>Whoever has no weapon, or one without moves of its own, fights like this.</summary>
    public const string Fists = "拳套";

    public readonly OrderedDictionary<string, AttackSquenceAsset> squenceAssets = [];

    protected override void Awake()
    {
        base.Awake();
        foreach (var asset in Host.Current.Content.Assets<AttackSquenceAsset>("AttackSquence", asset => asset.id))
            squenceAssets.Add(asset.id, asset);
    }

    public AttackSquenceAsset Get(string id) => squenceAssets.GetValueOrDefault(id) ?? squenceAssets[Fists];
}
