/*
 * Lets the player go for one of a victim's things and bear the consequences. OnAction weighs the
 * chance, checks time and goods and takes the days; Reach then plays the wheel, builds a Theft
 * from the outcome and shows it. A silent outcome ends there. Otherwise the victim lets it pass or
 * has caught the thief, who may argue and, if that fails, has to fight.
 */
namespace Canglan.Game.Interaction;

/// <summary>
/// Steals one of three things that the player can make out. It takes three days, whatever comes of it. The theft is settled when the
/// wheel stops; then the player sees the loot, and last how the victim takes it.
/// </summary>
public sealed class StealAction : PlayerActionBase
{
    const int Days = 3;
    const string NothingToTake = "此人一贫如洗,没什么可拿的";

    static readonly string[] beatenWords =
    [
        "哼……今日失手，他日再算。", "好身手！我认栽，这就离开。", "算你厉害，留得青山在，不怕没柴烧。", "今日被你占了便宜，我走！", "罢了罢了，今日算我看走眼。",
        "你赢了这场，但别得意太早。", "不与你纠缠，改日再算。", "算你命大，先走为上。", "今日不是时候，撤！",
    ];

    readonly StealArgument argument = new();

    public override string GetActionName() => "偷窃";

    public override bool CanShow(CharacterBehavior person) =>
        !FunctionalCharacterHelper.IsStealForbidden(person.character) && base.CanShow(person);

    protected override async Task OnAction()
    {
        GameData.I.characterEvent.stealCount++;
        var (chance, note) = WeighUp();
        if (!await FuntionWindows.Ask($"窃取成功率<color={TextColor.Slate}>{chance}%</color>被发现减少好感", $"确定花费{Days}天偷窃吗{note}")) return;
        // Time and goods are checked before the days are taken, so a short month or a victim with
        // nothing costs none. Moving on to the next month doesn't resume the theft.
        if (PlayerManager.Instance.RoundLefe < Days) await AskForNextMonth();
        else if (new StealPreview(currentBH).GetOrCreate() is not { Count: > 0 } offered) MessageUI.Tell(NothingToTake);
        else
        {
            PlayerManager.Instance.RoundLefe -= Days;
            // The days are already spent here, so backing out of the choice doesn't bring them
            // back.
            if (await new StealChoice(offered, chance).Ask() is { } wanted) await Reach(wanted, chance);
        }
    }

    /// The chance, and what lowers it besides.
    (int Chance, string Note) WeighUp()
    {
        MessageUI.Tell("祖师爷显灵,手艺几率增加!");
        var chance = StealChance.Calculate(current);
        var penalty = GameData.I.characterEvent.ConsumeStealPenaltyRate();
        if (penalty > 0)
        {
            chance = StealChance.Lowered(chance, penalty);
            MessageUI.Tell($"连续偷窃引发警觉,下次偷窃成功率降低{(int)(100 * penalty)}%");
        }
        // By day the cut works on the chance that the penalty has already lowered, so the two
        // build on each other.
        return DayMgr.Instance.isNight ? (chance, "") : (StealChance.LoweredByDay(chance), "\r\n白天偷窃成功率降低30%");
    }

    static async Task AskForNextMonth()
    {
        if (await WarningWindow.Ask("本月时间不足，是否进入下月再尝试？", "过月", key: MainUI.MonthKey))
            PlayerManager.Instance.ToNewRound(tipweight: true, isPlayerControl: false);
    }

    async Task Reach(ViewData wanted, int chance)
    {
        var silentChance = StealChance.CalculateSilentStealChance(current, chance);
        if (await StealWindow.I.Play(chance, silentChance, wanted) is not { } outcome) return;
        Theft theft;
        // The window has to close even if showing the outcome throws, and before any talk or fight
        // begins. The theft is declared outside because the code after the window still asks it
        // whether the thief is caught.
        try
        {
            theft = new(currentBH, outcome, wanted);
            if (!outcome.IsSilent) FamousChange();
            await StealWindow.I.ShowOutcome(outcome.IsSuccess);
            if (outcome.IsSuccess) await Do("偷窃中", 1);
            await theft.Show();
        }
        finally { StealWindow.I.Close(); }
        if (outcome.IsSilent) return;
        // Not caught and not silent means noticed but let go, with words that depend on whether
        // anything was taken. Only a caught thief gets to argue, and only a failed argument leads
        // to the fight.
        if (!theft.IsCaught) await currentBH.Talk(outcome.IsSuccess ? "(....算了)" : "今天心情好放你一马,下次绝不轻饶");
        else if (await argument.Convince(current, isAfterFailure: !outcome.IsSuccess)) Close();
        else await Fight();
    }

    async Task Fight()
    {
        Close();
        var companions = NpcCompanionSystem.GetCompanionCombatEnemies(currentBH);
        // Part makes the victim flee after a win and a defeat alike, so OnFight is told not to do
        // it after a win.
        var isWon = await currentBH.OnFight(CombatType.Character, Part, companions, fleesAfterWin: false);
        if (isWon) await currentBH.Talk(beatenWords.Line());
        else TalkMgr.I.Show(current, "叫你以后还敢偷东西", isLeft: false, interaction: false);
    }

    /// Whoever wins, nobody wants to stay with the other.
    void Part(bool isWon)
    {
        currentBH.Flee();
        GameData.I.AddHistory($"从{current.cNamhe}身上偷窃,被抓到,{(isWon ? "战斗胜利后对方逃离" : "落荒而逃")}");
    }
}
