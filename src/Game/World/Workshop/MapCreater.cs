/*
 * Builds the land editor and decides which tool the pointer works with. Buttons lead through
 * Toggle to SetMode, which puts the old tool away and shows what belongs to the new one. The view
 * reports the start, course and end of a stroke as well as plain picks, and currentMode decides
 * whether they paint cells, place a picture, or open a cell or a light. Changes to cells go
 * through ChangeLand, so that leaving or loading can ask about them first.
 */
namespace Canglan.Game.World;

/// <summary>
/// The editor of the land: a brush for many cells, a window for one, decorations, lights, and the files of all that. One tool is in
/// hand at a time.
/// </summary>
public sealed partial class MapCreater : MonoSingleton<MapCreater>
{
    public enum FuntionMode { None, SetNew, SetLight, ConfigMapObject, SetCell, Brush }

    readonly EditorView view = new();
    readonly EditorLand land;
    readonly CllDetialUI cells = new();
    readonly CellFrame frame = new();
    readonly MapBrush brush = new();
    readonly SetDetialUI settings;
    readonly SpriteViewrRootUI decorations;
    readonly LightListUI mapLightList;
    readonly CellConfigWindow cellConfigWindow = new();
    readonly PushButton brushButton, cellButton, objectButton, mapLightListButton, dayNightButton;
    /// <summary>
    /// The corner where the brush was set down; Lead and Paint span their rectangle from here.
    /// </summary>
    Loc startLoc;

    public MapCreater()
    {
        land = new(view);
        view.With(cells, frame);
        // The order matters: reading puts pictures into the view and fills file and current, which
        // the settings below need for their regions and paths.
        ReadLand();
        ReadLights();
        settings = new(brush, file.areas.ConvertAll(area => area.name));
        settings.ShowPaths(current);
        (decorations, mapLightList) = (new(OnSpriteSelect), new(SelectMapLight));
        brushButton = Button("笔刷", () => Toggle(FuntionMode.Brush));
        cellButton = Button("单格", () => Toggle(FuntionMode.SetCell));
        objectButton = Button("物件", () => Toggle(FuntionMode.ConfigMapObject));
        mapLightListButton = Button("光源列表", ShowMapLightList);
        dayNightButton = Button("切换夜晚", ToggleDayNight);
        var bar = new Sheet { Left = 16, Right = 16, Top = 12, Padding = new(36, 20, 36, 22) }.With(new Row { Along = Align.Stretch }.With(
            Group(Button("新建", CreateNew), Button("加载", Load), Button("保存", Save), Button("去重", ClearSame)),
            Group(brushButton, cellButton, objectButton),
            Group(mapLightListButton, Button("保存光源", SaveMapLights), Button("加载光源", LoadMapLights), dayNightButton),
            Button("返回", () => Leave(() => Host.Current.Scenes.Load(Game.GameFlow.Game.Title)))));
        this.With(new AduioMgr(), view, bar, settings, decorations, mapLightList, cellConfigWindow, new WarningWindow());
        view.Camera.Position = WorldMap.ToPos(new(current.Width / 2, current.Height / 2));
        view.Began += OnMouseClick;
        view.Led += point => Lead(WorldMap.ToLoc(point));
        view.Ended += point => Paint(WorldMap.ToLoc(point));
        view.Picked += OnPicked;
        // The window hands over its change unapplied, so that LandLabels.Keep can run it and the
        // land is marked as changed.
        cellConfigWindow.Changing = change => ChangeLand(() => LandLabels.Keep(current, change));
        cellConfigWindow.OnWindowClose = () => frame.SetActive(false);
        // Comes last, since SetMode touches the buttons, panels and window made above.
        SetMode(FuntionMode.Brush);
    }

    public MapData current { get; private set; } = new();

    public FuntionMode currentMode { get; private set; }

    protected override void Awake()
    {
        base.Awake();
        // Closing the program asks about unsaved work first, just as the button back to the title
        // does.
        Host.Current.Closing = () => Start(() => Leave(Host.Current.Quit));
    }

    /// <summary>
    /// Hands closing back to a plain quit, or it would go on asking an editor that is gone.
    /// </summary>
    protected override void OnDestroy() => Host.Current.Closing = Host.Current.Quit;

    protected override void Update()
    {
        land.ShowAt(view.Camera.Zoom);
        // The preview follows the pointer every frame, also while no button is held.
        if (preview != null) preview.Position = view.ToWorld(Host.Current.Input.Position);
    }

