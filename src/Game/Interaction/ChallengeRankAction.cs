/*
 * Lets the player fight a ranked person for their place. The index looked up at the click passes
 * through the refusal checks to the prize, and a smaller index is a higher rank. Days and the
 * challenge record are settled before the fight, so a defeat uses them up too.
 */
namespace Canglan.Game.Interaction;

/// <summary>A bout for one of the eight places among the best of the world. Nobody is challenged twice in a year.</summary>
public sealed class ChallengeRankAction : PlayerActionBase
{
    const int Days = 3;

    public override string GetActionName() => "挑战地位";

    /// <summary>Enemies accept a challenge too.</summary>
    public override bool CanShow(CharacterBehavior person) => CharacterMgr.Instance.TryGetRankIndex(person.character, out _);

    protected override async Task OnAction()
    {
        if (!CharacterMgr.Instance.TryGetRankIndex(current, out var place)) MessageUI.Tell("此人并不在江湖排行中。");
        else if (Refusal(place) is { } reason) WarningWindow.Tell(reason);
        else
        {
            // The conversation closes before the days are checked, so it is gone even when too few
            // are left.
            Close();
            if (TrySpendDays(Days)) await Challenge(place);
        }
    }

    string? Refusal(int place)
    {
        // An unranked player passes this test; one at index 2 is refused against index 5, but not
        // against index 0.
        if (CharacterMgr.Instance.TryGetRankIndex(GameData.Player, out var own) && own < place) return "你的江湖地位已高于对方，无需再挑战。";
        return GameData.I.characterEvent.CanChallengeRank(current.characterId, GameData.I.roundCount, out var months)
            ? null
            : $"此人近期已被挑战，请等待{months}个月再试。";
    }

    async Task Challenge(int place)
    {
        RecordPlayerMemory(PlayerMemoryActionType.ChallengeRank);
        GameData.I.characterEvent.RecordChallengeRank(current.characterId, GameData.I.roundCount);
        await currentBH.Talk(BehaviorMgr.GetTalk("挑战地位_开始", current));
        var title = Localization.GetStr($"排行头衔_{place}");
        // The callback settles rank and history; the returned result only picks the words shown
        // afterwards.
        var isWon = await currentBH.OnFight(CombatType.QieCuo, won =>
        {
            if (!won) return;
            CharacterMgr.Instance.SetPlayerFixedRank(place);
            GameData.I.AddHistory($"挑战{current.cNamhe}成功，夺得{title}");
        });
        if (isWon) MessageUI.Tell($"你击败了{current.cNamhe}，夺得<color={TextColor.Crimson}>{title}</color>！");
        await currentBH.Talk(BehaviorMgr.GetTalk(isWon ? "挑战地位_成功" : "挑战地位_失败", current));
    }
}
