/*
 * Shows one manual and, if it is the player's own, lets them learn, lock or discard it. Show sets
 * current, on which the button handlers work. Learning goes from OnLearn, which checks aptitude
 * and asks, to Learn, which pays the days and applies the art, to ShowLearned, which plays the
 * reading and announces the result. Discarding asks first too, and both questions hold on to their
 * own manual, not to current.
 */
namespace Canglan.Game.Items;

/// <summary>All about a manual. The player can learn, lock and throw away their own.</summary>
public sealed class MiJiDetial : DetialWindow<MiJiDetial>
{
    const double ReadingTime = 1;

    /// The player lacks the aptitude.
    public readonly TriggerAction notEnoughZiZhiTrigger = new();

    /// Each time a manual is shown.
    public readonly TriggerAction onOpenTrigger = new();

    /// A manual has been learned.
    public readonly TriggerAction OnLeaned = new();

    readonly MijiLeaf leaf;
    readonly PushButton lockBtn, deleteBtn;
    readonly Veil learnTweenMask = new();

    /// <summary>
    /// The leaf is made here so that the base class and this one share the same instance.
    /// </summary>
    public MiJiDetial() : this(new()) { }

    MiJiDetial(MijiLeaf leaf) : base(leaf)
    {
        this.leaf = leaf;
        useBtn = new("读", OnLearn) { IsMain = true, Tooltip = $"修习这门功法，需{GongFaTraining.DaysToLearn}天" };
        lockBtn = new("", OnLock);
        deleteBtn = new("弃", OnDelete) { Tooltip = "丢弃" };
        leaf.Foot.With(useBtn, lockBtn, deleteBtn);
        learnTweenMask.SetActive(false);
        Add(learnTweenMask);
    }

    /// <summary>Learns the manual.</summary>
    public PushButton useBtn { get; }

    /// <summary>The manual shown.</summary>
    public MiJiItem? current { get; private set; }

    /// <param name="isOwn">The player can do something with it.</param>
    public void Show(MiJiItem manual, bool isOwn = false)
    {
        ClearExternalAction();
        current = manual;
        foreach (var button in new[] { useBtn, lockBtn, deleteBtn }) button.SetActive(isOwn);
        Open();
        Refresh();
    }

    void Refresh()
    {
        // Listeners run before the leaf is filled, but current is already set.
        onOpenTrigger.OnTrigger();
        leaf.Show(current!);
        ShowLock();
    }

    void OnLearn()
    {
        if (!GongFaTraining.HasZiZhiFor(current!.gongFaData))
        {
            WarningWindow.Tell("自身资质有待提高，当假以时日，循序渐进");
            notEnoughZiZhiTrigger.OnTrigger();
            return;
        }
        // Kept in a local, because current may be another manual by the time the question is
        // answered.
        var manual = current;
        // Too few days don't stop the question: the confirm button then reads as passing the
        // month, and Learn takes that branch.
        var hasTime = PlayerManager.Instance.RoundLefe >= GongFaTraining.DaysToLearn;
        var (word, key) = hasTime ? ("确定", Key.Enter) : ("过月", MainUI.MonthKey);
        FuntionWindows.I.Show(
            "是否进行修习功法", $"需花费{GongFaTraining.DaysToLearn}天时间", () => Learn(manual), enterText: word, key: key);
    }

    void Learn(MiJiItem manual)
    {
        var calendar = PlayerManager.Instance;
        // With too few days the confirmation only moves the calendar on. Nothing is learned, and
        // the player has to press read again.
        if (calendar.RoundLefe < GongFaTraining.DaysToLearn)
        {
            // The call may return with the month unchanged, so the count is compared, and the
            // character sheet closes only if it differs.
            var month = GameData.I.roundCount;
            calendar.ToNewRound(tipweight: true, isPlayerControl: false);
            if (GameData.I.roundCount != month) CharacterInfoViewUI.I.Close();   // so that the new month is seen
            return;
        }
        // The days are paid and the art is learned before the reading is played, so the display
        // has no say in the outcome.
        calendar.RoundLefe -= GongFaTraining.DaysToLearn;
        GongFaTraining.Learn(manual);
        OnLeaned.OnTrigger();
        Start(() => ShowLearned(manual.gongFaData));
    }

    /// Nothing can be clicked meanwhile: the manual is no longer there to be learned.
    async Task ShowLearned(GongFaData art)
    {
        SetReading(true);
        try
        {
            StatuCanvas.I.Show("研读中", (float)ReadingTime);
            await Wait.Seconds(ReadingTime);
        }
        finally { SetReading(false); }
        // The player's sheet is shown again after the learning, and the announcement opens last.
        Close();
        CharacterInfoViewUI.I.Show(GameData.Player);
        LearnedMijiMask.I.Show(art);
    }

    void SetReading(bool isReading)
    {
        learnTweenMask.SetActive(isReading);
        exitButton!.Enabled = !isReading;
    }

    void OnDelete()
    {
        // The window closes at once, whatever the answer, so the closure needs its own reference.
        // The manual leaves the list only on confirmation.
        var manual = current!;
        WarningWindow.Confirm("丢弃的物品不可逆,请谨慎", () =>
        {
            GameData.Player.allMiji.Remove(manual);
            InventoryUI.OnGoodsChanged();
            MessageUI.I.Show($"已丢弃“{manual.itemName}”");
        });
        Close();
    }

    void OnLock()
    {
        // The flag lives on the manual itself, so it outlasts this window. ShowLock then labels
        // the button with the opposite action.
        current!.isLocked = !current.isLocked;
        ShowLock();
    }

    void ShowLock() => (lockBtn.Text, lockBtn.Tooltip) = current!.isLocked ? ("解", "解锁，可以卖掉、研读") : ("锁", "锁住，以免卖掉、研读");
}
