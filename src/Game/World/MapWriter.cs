/*
 * Saves a map in two layers: letters for ground and areas, and entries for the cells that letters
 * and cities can't fully describe. Write first renews the ground, areas and cities, then reads the
 * file back through MapReader without any entries and stores only the differences. It also changes
 * the map itself, renewing its list of cities and clearing the names of lost towns.
 */
namespace Canglan.Game.World;

/// <summary>
/// Turns a map back into the letters of its file. A letter stays while its kind fits, since the painter tells sea from peak by it.
/// </summary>
public static class MapWriter
{
    /// Rock, where there is no other barrier beside a new one.
    const char LoneBarrier = '^', NoArea = ' ';

    /// <summary>
    /// A type not listed here is written as open land, and its real name then goes into the cell's
    /// entry.
    /// </summary>
    static readonly string[] kinds = [CellData.Blocked, CellData.Town, CellData.Village, CellData.Forest, CellData.Mountain];

    /// <summary>Brings the file up to the map.</summary>
    public static void Write(MapData map, WorldFile file)
    {
        // GroundOf looks at the old letters, so the old ground must stay in place until the new
        // rows are complete. Both must have the same size.
        file.ground = Rows(map, GroundOf(map, file));
        var areas = file.areas.ToDictionary(area => area.name, area => area.letter[0]);
        file.areaMap = Rows(map, loc => areas.GetValueOrDefault(map[loc].areaName, NoArea));
        map.cityDatas = [.. map.cellData.Cast<CellData>().Where(cell => cell.IsInTown)];
        // Of several cities with one id the first counts; ToDictionary would throw on the second.
        var known = file.cities.DistinctBy(city => city.id).ToDictionary(city => city.id);
        file.cities = map.cityDatas.ConvertAll(cell => CityOf(cell, known.GetValueOrDefault(cell.des)));
        foreach (var cell in map.cellData)
            if (!cell.IsInTown && known.ContainsKey(cell.des)) cell.des = "";      // the town was painted over
        file.mp = map.mp.Count > 0 ? [.. map.mp] : null;
        // The old entries must go before the file is read back, or they would count as plain and
        // be missing from the new ones.
        file.cells = null;
        var plain = MapReader.Read(file);
        List<WorldFile.CellEntry> special =
            [.. map.cellData.Cast<CellData>().Select(cell => Compare(cell, plain[cell.index])).Where(entry => !entry.IsPlain)];
        if (special.Count > 0) file.cells = special;
    }

    static Func<Loc, char> GroundOf(MapData map, WorldFile file)
    {
        // A cell still at default after the first loop is a barrier whose old letter no longer
        // fits.
        var letters = new char[map.Width, map.Height];
        var barriers = new Queue<CellData>();
        foreach (var cell in map.cellData)
        {
            var (x, y) = (cell.index.x, cell.index.y);
            var (letter, kind) = (file.ground[map.Height - 1 - y][x], kinds.Contains(cell.type) ? cell.type : "");
            if (MapReader.KindOf(file, letter) == kind) letters[x, y] = letter;
            else if (!cell.IsBlock) letters[x, y] = file.legend.Keys.First(other => MapReader.KindOf(file, other[0]) == kind)[0];
            if (cell.IsBlock && letters[x, y] != default) barriers.Enqueue(cell);
        }
        // Letters spread outwards from the settled barriers, one ring of neighbours at a time, so
        // a new barrier takes after a near one. Only barriers are still undecided here, so open
        // cells keep their letters.
        while (barriers.TryDequeue(out var barrier))
            foreach (var next in map.GetCellDataAround(barrier.index).Where(next => letters[next.index.x, next.index.y] == default))
            {
                letters[next.index.x, next.index.y] = letters[barrier.index.x, barrier.index.y];
                barriers.Enqueue(next);
            }
        return loc => letters[loc.x, loc.y] is var letter and not default(char) ? letter : LoneBarrier;
    }

    static List<string> Rows(MapData map, Func<Loc, char> letter) =>
        [.. Enumerable.Range(0, map.Height).Select(row =>
            string.Concat(Enumerable.Range(0, map.Width).Select(x => letter(new(x, map.Height - 1 - row)))))];

    /// <summary>
    /// A known city keeps its name and grand; the rest is taken from the cell.
    /// </summary>
    static WorldFile.CityEntry CityOf(CellData cell, WorldFile.CityEntry? known) => new()
    {
        id = cell.des, name = known?.name ?? Localization.GetStr(cell.des), kind = cell.type,
        x = cell.index.x, y = cell.index.y, area = cell.areaName, grand = known?.grand ?? false,
    };

    /// <summary>
    /// Null means "as the letters say", which is how MapReader's Tell takes it.
    /// </summary>
    static WorldFile.CellEntry Compare(CellData cell, CellData plain) => new()
    {
        x = cell.index.x, y = cell.index.y,
        type = cell.type == plain.type ? null : cell.type,
        des = cell.des == plain.des ? null : cell.des,
        pathArea = cell.pathArea == plain.pathArea ? null : cell.pathArea,
        typeStreath = cell.typeStreath == plain.typeStreath ? null : cell.typeStreath,
        dangrous = cell.dangrous == plain.dangrous ? null : cell.dangrous,
    };
}
