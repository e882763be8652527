/*
 * Turns a click on a cell into a step or an attempt at a lock. OnClick runs inside Act: Walk
 * changes the position and the strength at once, while questions and finds are queued as scenes. A
 * lock is opened in a scene, after which PickLock enters the cell and searches it as Walk does.
 * Both queue ClickFinished last, so an exhausted player still sees what the final step brought
 * before having to leave.
 */
namespace Canglan.Game.Exploration;

/// Steps, and the locks in their way.
partial class DiscoverMap
{
    const int LockEnergyCost = 2, SuspicionByLock = 2;
    const int LeastBaseChance = 1, MostBaseChance = 10;
    public const int LockChanceMax = LockPickWindow.DefaultMaxChance;
    const float LearnedByLock = 1;

    static PlayerCharacter Player => GameData.Player;

    /// <summary>The player wants to go there.</summary>
    public Task OnClick(CellDiscover cell) => Act(() =>
    {
        if (!cell.CanMove) return;
        // Locks come before exhaustion, so without strength a lock only gets the refusal in
        // TryUnlock. A failed attempt can use up the last 2 points without ending the visit; the
        // next click on an open cell does that.
        if (cell.currentType == CellType.Lock) TryUnlock(cell);
        else if (IsExhausted) Then(ClickFinished);
        else Walk(cell, isReturn: cell.canReturn);
    });

    /// <summary>In percent. How hard the lock is makes no difference.</summary>
    public static int CalculateLockChance(CellDiscover cell) => Math.Min(LockChanceMax, cell.lockBonus
        + LockPickChanceHelper.CalculateBaseChanceByShouyi(Player.GetJiYiLevel(JiYiData.SHOUYI), LeastBaseChance, MostBaseChance));

    /// <summary>The way back costs strength too, but raises no suspicion. Nor does the step onto the goal.</summary>
    void Walk(CellDiscover cell, bool isReturn)
    {
        if (!IsEnemyCampDiscover) CurrentAmount--;
        Enter(cell);
        if (!isReturn)
        {
            Find(cell);
            if (cell.currentType != CellType.Great) RaiseSuspicionByStep();
        }
        Then(ClickFinished);
    }

    void Enter(CellDiscover cell)
    {
        // The old surroundings are ended before the position changes, because they are found
        // through it. Cells next to both places are thus ended first and then discovered again.
        foreach (var left in Context.GetRounds(currentPlayerCell.pos)) left.OnEnd();
        currentPlayerCell = cell;
        cell.OnPass();
        foreach (var near in Context.GetRounds(cell.pos)) near.OnDiscover();
    }

    /// <summary>What the player comes upon when they first stand on a cell.</summary>
    void Find(CellDiscover cell)
    {
        // Only the first match counts: an event hides a chest, and a chest hides the plain reward
        // of the grade. Cells of the lowest grade hold nothing.
        if (cell.currentType == CellType.Great) OnGetFinal();
        else if (cell.currentType == CellType.RandomFix) RandomEvent();
        else if (cell.isChest) OpenChest(cell);
        else if (cell.ra > Rarity.Qipin && !IsEnemyCampDiscover) NormalReward(cell.ra);
    }

    void TryUnlock(CellDiscover cell)
    {
        if (!IsEnemyCampDiscover && CurrentAmount < LockEnergyCost)
        {
            Tip("精力不足，无法开锁。", "确认");
            return;
        }
        Then(async () =>
        {
            var cost = IsEnemyCampDiscover ? "撬锁会增加营寨可疑度。" : $"撬锁需要消耗{LockEnergyCost}点精力。";
            var question = $"此处上锁，{cost}\r\n当前成功率：{CalculateLockChance(cell)}%\r\n是否继续？";
            if (await screen.Ask(question, "撬锁", "算了")) await PickLock(cell);
        });
    }

    async Task PickLock(CellDiscover cell)
    {
        // Paid before the attempt, so it is gone however the attempt ends. A result of null costs
        // this too, but brings neither bonus nor suspicion.
        if (!IsEnemyCampDiscover) CurrentAmount -= LockEnergyCost;
        var chance = CalculateLockChance(cell);
        // The text is made before the result is known, so its + 1 has to match the bonus given
        // below: a failure at 7% promises 8%, up to LockChanceMax.
        var isOpen = await screen.PickLock(chance, $"撬锁失败…下次成功率提升至{Math.Min(chance + 1, LockChanceMax)}%");
        if (isOpen == true)
        {
            Player.OnGianJiYiExp(JiYiData.SHOUYI, LearnedByLock);
            cell.UnlockLock();
            Enter(cell);
            Find(cell);
            Then(ClickFinished);
        }
        else if (isOpen == false)
        {
            cell.IncreaseLockBonus(1);
            RaiseSuspicionByLock();
        }
    }
}
