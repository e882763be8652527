using System.Diagnostics.CodeAnalysis;

namespace Canglan.Game.Npc;

/// <summary>The words of people with a trade, who don't speak from the talk table.</summary>
public static partial class FunctionalNpcTalkProvider
{
    /// <summary>False for people without a trade. The tokens of the line are still to be filled.</summary>
    public static bool TryGetTalk(string type, Character npc, [NotNullWhen(true)] out string? content)
    {
        content = PoolsOf(FunctionalCharacterHelper.GetIdentity(npc)) is { } pools ? Choose(type, npc, pools).Line() : null;
        return content != null;
    }

    static Pools? PoolsOf(FunctionalCharacterIdentity identity) => identity switch
    {
        FunctionalCharacterIdentity.RichMerchant or FunctionalCharacterIdentity.TravelingMerchant => merchant,
        FunctionalCharacterIdentity.Beggar => beggar,
        FunctionalCharacterIdentity.Blacksmith => blacksmith,
        FunctionalCharacterIdentity.Bodyguard => bodyguard,
        _ => null,
    };

    static string[] Choose(string type, Character npc, Pools pools) => type switch
    {
        "打劫_败北" => pools.RobLose,
        "打劫_胜利" => pools.RobWin,
        "挑战地位_开始" => pools.ChallengeStart,
        "挑战地位_成功" => pools.ChallengeWin,
        "挑战地位_失败" => pools.ChallengeLose,
        "索取_人情不足" => pools.RenqingLow,
        _ when type.Contains("任务") => pools.Mission,
        _ => npc.RelationWithPlayer switch
        {
            >= Liking.Friend => pools.GreetingGood,
            <= Liking.Foe => pools.GreetingBad,
            _ => pools.GreetingNormal,
        },
    };
}
