namespace Canglan.Game.World;

/// <summary>A town or village: what its shops sell, what its people ask for, and who sits in its prison.</summary>
[MessagePackObject(true)]
public sealed partial class CityData
{
    public string cityId = "";

    /// 城镇 or 村庄.
    public string type = "";
    public Loc loc;

    /// What hangs on the board.
    public List<MissionData> allMissions = [];

    /// For sale: manuals, equipment, and how many of each item.
    public List<MiJiItem> allMiJiItems = [];
    public List<EquiomentData> allSaleEquipments = [];
    public OrderedDictionary<string, int> allItems = [];

    /// Ids of the people in prison.
    public List<string> prisonNpcIds = [];

    /// What constables have taken from the player, and the month in which the guards calm down again.
    public List<StorageChestData> storageChests = [];
    public int storageAlertUntilRound;

    /// Months until the shops have new goods.
    public int nextRefreshCount;

    [IgnoreMember] public string CityName => Localization.GetStr(cityId);

    public void AddItem(string id, int amount) => allItems[id] = allItems.GetValueOrDefault(id) + amount;

    /// <summary>Once a month: stock that nobody buys shrinks, new goods come, and the law takes its course.</summary>
    public void OnRoundPass()
    {
        const int MostKept = 100, Left = 10;
        if (allSaleEquipments.Count > MostKept) allSaleEquipments.RemoveRange(Left, allSaleEquipments.Count - Left);
        if (allMiJiItems.Count > MostKept) allMiJiItems.Clear();
        if (--nextRefreshCount < 1) Refresh();
        TryAutoPrisonNpc();
    }
}
