/*
 * Loads and saves the land and its lights, two files with a mark of unsaved changes each. Whatever
 * would throw changes away goes through MayForget first, and a mark falls only after a load or a
 * successful save. While editing, decorations and lights live as pictures in their lists; saving
 * turns them back into data, and WriteLand puts the map into the WorldFile and that onto the disk.
 */
namespace Canglan.Game.World;

/// The land's file and that of its lights.
public sealed partial class MapCreater
{
    const string Repaint = "dotnet run -c Release --project studio -- map sketch";

    /// <summary>
    /// Read with the land and written back with it. CreateNew leaves it in place, so a new land
    /// goes into the WorldFile that was read last.
    /// </summary>
    WorldFile file = new();
    bool isLandChanged, areLightsChanged, isAsking;

    static string PathOf(string name) => Path.Combine(Host.Current.Options.ContentFolder, "world", name);

    void ReadLand()
    {
        Host.Current.Log.Message($"加载地图：资源键=world，路径={PathOf("world.json")}");
        file = Host.Current.Content.Read<WorldFile>("world");
        ShowLand(MapReader.Read(file));
    }

    /// <summary>
    /// The constructor comes here through ReadLand before the settings and buttons exist. That is
    /// why SetMode and ShowPaths are left to CreateNew and Load.
    /// </summary>
    void ShowLand(MapData map)
    {
        cells.Map = current = map;
        Clear(allMapObjects);
        // Dusk goes along as a function and not as a number, so that its value can still change
        // with day and night.
        foreach (var thing in map.mp) Put(MapPicture.Of(thing, () => Dusk));
        isLandChanged = false;
    }

    void ReadLights()
    {
        Clear(allMapLights);
        foreach (var light in Host.Current.Content.Read<MapLightData>("lights").lightObjects) Put(MapPicture.Of(light, () => 1));
        areLightsChanged = false;
    }

    async Task CreateNew()
    {
        if (!await MayForget(isLandChanged)) return;
        var map = new MapData();
        map.CreateNew(MapData.WorldWidth, MapData.WorldHeight);
        LandLabels.Renew(map);
        ShowLand(map);
        SetMode(FuntionMode.Brush);
        settings.ShowPaths(current);
    }

    async Task Load()
    {
        if (!await MayForget(isLandChanged)) return;
        ReadLand();
        SetMode(FuntionMode.Brush);
        settings.ShowPaths(current);
    }

    async Task LoadMapLights()
    {
        if (await MayForget(areLightsChanged)) ReadLights();
    }

    void Save()
    {
        // Placing and deleting touch only the pictures, so the map's own list is built anew here,
        // before the file is written. If writing fails, the land stays marked as changed.
        current.mp = allMapObjects.ConvertAll(thing => thing.ToObject());
        if (!Write(WriteLand)) return;
        isLandChanged = false;
        WarningWindow.Tell($"地图已保存。画面要由画室重画：\n{Repaint}");
    }

    /// <summary>Of several decorations at one place the file keeps the first. The next save writes again what stands on the land.</summary>
    void ClearSame()
    {
        // Counts the list of the last load or save, not the pictures placed since. With places A,
        // A, B it keeps two and reports one removed. The mark of changes stays as it was.
        var count = current.mp.Count;
        current.mp = [.. current.mp.DistinctBy(thing => thing.pos)];
        if (Write(WriteLand)) WarningWindow.Tell($"地图文件里去掉了{count - current.mp.Count}件重叠的物件。");
    }

    void SaveMapLights()
    {
        var lights = new MapLightData { lightObjects = allMapLights.ConvertAll(light => light.ToLight()) };
        if (!Write(() => lights.Save(PathOf("lights.json")))) return;
        areLightsChanged = false;
        WarningWindow.Tell("光源已保存。");
    }

    void WriteLand()
    {
        MapWriter.Write(current, file);
        file.Save(PathOf("world.json"));
    }

    /// <summary>The next life walks on what was written.</summary>
    static bool Write(Action write)
    {
        // Only faults that count as a refusal are told to the user and answered with false; others
        // go on to the caller.
        try { write(); }
        catch (Exception fault) when (Files.IsRefusal(fault))
        {
            WarningWindow.Tell($"没有保存。\n{fault.Message}");
            return false;
        }
        // Dropped only once the file is written, so that they are not kept from before the change.
        Host.Current.Forget<MapData>();
        Host.Current.Forget<AStar>();
        Host.Current.Forget<LandOrnaments>();
        return true;
    }

    async Task Leave(Action leave)
    {
        if (await MayForget(isLandChanged || areLightsChanged)) leave();
    }

    /// <summary>Asks once, however often somebody wants to go.</summary>
    async Task<bool> MayForget(bool isChanged)
    {
        if (!isChanged) return true;
        // A second request while the question is open counts as a no. The finally frees the way
        // again even if asking fails.
        if (isAsking) return false;
        isAsking = true;
        try { return await WarningWindow.Ask("有改动还没有保存，就此丢下？", "丢下", "留下"); }
        finally { isAsking = false; }
    }

    void ChangeLand(Action change)
    {
        change();
        isLandChanged = true;
    }

    void MarkChanged(bool isLight)
    {
        if (isLight) areLightsChanged = true;
        else isLandChanged = true;
    }
}
