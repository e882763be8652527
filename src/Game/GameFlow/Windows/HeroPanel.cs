/*
 * Shows the player's state on the map, fed in two ways. Refresh copies face, name, money, health
 * and martial score from GameData.Player and has to be called from outside. The token purse
 * instead follows an event of the online item, subscribed in Awake and released in OnDestroy. Both
 * bars go through Change, which starts a movement only for a new value.
 */
using Canglan.Game.Online;

namespace Canglan.Game.GameFlow;

/// <summary>Who the player is: face, name and title, health, the way to the next title, and money.</summary>
public sealed class HeroPanel : Row
{
    const float BarWidth = 230;

    static readonly TextStyle
        name = new(42, Palette.BurntInk, 1.15f) { IsBrushed = true, HasHalo = true },
        number = new(23, Palette.BurntInk, 1.3f) { IsBold = true, HasHalo = true },
        value = TextStyle.Body with { HasHalo = true };

    readonly FaceRing icon = new(140, click: CharacterInfoViewUI.ShowPlayer)
    {
        Name = "角色", Shortcut = Key.C, Tooltip = "你的属性、伤病、行囊与武功（C）",
    };
    /// <summary>
    /// The name may be one the player has typed, so markup is off and it keeps to one line.
    /// </summary>
    readonly Text playerName = new("", name) { Markup = false, MaxLines = 1 }, wuxueText = new("", number);
    readonly Bar hpProgress = new(Palette.Cinnabar) { Width = BarWidth, Height = 20 };
    readonly Bar wuXueProgress = new(Palette.ThickInk) { Width = BarWidth, Height = 20 };
    readonly Text currentHp = new("", value), wuxueProgressText = new("", value);
    readonly Text currentMoney = new("", number), adsCoinSignText = new("", number);
    readonly Row adsCoinSign;

    public HeroPanel()
    {
        (Gap, Across) = (20, Align.Start);
        adsCoinSign = Purse("icons/keep-token", adsCoinSignText, "侠客令");
        // Hidden until the first amount arrives, so no number is shown before one is known.
        adsCoinSign.SetActive(false);
        this.With(icon, new Column { Gap = 4, Across = Align.Start }.With(
            new Row { Gap = 20 }.With(playerName, wuxueText),
            Progress("气血", hpProgress, currentHp, "气血：受了伤，每月只养回一点，也可求医服药。"),
            Progress("武学", wuXueProgress, wuxueProgressText, "武学：到了后面的数，便换下一个名号。"),
            new Row { Gap = 26 }.With(Purse("icons/money-coin", currentMoney, "身上的钱"), adsCoinSign)));
        // Only prepared here, under a key by which it can be played elsewhere. At share 0 the
        // portrait is transparent and 40 to the left; at 1 it stands in its place.
        this.Prepare(TweenControl.PlayerIcon, 0.35, share => (icon.Opacity, icon.Offset) = (share, new(-40 * (1 - share), 0)));
    }

    public void Refresh()
    {
        var (player, statu, titles) = (GameData.Player, GameData.Player.Statu, CharacterTypeMgr.Instance);
        icon.Face = CharacterPortraitResolver.ResolvePortrait(player);
        (playerName.Content, currentMoney.Content) = (player.cNamhe, $"{player.money}文");

        Change(hpProgress, statu.currrentHpRate);
        currentHp.Content = $"气血 {statu.currentHp}/{statu.hpLimit}";

        var score = player.lastWuXue;
        // The goal is the score at which the next title begins. With a score of 30 and a goal of
        // 120 the bar stands at 0.25 and the text reads "武学 30/120".
        var (title, next) = (titles.GetTitle(score), titles.GetWuXue(titles.GetNextTitle(score)));
        // A goal below 1 counts as none: the bar is empty and the text gives the score alone. The
        // test also keeps the division from meeting a zero.
        Change(wuXueProgress, next < 1 ? 0 : Math.Clamp((float)score / next, 0, 1));
        wuxueProgressText.Content = next < 1 ? $"武学 {score}" : $"武学 {score}/{next}";
        (wuxueText.Content, wuxueText.Color) = (title, titles.GetColor(title));
    }

    protected override void Awake() => NetWorkPlyaerMgr.I.onLineItem.onUpdateAdsCoin += OnAdsCoinRefresh;

    /// <summary>
    /// Must mirror Awake: the event would otherwise keep a reference to the destroyed panel and go
    /// on calling it.
    /// </summary>
    protected override void OnDestroy() => NetWorkPlyaerMgr.I.onLineItem.onUpdateAdsCoin -= OnAdsCoinRefresh;

    static void Change(Bar bar, float value)
    {
        // Refresh may come often with the same numbers; without this test each call would start
        // the bar's change again.
        if (bar.Value != value) bar.ChangeTo(value);
    }

    static Row Progress(string name, Bar bar, Text text, string meaning) =>
        new Row { Name = name, Gap = 14, Height = 34, TakesPointer = true, Tooltip = meaning }.With(bar, text);

    static Row Purse(string picture, Text amount, string meaning) =>
        new Row { Gap = 6, TakesPointer = true, Tooltip = meaning }
            .With(new Picture(picture) { Width = 35, Height = 35 }, amount);

    void OnAdsCoinRefresh(int amount)
    {
        // Zero is shown as well, as "x0"; nothing in this class hides the purse again.
        adsCoinSignText.Content = $"x{amount}";
        adsCoinSign.SetActive(true);
    }
}
