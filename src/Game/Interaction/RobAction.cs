/*
 * Carries a robbery from the warning to the getaway. OnAction lets the player choose the goods
 * first, then Commit charges the crime, and Fight hands the choice to an Encounter that ends in
 * Win or Lose. The early returns all lie before Commit and so cost no liking; after it the costs
 * stand. BuildRobReward supplies the loot and GetRobTalk the outcry.
 */
namespace Canglan.Game.Interaction;

/// <summary>
/// Takes by force what the player has chosen beforehand. It costs the liking of everybody who sees it, whatever comes of the fight.
/// </summary>
public sealed partial class RobAction : PlayerActionBase
{
    const int MuchStronger = 1000, StepsAbove = 2;
    const int Grudge = 30, WitnessesGrudge = 8, Crime = 2, LearnedByStep = 4;

    public override string GetActionName() => "打劫";

    protected override async Task OnAction()
    {
        if (IsTooStrong(current)) await WarningWindow.Read("对方过于强大，不建议贸然打劫。");
        if (!await FuntionWindows.Ask("抢劫将极大减少好感", "是否进行抢劫")) return;
        var wanted = await new RobChoice(BuildRobPreviewTargets(current)).Ask();
        if (wanted.Count == 0)
        {
            MessageUI.Tell("此人一贫如洗,没什么可拿的");
            return;
        }
        Commit();
        await currentBH.Talk(GetRobTalk(current));
        Online.NetWorkPlyaerMgr.I.UnLockAc("qiangjie");
        Close();
        if (await Fight(wanted)) TalkMgr.I.Show(current, LastWords("打劫_败北"), isLeft: false, interaction: false);
    }

    /// <summary>Much better at fighting, or of a much higher title.</summary>
    public static bool IsTooStrong(Character target)
    {
        var (player, ladder) = (GameData.Player, CharacterTypeMgr.Instance);
        var (step, own) = (ladder.GetIndex(target.title), ladder.GetIndex(player.title));
        // A lead of exactly 1000 still passes. Titles count only when both have an index of 0 or
        // more: 5 against 2 is too much, 4 against 2 is not, and a negative index leaves it to
        // WuXue alone.
        return target.WuXue() - player.WuXue() > MuchStronger || step >= 0 && own >= 0 && step - own > StepsAbove;
    }

    /// From here on there is no way back.
    void Commit()
    {
        var crimes = GameData.I.characterEvent;
        crimes.rabCount++;
        AchivementData.I.robCount++;
        RecordPlayerMemory(PlayerMemoryActionType.Rob);
        current.OnRelationChange(-Grudge);
        crimes.badFrame += Crime;
        FamousChange();
        foreach (var witness in PlayerManager.Instance.currentCellCharacter)
            witness.character.relationWithPlayer -= WitnessesGrudge;
        MessageUI.Tell($"此区域的角色与你的关系降低了{WitnessesGrudge}");
    }

    /// <summary>
    /// Loot is a function, so the victim's goods stay put until it is called, and are then taken as
    /// they are at that moment.
    /// </summary>
    Task<bool> Fight(List<ViewData> wanted) => new Encounter(
        NpcCompanionSystem.GetCompanionCombatEnemies(currentBH), CombatType.Character, PlayerManager.Instance.GetCurrentPlaceType)
    {
        TrainingFactor = CharacterBehavior.GetTrainingFactor(current.WuXue()),
        Loot = () => BuildRobReward(current, wanted),
        BeforeResult = async isWon =>
        {
            if (isWon) Win();
            else
            {
                Lose();
                await currentBH.Talk(LastWords("打劫_胜利"));
            }
        },
    }.Play();

    /// <summary>
    /// The moment is named from the victim's side: 打劫_败北 is for when the player has won, 打劫_胜利 for
    /// when the player has lost.
    /// </summary>
    string LastWords(string moment) => BehaviorMgr.GetTalk(moment, current, NormalizeRobRelation(current));

    void Win()
    {
        AchivementData.I.robsuccessCount++;
        // A negative index counts as the lowest step, so a win teaches at least 4, and index 3
        // gives 4 * (3 + 1) = 16.
        var step = Math.Max(0, CharacterTypeMgr.Instance.GetIndex(current.title));
        GameData.Player.OnGianJiYiExp(JiYiData.SHOUYI, LearnedByStep * (step + 1));
        CharacterRobItemMission.TryRecordRobProgress(current);
        currentBH.Flee();
        GameData.I.AddHistory($"劫取{current.cNamhe}成功");
    }

    void Lose()
    {
        MingBuPenaltyService.TakeMoney(current);
        MingBuPenaltyService.ConfiscateGoods(current, 1);
        GameData.I.AddHistory($"劫取{current.cNamhe}失败,落荒而逃");
        PlayerManager.Instance.TryMoveAfterEscape(1, 3);
    }
}
