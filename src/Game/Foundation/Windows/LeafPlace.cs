namespace Canglan.Game.Foundation;

/// <summary>
/// Where the leaves of a detail window lie: at their place on the character sheet while it is open, so that the list beside them
/// stays in reach, and otherwise in the middle. They go when what they lie on does, or when others come to the same place.
/// </summary>
public sealed class LeafPlace : Row
{
    readonly float onTheSheet;
    WindowUI? below;

    public LeafPlace(float onTheSheet = 44)
    {
        this.onTheSheet = onTheSheet;
        (Height, Padding, Gap, Across) = (1080, new(0, 28, 0, 0), 30, Align.Start);
    }

    /// <summary>Closes all leaves that lie anywhere.</summary>
    public static void CloseAll()
    {
        foreach (var window in WindowUI.currentOpenWindow.ToArray())
            if (window.Find<LeafPlace>() != null) window.Close();
    }

    protected override void OnShown()
    {
        this.Enter();
        Left = CharacterInfoViewUI.IsShown ? onTheSheet : null;
        foreach (var window in WindowUI.currentOpenWindow.ToArray())
            if (window.Find<LeafPlace>() is { } other && other != this && other.onTheSheet == onTheSheet) window.Close();
        below = WindowUI.currentOpenWindow.FindLast(window =>
            window is { IsActive: true, TakesKeys: true } && window.Find<LeafPlace>() == null);
    }

    protected override void Update()
    {
        if (below is { IsActive: false } or { OpenSelf: false }) FindAbove<WindowUI>()?.Close();
    }
}
