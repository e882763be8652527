/*
 * Keeps the decorations and lights on the land as pictures in two lists, and gives those being
 * edited a handle. Choosing a template switches the mode and hangs a faint preview on the pointer;
 * each click then lets Place add a real picture. Decorations all get handles when their mode
 * begins, a light only when it is clicked. Handles point at pictures, so they go first whenever a
 * list is cleared.
 */
namespace Canglan.Game.World;

/// Decorations and lights: placing, choosing and deleting them.
public sealed partial class MapCreater
{
    const float Faint = 0.6f;

    readonly List<MapPicture> allMapObjects = [], allMapLights = [];
    readonly List<MapObjectBtn> handles = [];

    /// The handle that was dragged or opened last. One that is gone is never selected.
    MapObjectBtn? selected;
    MapPicture? preview;
    string currentSelect = "", currentLightTemplate = "";

    /// <summary>
    /// Full at night, nothing by day. Lights are given a constant 1 instead.
    /// </summary>
    float Dusk => land.IsNight ? 1 : 0;

    void OnSpriteSelect(string name)
    {
        currentSelect = name;
        // The mode has to change first: SetMode destroys the preview and takes the tool away, so
        // it would undo a ShowPreview called before it.
        SetMode(FuntionMode.SetNew);
        ShowPreview(new(name, isLight: false, () => Dusk));
    }

    void SelectMapLight(string name)
    {
        currentLightTemplate = name;
        SetMode(FuntionMode.SetLight);
        ShowPreview(new(name, isLight: true, () => 1));
    }

    void ShowMapLightList() => Toggle(FuntionMode.SetLight);

    void ShowPreview(MapPicture picture)
    {
        preview = picture;
        (preview.Opacity, preview.Order) = (Faint, 4);
        view.Add(preview);
        // SetMode grants the tool to the brush alone. Without this line a left click would drag
        // the land instead of placing anything.
        view.HasTool = true;
    }

    /// <summary>Every further click places another one.</summary>
    void Place(SKPoint point)
    {
        var isLight = currentMode == FuntionMode.SetLight;
        if (!isLight) Host.Current.Log.Message("设置地图物体");
        Put(new(isLight ? currentLightTemplate : currentSelect, isLight, isLight ? () => 1 : () => Dusk) { Position = point });
        MarkChanged(isLight);
    }

    void Put(MapPicture picture)
    {
        // Lights come after decorations, and both stay below the cell colours at 1, the frame at 2
        // and the preview at 4.
        picture.Order = picture.IsLight ? 0.3f : 0.2f;
        (picture.IsLight ? allMapLights : allMapObjects).Add(picture);
        view.Add(picture);
    }

    void ShowHandles()
    {
        foreach (var thing in allMapObjects) AddHandle(thing);
    }

    MapObjectBtn AddHandle(MapPicture thing)
    {
        var handle = new MapObjectBtn(thing, view) { Selected = Select, Changed = () => MarkChanged(thing.IsLight) };
        handles.Add(handle);
        view.Add(handle);
        return handle;
    }

    void TryOpenLightEditor(SKPoint point)
    {
        // The world's y grows upwards, that of the bounds downwards: at a unit of 50 the point (2,
        // 3) becomes (100, -150).
        var at = new SKPoint(point.X * view.Unit, -point.Y * view.Unit);
        // Where lights overlap, the one added last wins.
        if (allMapLights.FindLast(light => light.Bounds.Contains(at)) is not { } light) return;
        (handles.Find(handle => handle.go == light) ?? AddHandle(light)).Open();
    }

    void Select(MapObjectBtn handle)
    {
        if (selected != handle) selected?.Shut();
        selected = handle;
    }

    void DeleteSelected()
    {
        if (selected is not { } handle) return;
        selected = null;
        // Handle and picture leave their lists before they are destroyed, so that a later
        // DropHandles, Clear or save does not meet them again.
        handles.Remove(handle);
        (handle.go.IsLight ? allMapLights : allMapObjects).Remove(handle.go);
        MarkChanged(handle.go.IsLight);
        handle.go.Destroy();
        handle.Destroy();
    }

    void DropHandles()
    {
        selected = null;
        foreach (var handle in handles) handle.Destroy();
        handles.Clear();
    }

    void Clear(List<MapPicture> pictures)
    {
        // All handles go, those of the other list included.
        DropHandles();
        foreach (var picture in pictures) picture.Destroy();
        pictures.Clear();
    }
}
