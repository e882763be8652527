/*
 * Shows one hint at a time over a veil, with the confirming button as the way out; Tell can be
 * awaited, so a story goes on only after the window has closed.
 */
namespace Canglan.Game.Missions;

/// <summary>A hint for new players.</summary>
public sealed class GuideWindow : WindowInstance<GuideWindow>
{
    readonly Text title = new("", TextStyle.Title), content = new("", TextStyle.Lead);
    readonly PushButton ok = new("知道了") { IsMain = true, Shortcut = Key.Space, Width = 250 };

    public GuideWindow()
    {
        exitButton = ok;
        Add(new Veil());
        Add(new Sheet { Width = 880, Padding = new(70, 50, 70, 44) }.With(
            new Row { Along = Align.Centre }.With(title),
            new Rule(),
            content,
            new Row { Along = Align.Centre }.With(ok)));
    }

    /// <summary>For stories: ends when the player has read it.</summary>
    public async Task Tell(string about, string text)
    {
        // Waits out a hint that is still open, or its words would be replaced while being read.
        await Closed();
        (title.Content, content.Content) = (about, text.Trim());
        Open();
        await Closed();
    }
}
