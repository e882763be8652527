namespace Canglan.Game.Combat;

/// <summary>What a fight is about. Whoever spars goes home as he came.</summary>
public enum CombatType
{
    None,
    Adventure,
    Character,
    QieCuo,
}
