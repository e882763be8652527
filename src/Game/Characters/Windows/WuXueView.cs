/*
 * Shows the player's score against the threshold of the next title and the change since the last
 * showing, then fades and closes. WindowOpen compares the fresh score with seen, passes the result
 * to Show and restarts both the fade and the closing timer. PlayerManager's OnStart empties seen,
 * after which the player's lastWuXue is the base again.
 */
namespace Canglan.Game.Characters;

/// <summary>
/// The player's martial score on the way to the next title, and what it has gained since one last looked. It goes by itself.
/// </summary>
public sealed class WuXueView : WindowInstance<WuXueView>
{
    const double ReadingTime = 4, FadingTime = 0.6;

    readonly RadialFill progress = new(Palette.Cinnabar, side: 236);
    readonly Text amount = new("", new(34, Palette.BurntInk, 1.2f) { IsBold = true });
    readonly Text currentTitle = new("", TextStyle.Title with { Size = 44 });
    readonly Text nextTitle = new("", TextStyle.Heading with { Size = 32 });
    readonly Text offSet = new("", new(40, Palette.Malachite, 1.5f) { IsBold = true });
    readonly Tween fading;
    int? seen;

    public WuXueView()
    {
        (isModal, IsGhost) = (false, true);
        fading = this.Prepare("martial score", FadingTime, share => Opacity = 1 - share, delay: ReadingTime);
        Add(new LeafPlace(58)
        {
            new Column { Padding = new(0, 418, 0, 0) }.With(new Sheet { Width = 620, Height = 340, Padding = (38, 42) }.With(
                new Row { Gap = 32 }.With(
                    progress.With(amount),
                    new Column { Grow = 1 }.With(currentTitle, offSet, new Rule(), nextTitle)))),
        });
    }

    public void Show(int offset, int lastAmount)
    {
        var titles = CharacterTypeMgr.Instance;
        var (title, next) = (titles.GetTitle(lastAmount), titles.GetNextTitle(lastAmount));
        // Titles and dial follow the score before the change: Show(20, 80) with a threshold of 100
        // fills 0.8 and reads "80/100" beside "+20".
        var threshold = titles.GetWuXue(next);
        (currentTitle.Content, currentTitle.Color) = (title, titles.GetColor(title));
        (nextTitle.Content, nextTitle.Color) = (next, titles.GetColor(next));
        (progress.Value, amount.Content) = ((float)lastAmount / threshold, $"{lastAmount}/{threshold}");
        offSet.Content = offset > 0 ? $"+{offset}" : $"{offset}";
    }

    protected override void Awake() => PlayerManager.Instance.OnStart += () => seen = null;

    protected override void WindowOpen()
    {
        base.WindowOpen();
        // The old value of seen must be read before the next line overwrites it, or the difference
        // would be 0.
        var (player, last) = (GameData.Player, seen ?? GameData.Player.lastWuXue);
        seen = player.WuXue();
        Show(seen.Value - last, last);
        fading.Restart();
        // Without this, a Close still pending from an earlier opening would cut the new showing
        // short.
        CancelCalls(nameof(Close));
        CallLater(nameof(Close), ReadingTime + FadingTime, Close);
    }
}
