namespace Canglan.Game.Combat;

/// <summary>One move: its name, its share of the attack, and where it hurts.</summary>
public record struct ZhaoShiAmount
{
    public string zhaoshi;
    public float amount;
    public DamageMode damageMode;
}
