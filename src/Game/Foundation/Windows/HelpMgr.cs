/*
 * Reads the help pages from content once and shows them in a window with a list of titles beside
 * the chosen page. The constructor builds one row for each distinct title and indexes its page
 * under the same title. A click on a row goes to Show, which looks the page up, fills both texts
 * and marks the row. WindowInit hooks the opening, which decides on the forum button and picks a
 * first page.
 */
using Canglan.Game.Online;

namespace Canglan.Game.Foundation;

/// <summary>What a traveller asks about: titles at the left, one page at a time at the right.</summary>
public sealed class HelpMgr : WindowInstance<HelpMgr>
{
    readonly Dictionary<string, ListRow> buttons = [];
    readonly OrderedDictionary<string, HelpContent> gameObjectsByType = [];
    readonly Text pageTitle = new("", TextStyle.Heading);
    readonly Text page = new("", TextStyle.Lead with { Size = 24, LineHeight = 1.75f });
    readonly PushButton lunTanBtn = new("玩家论坛") { IgnoresLayout = true, Right = 110, Top = 30 };
    readonly HelpPages pages = Host.Current.Content.Read<HelpPages>("HelpMgr");

    public HelpMgr()
    {
        exitButton = new CloseButton();
        var titles = new ScrollArea { Width = 290 };
        foreach (var content in pages.pages)
        {
            // The first page with a title wins: a later duplicate gets neither an entry nor a row.
            if (!gameObjectsByType.TryAdd(content.title, content)) continue;
            var title = new ListRow(() => Show(content.title)) { Height = 48, HasLine = false };
            titles.Add(buttons[content.title] = title.With(new Text(content.title, TextStyle.Button)));
        }
        Add(new Veil());
        Add(new Sheet("江湖指南") { Width = 1340, Height = 850 }.With(
            new Rule(),
            new Row { Grow = 1, Gap = 60, Across = Align.Stretch }.With(
                titles, new ScrollArea { Grow = 1, Gap = 12 }.With(pageTitle, page)),
            lunTanBtn,
            exitButton));
        lunTanBtn.Clicked += () => Host.Current.OpenAddress(pages.lunTanUrl);
    }

    public override void WindowInit()
    {
        base.WindowInit();
        OnWindowOpen += () =>
        {
            lunTanBtn.SetActive(NetWorkPlyaerMgr.I.useFAngChenMi && pages.lunTanUrl != "");
            // An empty heading means that no page is showing yet, so a later opening keeps the
            // page last read.
            if (pageTitle.Content == "") Show(gameObjectsByType.Keys.First());
        };
    }

    /// <summary>Shows the page of that title; without one the page stays empty.</summary>
    public void Show(string title)
    {
        // An unknown title gives null here, which empties both texts and leaves no row chosen.
        var found = gameObjectsByType.GetValueOrDefault(title);
        (pageTitle.Content, page.Content) = (found?.title ?? "", found?.content ?? "");
        foreach (var (name, button) in buttons) button.IsChosen = name == title;
    }

    sealed class HelpPages
    {
        public string lunTanUrl = "";
        public HelpContent[] pages = [];
    }
}

/// <summary>One page of the help window.</summary>
public sealed class HelpContent
{
    public string title = "", content = "";
}
