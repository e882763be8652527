using System.Text.Json.Serialization;

namespace Canglan.Game.GameFlow.CanglanTable;

/// <summary>The rows of a table in their order, and by id. A row that lacks a field is an error.</summary>
public sealed class Table<TRow> where TRow : Row
{
    internal Table(string name)
    {
        name = "GenerateDatas/json/canglantable_" + name;
        DataList = Host.Current.Content.Read<List<TRow>>(name);
        Host.Current.Content.CheckIds(name, DataList, row => row.Id);
        DataMap = DataList.ToDictionary(row => row.Id);
    }

    public IReadOnlyList<TRow> DataList { get; }
    public IReadOnlyDictionary<int, TRow> DataMap { get; }
}

public abstract class Row
{
    [JsonPropertyName("id")] public required int Id;
}
