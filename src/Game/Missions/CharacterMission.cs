namespace Canglan.Game.Missions;

/// <summary>An errand for somebody, who will like the player better for it.</summary>
[MessagePackObject(true)]
public abstract class CharacterMission : MissionBase
{
    /// What its end adds to the giver's liking.
    public int relationShipImpove;

    /// The id of the giver.
    public string targetCharacterSnc = "";

    /// What its end has brought: liking and favour.
    public int relationRewardAmount, renQingRewardAmount;

    /// <summary>What the giver speaks of while the player is about it; empty when there are no words for this errand.</summary>
    [IgnoreMember] public virtual string TalkKey => "";
}
