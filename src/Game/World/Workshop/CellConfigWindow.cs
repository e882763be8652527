namespace Canglan.Game.World;

/// <summary>One cell of the land in the editor. What is written here counts at once.</summary>
public sealed class CellConfigWindow : WindowInstance<CellConfigWindow>
{
    readonly Text index = new("", TextStyle.Lead with { Size = 38 });
    readonly TextInput type = new(placeholder: "空地"), des = new(placeholder: "没有名号");
    CellData current = new();

    public CellConfigWindow()
    {
        exitButton = new CloseButton();
        Add(new Sheet { Right = 60, Top = 300, Width = 520, Gap = 12 }.With(
            index, new Text("类型", TextStyle.Note), type, new Text("说明", TextStyle.Note), des, exitButton));
        type.Changed += text => Change(() => current.type = text);
        des.Changed += text => Change(() => current.des = text);
    }

    /// <summary>Told before the cell changes, with the change itself.</summary>
    public Action<Action>? Changing { get; set; }

    public void Show(CellData cell)
    {
        Host.Current.Log.Message("打开区格配置窗口");
        Open();
        current = cell;
        (index.Content, type.Content, des.Content) = ($"X:{cell.index.x},Y:{cell.index.y}", cell.type, cell.des);
    }

    void Change(Action change)
    {
        if (Changing is { } changing) changing(change);
        else change();
    }
}
