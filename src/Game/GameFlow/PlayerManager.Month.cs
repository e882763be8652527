namespace Canglan.Game.GameFlow;

/// How a month ends and the next one begins.
partial class PlayerManager
{
    /// <summary>The preference that holds the choice in the settings, 1 to 4.</summary>
    public const string SaveModeKey = "saveMode";

    /// In months, by that choice.
    static readonly int[] saveIntervals = [6, 12, 24, 36];

    bool isEndingMonth, isAskedAgain, hasTipWeight;

    /// <summary>What people want of the player. It is played, one after the other, as soon as the new month has begun.</summary>
    public List<CAvtions> roundActions => Session.I.RoundActions;

    /// <summary>Once, when all of that has been played.</summary>
    public Action? finalAction
    {
        get => Session.I.FinalAction;
        set => Session.I.FinalAction = value;
    }

    /// <summary>The month is ending, a scene of the game's own is being played, or the player is doing something to somebody.</summary>
    public bool IsBusy => isEndingMonth || Session.I.Director.Playing != null || Session.I.IsActing;

    /// <summary>Says that what the player has just agreed to comes after whatever is still going on, if something is.</summary>
    public void TellWhatWaits(string deed)
    {
        if (IsBusy) MessageUI.Tell($"眼前的事一了，便{deed}");
    }

    /// <summary>So many months lie between two saves that the game makes by itself.</summary>
    public int saveDuraing { get; private set; } =
        saveIntervals[Math.Clamp(Host.Current.Preferences.GetInt(SaveModeKey), 1, saveIntervals.Length) - 1];

    /// <summary>Takes over a choice from the settings.</summary>
    public void RefreshSaveMode(int mode)
    {
        if (mode >= 1 && mode <= saveIntervals.Length) saveDuraing = saveIntervals[mode - 1];
    }

    /// <summary>Whether the game saves itself as that month begins.</summary>
    public bool IsSavedIn(int month) => month == 2 || month % saveDuraing == 0;

    /// <summary>The next wish to end the month only brings a warning.</summary>
    public bool WarnsOfWeight => !hasTipWeight && GameData.Player.ToMuchWeight;

    /// <summary>
    /// Ends the month. The new month's days and number are there when this returns, unless the game is busy: then the player's
    /// own wish is dropped, and any other is fulfilled as soon as possible.
    /// </summary>
    /// <param name="tipweight">Only warns, once a month, when the player carries too much.</param>
    /// <param name="isPlayerControl">The player has pressed the button: the days that are left are lost.</param>
    public void ToNewRound(bool tipweight, bool isPlayerControl)
    {
        if (!IsBusy) EndMonth(tipweight, isPlayerControl);
        else if (!isPlayerControl && !isAskedAgain) _ = Session.I.Flows.Start(() => EndMonthLater(tipweight));
    }

    /// Whoever asks for it has to live to see it: an heir's first month is none of it.
    async Task EndMonthLater(bool tipweight)
    {
        var player = GameData.Player;
        isAskedAgain = true;
        TellWhatWaits("过月");
        try { await Wait.Until(() => !IsBusy); }
        finally { isAskedAgain = false; }
        if (GameData.Player == player) ToNewRound(tipweight, isPlayerControl: false);
    }

    void EndMonth(bool tipweight, bool isPlayerControl)
    {
        if (MessageUI.IsReady) MessageUI.I.ClearAll();
        if (tipweight && WarnsOfWeight)
        {
            hasTipWeight = true;
            WarningWindow.Tell("背包重量超限,进入下月将可能会遗失物品");
            return;
        }
        var game = GameData.I;
        game.currentRoundLeft = DaysOfMonth + (isPlayerControl ? 0 : game.currentRoundLeft);
        game.roundCount++;
        _ = Session.I.Flows.Start(PassMonth);
    }

