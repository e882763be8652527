namespace Canglan.Game.Combat;

/// <summary>The moments of a fight at which a wounded organ hurts.</summary>
public enum ActionType
{
    None,
    BeforeSkill,
    RoundPass,
    OnHit,
}
