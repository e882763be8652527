namespace Canglan.Game.Combat;

/// <summary>How one attacks with a kind of weapon. The more moves, the less the defence counts against each.</summary>
public sealed class AttackSquenceAsset
{
    /// The weapon, which also decides how a hit sounds.
    public string id = "";
    public List<ZhaoShiAmount> squences = [];
}
