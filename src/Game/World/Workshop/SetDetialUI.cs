namespace Canglan.Game.World;

/// <summary>What the brush paints. Choosing a way leaves the land below as it is; any other choice paints the land again.</summary>
sealed class SetDetialUI : Sheet
{
    const float Room = 344;

    static readonly string[] types =
        [CellData.Forest, CellData.Mountain, CellData.Town, CellData.Village, CellData.Blocked, OpenLand];

    const string OpenLand = "空地";
    const int Strongest = 5;

    readonly MapBrush brush;
    readonly Grid paths = new() { Columns = 4, Cell = new(80, 44), Gap = new(8, 8) };
    readonly TextInput newPath = new(placeholder: "新的路线", maxLength: 4);

    public SetDetialUI(MapBrush brush, IReadOnlyList<string> areas) : base("笔刷")
    {
        this.brush = brush;
        (Width, Right, Top, Gap) = (Room + 2 * Space.Padding, 24, 128, 10);
        (brush.areaName, brush.type, brush.typeStreath) = (areas[0], CellData.Forest, 1);
        this.With(
            Caption("区域"), Choices(4, areas, name => brush.areaName == name, SetArea),
            Caption("类型"), Choices(3, types, name => brush.type == TypeOf(name), name => OnSetType(TypeOf(name))),
            Caption("强度"), Choices(6, [.. Enumerable.Range(0, Strongest + 1).Select(number => $"{number}")],
                name => brush.typeStreath == int.Parse(name), name => OnSetNum(int.Parse(name))),
            Caption("路线"), paths, newPath);
        newPath.Changed += name =>
        {
            if (name.Trim() != "") SetPath(name.Trim());
        };
    }

    /// <summary>Offers the labels that the land has now.</summary>
    public void ShowPaths(MapData map)
    {
        foreach (var old in paths.Children.ToArray()) old.Destroy();
        var names = map.cellData.Cast<CellData>().Select(cell => cell.pathArea).Where(name => name != "").Distinct().Take(8);
        foreach (var name in names) paths.Add(new BrushChoice(name, () => brush.isPathMode && brush.pathArea == name, () => SetPath(name)));
    }

    void SetArea(string area) => (brush.areaName, brush.isPathMode) = (area, false);
    void SetPath(string path) => (brush.pathArea, brush.isPathMode) = (path, true);
    void OnSetNum(int strength) => (brush.typeStreath, brush.isPathMode) = (strength, false);
    void OnSetType(string type) => (brush.type, brush.isPathMode) = (type, false);

    static string TypeOf(string name) => name == OpenLand ? "" : name;

    static Text Caption(string name) => new(name, TextStyle.Note);

    static Grid Choices(int columns, IEnumerable<string> names, Func<string, bool> isChosen, Action<string> choose)
    {
        const float Between = 8;
        var grid = new Grid { Columns = columns, Cell = new((Room - (columns - 1) * Between) / columns, 44), Gap = new(Between, Between) };
        foreach (var name in names) grid.Add(new BrushChoice(name, () => isChosen(name), () => choose(name)));
        return grid;
    }
}

/// <summary>One of the things that a brush can paint; the chosen one is green.</summary>
sealed class BrushChoice : Clickable
{
    readonly Text word;
    readonly Func<bool> isChosen;

    public BrushChoice(string name, Func<bool> isChosen, Action choose) : base(choose)
    {
        (this.isChosen, Along) = (isChosen, Align.Centre);
        Add(word = new(name));
    }

    public override string Label => word.Label;

    public override string State => isChosen() ? "开" : "";

    protected override void Draw(Painter painter)
    {
        word.Color = isChosen() ? Tones.OnInk : IsLit ? Palette.Cinnabar : Palette.BurntInk;
        Patch.Seal.Draw(painter, SKRect.Create(Size), isChosen() ? Palette.Malachite : Palette.OldPaper);
    }
}
