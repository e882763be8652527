/*
 * Sets eight worn slots around a figure, the fighting values below them and the carried pieces to
 * the right. Opening the page calls Refresh, which takes the sheet's current character and hands
 * it to the cells, the figure and the list before it writes the values. That character must be set
 * before the page opens. The page doesn't follow changes by itself, so whoever changes the
 * equipment has to call Refresh.
 */
namespace Canglan.Game.Characters;

/// <summary>What a person wears, what they could wear, and what it makes of them.</summary>
public sealed class EquipmentViewUI : SheetPage<EquipmentViewUI>
{
    const float SlotPitch = 146, LineHeight = 50;

    readonly EquipmentCell[] cells =
    [
        new("head", "帽"), new("body", "胸甲"), new("shoe", "鞋"), new("ride", "坐骑"),
        new("wp", "武器"), new("j1", "器物"), new("j2", "器物"), new("j3", "器物"),
    ];

    readonly WornFigure figure = new() { Left = 150, Top = 8, Width = 350, Height = 566 };
    readonly ValueLine hp = Line("气血"), jingMiao = Line("会心"), evade = Line("闪避");
    readonly ValueLine waiAtt = Line("外功"), neiAtt = Line("内功"), watDef = Line("外防"), neiDef = Line("内防");
    readonly ValueLine quanFa = Line("拳法"), daofa = Line("刀法"), jiuLiu = Line("九流"), qiMen = Line("奇门");

    readonly Text none = new("行囊里没有别的装备", TextStyle.Body.In(Palette.PaleInk)) { Left = 730, Top = 36 };

    public EquipmentViewUI()
    {
        Add(figure);
        // The order of the array is the layout: the first four go down the left side, the last
        // four down the right. Index 5, "j1", lands at left 494 and top 8 + 1 * 146 = 154.
        for (var i = 0; i < cells.Length; i++)
        {
            (cells[i].Left, cells[i].Top) = (i < 4 ? 0 : 494, 8 + i % 4 * SlotPitch);
            Add(cells[i]);
        }
        (hp.Grow, jingMiao.Grow, evade.Grow) = (2.16f, 1, 1);
        this.With(
            new Column { Left = 10, Top = 604, Width = 624, Gap = 2 }.With(
                new Rule(),
                Together(hp, jingMiao, evade),
                Together(waiAtt, neiAtt, watDef, neiDef),
                Together(quanFa, daofa, jiuLiu, qiMen)),
            root, none);
    }

    /// <summary>What is carried.</summary>
    public EquipmentUIRoot root { get; } = new() { Left = 684, Right = 0, Top = 0, Bottom = 0 };

    public void Refresh()
    {
        var character = CharacterInfoViewUI.I.current!;
        foreach (var cell in cells) cell.Show(character);
        figure.Show(character);
        root.Show(character);
        // Has to follow root.Show, which sets the Items counted here.
        none.SetActive(root.Items.Count == 0);

        var statu = character.Statu;
        hp.Value = $"{statu.currentHp}/{statu.hpLimit}";
        foreach (var (line, value) in new[]
        {
            (waiAtt, statu.waiAtt), (neiAtt, statu.neiAtt), (watDef, statu.waiDef), (neiDef, statu.neiDef),
            (jingMiao, statu.huixin), (evade, statu.shanbi),
        }) line.Value = Coloured($"{value}", value >= 1);
        // Here anything above 0 is coloured, while the values before this must reach 1.
        foreach (var (line, share) in new[]
        {
            (quanFa, statu.quanfa), (daofa, statu.daofa), (jiuLiu, statu.jiuliu), (qiMen, statu.qimen),
        }) line.Value = Coloured($"{share.ToPercent()}%", share > 0);
    }

    protected override void WindowOpen()
    {
        base.WindowOpen();
        Refresh();
    }

    static string Coloured(string value, bool counts) => counts ? ColorMgr.Package(value, Palette.Azurite) : value;

    static ValueLine Line(string name) => new(name, LineHeight, size: 23) { Grow = 1 };

    static Row Together(params ReadOnlySpan<ValueLine> lines)
    {
        var row = new Row { Gap = 30 };
        foreach (var line in lines) row.Add(line);
        return row;
    }
}
