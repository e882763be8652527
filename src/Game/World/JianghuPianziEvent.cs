/*
 * Runs a chance bet on a coin: TryTrigger rolls for it and hands Bet to the director, Bet asks for
 * a hand, and either outcome closes through End.
 */
using Canglan.Game.Online;

namespace Canglan.Game.World;

/// <summary>A swindler lets the player guess in which hand his coin is. The bag that he bets may well be empty.</summary>
public static class JianghuPianziEvent
{
    const int TriggerChance = 1, RightHandChance = 50;
    const string Title = "事件";

    /// <summary>
    /// Bet casts a number from 0 to 2 to this, so a fourth result would never be drawn.
    /// </summary>
    public enum RewardResult { EmptyBag, Reward20000, Reward50000 }

    public static void TryTrigger()
    {
        if (Helper.GetChance(TriggerChance) && SelectFuntionWindow.IsReady) Session.I.Director.Play("江湖术士", Bet);
    }

    static async Task Bet()
    {
        var isRightHand = Helper.GetChance(RightHandChance);
        var bag = (RewardResult)Host.Current.Random.Next(3);
        var guess = await SelectFuntionWindow.I.Ask(Title,
            "有一江湖术士与你打赌说\r\n若你能猜出我的铜钱在左手还是右手\r\n我就给你我这一包铜钱", "左手", "右手");
        // Without an answer the bet lapses: no message, money or achievement.
        if (guess == null) return;
        // Answers count from 0 in the order offered, so 1 is the right hand.
        if (guess == (isRightHand ? 1 : 0)) OnGuessCorrect(bag);
        else OnGuessWrong();
    }

    static void OnGuessWrong() => End("你猜错了,江湖术士坏笑一声\r\n消失的无影无踪", "pianzi1");

    static void OnGuessCorrect(RewardResult result)
    {
        // An empty bag pays 0 but still unlocks its own achievement.
        var (money, words, achievement) = result switch
        {
            RewardResult.Reward20000 => (20000, "江湖术士扔出一个袋子\r\n足足有2万文钱\r\n算你走运", "pianzi3"),
            RewardResult.Reward50000 => (50000, "江湖术士扔出一个袋子\r\n足足有5万文钱\r\n侠客运气不错!", "pianzi3"),
            _ => (0, "江湖术士奸笑一声\r\n说你猜对了,但是袋子是空的哈哈哈\r\n你刚一上前,他便溜了", "pianzi2"),
        };
        GameData.Player.money += money;
        if (money > 0) AduioMgr.Instance.PlayMoment("coin");
        End(words, achievement);
    }

    static void End(string words, string achievement)
    {
        WarningWindow.I.Show(Title, words);
        NetWorkPlyaerMgr.I.UnLockAc(achievement);
    }
}
