/*
 * Runs one maze at a time on the screen. Show has DiscoverMap generate it and hands over this
 * window as the screen through which the maze asks its questions. Steps by key end in the same
 * map.OnClick as clicks on cells. Update polls the map for steps left, journal, compass and cards,
 * and closes the window once the map is over. A camp differs from other mazes in its title, its
 * panel, its endless steps and a shorter journal.
 */
namespace Canglan.Game.Exploration;

/// <summary>
/// A maze from above: at the left what has happened, at the right what strength is left and where the prize lies, below the tools.
/// Leaving is final, so it takes a click, never a key.
/// </summary>
public sealed partial class DiscoverMapWindow : WindowInstance<DiscoverMapWindow>
{
    const float SheetTop = 126, LeftWidth = 316, RightWidth = 312, JournalBottom = 184, AboveCampPanel = 514;

    /// The keys of the tools also answer questions, and are easily doubled.
    const double Pause = 0.5;

    readonly Backdrop land = new("cave", mist: 0.3f);
    readonly Text discoverNameText = new("", TextStyle.Title with { HasHalo = true }) { Left = 52, Top = 32 };
    readonly Row rewardCards = new() { Left = 392, Right = 60, Top = 44, Height = 46, Gap = 14 };
    readonly DiscoverGrid grid = new();
    readonly DiscoverJournal journal = new();
    readonly Sheet journalSheet = new() { Left = 36, Top = SheetTop, Width = LeftWidth, Padding = new(26, 24, 20, 24) };
    readonly CampPanel camp = new() { Left = 36, Bottom = 32, Width = LeftWidth };
    readonly Text feetLeft = new("", new(58, Palette.BurntInk, 1.15f) { IsBold = true }) { Along = Align.Centre };
    readonly LuoPan luoPan = new() { Right = 62, Top = 416 };
    readonly Row tools = new Row { Bottom = 36, Gap = 32 }.With(
        new DiscoverTool(ItemJsonUseHandler.HuoZheZiId, Key.D1),
        new DiscoverTool(ItemJsonUseHandler.TiShenChaId, Key.D2),
        new DiscoverTool(ItemJsonUseHandler.QingXinCaoId, Key.D3));
    /// <summary>
    /// Made in the constructor because its click reads the map field, which a field initialiser may
    /// not do. It is read at the click, so it means the maze then shown.
    /// </summary>
    readonly PushButton wayOut;
    /// <summary>
    /// Null until the first Show, which must come before anything here that reads it.
    /// </summary>
    DiscoverMap map = null!;
    /// <summary>
    /// Counts already drawn, so that compass and cards change only when the map's counts do. Show
    /// sets cards to -1, which no count equals, so the first Update clears the last maze's cards
    /// even if the new one has none.
    /// </summary>
    int guides, cards;
    /// <summary>
    /// Real time of the last Update in which the map was busy.
    /// </summary>
    double lastQuestion;

    public DiscoverMapWindow()
    {
        IsStory = true;
        this.With(
            land,
            new MazeMist(land) { Left = 386, Right = 384, Top = 104, Bottom = 184 }.With(grid),
            discoverNameText,
            rewardCards,
            journalSheet.With(journal),
            camp,
            new Sheet { Right = 36, Top = SheetTop, Width = RightWidth, Height = 250, Padding = new(20, 26, 20, 20) }.With(
                new Row { Along = Align.Centre }.With(new Picture("icons/skill-travel") { Width = 104, Height = 104 }), feetLeft),
            luoPan,
            wayOut = new("离开奇遇", () => Session.I.Flows.Start(map.OnExitDiscoverClick))
            {
                Right = 62, Bottom = 220, Width = 260, Ground = Palette.Paper,
            },
            tools);
        grid.Fill();
    }

