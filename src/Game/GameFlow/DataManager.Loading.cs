namespace Canglan.Game.GameFlow;

/// How an old life goes on, or why it can't.
partial class DataManager
{
    static Task<GameData> Read(string file) => Host.Current.Workers.Run("load", () => SaveSlots.Read(file));

    /// <summary>Waits for the save under the cover. Whatever goes wrong there is told, and leads on.</summary>
    async Task OnLoading()
    {
        LoadingWindow.I.OnLoad();
        Count(Loads, first: 1);
        var (file, life) = (currentPath, Wished.Life);
        Wished.Life = null;
        try
        {
            var game = await (life ?? Read(file));
            await Wait.Frame();   // ends here if the player has left meanwhile
            Resume(game);
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            GameData.I = null!;
            Refuse(file, fault);
            return;
        }
        LoadingWindow.I.OnLoadDone();
        await RehearseSaving(SomeOf(GameData.I));
    }

    /// <summary>Everything on the stage learns of the loaded life within one frame, so that nothing sees half of it.</summary>
    static void Resume(GameData game)
    {
        GameData.I = game;
        game.BindSharedRecords();
        var isOld = OldSaves.Migrate(game);
        PlayerManager.Instance.InitWithData();
        WarFogManager.Instance.InitWithData();
        CharacterMgr.Instance.InitWithData();
        game.worldData.LoadInit();
        if (isOld) OldSaves.Settle();
        game.InitBangPaiAfterWorldReady();
        BeginDay(game);
        NpcCompanionSystem.TriggerImmediateCompanionCreateOnLoad();
        AdventureSignManager.Instance.Refresh();
        GuideSystem.Instance.OnLoadDataDone();
        PlayerManager.Instance.OnMoveInFinal();
        GuideSystem.Instance.CheckMission();
        if (game.debugMode) I.OpenDebugMode();
    }

    /// <summary>Tells why a save can't be read, and offers the one before it.</summary>
    void Refuse(string file, Exception fault)
    {
        Host.Current.Log.Warning($"{Path.GetFileName(file)}: {fault}");
        var older = SaveSlots.Before(file);
        SaveSlots.SetAside(file, fault);
        var problem = $"存档“{Path.GetFileNameWithoutExtension(file)}”{Reason(fault)}。";
        if (older == null)
        {
            WarningWindow.Tell($"{problem}\r\n此前也没有别的存档了。", BackToMenu, "返回标题");
            return;
        }
        var offer = $"{problem}\r\n可以从更早的“{Path.GetFileNameWithoutExtension(older)}”继续。";
        WarningWindow.Confirm(offer, () => GoOn(older), "继续", BackToMenu, "返回标题");
    }

    static void GoOn(string file)
    {
        LoadGameFile(file);
        Host.Current.Scenes.Load(Game.Play);
    }

    static string Reason(Exception fault) => (fault as RecordFileException)?.Fault switch
    {
        FileFault.Empty => "是空的",
        FileFault.Foreign => "不是这个游戏的存档",
        FileFault.Newer => "出自更新的版本，要先更新游戏才能读取",
        FileFault.Damaged => "已经损坏，无法读取",
        _ => "读取失败",
    };
}
