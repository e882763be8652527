namespace Canglan.Game.Combat;

/// What the player gains, and what the entries of fights can change about it.
partial class CombatResultWindow
{
    /// <summary>What the next fights are worth. Every entry of a fight sets it; below 1 it counts as 1.</summary>
    public float finnalFix { get; set; } = 1;

    /// <summary>The next closing shows no loading screen.</summary>
    public bool SkipLoadingOnce { get; set; }

    /// <summary>Answers another total for the next result.</summary>
    public Func<int, int>? ResolveFinalLilian { get; set; }

    /// <summary>The next result doesn't count <see cref="finnalFix"/>.</summary>
    public bool ResolveFinalLilianBeforeFinalFix { get; set; }

    /// <summary>Stands below the next total.</summary>
    public string? ResolveFinalLilianNote { get; set; }

    /// <summary>The total is shown as it stands, and given twice: the second time by the star lord's grace.</summary>
    (List<(string Name, int Amount)> Deeds, int Final) GrantLilian(float lilianFix)
    {
        const float Practice = 0.5f;

        var fight = CombatSystem.Instance;
        List<(string, int)> deeds =
            [.. fight.currentData.combatAttributes.Select(deed => (deed.Key, (int)MathF.Round(lilianFix * deed.Value)))];
        var final = LilianSplit.SumEntries(deeds);
        if (!ResolveFinalLilianBeforeFinalFix) final = (int)MathF.Round(Math.Max(1, finnalFix) * final);
        if (ResolveFinalLilian != null) final = Math.Max(0, ResolveFinalLilian(final));
        if (fight.combatType == CombatType.QieCuo) final = (int)MathF.Round(final * Practice);
        note.Content = ResolveFinalLilianNote ?? "";
        (ResolveFinalLilian, ResolveFinalLilianBeforeFinalFix, ResolveFinalLilianNote) = (null, false, null);

        GameData.Player.AddLiLian(final * 2);
        return (LilianSplit.AllocateByProportion(deeds, final), final);
    }

    static void GrantLoot(RewardData? loot)
    {
        if (loot == null) return;
        var player = GameData.Player;
        foreach (var stack in loot.itemRewards) player.AddItem(stack.id, stack.amount);
        foreach (var piece in loot.datasRewards) player.AddItem(piece);
        foreach (var manual in loot.mijirewards) player.AddItem(manual);
        foreach (var book in loot.bookRewards) player.AddItem(book);
    }
}
