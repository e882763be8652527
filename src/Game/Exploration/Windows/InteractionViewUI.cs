/*
 * Shows one place at a time and lets the player enter it. Show stores the place and fills in its
 * texts, Update keeps the days left and the button's wording current, and Enter settles the cost
 * when the button is clicked. Update and Enter both read current, so they do nothing until Show
 * has been given a place.
 */
namespace Canglan.Game.Exploration;

/// <summary>A place that can be entered: what is told of it, and the days that entering takes.</summary>
public sealed class InteractionViewUI : WindowInstance<InteractionViewUI>
{
    readonly Sheet sheet = new() { Right = 60, Top = 470, Width = 700, Padding = new(46, 36, 46, 32) };
    readonly Text
        adventureDes = new("", TextStyle.Lead), adventureDiffcult = new("", TextStyle.Lead), timeLeft = new("", TextStyle.Lead);
    InteractionData? current;

    public InteractionViewUI()
    {
        exitButton = new CloseButton();
        var elsewhere = new Clickable(Close);
        elsewhere.Fill();
        this.With(elsewhere, sheet.With(
            adventureDes,
            new Rule(),
            new Row { Along = Align.Stretch }.With(adventureDiffcult, timeLeft),
            new Row { Along = Align.Centre }.With(enterBtn),
            exitButton));
        enterBtn.Clicked += Enter;
    }

    public TriggerAction onOpenTrigger { get; } = new();

    public PushButton enterBtn { get; } = new("", style: TextStyle.Lead) { IsMain = true, IsCostly = true, Width = 300 };

    static PlayerManager Player => PlayerManager.Instance;

    public void Show(InteractionData? place)
    {
        if (place == null) return;
        onOpenTrigger.OnTrigger();
        Open();
        current = place;
        (sheet.Title, adventureDes.Content, adventureDiffcult.Content) = (place.GetName(), place.GetDes(), place.GetDes_Second());
        // Hides the whole row around the button when the place has nothing to run on entering.
        enterBtn.Parent!.SetActive(place.OnClickEnter != null);
    }

    protected override void Update()
    {
        if (current == null || !OpenSelf || IsClosing) return;
        if (!GameData.World.allAdventures.Contains(current) && MissionPlaces.MissionOf(current) == null)
            Close();    // the month has taken it away
        timeLeft.Content = current.GetTimeLeftText();
        (enterBtn.Text, enterBtn.Shortcut) = current.EnterCostRound is not (> 0 and var days) ? ("进入", Key.Space)
            : days <= Player.RoundLefe ? ($"进入 · {days}天", Key.Space)
            : ($"须{days}天，先过月", MainUI.MonthKey);
    }

    void Enter()
    {
        if (current == null || IsClosing) return;
        var (days, left) = (current.EnterCostRound, Player.RoundLefe);
        // A cost of null fails both comparisons, so entering is then free. With a cost of 5 and 3
        // days left, the click starts a new round instead: nothing is deducted, and the window
        // stays open on the same place.
        if (days > left)
        {
            Player.ToNewRound(tipweight: true, isPlayerControl: false);
            return;
        }
        // The days are paid before OnClickEnter runs, so whatever it starts already finds the
        // reduced count.
        if (days > 0) Player.RoundLefe = left - days;
        current.OnClickEnter?.Invoke();
        Close();
    }
}