    /// <summary>Brings the player into the maze of a place.</summary>
    public void Show(DiscoverData data, QiYuData place)
    {
        map = DiscoverMap.Generate(data, place, this);
        (guides, cards) = (0, -1);
        discoverNameText.Content = map.IsEnemyCampDiscover ? "敌营" : $"<size=32>奇遇：</size>{Localization.GetStr(data.id)}";
        // Without a picture for this maze the former one stays.
        land.Picture = PictureOf(data, "") ?? land.Picture;
        wayOut.Tooltip = map.IsEnemyCampDiscover ? "营寨不会跑，下回从头来过" : "走了就回不来，没取的都归后来人";
        camp.SetActive(map.IsEnemyCampDiscover);
        // In a camp the journal ends 514 above the bottom instead of 184, to leave room for the
        // camp panel.
        journalSheet.Bottom = map.IsEnemyCampDiscover ? AboveCampPanel : JournalBottom;
        // The last maze's window may still be closing when the next is entered.
        CancelClosing();
        Open();
        grid.Show(map, PictureOf(data, "_地"));
        AduioMgr.Instance.PlayAdventure();
    }

    protected override void OnEscape() { }

    protected override bool OnKey(KeyEvent key)
    {
        // The pattern fails on null, so other keys take no step. Held keys are left out: one
        // press, one step. The base gets the key in either case.
        if (OpenSelf && !key.IsRepeat && StepOf(key.Key) is var (x, y)) Go(new(x, y));
        return base.OnKey(key);
    }

    static (int X, int Y)? StepOf(Key key) => key switch
    {
        Key.Left or Key.A => (-1, 0),
        Key.Right or Key.D => (1, 0),
        Key.Up or Key.W => (0, 1),
        Key.Down or Key.S => (0, -1),
        _ => null,
    };

    void Go(Loc step)
    {
        var here = map.currentPlayerCell.pos;
        // The pattern also fails where the map has no cell, so a step into the dark does nothing.
        if (map.Context[new(here.x + step.x, here.y + step.y)] is { CanMove: true } next) Session.I.Flows.Start(() => map.OnClick(next));
    }

    protected override void Update()
    {
        if (map.IsOver)
        {
            // Update goes on while the window closes, so Close is asked for only once.
            if (OpenSelf && !IsClosing) Close();
            return;
        }
        if (map.IsBusy) lastQuestion = Host.Current.Clock.RealTime;
        var isCalm = Host.Current.Clock.RealTime - lastQuestion > Pause;
        // Tools rest during a question and for half a second after: busy until 10.0, they wake
        // just after 10.5.
        foreach (var tool in tools.Children.OfType<DiscoverTool>()) tool.Enabled = isCalm;
        feetLeft.Content = map.IsEnemyCampDiscover ? "∞" : $"x{map.CurrentAmount}";
        journal.Refresh(map);
        if (map.IsEnemyCampDiscover) camp.Refresh(map);
        if (guides != map.GuideCount)
        {
            guides = map.GuideCount;
            luoPan.Guide(map.LuoPanDirection);
        }
        if (cards != map.RewardCards.Count) ShowCards();
    }

    protected override void WindowClose() => AduioMgr.Instance.ChangeToBackGround();

    /// <summary>One card for each kind, and how often it was found.</summary>
    void ShowCards()
    {
        // The total is compared, not the number of kinds: a second card of a known kind must
        // redraw too. Cards a, b, a become "a 2" and "b".
        cards = map.RewardCards.Count;
        rewardCards.Clear();
        foreach (var kind in map.RewardCards.CountBy(card => card))
            rewardCards.Add(new RewardCard(kind.Value == 1 ? kind.Key : $"{kind.Key} {kind.Value}"));
    }

    /// <summary>Every maze is a place of its own; camps are all alike.</summary>
    static Sprite? PictureOf(DiscoverData data, string part) =>
        SpriteMgr.GetSprite("maze_" + (data.discoverType == DiscoverType.Camp ? "敌营" : data.id) + part);

    sealed class RewardCard : Row
    {
        public RewardCard(string text)
        {
            Padding = (16, 6);
            Add(new Text(text, new(26, Tones.OnInk, 1.2f) { IsBrushed = true }));
            this.Enter();
        }

        protected override void Draw(Painter painter) =>
            Patch.Block.DrawFramed(painter, SKRect.Create(Size), Palette.Ochre, corner: 30, border: 10);
    }
}
