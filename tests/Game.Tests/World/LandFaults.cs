/*
 * Reads the land back from a file and yields a sentence for each broken rule about towns, regions,
 * decorations and roads; an empty result means that none was found.
 */
using Canglan.Game.Foundation;
using Canglan.Game.World;

namespace Canglan.Game.Tests.World;

/// <summary>What a careless stroke breaks in the land.</summary>
static class LandFaults
{
    public static IEnumerable<string> Of(WorldFile file)
    {
        var map = MapReader.Read(file);
        // The mainland is the path area that holds the most towns. Without any town the key is
        // null, but then no town is compared with it.
        var mainland = map.cityDatas.CountBy(city => city.pathArea).OrderByDescending(label => label.Value).FirstOrDefault().Key;
        foreach (var city in map.cityDatas)
        {
            // A text that comes back as its own key counts as missing.
            if (Localization.GetStr(city.des) == city.des) yield return $"The {city.type} at {city.index.x}:{city.index.y} has no name.";
            if (city.pathArea != mainland) yield return $"{Localization.GetStr(city.des)} is cut off.";
        }
        foreach (var area in map.AreaNames.Except(map.cityDatas.Select(city => city.areaName))) yield return $"{area} has no town.";
        foreach (var thing in map.mp.Where(thing => !Ornaments.Decorations.Contains(thing.spriteID)))
            yield return $"There is no decoration '{thing.spriteID}'.";
        foreach (var road in file.roads)
            foreach (var name in new[] { road.from, road.to }.Except(file.cities.Select(city => city.name)))
                yield return $"A road leads to {name}, which is gone.";
    }
}
