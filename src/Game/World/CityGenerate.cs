namespace Canglan.Game.World;

/// <summary>Founds the towns and villages of a new world.</summary>
public static class CityGenerate
{
    /// <summary>After the manuals have been made, since shops draw theirs from them.</summary>
    public static void Generate()
    {
        var cities = GameData.World.cityDatas;
        foreach (var cell in MapData.I.cityDatas)
            cities[cell.des] = new() { cityId = cell.des, type = cell.type, loc = cell.index };
        foreach (var city in cities.Values) city.Init();
    }
}
