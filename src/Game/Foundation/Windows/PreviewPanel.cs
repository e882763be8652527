/*
 * Shows entries as cells in a grid beside a text, either to look at or to pick from. Callers first
 * stage options through the SetNext methods and SetOnCloseOnce, then call one of the public
 * showing methods. These end in the private Show, which uses the staged options up, rebuilds the
 * cells and puts the options back to their defaults. A click on a cell that can be picked only
 * calls onSelect, and the caller answers with UpdateSelectableState and UpdateDetailText. Closing
 * runs the callback of that showing once.
 */
namespace Canglan.Game.Foundation;

/// <summary>
/// Shows what something holds, or lets the player pick from it while the words beside it keep count. What is set with a "Next"
/// belongs to the next showing alone.
/// </summary>
public sealed class PreviewPanel : WindowInstance<PreviewPanel>
{
    /// From so many things on it is taller, and then it scrolls.
    const int Many = 11;

    readonly Sheet sheet = new() { Width = 1260 };
    readonly Text detial = new("", TextStyle.Lead with { LineHeight = 1.9f }) { Width = 310 };
    readonly Grid root = new() { Columns = 5, Cell = new(150, 200), Gap = new(14, 22) };
    readonly Row btnRoot = new() { Along = Align.End, Gap = Space.Buttons };
    readonly PushButton baseBtn = new(CloseText) { Shortcut = Key.Escape };
    /// <summary>
    /// Filled only when entries can be picked, so marking an entry of a plain preview does nothing.
    /// </summary>
    readonly Dictionary<ViewData, PreviewUICell> selectableCellMap = [];

    const string CloseText = "关闭";

    (string Text, bool IsMain) nextCloseButton = (CloseText, false);
    (string Text, Action Action)? nextExtraAction;
    bool nextSelectSignVisible = true;
    /// <summary>
    /// The first waits for the next showing, the second belongs to the current one.
    /// </summary>
    Action? nextOnCloseOnce, onCloseOnce;
    PushButton? extraActionButton;

    public PreviewPanel()
    {
        exitButton = baseBtn;
        btnRoot.Add(baseBtn);
        Add(new Veil());
        Add(sheet.With(
            new Row { Grow = 1, Gap = Space.Groups, Across = Align.Stretch }.With(
                detial, new ScrollArea { Grow = 1, Padding = (0, 10) }.With(root)),
            new Rule(),
            btnRoot));
    }

    /// <param name="isMain">It is what the player has come for, not only the way out.</param>
    public void SetNextCloseButtonText(string text, bool isMain = false) => nextCloseButton = (text, isMain);

    /// <summary>A button beside the close button, which leaves the panel open.</summary>
    public void SetNextExtraActionButton(string text, Action action) => nextExtraAction = (text, action);

    public void SetNextSelectSignVisible(bool visible) => nextSelectSignVisible = visible;

    public void SetOnCloseOnce(Action callback) => nextOnCloseOnce = callback;

    public void Show(string text, IReadOnlyList<ViewData> entries) => Show(text, entries, null, _ => false);

    public void ShowOne(string text, object? thing, string type) => Show(text, [new(thing, type)]);

    /// <summary>
    /// Without an art there is still one cell, with a null thing and another type.
    /// </summary>
    public void ShowGongFa(string text, GongFaData? art) =>
        ShowOne(text, art == null ? null : new MiJiItem(art), art == null ? "武功" : "秘籍");

    public void ShowSelectable(string text, Action<ViewData> onSelect, IReadOnlyList<ViewData> entries) =>
        Show(text, entries, onSelect, _ => false);

    public void ShowSelectableWithState(
        string text, Action<ViewData> onSelect, Func<ViewData, bool> isSelected, IReadOnlyList<ViewData> entries) =>
        Show(text, entries, onSelect, isSelected);

    public void UpdateDetailText(string text) => detial.Content = text;

    /// <summary>Marks an entry as picked or free, after the caller has decided.</summary>
    public void UpdateSelectableState(ViewData entry, bool selected)
    {
        if (selectableCellMap.TryGetValue(entry, out var cell)) cell.IsSelected = selected;
    }

    protected override void WindowClose()
    {
        selectableCellMap.Clear();
        // The field is emptied before the call, so a callback that opens the panel again keeps
        // what it sets for that new showing.
        var callback = onCloseOnce;
        onCloseOnce = null;
        try { callback?.Invoke(); }
        catch (Exception exception) { Host.Current.Log.Warning($"[PreviewPanel] onCloseOnce 执行异常：{exception}"); }
    }

    void Show(string text, IReadOnlyList<ViewData> entries, Action<ViewData>? onSelect, Func<ViewData, bool> isSelected)
    {
        detial.Content = text;
        (baseBtn.Text, baseBtn.IsMain) = nextCloseButton;
        baseBtn.Shortcut = baseBtn.IsMain ? Key.Space : Key.Escape;
        onCloseOnce = nextOnCloseOnce;
        ShowExtraButton();
        // The grid has five columns: 10 entries make two rows at height 680, while the 11th starts
        // a third row and gives 880.
        sheet.Height = entries.Count < Many ? 680 : 880;
        Open();
        root.Clear();
        selectableCellMap.Clear();
        foreach (var entry in entries)
        {
            var cell = new PreviewUICell(entry, onSelect, nextSelectSignVisible) { IsSelected = isSelected(entry) };
            root.Add(cell);
            if (onSelect != null) selectableCellMap[entry] = cell;
        }
        // The reset comes last, since the buttons and cells above still read these values.
        nextCloseButton = (CloseText, false);
        (nextExtraAction, nextSelectSignVisible, nextOnCloseOnce) = (null, true, null);
    }

    void ShowExtraButton()
    {
        // The button of the previous showing goes even when this one has none.
        extraActionButton?.Destroy();
        extraActionButton = null;
        if (nextExtraAction is not { } extra) return;
        extraActionButton = new(extra.Text, extra.Action) { IsMain = true, Shortcut = Key.Space };
        btnRoot.Insert(0, extraActionButton);
    }
}
