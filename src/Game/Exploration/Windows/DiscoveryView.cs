/*
 * Shows an encounter's description, rarity and remaining months, and leads into its maze. Show
 * keeps the encounter and its maze data for OnStart, which checks the time left, opens
 * DiscoverMapWindow and closes this one.
 */
namespace Canglan.Game.Exploration;

/// <summary>Tells of an encounter before it is entered. Entering from here takes no days.</summary>
public sealed class DiscoveryView : WindowInstance<DiscoveryView>
{
    const int DaysNeeded = 5;

    readonly Sheet sheet = new() { Width = 760 };
    readonly Text discoverRarity = new("", TextStyle.Lead), timeLeft = new("", TextStyle.Lead), des = new("", TextStyle.Lead);
    DiscoverData? currentData;
    QiYuData? itcdata;

    public DiscoveryView()
    {
        exitButton = new CloseButton();
        this.With(new Veil(), sheet.With(
            des,
            new Rule(),
            new Row { Along = Align.Stretch }.With(discoverRarity, timeLeft),
            new Row { Along = Align.Centre }.With(new PushButton("开始探索", OnStart) { IsMain = true, Shortcut = Key.Space }),
            exitButton));
    }

    public void Show(QiYuData? encounter)
    {
        (itcdata, currentData) = (encounter, encounter?.Discover);
        // Covers both no encounter and one without maze data; either way the window isn't opened,
        // so OnStart can rely on both fields.
        if (currentData == null)
        {
            WarningWindow.Tell(encounter == null ? "奇遇数据为空，无法开始探索。" : "奇遇配置缺失，无法开始探索。");
            return;
        }
        Open();
        (sheet.Title, des.Content) = (Localization.GetStr(currentData.id), currentData.des);
        discoverRarity.Content = $"蕴藏 {Localization.GetStr($"{currentData.targetRarity}")}";
        timeLeft.Content = $"{encounter!.roundLeft}月";
    }

    void OnStart()
    {
        // Part of a day counts as a whole one: 4.2 left is enough, 4.0 is not. Nothing is deducted
        // here.
        if (MathF.Ceiling(GameData.I.currentRoundLeft) < DaysNeeded)
        {
            WarningWindow.Tell("本月时间已经不足探索此处");
            return;
        }
        DiscoverMapWindow.I.Show(currentData!, itcdata!);
        Close();
    }
}
