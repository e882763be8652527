namespace Canglan.Game.World;

/// <summary>The file world.json: the land in letters, one a cell, the north edge first.</summary>
public sealed class WorldFile
{
    public string note = "";

    /// What each letter of the ground stands for: a kind of cell, then words for the painter.
    public OrderedDictionary<string, string> legend = [];
    public List<string> ground = [];
    public List<AreaEntry> areas = [];
    public List<string> areaMap = [];
    public List<CityEntry> cities = [];
    public List<RoadEntry> roads = [];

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
}
