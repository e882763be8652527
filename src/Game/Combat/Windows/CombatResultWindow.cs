namespace Canglan.Game.Combat;

/// <summary>Makes the loot when the window opens.</summary>
public delegate RewardData? RewardHandler();

/// <summary>What a fight has brought. All of it is the player's before anything is shown.</summary>
public sealed class CombatResultWindow : WindowInstance<CombatResultWindow>
{
    const float Won = 1, WonInPractice = 0.65f, Lost = 0.2f;

    const double FirstRow = 0.3, NextRow = 0.1;

    /// With loot, and without.
    const float Wide = 1320, Narrow = 780;

    readonly Text result = new("", new(96, Palette.Cinnabar, 1.1f) { IsBrushed = true }) { Along = Align.Centre };
    readonly Text lilianAmount = new("", new(40, Palette.BurntInk, 1.2f) { IsBold = true }) { Along = Align.Centre };
    readonly Text note = new("", TextStyle.Body.In(Palette.HeavyInk)) { Along = Align.Centre };
    readonly ScrollArea lilianRoot = new() { Grow = 1 }, rewardRoot = new() { Grow = 1 };
    readonly Strip grace = new("", "得", Palette.Malachite) { Bottom = 38 };
    readonly Sheet sheet = new() { Top = 46, Height = 910 };
    readonly Column rewards;
    readonly PushButton enterBtn, combatDetailBtn;
    Action? comfirmAction;

    public CombatResultWindow()
    {
        IsStory = true;
        enterBtn = new("确定", Confirm) { IsMain = true, Shortcut = Key.Space };
        combatDetailBtn = new("战斗详情", () => CombatDeitalWindow.I.Show());
        rewards = new Column { Width = 600 }.With(new Rule(), rewardRoot);
        Add(new Veil());
        Add(sheet.With(
            result,
            new Row { Grow = 1, Gap = 84, Along = Align.Centre, Across = Align.Stretch }.With(
                new Column { Width = 500, Gap = 8 }.With(new Rule(), lilianRoot, new Rule(), lilianAmount, note),
                rewards),
            new Row { Along = Align.Centre, Gap = 44 }.With(combatDetailBtn, enterBtn)));
        Add(grace);
    }

    /// <summary>What the next fights are worth; below 1 it counts as 1.</summary>
    public float finnalFix { get; set; } = 1;

    /// <summary>The next closing shows no loading screen.</summary>
    public bool SkipLoadingOnce { get; set; }

    /// <summary>Answers another total for the next result.</summary>
    public Func<int, int>? ResolveFinalLilian { get; set; }

    /// <summary>The next result doesn't count <see cref="finnalFix"/>.</summary>
    public bool ResolveFinalLilianBeforeFinalFix { get; set; }

    /// <summary>Stands below the next total.</summary>
    public string? ResolveFinalLilianNote { get; set; }

    /// <summary>The loot is granted at once, and shown.</summary>
    public void Win(RewardData? r, Action? comfirmAction) => Show("胜利", Won, r, comfirmAction);

    /// <summary>In practice there is less to be learned from a victory.</summary>
    public void Win(RewardHandler? r, Action? comfirmAction) => Show("胜利",
        CombatSystem.Instance.combatType == CombatType.QieCuo ? WonInPractice : Won, r?.Invoke(), comfirmAction);

    public void Lose(Action? comfirmAction) => Show("失败", Lost, null, comfirmAction);

    protected override void OnEscape() => enterBtn.Click();

    void Show(string outcome, float lilianFix, RewardData? loot, Action? then)
    {
        var fight = CombatSystem.Instance;
        var (deeds, final) = Spoils.GrantLilian(fight.currentData, fight.combatType, lilianFix,
            ResolveFinalLilianBeforeFinalFix ? 1 : finnalFix, ResolveFinalLilian);
        Spoils.GrantLoot(loot);
        comfirmAction = then;
        note.Content = ResolveFinalLilianNote ?? "";
        (ResolveFinalLilian, ResolveFinalLilianBeforeFinalFix, ResolveFinalLilianNote) = (null, false, null);

        CancelClosing();
        Open();
        grace.Words.Content = $"星君显灵,额外获得{final}历练";
        var isWin = outcome == "胜利";
        AduioMgr.Instance.PlayMoment(isWin ? "victory" : "defeat");
        (result.Content, result.Color) = (outcome, isWin ? Palette.Cinnabar : Palette.BurntInk);
        lilianAmount.Content = $"历练{final}";
        enterBtn.Enabled = true;
        Fill(lilianRoot, deeds.Select(deed => new CombatAttributeUI(deed.Name, deed.Amount)));
        RewardItem[] goods = [.. RewardItem.Of(loot)];
        Fill(rewardRoot, goods);
        rewards.SetActive(goods.Length > 0);
        sheet.Width = goods.Length > 0 ? Wide : Narrow;
    }

    static void Fill(ScrollArea root, IEnumerable<Control> rows)
    {
        root.Clear();
        foreach (var (i, row) in rows.Index())
        {
            root.Add(row);
            row.Animate(0.2, share => (row.Opacity, row.Offset) = (share, new(0, 14 * (1 - share))),
                delay: FirstRow + i * NextRow);
        }
    }

    /// <summary>Back to where the fight began. What follows happens once, whatever becomes of this window.</summary>
    void Confirm()
    {
        enterBtn.Enabled = false;
        var then = comfirmAction ?? (() => { });
        Session.I.Flows.Start(async () =>
        {
            var isCovered = !SkipLoadingOnce;
            SkipLoadingOnce = false;
            if (isCovered) LoadingWindow.I.OnLoad();
            await Wait.Seconds(0.3);
            AduioMgr.Instance.ChangeToBackGround();
            if (isCovered) LoadingWindow.I.OnLoadDone();
            Close();
            Steps.Run("after a result", then);
        });
    }
}
