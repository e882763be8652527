/*
 * Loads the perks once, keyed by id, and groups the same objects by grade for windows that offer
 * one grade.
 */
namespace Canglan.Game.Factions;

/// <summary>All perks, by id and by grade.</summary>
public sealed class SectCellDataMgr : MonoSingleton<SectCellDataMgr>
{
    public readonly OrderedDictionary<string, SectCellData> sectCellDic =
        Host.Current.Content.AssetsById("SectPart", (SectCellData perk) => perk.id);

    public readonly OrderedDictionary<Rarity, List<SectCellData>> sectByRaritys;

    /// <summary>
    /// Field initialisers run before this body, so the dictionary is already filled.
    /// </summary>
    public SectCellDataMgr() => sectByRaritys = sectCellDic.Values.Grouped(perk => perk.rarity);

    public SectCellData? GetDataByID(string id) => sectCellDic.GetValueOrDefault(id);
}
