namespace Canglan.Game.Interaction;

/// <summary>
/// Somebody who owes the player a lot puts in a good word with one of their friends, who then owes the player a little.
/// </summary>
public sealed class ShuoQingAction : PlayerActionBase
{
    const int Cost = 3, Gain = 1, MostFavour = 10;

    public override string GetActionName() => "说情";

    protected override async Task OnAction()
    {
        if (!await FuntionWindows.Ask("寻求此人帮忙说情", $"需要花费{Cost}点人情") || !HasFavour()) return;
        AchivementData.I.shuoQing++;
        if (await RelationWindow.I.Ask(current.GetRelationCharacter()) is not { } friend || !HasFavour()) return;

        RecordPlayerMemory(PlayerMemoryActionType.ShuoQing);
        current.renQingToPlayer -= Cost;
        friend.renQingToPlayer = Math.Min(friend.renQingToPlayer + Gain, MostFavour);
        var news = $"通过{current.cNamhe}的从中调解,你拥有{friend.cNamhe}的人情+{Gain}!";
        GameData.I.AddHistory(news);
        await Do("交谈中");
        await currentBH.Talk($"我与{friend.cNamhe}素来关系不错,我就帮你从中办些事情");
        MessageUI.Tell(news);
    }

    bool HasFavour()
    {
        if (current.renQingToPlayer >= Cost) return true;
        WarningWindow.Tell("您的人情不够,无法说情!");
        return false;
    }
}
