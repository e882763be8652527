/*
 * Fills one window with the result of a tournament: the first fighter in the middle above the
 * prize, the others as cells in two grids. Show replaces whatever an earlier call left, opens the
 * window, plays a sound and waits until it is closed. Each cell starts at opacity 0 and brings
 * itself in after its own delay, so the greetings follow one another.
 */
namespace Canglan.Game.Factions;

/// <summary>The winner of a tournament with the prize, and at both sides all the others, who pay their respects.</summary>
public sealed class WuLinDaHuiRewardWindow : WindowInstance<WuLinDaHuiRewardWindow>
{
    const int AtLeft = 16;
    const double BetweenGreetings = 0.06;

    readonly FaceRing playerIcon = new(372) { RingColor = Palette.Gold };
    readonly Text playerName = new("", TextStyle.Title with { Size = 76 }) { Markup = false };
    readonly Row prizes = new() { Along = Align.Centre, Gap = 40 };
    readonly Grid left = Greetings(), right = Greetings();

    public WuLinDaHuiRewardWindow()
    {
        IsStory = true;
        exitButton = new CloseButton();
        (left.Left, right.Left) = (44, 1320);
        this.With(new Backdrop("arena", mist: 0.6f), new Panel { Width = 1920, Height = 1080 }.With(
            left, right,
            new Sheet { Width = 646, Height = 940, Gap = 34, Padding = new(50, 70, 50, 40) }.With(
                new Row { Along = Align.Centre }.With(playerIcon),
                new Row { Along = Align.Centre }.With(playerName),
                new Rule(),
                prizes,
                exitButton)));
    }

    /// <summary>Ends when the player has seen it.</summary>
    /// <param name="fighters">The player first.</param>
    public async Task Show(IReadOnlyList<Character> fighters, IEnumerable<ViewData> prize)
    {
        (playerIcon.Face, playerName.Content) = (CharacterPortraitResolver.ResolvePortrait(fighters[0]), fighters[0].cNamhe);
        // Without clearing, a second tournament would add its prizes and fighters to those of the
        // first.
        prizes.Clear();
        foreach (var view in prize) prizes.Add(new ViewUI(view));
        foreach (var side in new[] { left, right }) side.Clear();
        // The player is skipped before the count begins, so n is 0 for the second fighter. Of 32
        // fighters, n from 0 to 15 go left and 16 to 30 go right, and the last one greets after 30
        // * 0.06 = 1.8 seconds.
        foreach (var (n, fighter) in fighters.Skip(1).Index())
            (n < AtLeft ? left : right).Add(new WuLinDaHuiRewardCell(fighter, n * BetweenGreetings));
        Open();
        AduioMgr.Instance.PlayMoment("reward");
        // WuLinDaHuiWindow.Init waits for this before it closes the bracket's own window.
        await Closed();
    }

    static Grid Greetings() => new() { Top = 64, Columns = 2, Cell = new(272, 92), Gap = new(12, 28) };
}

/// <summary>One of the beaten, who says a kind word.</summary>
sealed class WuLinDaHuiRewardCell : Row
{
    readonly double after;

    public WuLinDaHuiRewardCell(Character fighter, double after)
    {
        this.after = after;
        (Gap, Opacity) = (20, 0);
        this.With(new FaceRing(92, CharacterPortraitResolver.ResolvePortrait(fighter)), new Slip().With(
            new Text("阁下好武功!", TextStyle.Body)));
    }

    protected override void Awake()
    {
        base.Awake();
        CallLater("Greet", after, () => this.Enter());
    }

    sealed class Slip : Row
    {
        public Slip() => Padding = (14, 6);

        protected override void Draw(Painter painter) => Patch.Block.DrawFramed(painter, SKRect.Create(Size), Tones.Slip, 30, 9);
    }
}
