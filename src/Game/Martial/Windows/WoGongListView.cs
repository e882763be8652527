using Canglan.Stage.Controls;
using Canglan.Stage.Text;

namespace Canglan.Game.Martial;

/// <summary>The arts that the person on the sheet has learned, by their kinds, the highest grades first.</summary>
public sealed class WoGongListView : SheetPage<WoGongListView>
{
    /// Each time the page shows the player.
    public readonly TriggerAction onOpenPlayerTrigger = new();

    readonly Column wugongRoot = Kind("武功"), liantiRoot = Kind("炼体"), qinggongRoot = Kind("轻功");

    public WoGongListView()
    {
        var root = new ScrollArea { Padding = (0, 8) };
        root.Fill();
        Add(root.With(new Row { Gap = 24, Across = Align.Start }.With(wugongRoot, liantiRoot, qinggongRoot)));
    }

    /// <summary>Sorts the person's own list, so that every other window lists the arts in the same order.</summary>
    public void Show(Character character)
    {
        character.learnedGongFaDatas.SortOb(art => art.rarity);
        foreach (var kind in new[] { wugongRoot, liantiRoot, qinggongRoot }) kind.Children[^1].Clear();
        foreach (var art in character.learnedGongFaDatas)
            (art switch { LianTiData => liantiRoot, QingGongData => qinggongRoot, _ => wugongRoot }).Children[^1].Add(new GongFaUI(art));
    }

    public void OnUIClick(GongFaData art) => WoGongDetial.I.Show(art);

    protected override void WindowOpen()
    {
        base.WindowOpen();
        var character = CharacterInfoViewUI.I.current!;
        if (character.IsPlayer) onOpenPlayerTrigger.OnTrigger();
        Show(character);
    }

    static Column Kind(string name) =>
        new Column { Grow = 1, Gap = 6 }.With(new Text(name, TextStyle.Heading with { Size = 32 }), new Rule(), new Column());
}
