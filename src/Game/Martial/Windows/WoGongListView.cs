namespace Canglan.Game.Martial;

/// <summary>The arts that the person on the sheet has learned, by their kinds, the highest grades first.</summary>
public sealed class WoGongListView : SheetPage<WoGongListView>
{
    /// Each time the page shows the player.
    public readonly TriggerAction onOpenPlayerTrigger = new();

    readonly Column wugongRoot = [], liantiRoot = [], qinggongRoot = [];

    public WoGongListView()
    {
        var root = new ScrollArea { Padding = (0, 8) };
        root.Fill();
        Add(root.With(new Row { Gap = 24, Across = Align.Start }.With(
            Kind("武功", wugongRoot), Kind("炼体", liantiRoot), Kind("轻功", qinggongRoot))));
    }

    /// <summary>Sorts the person's own list, so that every other window lists the arts in the same order.</summary>
    public void Show(Character character)
    {
        character.learnedGongFaDatas.SortOb(art => art.rarity);
        foreach (var kind in new[] { wugongRoot, liantiRoot, qinggongRoot }) kind.Clear();
        foreach (var art in character.learnedGongFaDatas) RootOf(art).Add(new GongFaUI(art));
    }

    public void OnUIClick(GongFaData art) => WoGongDetial.I.Show(art);

    protected override void WindowOpen()
    {
        base.WindowOpen();
        var character = CharacterInfoViewUI.I.current!;
        if (character.IsPlayer) onOpenPlayerTrigger.OnTrigger();
        Show(character);
    }

    Column RootOf(GongFaData art) => art switch { LianTiData => liantiRoot, QingGongData => qinggongRoot, _ => wugongRoot };

    static Column Kind(string name, Column arts) =>
        new Column { Name = name, Grow = 1, Gap = 6 }.With(new Text(name, TextStyle.Heading with { Size = 32 }), new Rule(), arts);
}
