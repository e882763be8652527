/*
 * Shows one art on a leaf, with a price and a button whose word and action come from the caller.
 * Show is for a given art, ShowOwn for a choice from the list in SelectWugong; both fill the leaf
 * through Fill, which also stores the action in ca. Choosing another row marks it and fills the
 * leaf again, so the button acts on the art in view.
 */
namespace Canglan.Game.Factions;

/// <summary>An art on its leaf, and what the library can do with it; beside it the arts to choose from, if any.</summary>
public sealed class SectGongFaDetial : WindowInstance<SectGongFaDetial>
{
    readonly SelectWugong selectWugong = new();
    readonly GongFaLeaf leaf = new();
    readonly PushButton addInBtn = new() { IsMain = true, Shortcut = Key.Space };
    readonly Text price = new("", TextStyle.Lead);
    Action? ca;

    public SectGongFaDetial()
    {
        exitButton = new CloseButton();
        // Attached once and reads ca at the click, so Fill can change the action without touching
        // the handler. Before the first Fill a click does nothing.
        addInBtn.Clicked += () => ca?.Invoke();
        leaf.Foot.With(price, new Panel { Grow = 1 }, addInBtn);
        leaf.Add(exitButton);
        this.With(new Veil(), new Row { Gap = 40, Top = 40, Across = Align.Start }.With(selectWugong, leaf));
    }

    /// <param name="title">The word on the button.</param>
    public void Show(GongFaData art, string title, string cost, Action clickAction)
    {
        // The list may still be out from an earlier ShowOwn.
        selectWugong.SetActive(false);
        Fill(art, title, cost, clickAction);
        Open();
    }

    /// <summary>The player chooses one of their arts.</summary>
    public void ShowOwn(IReadOnlyList<GongFaData> arts, string title, string cost, Action<GongFaData> clickAction)
    {
        // The first art is chosen below, so there has to be one; otherwise the player is told and
        // the window isn't opened.
        if (arts.Count == 0)
        {
            WarningWindow.Tell("还没有修至大成的门派武功");
            return;
        }
        selectWugong.SetActive(true);
        // The rows must be built before Choose runs, because Chosen marks only rows that are
        // already in the list.
        selectWugong.Show(arts, Choose);
        Choose(arts[0]);
        Open();

        void Choose(GongFaData art)
        {
            selectWugong.Chosen = art;
            // The caller's action is bound to this art, and each choice replaces the binding.
            Fill(art, title, cost, () => clickAction(art));
        }
    }

    void Fill(GongFaData art, string title, string cost, Action clickAction)
    {
        leaf.Show(art, ThingFace.Of(art), $"资质 {art.ziZhiCost}");
        (addInBtn.Text, price.Content, ca) = (title, cost, clickAction);
    }
}

/// <summary>Arts of the player's, of which one is chosen.</summary>
sealed class SelectWugong : Sheet
{
    readonly ScrollArea root = new() { Grow = 1 };

    public SelectWugong() : base("录入经典")
    {
        (Width, Height) = (600, 976);
        Add(root);
    }

    public GongFaData? Chosen
    {
        set
        {
            // Sets all the rows and not just the new one, so that the former choice loses its
            // mark.
            foreach (var row in root.Children.OfType<SectWuGongUI>()) row.IsChosen = row.current == value;
        }
    }

    public void Show(IReadOnlyList<GongFaData> arts, Action<GongFaData> choose)
    {
        root.Clear();
        foreach (var art in arts) root.Add(new SectWuGongUI(art, () => choose(art)));
        root.ScrollTo(0);
    }
}

sealed class SectWuGongUI : ThingCell
{
    public SectWuGongUI(GongFaData art, Action choose) : base(ThingFace.Of(art), art.gongfaType, choose)
    {
        current = art;
        if (art is WuGongData { equip: true }) Mark("佩");
    }

    public GongFaData current { get; }
}
