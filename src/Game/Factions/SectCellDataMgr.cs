namespace Canglan.Game.Factions;

/// <summary>All perks, by id and by grade.</summary>
public sealed class SectCellDataMgr : MonoSingleton<SectCellDataMgr>
{
    public readonly OrderedDictionary<string, SectCellData> sectCellDic = [];
    public readonly OrderedDictionary<Rarity, List<SectCellData>> sectByRaritys = [];

    public SectCellData? GetDataByID(string id) => sectCellDic.GetValueOrDefault(id);
}
