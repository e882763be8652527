namespace Canglan.Game.Items;

/// <summary>The catalogue of everything that comes in stacks. Where several items fit, the first of the file is meant.</summary>
public sealed class ItemAssetMgr : MonoSingleton<ItemAssetMgr>
{
    const string JSON_PATH = "ItemsJson/Items", Sundries = "杂物";

    /// By id: what can be lost and looted, what can't, and what missions ask for.
    public readonly OrderedDictionary<string, ItemJsonData> normalItemDic = [], specielItems = [], missionItems = [];

    public readonly List<ItemJsonData> metialIds;
    public readonly OrderedDictionary<Rarity, List<ItemJsonData>> materialByRarity, missionItemByRarity;

    /// What turns up by chance.
    public readonly OrderedDictionary<Rarity, List<ItemJsonData>> allItemSoByr;

    /// By finer kind: without the tools for mazes, and with everything.
    public readonly OrderedDictionary<string, List<ItemJsonData>> allitemType, allItemSoBySubType;

    /// The finer kinds that shops and gifts pick from, and that people carry.
    public readonly List<string> type, npcItemType;

    /// The first dish, medicine, catalyst and fragment of each grade.
    public readonly OrderedDictionary<Rarity, string> allFoods = [], allMed = [], allYinZi = [], canJuan = [];

    public ItemAssetMgr()
    {
        var items = Host.Current.Content.Read<ItemJsonCollection>(JSON_PATH).items;
        Host.Current.Content.CheckIds(JSON_PATH, items, item => item.itemID);
        foreach (var item in items) (item.dropable ? normalItemDic : specielItems).Add(item.itemID, item);

        List<ItemJsonData> common = [.. items.Where(item => !IsAdventureOnlyItem(item))];
        allItemSoBySubType = items.Grouped(item => item.subType);
        allitemType = common.Grouped(item => item.subType);
        allItemSoByr = common.Where(item => item.dropable).Grouped(item => item.GetRarity());
        npcItemType = [.. allItemSoBySubType.Keys.Where(kind => kind != Sundries)];
        type = [.. allitemType.Keys.Where(kind => kind != Sundries)];

        metialIds = items.FindAll(item => item.type == "材料");
        materialByRarity = metialIds.Grouped(item => item.GetRarity());
        foreach (var item in common.Where(item => item.type == Sundries)) missionItems.Add(item.itemID, item);
        missionItemByRarity = missionItems.Values.Grouped(item => item.GetRarity());

        foreach (var (firsts, kind) in new[] { (allFoods, "菜肴"), (allMed, "药品"), (allYinZi, "引子"), (canJuan, "残卷") })
            foreach (var item in GetAllItemBySubType(kind)) firsts.TryAdd(item.GetRarity(), item.itemID);
    }

    public ItemJsonData? GetItem(string id) => normalItemDic.GetValueOrDefault(id) ?? specielItems.GetValueOrDefault(id);

    /// <summary>As people call it: by its name, or by its id.</summary>
    public ItemJsonData? Find(string words) =>
        GetItem(words) ?? normalItemDic.Values.Concat(specielItems.Values).FirstOrDefault(item => item.itemName == words);

    public string GetItemName(string id) => GetItem(id)?.itemName ?? id;
    public Rarity GetRarity(string id) => GetItem(id)?.GetRarity() ?? Rarity.Qipin;
    public bool GetCanDrop(string id) => GetItem(id)?.dropable ?? true;

    /// <summary>What is gathered, cooked, sold and given of that kind and grade: always the same.</summary>
    public ItemJsonData? GetItemBySubTypeAndRarity(string subType, Rarity rarity) => First(allitemType, subType, rarity);

    public ItemJsonData? GetNpcInventoryItemBySubTypeAndRarity(string subType, Rarity rarity) =>
        First(allItemSoBySubType, subType, rarity);

    public string GetNpcInventoryRandomSubType() => npcItemType.Random() ?? "";
    public string GetItemByRarity(Rarity rarity) => allItemSoByr.GetValueOrDefault(rarity, []).Random()?.itemID ?? "";
    public List<ItemJsonData> GetAllItemBySubType(string subType) => allItemSoBySubType.GetValueOrDefault(subType, []);

    public static bool IsAdventureOnlyItem(ItemJsonData? item) =>
        item != null && ItemJsonUseHandler.IsAdventureOnlyItemId(item.itemID);

    static ItemJsonData? First(OrderedDictionary<string, List<ItemJsonData>> index, string subType, Rarity rarity) =>
        index.GetValueOrDefault(subType)?.Find(item => item.dropable && item.GetRarity() == rarity);
}
