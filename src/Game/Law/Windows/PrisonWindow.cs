/*
 * Shows the prisoners and the storage chests of one town, and leads from a click on a chest to the
 * lock game. Show sets currentCity, from which both lists are rebuilt. A click passes the alert
 * check and a confirmation before ExecuteStorageLockPick starts the game, and CityStorageService
 * handles the result before the chests are listed again. The figures for picking a chest come from
 * that service; here they are shown and passed on.
 */
namespace Canglan.Game.Law;

/// <summary>A town's prison: who sits there, and the storage room with what constables took from the player.</summary>
public sealed class PrisonWindow : WindowInstance<PrisonWindow>, IShowsTown
{
    const float Shut = 0.5f;

    static readonly TextStyle emptyStyle = TextStyle.Lead.In(Palette.HeavyInk);

    readonly Grid prisoners = new() { Columns = 2, Cell = new(424, 172), Gap = new(24, 22) };
    readonly Grid chests = new() { Columns = 3, Cell = new(186, 178), Gap = new(64, 28) };
    readonly Text noPrisoners = new("暂无囚犯", emptyStyle), noChests = new("暂无储藏箱", emptyStyle);
    readonly Text storageStatus = new("", TextStyle.Button);
    readonly Seal storageSeal = new("松", 38);
    /// <summary>
    /// Starts as an empty town and not as null, so the methods need no check before the first Show.
    /// </summary>
    CityData currentCity = new();

    public PrisonWindow()
    {
        exitButton = new CloseButton { Right = 56, Top = 40, HasGround = true };
        this.With(new Backdrop("prison", 0), new Panel { Left = 0, Right = 0, Height = 1080 }.With(
            new Text("监狱", TextStyle.Title with { Size = 72 }) { Left = 64, Top = 30, IsNight = true },
            new Row { Top = 132, Height = 890, Gap = 36, Across = Align.Stretch }.With(
                Room("囚犯", new(), prisoners, noPrisoners, 960),
                Room("储藏间", new Row { Gap = 12 }.With(storageSeal, storageStatus), chests, noChests, 804)),
            exitButton));
    }

    public void Show(CityData city)
    {
        currentCity = city;
        Refresh();
        Open();
    }

    /// <summary>Somebody may have been freed.</summary>
    public void RefreshIfOpen()
    {
        if (OpenSelf) Refresh();
    }

    static Sheet Room(string title, Row state, Grid cells, Text empty, float width)
    {
        var list = new ScrollArea { Left = 0, Right = 0, Top = 0, Bottom = 0 };
        return new Sheet { Width = width, Padding = new(44, 28, 44, 36) }.With(
            new Row { Along = Align.Stretch, Height = 48 }.With(new Text(title, TextStyle.Heading), state),
            new Rule(),
            new Panel { Grow = 1 }.With(list.With(cells), empty));
    }

    void Refresh()
    {
        prisoners.Clear();
        foreach (var id in currentCity.prisonNpcIds)
            if (CharacterMgr.Instance.GetCharacterById(id) is { } person) prisoners.Add(new CharacterUI_Prison(person));
        // Counts cards rather than ids, since an id without a character gets no card: a town with
        // only such ids still says that it has no prisoners.
        noPrisoners.SetActive(prisoners.Children.Count == 0);
        RefreshStorageList();
    }

    void RefreshStorageList()
    {
        chests.Clear();
        foreach (var chest in currentCity.storageChests) chests.Add(new StorageChestItemUI(chest, OnClickStorageChest));
        noChests.SetActive(chests.Children.Count == 0);

        var alert = CityStorageService.AlertMonthsLeft(currentCity);
        storageStatus.Content = alert > 0 ? $"戒严中 剩余<b>{alert}</b>个月" : "守备松懈";
        (storageSeal.Text, storageSeal.Color) = alert > 0 ? ("严", Palette.Cinnabar) : ("松", Palette.Malachite);
        // The fading is a sign and does not bar the way; OnClickStorageChest does that with its
        // own check.
        chests.Opacity = alert > 0 ? Shut : 1;
    }

    void OnClickStorageChest(StorageChestData chest)
    {
        if (CityStorageService.IsStorageAlertActive(currentCity))
        {
            Session.I.Flows.Start(CityStorageService.ShowGuardAlertTalk);
            MessageUI.Tell("储藏间戒备森严，暂时无法进入。");
            return;
        }
        var wanted = CityStorageService.GetStorageLockPickFailBadFrameAdd(chest);
        var attempts = CityStorageService.GetStorageLockPickAttemptsLeft(chest);
        // The chance shown for confirmation is handed on to the game and not worked out again, so
        // the player gets the figure they agreed to.
        var chance = CityStorageService.CalculateStorageLockPickChance(chest);
        FuntionWindows.I.Show("撬锁储藏箱", $"当前成功率{chance}%\r\n失败：通缉+{wanted}，剩余尝试{attempts}次，"
            + $"耗尽将触发戒备{CityStorageService.AlertDurationMonths}个月\r\n是否确认撬锁？", () => ExecuteStorageLockPick(chest, chance));
    }

    void ExecuteStorageLockPick(StorageChestData chest, int chance)
    {
        // Held for the callback, because Show may put another town in currentCity before the lock
        // is done; the outcome belongs to the town whose chest was tried.
        var city = currentCity;
        // The failure tip is put together now, before the attempt, so its figure has to be the
        // chance after one more failure and not the present one.
        LockPickWindow.I.Show(chance, isOpen =>
        {
            if (isOpen) CityStorageService.HandleStorageChestSuccess(city, chest);
            else CityStorageService.HandleStorageChestFailure(city, chest);
            RefreshStorageList();
        }, CityStorageService.GetStorageLockPickMaxChance(chest),
            $"撬锁失败…下次成功率提升至{CityStorageService.CalculateStorageLockPickChanceAfterFail(chest)}%");
    }
}
