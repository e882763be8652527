namespace Canglan.Game.Factions;

/// <summary>What has become of a life, told in columns from right to left. A new one begins behind it.</summary>
public sealed class ZhuanShengTween : WindowInstance<ZhuanShengTween>
{
    const float Delay = 1, FadeTime = 0.45f, ColumnWidth = 88, TitleWidth = 99, Length = 880;
    const int Titles = 2;

    static readonly TextStyle title = new(48, Palette.BurntInk, 1.3f) { IsBrushed = true }, line = TextStyle.Lead with { Size = 32 };

    readonly Panel mo = new() { Left = 60, Top = 74, Width = 900, Height = Length };
    readonly PushButton enterBtn = new("继续")
    {
        IsMain = true, Shortcut = Key.Space, Right = 100, Bottom = 62, Width = 220, Height = 68,
    };
    Answer<bool>? isRead;

    public ZhuanShengTween()
    {
        (closeDelay, IsStory) = (2 * FadeTime, true);
        enterBtn.Clicked += () => isRead?.Give(true);
        this.With(new Backdrop("loading-plum", 0), new Panel { Width = 1920, Height = 1080 }.With(mo, enterBtn));
        openTween = this.Prepare(nameof(ZhuanShengTween), FadeTime, share => Opacity = share);
    }

    /// <summary>
    /// Ends the player's life. The scene lasts until the heir stands on the road: until then no month ends, nobody calls, and
    /// nothing is saved. Whatever is going on comes first.
    /// </summary>
    /// <param name="end">What the player has agreed to.</param>
    public static void Play(bool isFounder, Action end) => _ = Session.I.Flows.Start(async () =>
    {
        var player = GameData.Player;
        PlayerManager.Instance.TellWhatWaits(isFounder ? "开宗立派" : "接任掌门");
        await Wait.Until(() => !PlayerManager.Instance.IsBusy);
        Session.I.Director.Play("a life's end", async () =>
        {
            if (GameData.Player != player) return;    // agreed twice, and that life is over
            foreach (var window in WindowUI.currentOpenWindow.ToArray()) window.Close();
            end();
            await I.Tell(isFounder);
            var left = LifeEnd.Settle();
            I.Leave();
            await StartingWindow.Instance.Succeed(left);
        });
    });

    async Task Tell(bool isFounder)
    {
        AduioMgr.Instance.PlayLegacy();
        mo.Clear();
        enterBtn.SetActive(false);
        enterBtn.Enabled = true;
        var answer = isRead = new();
        Open();
        var right = 0f;
        foreach (var (i, words) in LifeEnd.Biography(isFounder).Index())
        {
            var isTitle = i < Titles;
            mo.Add(new UprightText(words, isTitle ? title : line, spacing: isTitle ? 0.04f : 0.08f)
            {
                Right = right, Top = 0, Height = Length, Opacity = 0,
            });
            right += isTitle ? TitleWidth : ColumnWidth;
        }
        foreach (var column in mo.Children.OfType<UprightText>().ToArray())
        {
            _ = column.FadeTo(1, Delay);
            await Wait.Seconds(Delay);
        }
        await Wait.Seconds(Delay);
        enterBtn.SetActive(true);
        await answer;
    }

    /// <summary>It stays until what comes behind it can be seen.</summary>
    void Leave()
    {
        enterBtn.Enabled = false;
        Close();
        this.Animate(FadeTime, share => Opacity = 1 - share, delay: FadeTime);
    }
}
