namespace Canglan.Game.Factions;

/// <summary>All perks, by id and by grade.</summary>
public sealed class SectCellDataMgr : MonoSingleton<SectCellDataMgr>
{
    public readonly OrderedDictionary<string, SectCellData> sectCellDic = [];
    public readonly OrderedDictionary<Rarity, List<SectCellData>> sectByRaritys = [];

    protected override void Awake()
    {
        base.Awake();
        foreach (var perk in Host.Current.Content.Assets<SectCellData>("SectPart", perk => perk.id))
            sectCellDic.Add(perk.id, perk);
        foreach (var grade in sectCellDic.Values.GroupBy(perk => perk.rarity)) sectByRaritys.Add(grade.Key, [.. grade]);
    }

    public SectCellData? GetDataByID(string id) => sectCellDic.GetValueOrDefault(id);
}
