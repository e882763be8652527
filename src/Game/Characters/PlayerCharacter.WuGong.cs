namespace Canglan.Game.Characters;

/// Which of the learned arts the player fights with.
partial class PlayerCharacter
{
    const string FirstArt = "少年拳";

    public List<WuGongData> GetEquippedWuGongList() => [.. AllWuGong.Where(art => art.equip)];

    public void EquipDefaultWuGongForNewPlayer()
    {
        ClearAllWuGongEquip();
        if ((AllWuGong.FirstOrDefault(art => art.GetCoreName() == FirstArt) ?? AllWuGong.FirstOrDefault()) is { } first)
            first.equip = true;
    }

    public void ClearAllWuGongEquip()
    {
        foreach (var art in AllWuGong) art.equip = false;
    }

    /// <summary>One of the best arts, if none was equipped.</summary>
    public void EnsureAtLeastOneEquippedWuGong()
    {
        if (AllWuGong.Any(art => art.equip)) return;
        var best = AllWuGong.GroupBy(art => art.rarity).MaxBy(grade => grade.Key);
        if (best != null) best.ToList().Random().equip = true;
    }

    /// <summary>Keeps the best of them, and at least one.</summary>
    public void ClampEquippedWuGongCount(int maxCount)
    {
        var surplus = AllWuGong.Where(art => art.equip)
            .OrderByDescending(art => art.rarity).ThenBy(art => art.dataName, StringComparer.Ordinal).Skip(Math.Max(1, maxCount));
        foreach (var art in surplus.ToList()) art.equip = false;
    }

    [IgnoreMember] IEnumerable<WuGongData> AllWuGong => learnedGongFaDatas.OfType<WuGongData>();
}
