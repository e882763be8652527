using Canglan.Stage.Controls;
using Canglan.Stage.Input;

namespace Canglan.Game.Characters;

/// <summary>Tabs with a page each, of which the chosen one's is open.</summary>
public sealed class PageTabs : TabBar
{
    readonly List<WindowUI> pages = [];

    public PageTabs() => Changed += chosen =>
    {
        foreach (var page in pages.Where(page => page != pages[chosen] && page.OpenSelf)) page.Close();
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

    /// <summary>Opens the page, also when it is open already: then it shows itself anew.</summary>
    public void Show(WindowUI page)
    {
        if (page == pages[Chosen]) page.Open();
        else Choose(pages.IndexOf(page));
    }

    public void ShowAgain() => pages[Chosen].Open();

    public void Close()
    {
        foreach (var page in pages) page.Close();
    }

    /// <summary>Its keys never reach the tabs below it, also not at the last page.</summary>
    protected override bool OnKey(KeyEvent key) => base.OnKey(key) || key.Key is Key.Q or Key.E;
}
