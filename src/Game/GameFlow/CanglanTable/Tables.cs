/*
 * Constructing this reads all four tables at once, so a duplicate id in one leaves none of them
 * usable.
 */
namespace Canglan.Game.GameFlow.CanglanTable;

public sealed class Tables
{
    public Table<SentenceData> SentenceSystem { get; } = new("sentencesystem");
    public Table<StoreExcelData> StorySystemMap { get; } = new("storysystemmap");
    public Table<TalkExcelData> TalkSystemMap { get; } = new("talksystemmap");
    public Table<BangPaiData> BangPaiSystem { get; } = new("bangpaisystem");
}
