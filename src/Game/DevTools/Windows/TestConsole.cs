/*
 * Builds the console by reflection, so a new button or setting in TestMgr appears without a change
 * here. The constructor sorts the members into pages by category, and ShowPage builds the rows of
 * the chosen page anew at each tab change and each opening. Log lines arrive through an event from
 * Awake until OnDestroy.
 */
using System.ComponentModel;
using System.Reflection;

namespace Canglan.Game.DevTools;

/// <summary>The test console: all that <see cref="TestMgr"/> can do, page by page, and beside it what the log says of it.</summary>
public sealed class TestConsole : WindowInstance<TestConsole>
{
    /// <summary>
    /// DeclaredOnly keeps out what TestMgr inherits from object; private helpers and static members
    /// are left out as well.
    /// </summary>
    static readonly BindingFlags own = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    readonly TabBar pages = [];
    readonly OrderedDictionary<string, List<MemberInfo>> content = [];
    readonly ScrollArea page = new() { Grow = 1, Gap = 10, Padding = new(8, 12, 24, 12) };
    readonly LogLines log = [];
    readonly TestAnchor anchor = new();

    public TestConsole()
    {
        exitButton = new CloseButton();
        // Methods come first, so tabs follow the order of the methods' categories, and categories
        // that only fields use come after them.
        Sort(typeof(TestMgr).GetMethods(own).Where(method => method.IsDefined(typeof(AdmBtn))));
        Sort(typeof(TestMgr).GetFields(own));
        foreach (var name in content.Keys) pages.AddTab(name);
        pages.Changed += _ => ShowPage();
        this.With(new Veil(), new Sheet { Width = 1780, Height = 980, Padding = new(44, 32, 44, 48), Gap = 14 }.With(
            new Row { Gap = 30 }.With(new Text("工坊", TextStyle.Title), pages, anchor),
            new Row { Grow = 1, Gap = 24, Across = Align.Stretch }.With(page, new Panel { Width = 900 }.With(log)),
            exitButton));
    }

    public void MoveAnchor() => anchor.Test();

    protected override void Awake() => Host.Current.Log.Written += OnLine;

    protected override void OnDestroy()
    {
        // Without this the log would keep the destroyed window alive and go on writing to it.
        Host.Current.Log.Written -= OnLine;
        base.OnDestroy();
    }

    protected override void WindowOpen()
    {
        base.WindowOpen();
        // Before ShowPage, so the rows start with current months.
        TestMgr.I.RefreshStatus();
        ShowPage();
    }

    /// <summary>
    /// Clears away the menus that TestChoice opens over this window.
    /// </summary>
    protected override void WindowClose() => GeneralMenu.Collect();

    void OnLine(LogLine line) => log.Write(line.Message, line.Kind);

    /// <summary>
    /// Tokens stand in for the order of declaration. A member without a category joins the last one
    /// named: 推进六月 follows 推进一月 onto 光阴. The name starts empty at each call, so fields inherit
    /// nothing from methods.
    /// </summary>
    void Sort(IEnumerable<MemberInfo> members)
    {
        var name = "";
        foreach (var member in members.OrderBy(member => member.MetadataToken))
        {
            name = member.GetCustomAttribute<CategoryAttribute>()?.Category ?? name;
            content.TryAdd(name, []);
            content[name].Add(member);
        }
    }

    void ShowPage()
    {
        page.Clear();
        var members = content.GetAt(pages.Chosen).Value;
        // Fields are shown above the buttons, though the page's list holds the methods first.
        foreach (var field in members.OfType<FieldInfo>()) page.Add(new TestField(TestMgr.I, field));
        var buttons = new Grid { Columns = 2, Cell = new(356, 56), Gap = new(16, 8) };
        foreach (var command in members.OfType<MethodInfo>()) buttons.Add(new TestCommand(TestMgr.I, command));
        page.Add(buttons);
        page.ScrollTo(0);
    }
}
