/*
 * Shows the classics and the two kinds of points of one sect, and starts each deal with them. Show
 * sets the sect that all callbacks work on, and Refrsh copies its books and points to the screen,
 * so it has to run after each change. The rules and payments lie in SectLibrary; this window asks
 * for refusals, lets the player confirm, and reports. Recording, refining and absorbing end in
 * Ponder, which refreshes first and then plays the brooding.
 */
namespace Canglan.Game.Factions;

/// <summary>The library of the player's sect: five shelves of classics, and what its two currencies buy.</summary>
public sealed class CangJingWindow : WindowInstance<CangJingWindow>
{
    static readonly TextStyle number = new(44, Palette.BurntInk, 1.2f) { IsBold = true };

    readonly Bookcase jingDianRoot = new() { Left = 56, Top = 56 };
    readonly Text michuanPoint = new("", number), jingDianPoint = new("", number);
    readonly Brooding brooding = new();
    /// <summary>
    /// An empty sect, so that the field isn't null before the first Show.
    /// </summary>
    Sect current = new();

    public CangJingWindow()
    {
        exitButton = new CloseButton();
        this.With(new Backdrop("academy", mist: 0.35f), new Panel { Width = 1920, Height = 1080 }.With(
            jingDianRoot,
            new Sheet("藏经") { Left = 1466, Top = 56, Width = 404, Height = 968 }.With(
                Purse("秘传点", michuanPoint), Purse("经法点", jingDianPoint), new Rule(),
                Deal("录入经典", Key.R, OpenRecords, $"{SectLibrary.PriceOfRecord}秘传点", "将自己大成的门派武功录入门派经典"),
                Deal("精研", Key.F, OnJingYan, $"{SectLibrary.PriceOfManual}经法点", "精研一本正传秘籍"),
                Deal("吸取秘籍", Key.T, () => DrinkMijiWindow.I.Show(current), $"每本得{SectLibrary.WorthOfManual}经法点", "一品秘籍将被销毁"),
                exitButton)), brooding);
    }

    public void Show(Sect sect)
    {
        current = sect;
        Refrsh();
        Open();
    }

    /// <summary>Shows what has become of books and points, then for a moment what it took.</summary>
    public async Task Ponder(string doing)
    {
        // The change has been made by now, so the new numbers stand behind the veil while the ring
        // closes.
        Refrsh();
        await brooding.Show(doing);
    }

    void Refrsh()
    {
        // Each book opens its details with its own classic bound to the copy button, while the
        // sect is read from the field at the click.
        jingDianRoot.Show(current.allSectJingDian, classic =>
            SectGongFaDetial.I.Show(classic, "研", $"{SectLibrary.PriceOfCopy}经法点", () => Copy(classic)));
        (michuanPoint.Content, jingDianPoint.Content) = ($"{current.legacyPoint}", $"{current.jingDianPoint}");
    }

    void OpenRecords() => SectGongFaDetial.I.ShowOwn([.. SectLibrary.Recordable], "录", $"{SectLibrary.PriceOfRecord}秘传点", Record);

    void Record(GongFaData art)
    {
        // SectLibrary.Record takes the points without checking them, so the refusal must be asked
        // for before the confirmation is offered.
        if (SectLibrary.RefusalToRecord(current, art) is { } reason)
        {
            WarningWindow.Tell(reason);
            return;
        }
        FuntionWindows.I.Show($"是否将{art.dataName}录入至门派经典", $"需花费{SectLibrary.PriceOfRecord}秘传点", () =>
        {
            SectLibrary.Record(current, art);
            SectGongFaDetial.I.Close();
            MessageUI.Tell("已录入门派经典");
            this.Start(() => Ponder("录入中"));
        });
    }

    void Copy(GongFaData classic)
    {
        // Owning the manual or knowing the art is ruled out first, since Copy itself looks only at
        // the points. It needs more than 60: 61 points leave 1.
        if (SectLibrary.RefusalToCopy(classic) is { } reason) WarningWindow.Tell(reason);
        else if (SectLibrary.Copy(current, classic))
        {
            MessageUI.I.Show("已从门派中提取经典");
            SectGongFaDetial.I.Close();
            Refrsh();
        }
    }

    void OnJingYan() => FuntionWindows.I.Show($"是否花费{SectLibrary.PriceOfManual}经法", "精研一本正传秘籍", () =>
    {
        // Refine checks and takes the points only once the player has confirmed. By the time the
        // ring starts, the manual is already theirs.
        if (SectLibrary.Refine(current) is { } manual) this.Start(() => ShowRefined(manual));
        else WarningWindow.Tell("无法凭空杜撰武功,门派经法点不足");
    });

    async Task ShowRefined(MiJiItem manual)
    {
        await Ponder("精研中");
        JingYanResult.I.Show(manual);
    }

    static Row Purse(string name, Text amount) =>
        new Row { Along = Align.Stretch, Height = 54 }.With(new Text(name, TextStyle.Button.In(Palette.HeavyInk)), amount);

    static Column Deal(string word, Key key, Action click, string price, string meaning) =>
        new Column { Gap = 8, Across = Align.Centre }.With(
            new PushButton(word, click) { Width = 320, Shortcut = key },
            new Text(price, TextStyle.Button),
            new Text(meaning, TextStyle.Note));
}
