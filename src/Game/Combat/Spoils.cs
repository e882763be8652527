namespace Canglan.Game.Combat;

/// <summary>What the player takes home from a fight.</summary>
static class Spoils
{
    /// <summary>
    /// Grants the training points of a fight, and tells which deed was worth how much. The total is given twice: the second time
    /// by the star lord's grace.
    /// </summary>
    /// <param name="share">How much of each deed counts.</param>
    /// <param name="factor">Of the total; below 1 it counts as 1.</param>
    /// <param name="resolve">Answers another total.</param>
    public static (List<(string Name, int Amount)> Deeds, int Final) GrantLilian(
        LiLianData earned, CombatType kind, float share, float factor, Func<int, int>? resolve)
    {
        const float Practice = 0.5f;

        List<(string, int)> deeds = [.. earned.combatAttributes.Select(deed => (deed.Key, (int)MathF.Round(share * deed.Value)))];
        var final = (int)MathF.Round(Math.Max(1, factor) * LilianSplit.SumEntries(deeds));
        if (resolve != null) final = Math.Max(0, resolve(final));
        if (kind == CombatType.QieCuo) final = (int)MathF.Round(final * Practice);
        GameData.Player.AddLiLian(final * 2);
        return (LilianSplit.AllocateByProportion(deeds, final), final);
    }

    public static void GrantLoot(RewardData? loot)
    {
        if (loot == null) return;
        var player = GameData.Player;
        foreach (var stack in loot.itemRewards) player.AddItem(stack.id, stack.amount);
        foreach (var piece in loot.datasRewards) player.AddItem(piece);
        foreach (var manual in loot.mijirewards) player.AddItem(manual);
        foreach (var book in loot.bookRewards) player.AddItem(book);
    }
}
