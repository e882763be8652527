/*
 * Asks whether the player leaves with what was found, and lets the caller await the reply. Ask
 * fills the grid, opens the window and waits on a new Answer. The main button gives true; closing
 * in another way gives false through WindowClose.
 */
namespace Canglan.Game.Exploration;

/// <summary>All that was found, once the prize is won: the player takes it and leaves, or goes on exploring.</summary>
public sealed class DiscoverReward : WindowInstance<DiscoverReward>
{
    readonly Text successed = new("", TextStyle.Title) { Along = Align.Centre };
    readonly Grid root = new() { Columns = 6, Cell = new(150, 200), Gap = new(14, 18), Along = Align.Centre };
    /// <summary>
    /// Null until the first Ask, and replaced by each one, so an old reply can't answer a new
    /// question.
    /// </summary>
    Answer<bool>? asked;

    public DiscoverReward()
    {
        exitButton = new PushButton("继续探索") { Shortcut = Key.Escape };
        var collect = new PushButton("满载而归", () => Answer(true)) { IsMain = true };
        var room = new Panel().With(new Sheet { Width = 1060 }.With(
            successed,
            new Rule(),
            new ScrollArea { Grow = 1 }.With(root),
            new Row { Along = Align.Centre, Gap = Space.Buttons }.With(exitButton, collect)));
        room.Fill(RewardPanel.FreeEdge);
        this.With(new Veil(), room);
    }

    /// <summary>Whether the player leaves with it.</summary>
    public async Task<bool> Ask(string title, IReadOnlyList<ViewData> found)
    {
        successed.Content = title;
        root.Clear();
        foreach (var thing in found) root.Add(new ViewUI(thing));
        Open();
        AduioMgr.Instance.PlayMoment("reward");
        return await (asked = new());
    }

    protected override void WindowClose() => asked?.Give(false);

    void Answer(bool leaves)
    {
        // The answer must be given before Close, because closing gives false.
        asked?.Give(leaves);
        Close();
    }
}
