namespace Canglan.Game.GameFlow;

/// How a life begins: a new one in a new world, another one in the same world, and one that comes from a save.
partial class PlayerManager
{
    const double OpeningTime = 4.9, ClosingTime = 5;
    const float DaysOfMonth = 30;
    const int MonthsBetweenLives = 240;

    /// The first words of a life have been read: the questions may begin.
    public Action? NewGame;

    /// <summary>
    /// The full effects are on: clouds drift by, dusk and dawn take their time, and the mist lifts softly. The preference says
    /// whether they are off.
    /// </summary>
    public static bool EffectiveMode
    {
        get => Host.Current.Preferences.GetInt(Notices.EffectiveMode) == 0;
        set => Host.Current.Preferences.Set(Notices.EffectiveMode, value ? 0 : 1);
    }

    /// <summary>A new playthrough, of which nothing but its empty records exists.</summary>
    public void Init()
    {
        GameData.I = new();
        GameData.I.Init();
    }

    /// <summary>Shows the first words of a life; the windows that make the player follow.</summary>
    public void NewStart()
    {
        AduioMgr.Instance.PlayerNewGame();
        Start(OnNewGame);
    }

    /// <summary>Makes the world around the new player and begins the first month.</summary>
    public void OnFirstStart() => Session.I.Flows.Start(OnFirstStarting);

    /// <summary>Begins a new life in the same world, twenty years later. Ends when the player stands on the road.</summary>
    public Task OnReturnStart()
    {
        if (GameData.I.sect is { } sect)
            foreach (var id in sect.AllParts) SectCellDataMgr.Instance.GetDataByID(id)?.OnFirstStart(GameData.Player);
        GameData.I.knownCity.Clear();
        GameData.I.gifts = new();
        foreach (var city in GameData.World.cityDatas.Values) city.RefreshMission();
        GameData.World.Forget(MonthsBetweenLives);
        GameData.World.Init();
        GameData.World.CheckDiscovery();
        return Session.I.Flows.Start(() => BeginAt(GameData.I.roundCount + MonthsBetweenLives));
    }

    /// <summary>After a load: the player stands where he stood.</summary>
    public void InitWithData()
    {
        AduioMgr.Instance.ChangeToBackGround();
        ShowPlayer();
    }

    async Task OnNewGame()
    {
        var firstMask = StartingWindow.Instance.firstMask;
        firstMask.Show(Setup.firstMask);
        await Wait.RealSeconds(OpeningTime);
        firstMask.Hide();
        AduioMgr.Instance.FirstInto();
        NewGame?.Invoke();
    }

    async Task OnFirstStarting()
    {
        foreach (var step in NewWorld.Steps)
        {
            step();
            await Wait.Frame();
        }
        await BeginAt(round: 1);
    }

    /// <summary>The player stands at the beginning of the road, sees what is around, and has a whole month.</summary>
    async Task BeginAt(int round)
    {
        AdventureSignManager.Instance.Refresh();
        PlayerControl.Instance.ForgetWalk();    // a predecessor's may still wait for a new month
        currentPos = Setup.firstStartIndex;
        ShowPlayer();
        (GameData.I.currentRoundLeft, GameData.I.roundCount) = (DaysOfMonth, round);
        foreach (var cell in Loc.GetRoundLoc(currentPos, Setup.sight)) WarFogManager.Instance.Show(cell);
        GameData.Player.Refresh();
        GameData.Player.Statu.FirstInitHp();
        OnMoveInFinal();    // whom a predecessor last met, and where, is forgotten
        Steps.Raise(nameof(OnStart), OnStart);
        await Wait.Seconds(ClosingTime);
        LoadingWindow.I.OnLoadDone();
        GuideSystem.Instance.OnStart();
    }

    void ShowPlayer() => (playerSign.Face, playerSign.Position) =
        (CharacterPortraitResolver.ResolvePortrait(GameData.Player), WorldMap.ToPos(currentPos));
}
