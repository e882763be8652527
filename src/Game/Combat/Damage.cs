namespace Canglan.Game.Combat;

/// <summary>The force of one blow.</summary>
public readonly record struct Damage(DamageMode damageMode, int amount, bool critcal = false)
{
    /// <summary>A share of it, which is never critical.</summary>
    public static Damage operator *(Damage damage, float factor) => new(damage.damageMode, (int)MathF.Round(damage.amount * factor));
}
