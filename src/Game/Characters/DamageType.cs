namespace Canglan.Game.Characters;

/// <summary>Whether an injury comes from within or without.</summary>
public enum DamageType
{
    None,
    NeiShang,
    WaiShang,
}
