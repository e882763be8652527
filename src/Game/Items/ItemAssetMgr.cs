namespace Canglan.Game.Items;

/// <summary>The catalogue of everything that comes in stacks. Where several items fit, the first of the file is meant.</summary>
public sealed class ItemAssetMgr : MonoSingleton<ItemAssetMgr>
{
    public readonly OrderedDictionary<string, ItemJsonData> specielItems = [], normalItemDic = [], missionItems = [];
    public readonly OrderedDictionary<Rarity, List<ItemJsonData>> materialByRarity = [], missionItemByRarity = [], allItemSoByr = [];
    public readonly List<ItemJsonData> metialIds = [];

    /// By finer kind: the first without the tools for mazes, the second with everything.
    public readonly OrderedDictionary<string, List<ItemJsonData>> allitemType = [], allItemSoBySubType = [];

    /// Finer kinds that shops and gifts pick from, and that people carry.
    public readonly List<string> type = [], npcItemType = [];

    /// The first dish, medicine, catalyst and fragment of each grade.
    public readonly OrderedDictionary<Rarity, string> allFoods = [], allMed = [], allYinZi = [], canJuan = [];

    public ItemJsonData? GetItem(string id) => normalItemDic.GetValueOrDefault(id) ?? specielItems.GetValueOrDefault(id);
    public string GetItemName(string id) => GetItem(id)?.itemName ?? id;
    public Rarity GetRarity(string id) => GetItem(id)?.GetRarity() ?? Rarity.Qipin;
    public bool GetCanDrop(string id) => GetItem(id)?.dropable ?? true;

    /// <summary>What is gathered, cooked, sold and given of that kind and grade: always the same.</summary>
    public ItemJsonData? GetItemBySubTypeAndRarity(string subType, Rarity rarity) => throw new NotImplementedException();
    public ItemJsonData? GetNpcInventoryItemBySubTypeAndRarity(string subType, Rarity rarity) => throw new NotImplementedException();
    public string GetNpcInventoryRandomSubType() => throw new NotImplementedException();
    public string GetItemByRarity(Rarity rarity) => throw new NotImplementedException();
    public List<ItemJsonData> GetAllItemBySubType(string subType) => allItemSoBySubType.GetValueOrDefault(subType, []);

    public static bool IsAdventureOnlyItem(ItemJsonData? item) => item != null && ItemJsonUseHandler.IsAdventureOnlyItemId(item.itemID);
}