    protected override bool OnKey(KeyEvent key)
    {
        if (key.Key == Key.Escape) Cancel();
        else if (key.Key == Key.Delete) DeleteSelected();
        // Only these two keys are used up here, even when there is nothing to cancel or delete.
        return key.Key is Key.Escape or Key.Delete;
    }

    /// <summary>
    /// Narrow allows 52 and 24 for each character: two characters make 100, four make 148.
    /// </summary>
    static PushButton Button(string name, Action click) => Narrow(new(name, click));
    static PushButton Button(string name, Func<Task> click) => Narrow(new(name, click));
    static Row Group(params PushButton[] buttons) => new Row { Gap = 22 }.With([.. buttons]);

    /// <summary>As wide as its word, so that many find room.</summary>
    internal static PushButton Narrow(PushButton button)
    {
        (button.Width, button.Padding) = (52 + button.Text.Length * 24, new(8, 0, 8, 2));
        return button;
    }

    /// <summary>
    /// The button of the current mode puts the tool away. While a decoration is being placed the
    /// mode is SetNew, so the button for objects leads back to their handles and not to None.
    /// </summary>
    void Toggle(FuntionMode mode) => SetMode(currentMode == mode ? FuntionMode.None : mode);

    /// <summary>
    /// Every change of tool passes here. It first clears what the last one left behind, handles and
    /// preview, and then sets buttons and panels by the new mode, so no caller has to tidy up.
    /// </summary>
    void SetMode(FuntionMode mode)
    {
        DropHandles();
        preview?.Destroy();
        preview = null;
        currentMode = mode;
        // For SetNew and SetLight this is false only until ShowPreview, which their callers run
        // next.
        view.HasTool = mode == FuntionMode.Brush;
        (brushButton.IsOn, cellButton.IsOn) = (mode == FuntionMode.Brush, mode == FuntionMode.SetCell);
        objectButton.IsOn = mode is FuntionMode.ConfigMapObject or FuntionMode.SetNew;
        mapLightListButton.IsOn = mode == FuntionMode.SetLight;
        cells.SetActive(brushButton.IsOn);
        settings.SetActive(brushButton.IsOn);
        decorations.SetActive(objectButton.IsOn);
        mapLightList.SetActive(mapLightListButton.IsOn);
        frame.SetActive(false);
        if (cellConfigWindow.OpenSelf) cellConfigWindow.Close();
        // Has to follow DropHandles and the new mode, or the fresh handles would be dropped at
        // once.
        if (mode == FuntionMode.ConfigMapObject) ShowHandles();
    }

    void Cancel() => SetMode(FuntionMode.None);

    void OnMouseClick(SKPoint point)
    {
        // Strokes begin only with a tool in hand, so whatever is not the brush here is a preview
        // waiting to be placed.
        if (currentMode == FuntionMode.Brush) startLoc = current.GetCell(WorldMap.ToLoc(point), Direction.None)?.index ?? startLoc;
        else Place(point);
    }

    void OnPicked(SKPoint point)
    {
        // Outside the mode for single cells, a pick looks for a light under the pointer.
        if (currentMode != FuntionMode.SetCell) TryOpenLightEditor(point);
        else if (current.GetCell(WorldMap.ToLoc(point), Direction.None) is { } cell)
        {
            cellConfigWindow.Show(cell);
            frame.Show(cell.index, cell.index);
        }
    }

    void Lead(Loc to)
    {
        // The corner is held within the land: at a width of 100, a pointer over x 120 frames up to
        // 99.
        if (currentMode == FuntionMode.Brush)
            frame.Show(startLoc, new(Math.Clamp(to.x, 0, current.Width - 1), Math.Clamp(to.y, 0, current.Height - 1)));
    }

    void Paint(Loc end)
    {
        if (currentMode != FuntionMode.Brush) return;
        frame.SetActive(false);
        // A stroke that ends outside the land paints nothing; the frame is already gone by then.
        if (current.GetCell(end, Direction.None) == null) return;
        ChangeLand(() => brush.Paint(current, startLoc, end));
        // The stroke may have changed the labels of ways, so the settings get the map again.
        settings.ShowPaths(current);
    }

    void ToggleDayNight()
    {
        land.IsNight = !land.IsNight;
        // The button names what the next click brings. Both words have four characters, so the
        // width set by Narrow still fits.
        dayNightButton.Text = land.IsNight ? "切换白天" : "切换夜晚";
    }
}
