namespace Canglan.Game.Interaction;

/// <summary>The respect for whoever wins a bout, once in a life. That it has been earned stands in the person's notes.</summary>
public static class QieCuoRelationRewardHelper
{
    const string FirstWinRelationAddedKey = "QieCuo_FirstWinRelationAdded", Added = "1";

    /// <summary>False when it had been earned before.</summary>
    public static bool TryAddFirstWinRelation(CharacterBehavior target, float relationDelta)
    {
        if (target.GetNPCInfo_String(FirstWinRelationAddedKey) == Added) return false;
        target.npcInfos[FirstWinRelationAddedKey] = Added;
        target.character.OnRelationChange(relationDelta);
        return true;
    }
}
