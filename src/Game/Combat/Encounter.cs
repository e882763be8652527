namespace Canglan.Game.Combat;

/// <summary>
/// One fight of the player as a whole: both sides face each other, fight, and the player sees what came of it. Whoever wants a
/// fight describes it here and awaits its end.
/// </summary>
/// <param name="Enemies">The first one leads the others.</param>
/// <param name="Place">A kind of land, or another name that has a picture.</param>
public sealed record Encounter(List<Character> Enemies, CombatType Kind, string Place)
{
    /// <summary>What lies behind all of it. Without one, the place has its own.</summary>
    public Sprite? Picture { get; init; }

    /// <summary>Constables fight to arrest: the player can surrender, not flee.</summary>
    public bool IsMingBu { get; init; }

    /// <summary>How much the player learns from it; below 1 it counts as 1.</summary>
    public float TrainingFactor { get; init; } = 1;

    /// <summary>What the player takes after a victory. It is asked for then, and only once.</summary>
    public RewardHandler? Loot { get; init; }

    /// <summary>How much of the training points is paid with the result.</summary>
    public Func<int, int>? Share { get; init; }

    /// <summary>Stands below the training points of a victory.</summary>
    public string? Note { get; init; }

    /// <summary>The two sides face each other until the player is ready.</summary>
    public bool HasPanel { get; init; } = true;

    /// <summary>Without a result the fight brings neither training points nor loot.</summary>
    public bool HasVictoryResult { get; init; } = true;
    public bool HasDefeatResult { get; init; } = true;

    /// <summary>Nothing covers the way back from the result.</summary>
    public bool SkipsLoading { get; init; }

    /// <summary>Between the fight and its result, such as last words. It is told whether the player won.</summary>
    public Func<bool, Task>? BeforeResult { get; init; }

    /// <summary>The fight from its first panel to the result's last click. True if the player won.</summary>
    public async Task<bool> Play()
    {
        var isWon = new Answer<bool>();
        CombatSystem.Instance.isMingBuFight = IsMingBu;
        List<Character> players = [GameData.Player];
        if (HasPanel && BeforeCombatWindow.IsReady)
            BeforeCombatWindow.I.Show(players, Enemies, () => End(true), () => End(false), Kind, Place, Picture);
        else CombatSystem.Instance.OnInit(players, Enemies, () => End(true), () => End(false), Kind, Place, Picture);
        return await isWon;

        // It goes on whatever becomes of the flow that waits for it.
        void End(bool won) => Session.I.Flows.Start(async () =>
        {
            if (BeforeResult != null) await Steps.Run("before a result", () => BeforeResult(won));
            if (won ? HasVictoryResult : HasDefeatResult) await ShowResult(won);
            isWon.Give(won);
        });
    }

    async Task ShowResult(bool won)
    {
        if (!CombatResultWindow.IsReady) return;
        var (window, isSeen) = (CombatResultWindow.I, new Answer<bool>());
        (window.finnalFix, window.SkipLoadingOnce) = (TrainingFactor, SkipsLoading);
        (window.ResolveFinalLilian, window.ResolveFinalLilianNote) = (Share, won ? Note : null);
        if (won) window.Win(Loot, () => isSeen.Give(true));
        else window.Lose(() => isSeen.Give(true));
        await isSeen;
    }
}
