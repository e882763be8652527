/*
 * Runs a friendly match from the player's request to the closing words. OnAction turns away
 * forbidden opponents, pays the days, records the bout and then awaits OnFight. The reward hangs
 * on the callback given to OnFight, and a note on the person keeps it to one win.
 */
namespace Canglan.Game.Interaction;

/// <summary>A friendly bout that takes nothing from anybody. The first one that the player wins makes a friend.</summary>
public sealed class QieCuoAction : PlayerActionBase
{
    const int Days = 3, Respect = 5;

    public override string GetActionName() => "切磋";

    public override bool CanShow(CharacterBehavior person) =>
        !FunctionalCharacterHelper.IsDuelForbidden(person.character) && base.CanShow(person);

    protected override async Task OnAction()
    {
        Close();
        if (FunctionalCharacterHelper.IsDuelForbidden(current))
        {
            WarningWindow.Tell("此人不愿切磋。");
            return;
        }
        GameData.I.characterEvent.qieCuoCount++;
        if (!TrySpendDays(Days)) return;
        RecordPlayerMemory(PlayerMemoryActionType.QieCuo);
        FamousChange();
        GameData.I.AddHistory($"与{current.cNamhe}进行了一场酣畅淋漓的切磋比武");
        await currentBH.Talk("好吧，那就让我们来比试一下吧!");
        var isWon = await currentBH.OnFight(CombatType.QieCuo, isWon =>
        {
            // The test for a win must stay first: TryAddFirstWinRelation writes its note when
            // called, so a lost bout would use up the reward.
            if (!isWon || !QieCuoRelationRewardHelper.TryAddFirstWinRelation(currentBH, Respect)) return;
            MessageUI.Tell($"您与{current.cNamhe}的关系提高了{Respect}!");
        });
        await currentBH.Talk(isWon ? "真乃奇才,是在下败了" : "承让了!!");
    }
}
