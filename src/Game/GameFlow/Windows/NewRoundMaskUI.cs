namespace Canglan.Game.GameFlow;

/// <summary>
/// Covers the map while the month turns, with the new date and some advice. Until it has faded it takes all clicks and keys: a
/// doubled one must not spend the new month.
/// </summary>
public sealed class NewRoundMaskUI : MonoSingleton<NewRoundMaskUI>
{
    const double Fading = 0.5;
    const string SavingTakesTime = "存档中时间较长,请勿关闭.强制退出将导致存档损坏";

    readonly Panel mask = new() { TakesPointer = true };
    readonly Text currentTime = new("", new TextStyle(150, Palette.BurntInk, 1.1f) { IsBrushed = true, BrushesFigures = true });
    readonly Seal care = new("慎", 48);
    readonly Text infoContent = new("", TextStyle.Lead) { Width = 640 };
    readonly Tween close;

    public NewRoundMaskUI()
    {
        mask.Fill();
        mask.SetActive(false);
        var picture = new Picture("scenes/loading-plum") { Fit = PictureFit.Cover };
        picture.Fill();
        var tips = new Column { Gap = 16, Padding = new(0, 14, 0, 0) };
        foreach (var tip in Host.Current.Content.Read<Tips>("MainUI").allTipContents)
            tips.Add(new Row { Gap = 16 }.With(new Seal("", 13), new Text(tip, TextStyle.Lead)));
        var words = new Column { Left = 160, Top = 170, Gap = 18 };
        Add(mask.With(picture, words.With(
            currentTime, new Row { Gap = 18 }.With(care, infoContent), new Rule { Width = 640 }, tips)));
        close = this.Prepare("", Fading, share =>
        {
            (mask.Opacity, words.Opacity) = (1 - share, 1 - 2 * share);   // the words go first, or they would mix with the map's
            if (share == 1) mask.SetActive(false);
        }, Ease.In);
    }

    /// <summary>The new month isn't wholly there yet.</summary>
    public bool IsCovering => mask.IsActive;

    protected override void Awake()
    {
        base.Awake();
        PlayerManager.Instance.ToNewRoundEvent += Show;
        PlayerManager.Instance.OnNewRound += Close;
    }

    protected override bool OnKey(KeyEvent key) => IsCovering;

    void Show()
    {
        var isSaving = PlayerManager.Instance.IsSavedIn(GameData.I.roundCount);
        currentTime.Content = GameData.CurrentTimeText;
        care.SetActive(isSaving);
        infoContent.Content = isSaving ? SavingTakesTime : LoadingWindow.I.allContents.Random() ?? "";
        SetAsLastSibling();     // the month can also end from a window
        close.Rewind();
        mask.SetActive(true);
    }

    void Close() => close.Restart();

    sealed class Tips
    {
        public List<string> allTipContents = [];
    }
}
