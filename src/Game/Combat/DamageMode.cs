namespace Canglan.Game.Combat;

/// <summary>Whether a blow hurts within or without.</summary>
public enum DamageMode
{
    None,
    Nei,
    Wai,
}
