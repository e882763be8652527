/*
 * Shows the classics two categories to a row, built afresh from BookSOManager when the window
 * opens or Refresh is called. The constructor makes just the frame, and closing takes BookWindow
 * and DianJiDetial along if they are open.
 */
namespace Canglan.Game.Martial;

/// <summary>All classics, by what they are about, and how much of them the player has read.</summary>
public sealed class AllKnowlagyWindow : WindowInstance<AllKnowlagyWindow>
{
    readonly ScrollArea root = new() { Grow = 1, Gap = 6 };

    public AllKnowlagyWindow()
    {
        exitButton = new CloseButton();
        var paper = new Sheet("典籍") { Left = 32, Right = 32, Height = 1032, Gap = 8, Padding = (64, 30) };
        this.With(new Veil(), paper.With(root, exitButton));
    }

    /// <summary>After something has been read.</summary>
    public void Refresh()
    {
        // Without this the old lists would stay beside the new ones.
        root.Clear();
        foreach (var pair in BookSOManager.Instance.typeByBooks.Chunk(2))
        {
            var line = new Row { Gap = Space.Padding * 2, Across = Align.Start };
            // With an odd number of categories, the last row holds a single list.
            foreach (var (category, books) in pair) line.Add(new BookList(category, books));
            root.Add(line);
        }
    }

    protected override void WindowOpen()
    {
        base.WindowOpen();
        Refresh();
    }

    protected override void WindowClose()
    {
        foreach (var window in new WindowUI[] { BookWindow.I, DianJiDetial.I })
            if (window.OpenSelf) window.Close();
    }
}
