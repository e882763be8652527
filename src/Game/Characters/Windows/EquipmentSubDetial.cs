namespace Canglan.Game.Characters;

/// <summary>
/// What the player wears, beside a piece that could take its place. With several trinkets worn, one can go through them.
/// </summary>
public sealed class EquipmentSubDetial : EquipmentLeaf
{
    readonly PushButton changeQiWubtn;
    List<EquiomentData> equippedQiWus = [];
    int equippedQiWuIndex;

    public EquipmentSubDetial(Action onQiWuChanged) : base(width: 560)
    {
        changeQiWubtn = new("换", () =>
        {
            equippedQiWuIndex = (equippedQiWuIndex + 1) % equippedQiWus.Count;
            onQiWuChanged();
        }) { Tooltip = "与另一件佩着的器物比较" };
        Foot.Add(changeQiWubtn);
        Mark = "佩";
    }

    /// <summary>The worn piece to compare with.</summary>
    public EquiomentData? Current => equippedQiWus.ElementAtOrDefault(equippedQiWuIndex);

    /// <summary>Finds what the player wears in the piece's place; without that, the leaf isn't there.</summary>
    public void CompareWith(EquiomentData viewing, Character player)
    {
        (equippedQiWus, equippedQiWuIndex) = (CharacterWear.InPlaceOf(player, viewing), 0);
        changeQiWubtn.SetActive(equippedQiWus.Count > 1);
        SetActive(Current != null);
    }
}