    /// Every step is made, whatever happens in the others, so that the new month always begins.
    async Task PassMonth()
    {
        var (game, world, month) = (GameData.I, GameData.World, GameData.I.roundCount);
        isEndingMonth = true;
        try
        {
            Steps.Raise("the month's end", ToNewRoundEvent);
            Steps.Run("windows of people", ClosePeople);
            Steps.Run("old signs", () => WorldUiManager.Instance.StopAllSignFlash());
            Steps.Run("the bell", () => AduioMgr.Instance.PlayRoundPass());
            Steps.Run("the player", () => game.playerCharacter.OnRoundPass());
            await Steps.Run("people", () => CharacterMgr.Instance.RefreshAllCharacterBeahavior());
            hasTipWeight = false;

            Steps.Run("the world", () => world.OnRoundPass());
            if (month % 12 == 0) Steps.Run("the year", () => world.YearPass());
            if (month % 24 == 0) Steps.Run("the two years", () => world.OnTwoYearPass());
            Steps.Run("tournaments", () => world.UpdateWuLinDaHuiSeason(month));
            Steps.Run("the law", () => game.characterEvent.OnRoundPass());
            PutFightLast();
            Steps.Run("losses", CalculateDrop);

            EnterMonth();

            AchivementData.I.totalRoundCount++;
            Steps.Run("signs of places", () => AdventureSignManager.Instance.Refresh());
            Steps.Run("events", RandomEvents);
            Steps.Run("news", () => WorldBigThingUI.Instance.Show(month));
            Steps.Run("signs of people", () => WorldUiManager.Instance.ForceRecheckAllMapSigns());
            Steps.Run("achievements", ChengJiuCheck);
            if (IsSavedIn(month)) SaveAfterStories(game);
        }
        finally { isEndingMonth = false; }
    }

    /// <summary>
    /// Saves when the last caller has left. What a running story has given by now is only saved together with its end, or it could
    /// be had again.
    /// </summary>
    void SaveAfterStories(GameData game) => Session.I.Director.Play("saving", async () =>
    {
        if (!WindowUI.IsStoryTold) await game.SaveAll();
        else
            _ = Session.I.Flows.Start(async () =>
            {
                await Wait.Until(() => !IsBusy && !WindowUI.IsStoryTold);
                SaveAfterStories(game);
            });
    });

    static void ClosePeople()
    {
        foreach (var window in WindowUI.currentOpenWindow.ToArray())
            if (window is IShowsPeople) window.Close();
    }

    void EnterMonth()
    {
        Steps.Run("missions", PassMissions);
        Steps.Run("the law", () => GameData.I.characterEvent.OnRoundPass());   // for the second time: so fast it forgets
        Session.I.Director.Play("the month's callers", PlayActions);
        Steps.Run("the player's prison", PlayerPrisonRoundService.OnEnterNewRound);
        Steps.Run("the gangs", BangPaiMgr.OnNewRound);
        Steps.Run("the player's cell", () => currentCellCharacter = CharacterMgr.Instance.GetCurrentCellCharacter(currentPos));
        Steps.Run("the player", () => GameData.Player.Refresh());
        Steps.Run("goods for missions", CheckRequireMission);
        Steps.Raise("the new month", OnNewRound);
    }

    static void PassMissions()
    {
        var game = GameData.I;
        foreach (var mission in game.currentMissions.ToArray())
        {
            if (mission.exsitTime > 0)
            {
                Steps.Run(mission.missionName, mission.RoundPass);
                continue;
            }
            MessageUI.Tell($"<color={TextColor.BrightRed}>［过期］</color>“{mission.missionName}”任务已失效");
            mission.Leave();
            foreach (var place in game.worldData.allAdventures.FindAll(place => mission.OnCheckMission(place.sncCode)))
                game.worldData.OnAdventureExpired(place);
        }
    }

    void PutFightLast()
    {
        if (roundActions.Find(action => action.type == CAvtions.Fight) is not { } fight) return;
        roundActions.Remove(fight);
        roundActions.Add(fight);
    }

    async Task PlayActions()
    {
        while (roundActions.Count > 0)
        {
            var next = roundActions[0];
            roundActions.RemoveAt(0);
            await Steps.Run(next.type, next.action);
        }
        var last = finalAction;
        finalAction = null;
        last?.Invoke();
    }
}
