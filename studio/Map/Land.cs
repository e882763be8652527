using System.Text.Json;
using Canglan.Game.World;
using SkiaSharp;

namespace Canglan.Studio.Map;

/// <summary>
/// The authored grid as the painter needs it: x grows to the right and y upwards, beyond the edge the nearest cell counts.
/// </summary>
sealed class Land
{
    public const int Width = MapData.WorldWidth, Height = MapData.WorldHeight;

    /// <summary>Pixels for each cell. Painted places are counted from the north-west corner, downwards.</summary>
    public const int Cell = LandPictures.Cell;

    public const char Sea = '~', River = '=', Lake = 'o', Peak = '^', Bridge = 'H', Gate = 'G',
        Open = '.', Forest = 'f', Mountain = 'm', Town = 'T', Village = 'v';

    readonly WorldFile file;
    readonly Dictionary<char, string> climates;

    public Land(string content)
    {
        using var stream = File.OpenRead(Path.Combine(content, "world", "world.json"));
        file = JsonSerializer.Deserialize<WorldFile>(stream, new JsonSerializerOptions { IncludeFields = true })!;
        climates = file.areas.ToDictionary(area => area.letter[0], area => area.climate);
    }

    public IReadOnlyList<WorldFile.CityEntry> Cities => file.cities;

    public char this[int x, int y] => At(file.ground, x, y);

    public bool IsSnowy(int x, int y) => climates.GetValueOrDefault(At(file.areaMap, x, y)) == "雪";
    public bool IsDesert(int x, int y) => climates.GetValueOrDefault(At(file.areaMap, x, y)) == "沙漠";
    public bool IsWater(int x, int y) => this[x, y] is Sea or River or Lake or Bridge;
    public bool IsPassable(int x, int y) => this[x, y] is not (Sea or River or Lake or Peak);

    public bool IsNearCity(int x, int y, int reach) =>
        Cities.Any(city => Math.Max(Math.Abs(city.x - x), Math.Abs(city.y - y)) <= reach);

    public static SKPoint Centre(int x, int y) => new((x + 0.5f) * Cell, (Height - 1 - y + 0.5f) * Cell);

    /// <summary>The cells of each road, from one town to the other. To a town that is gone there is none.</summary>
    public IEnumerable<List<(int X, int Y)>> Roads()
    {
        foreach (var road in file.roads)
            if (City(road.from) is { } from && City(road.to) is { } to)
                yield return RoadFinder.Find(this, (from.x, from.y), (to.x, to.y));
    }

    WorldFile.CityEntry? City(string name) => Cities.FirstOrDefault(city => city.name == name);

    static char At(List<string> rows, int x, int y) =>
        rows[Height - 1 - Math.Clamp(y, 0, Height - 1)][Math.Clamp(x, 0, Width - 1)];
}
