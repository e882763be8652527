namespace Canglan.Game.Factions;

/// <summary>The secrets of one grade that a sect could still have.</summary>
public sealed class SectCellView : WindowInstance<SectCellView>
{
    readonly Grid root = new() { Columns = 4, Cell = new(186, 156), Gap = new(20, 26) };
    readonly Text rarity = new("", TextStyle.Heading);

    public SectCellView()
    {
        exitButton = new CloseButton();
        this.With(new Veil(), new Panel { Width = 1920, Height = 1080 }.With(
            new Sheet { Left = 250, Top = 160, Width = 930, Height = 716 }.With(
                new Row { Gap = 24 }.With(new Text("添词条", TextStyle.Title), rarity),
                new ScrollArea { Grow = 1, Padding = (6, 6) }.With(root),
                exitButton)));
    }

    /// <param name="pick">What a click on ＋ does; the list stays open until it is closed.</param>
    public void Show(Rarity grade, IEnumerable<SectCellData> offers, Action<SectCellData> pick)
    {
        (rarity.Content, rarity.Color) = (Localization.GetStr($"{grade}"), ColorMgr.GetRarityColor(grade));
        root.Clear();
        foreach (var perk in offers) root.Add(new SectCellPart(perk.id, "＋", () => pick(perk)));
        Open();
    }

    protected override void WindowClose() => SectCellDetial.I.Close();
}
