using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Canglan.Game.World;

/// <summary>The file world.json: the land in letters, one a cell, the north edge first.</summary>
public sealed class WorldFile
{
    static readonly JsonSerializerOptions writing = new()
    {
        IncludeFields = true, WriteIndented = true, NewLine = "\n", Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
    };

    public string note = "";

    /// What each letter of the ground stands for: a kind of cell, then words for the painter.
    public OrderedDictionary<string, string> legend = [];
    public List<string> ground = [];
    public List<AreaEntry> areas = [];
    public List<string> areaMap = [];

    /// By columns from the west, each from the south.
    public List<CityEntry> cities = [];
    public List<RoadEntry> roads = [];

    /// What the letters don't tell; none in a land without such cells.
    public List<CellEntry>? cells;

    /// Decorations, in the order in which they were placed; none in a bare land.
    public List<MapObject>? mp;

    /// <summary>Replaces the file as a whole.</summary>
    public void Save(string path) => Write(path, this);

    internal static void Write<T>(string path, T record) => Files.Write(path, stream =>
    {
        JsonSerializer.Serialize(stream, record, writing);
        stream.Write("\n"u8);
    });

    public sealed class AreaEntry
    {
        public string letter = "", name = "", climate = "";
    }

    public sealed class CityEntry
    {
        public string id = "", name = "", kind = "";
        public int x, y;
        public string area = "";

        /// One of the great towns.
        public bool grand;
    }

    /// <summary>Between two towns or villages, by name.</summary>
    public sealed class RoadEntry
    {
        public string from = "", to = "";
    }

    /// <summary>A cell that differs from what its letters make of it, and in what.</summary>
    public sealed class CellEntry
    {
        public int x, y;
        public string? type, des, pathArea;
        public int? typeStreath, dangrous;

        [JsonIgnore] public bool IsPlain => (type, des, pathArea, typeStreath, dangrous) == default;
    }
}
