/*
 * Sets out four lanterns with their blessings over the night pond, on a fixed stage of 1920 by
 * 1080, with a countdown and two buttons below them. The blessings are only words here; nothing in
 * this window turns their effects on or off. Update writes the countdown from the time that
 * AdsButton holds, and Ask lowers the wanted value of the running game.
 */
namespace Canglan.Game.Online;

/// <summary>Four lanterns over a pond: the blessings, which always hold. Whoever has walked here may also ask the law to forget.</summary>
public sealed class PraySystem : WindowInstance<PraySystem>
{
    const float Relief = 3, FirstLantern = 480, BetweenLanterns = 370;

    static readonly SKColor light = new(0xF3, 0xEA, 0xD6);

    static readonly (string Word, string God, string Help)[] blessings =
    [
        ("历练", "星君显灵", "战斗与遭遇的历练多得一份"),
        ("采集", "神君显灵", "采集双倍"),
        ("手艺", "祖师爷显灵", "手艺几率增加"),
        ("制作", "匠神显灵", "引子必出"),
    ];

    readonly Text nextQiYuanShiJian = new("", TextStyle.Lead.In(light) with { Size = 34 });
    readonly Address forum = Host.Current.Content.Read<Address>("PraySystem");

    public PraySystem()
    {
        exitButton = new CloseButton { Right = 56, Top = 44, HasGround = true };
        var qqQun = new PushButton("江湖论坛", () => Host.Current.OpenAddress(forum.qqQun)) { Height = 66 };
        // Without an address the button would have nothing to open.
        qqQun.SetActive(forum.qqQun != "");
        var stage = new Panel { Width = 1920, Height = 1080 };
        for (var i = 0; i < blessings.Length; i++)
        {
            var (word, god, help) = blessings[i];
            // The centres lie at 480, 850, 1220 and 1590. The inner two hang 18 units lower than
            // the outer two, in keeping with the sag of the rope.
            var (x, y) = (FirstLantern + i * BetweenLanterns, i is 0 or 3 ? 168 : 186);
            stage.Add(new Lantern(word) { Left = x - Lantern.Breadth / 2, Top = y });
            // Starts 12 units below the lantern, which is 420 tall, and is centred on the same x,
            // as 190 is half its width.
            stage.Add(new Column { Left = x - 190, Top = y + 432, Width = 380, Across = Align.Centre }.With(
                new Text(god, TextStyle.Heading.In(light)), new Text(help, TextStyle.Body.In(light))));
        }
        this.With(new NightPond(), stage.With(
            new UprightText("祈愿", new(150, light, 1) { IsBrushed = true }) { Left = 84, Top = 290 },
            new Column { Left = 300, Width = 1480, Top = 790, Gap = 40, Across = Align.Centre }.With(
                nextQiYuanShiJian,
                new Row { Gap = 60 }.With(
                    new PushButton($"减少{Relief}通缉", Ask) { IsMain = true, Width = 260, Height = 66 }, qqQun))), exitButton);
    }

    protected override void Update()
    {
        var left = AdsButton.Instance.nextAdsTime;
        // The time is split as seconds: 120 reads as 2 minutes and 0 seconds. Anything below 1
        // counts as ready.
        nextQiYuanShiJian.Content = left < 1 ? "可以进行祈愿" : $"下次祈愿时间: {left / 60}分钟{left % 60}秒";
    }

    static void Ask()
    {
        var deeds = GameData.I.characterEvent;
        // Stops at zero, so a value of 2 becomes 0 and not -1.
        deeds.badFrame = Math.Max(0, deeds.badFrame - Relief);
        NetWorkPlyaerMgr.I.ShowWarning($"已减少{Relief}通缉");
    }

    public sealed class Address
    {
        public string qqQun = "";
    }
}
