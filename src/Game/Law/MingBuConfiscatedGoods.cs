namespace Canglan.Game.Law;

/// <summary>What constables have taken from the player, on its way to a storage room.</summary>
public sealed class MingBuConfiscatedGoods
{
    /// How hard the chest will be to open.
    public int confiscateLevel;
    public List<MiJiItem> mijiItems = [];
    public List<EquiomentData> equipments = [];
    public List<ItemByAmount> stackItems = [];

    public bool HasAny() => mijiItems.Count + equipments.Count + stackItems.Count > 0;
}
