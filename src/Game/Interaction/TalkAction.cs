namespace Canglan.Game.Interaction;

/// <summary>Three days of chatting. Whoever is neither friend nor foe warms to the player.</summary>
public sealed class TalkAction : PlayerActionBase
{
    const int Days = 3, Gain = 3;

    public override string GetActionName() => "交谈";

    protected override async Task OnAction()
    {
        if (!await FuntionWindows.Ask("与此人交谈", $"需要花费{Days}天时间")) return;
        AchivementData.I.talkCount++;
        if (!TrySpendDays(Days)) return;
        var isWarmer = Chat(current);
        await Do("交谈中");
        ConverstionWindow.I.GoOnTalking(current);
        if (!isWarmer) return;
        MessageUI.Tell($"您与{current.cNamhe}的关系提高了{Gain}!");
    }

    /// <summary>What three days of chatting do. True if they like the player better now.</summary>
    public static bool Chat(Character person)
    {
        person.AddNpcMemory(NpcMemorySourceType.Player, (int)PlayerMemoryActionType.Talk);
        if (person.RelationWithPlayer is < Liking.Foe or >= Liking.Friend) return false;
        person.OnRelationChange(Gain);
        GameData.I.AddHistory($"与{person.cNamhe}促膝长谈！");
        return true;
    }
}
