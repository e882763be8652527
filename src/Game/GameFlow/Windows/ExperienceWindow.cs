/*
 * Deals four experiences onto cards and lets the player swap single ones or all of them before
 * going on to the overview. The dealt list is the source for the preview: each deal or swap ends
 * in OnExperienceChanged, which copies it into StartingAttView.ap and refreshes the attributes.
 * The gender choice writes into the same preview by itself. Opening the window begins a new deal.
 */
namespace Canglan.Game.GameFlow;

/// <summary>Four experiences on cards, drawn again as often as one likes, and the choice between a man and a woman.</summary>
public sealed class ExperienceWindow : CreationWindow
{
    const int maxCount = 4;
    const double DealTime = 0.1;

    readonly ExperienceUi[] cards;
    readonly StartingAttView attView = new(icon: 66, row: 46);
    readonly PushButton reGenerateBtn, next;

    /// What lies on the cards, what came last at the end.
    readonly List<ExperienceAsset> expAsste = [];

    public ExperienceWindow(WindowUI overview) : base(new("wilderness", mist: 0.6f))
    {
        cards = [.. Enumerable.Range(0, maxCount).Select(_ => new ExperienceUi(Change))];
        reGenerateBtn = new("四段重抽", Generate) { Width = 250, Shortcut = Key.R };
        next = new("定下此生", overview.Open, TextStyle.Lead) { Width = 280, IsMain = true, Shortcut = Key.Enter };

        Add(new Panel { Width = 1920, Height = 1080 }.With(
            new Text("前尘往事", TextStyle.Title) { Left = 72, Top = 44 },
            new Text("四段经历，便是你的前半生。", TextStyle.Lead.In(Palette.HeavyInk)) { Left = 330, Top = 62 },
            new Row { Left = 72, Top = 150, Gap = 28 }.With(cards),
            new Row { Left = 72, Top = 924, Width = 1244, Along = Align.Centre }.With(reGenerateBtn),
            new GenderSelect { Left = 1396, Top = 60, Width = 460, Height = 360 },
            new Sheet { Left = 1396, Top = 456, Width = 460, Height = 410 }.With(attView),
            new Row { Left = 1396, Top = 924, Width = 460, Along = Align.Centre }.With(next)));
    }

    protected override void WindowOpen()
    {
        base.WindowOpen();
        attView.Refresh();
        Start(Generate);
    }

    /// <summary>Deals all cards anew. Until the last one lies there, nothing can be chosen.</summary>
    async Task Generate()
    {
        // The buttons stay off across the awaits below, so that no swap or second deal starts from
        // them while the list and the cards are only partly filled.
        Enable(false);
        foreach (var card in cards) card.Opacity = 0;
        expAsste.Clear();
        expAsste.AddRange(ExperienceMgr.Instance.Deal(maxCount));
        for (var i = 0; i < maxCount; i++)
        {
            // Needs at least maxCount experiences from Deal; with fewer the index would throw.
            cards[i].Show(expAsste[i]);
            await Wait.Seconds(DealTime);
        }
        OnExperienceChanged();
        Enable(true);
    }

    void Change(ExperienceUi card)
    {
        // The ids of all dealt experiences go along, not just this card's. Null means there is no
        // other, and the card stays as it is.
        if (ExperienceMgr.Instance.GetAssets_Ads([.. expAsste.Select(dealt => dealt.id)]) is not { } other) return;
        // Must come before card.Show, which overwrites current. The list then no longer follows
        // the cards: replacing A in A, B, C, D by E leaves B, C, D, E.
        expAsste.Remove(card.current!);
        expAsste.Add(other);
        card.Show(other);
        OnExperienceChanged();
    }

    void OnExperienceChanged()
    {
        // A copy, because the next deal clears the list in place.
        StartingAttView.ap.exp = [.. expAsste];
        attView.Refresh();
    }

    void Enable(bool enabled)
    {
        foreach (var button in cards.Select(card => card.change).Concat([reGenerateBtn, next])) button.Enabled = enabled;
    }
}
