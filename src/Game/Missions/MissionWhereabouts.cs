namespace Canglan.Game.Missions;

/// <summary>Says in words where a cell of the map is.</summary>
public static class MissionWhereabouts
{
    const int Near = 10;

    /// <summary>The town that stands there, or else the region. Null for a cell that was never set.</summary>
    public static string? Of(Loc cell) =>
        cell == default ? null
        : GameData.World.allCities.Find(city => city.loc == cell) is { } city ? $"城中（{Coloured(city.CityName)}）"
        : Area(cell);

    /// <summary>The same, but a town close by is named before the region.</summary>
    public static string? Around(Loc cell) =>
        cell != default && GameData.World.NearestCity(cell) is { } city && Loc.Dictence(city.loc, cell) is > 0 and <= Near
            ? $"城附近（{Coloured(city.CityName)}）"
            : Of(cell);

    public static string Coloured(string name) => ColorMgr.Package(name, ColorMgr.GetRarityColor(Rarity.SiPin));

    static string? Area(Loc cell) => MapData.I.GetCell(cell, Direction.None)?.areaName is { Length: > 0 } area
        ? $"州 · {Coloured(Localization.GetStr(area))}"
        : null;
}
