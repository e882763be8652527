namespace Canglan.Game.Interaction;

/// <summary>What the player can do to a person. The class of each deed bears its name.</summary>
public enum PlayerActionType
{
    None,
    StealAction,
    QieCuoAction,
    TalkAction,
    RobAction,
    ShuoQingAction,
    QingJiaoAction,
    QingJiaoGongFaAction,
    ChallengeRankAction,
}
