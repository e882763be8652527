namespace Canglan.Game.Martial;

/// <summary>What a light-body art strengthens in a fight, and by how much.</summary>
[MessagePackObject]
public record struct EffectAmount
{
    [Key(0)] public string effId;
    [Key(1)] public float rate;
}
