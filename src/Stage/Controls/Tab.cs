/*
 * Labels that stand on a stroke when chosen, and a row that keeps one of them chosen. Clicks and
 * the Q and E keys both lead to Choose, which moves the mark and then raises Changed with the new
 * index. Chosen starts at 0, so the first tab added is marked without an event.
 */
namespace Canglan.Stage.Controls;

/// <summary>A word at the top of a page; the chosen one stands on an ink stroke.</summary>
public class Tab : Clickable
{
    readonly Text word;

    public Tab(string text, Action? click = null, TextStyle? style = null) : base(click)
    {
        Padding = new(24, 6, 24, 10);
        Add(word = new(text, style ?? TextStyle.Tab));
    }

    public bool IsChosen { get; set; }

    public override string Label => word.Label;

    protected internal override void Draw(Painter painter)
    {
        word.Color = !IsEnabled ? Palette.PaleInk : IsChosen ? Tones.OnInk : IsLit ? Palette.BurntInk : Palette.HeavyInk;
        if (IsChosen) Patch.StrongStroke.Draw(painter, SKRect.Create(-6, -5, Size.Width + 12, Size.Height + 6), Palette.BurntInk);
        else if (IsLit) Patch.Line.Draw(painter, SKRect.Create(14, Size.Height - 9, Size.Width - 28, 7), Palette.Cinnabar);
    }
}

/// <summary>Tabs of which one is chosen. Q and E go to the neighbours.</summary>
public class TabBar : Row
{
    readonly List<Tab> tabs = [];

    public TabBar(params ReadOnlySpan<string> names)
    {
        Gap = Space.Unit;
        foreach (var name in names) AddTab(name);
    }

    public event Action<int>? Changed;

    public IReadOnlyList<Tab> Tabs => tabs;

    public int Chosen { get; private set; }

    public Tab AddTab(string name)
    {
        // Each tab's click captures its own index, so the order of the list must not change
        // afterwards.
        var index = tabs.Count;
        var tab = new Tab(name, () => Choose(index)) { IsChosen = index == Chosen };
        tabs.Add(tab);
        Add(tab);
        return tab;
    }

    public void Choose(int index)
    {
        // Choosing the chosen tab again raises nothing.
        if (index == Chosen) return;
        Chosen = index;
        for (var i = 0; i < tabs.Count; i++) tabs[i].IsChosen = i == index;
        Changed?.Invoke(index);
    }

    protected internal override bool OnKey(KeyEvent key)
    {
        var step = key.Key switch { Key.Q => -1, Key.E => 1, _ => 0 };
        if (step == 0) return false;
        // Hidden and disabled tabs are passed over, and the ends don't wrap: from 0 with 1
        // disabled, E lands on 2. With no tab left that way the key stays unhandled.
        for (var next = Chosen + step; next >= 0 && next < tabs.Count; next += step)
        {
            if (!tabs[next].ActiveSelf || !tabs[next].IsEnabled) continue;
            tabs[next].Click();
            return true;
        }
        return false;
    }
}
