namespace Canglan.Game.Martial;

/// <summary>Whom a combat art hits, and what it does beside the damage.</summary>
[MessagePackObject]
public record struct DamageModleData
{
    /// 1 to 3 opponents.
    [Key(0)] public int targetAmount;
    [Key(1)] public BuffType buffType;

    /// How many of those hit suffer it.
    [Key(2)] public int bufftargets;
    [Key(3)] public EffectType effectType;
    [Key(4)] public EffectConditionType conditionType;

    public static DamageModleData Random() => throw new NotImplementedException();

    public readonly string GetDes() => throw new NotImplementedException();
}
