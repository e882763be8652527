namespace Canglan.Game.Characters;

/// <summary>Tabs with a page each, of which the chosen one's is open.</summary>
public sealed class PageTabs : TabBar
{
    readonly List<WindowUI> pages = [];

    public PageTabs() => Changed += chosen =>
    {
        Close();
        pages[chosen].Open();
    };

    /// <summary>The page still has to be put where it is to lie.</summary>
    public T AddPage<T>(string name, T page) where T : WindowUI
    {
        AddTab(name);
        pages.Add(page);
        return page;
    }

    public Tab TabOf(WindowUI page) => Tabs[pages.IndexOf(page)];

    /// <summary>
    /// Opens the page, or the chosen one, also when it is open already: then it shows itself anew. Where its tab is closed to the
    /// player, the next one that isn't takes its place.
    /// </summary>
    public void Show(WindowUI? page = null)
    {
        var wanted = page == null ? Chosen : pages.IndexOf(page);
        if (!Tabs[wanted].Enabled) wanted = Tabs.ToList().FindIndex(tab => tab.Enabled);
        if (wanted == Chosen) pages[wanted].Open();
        else Choose(wanted);
    }

    public void Close()
    {
        foreach (var page in pages.Where(WindowUI.currentOpenWindow.Contains)) page.Close();
    }

    /// <summary>Its keys never reach the tabs below it, also not at the last page.</summary>
    protected override bool OnKey(KeyEvent key) => base.OnKey(key) || key.Key is Key.Q or Key.E;
}
