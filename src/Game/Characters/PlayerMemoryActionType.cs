namespace Canglan.Game.Characters;

/// <summary>What the player did to somebody.</summary>
public enum PlayerMemoryActionType
{
    None,
    Talk,
    Steal,
    Rob,
    QieCuo,
    ShuoQing,
    QingJiao,
    MissionComplete,
    ChallengeRank,
    PrisonRescue,
}
