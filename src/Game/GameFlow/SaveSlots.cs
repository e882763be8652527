namespace Canglan.Game.GameFlow;

/// <summary>The files of a playthrough. Whatever is named "tmp" is unfinished and stays out of it.</summary>
public static class SaveSlots
{
    const int Kept = 6;
    const string Key = "mainFile";

    public const string Ending = ".sav";

    /// Where deleted playthroughs go first. No player's name begins with a dot.
    const string Deleted = ".deleted";

    static readonly EnumerationOptions everything = new() { AttributesToSkip = default };

    static string RubbishBin => Path.Combine(DataManager.path, Deleted);

    /// <summary>The folders of all playthroughs.</summary>
    public static IReadOnlyList<string> GetAllFileNames() => [.. Playthroughs(DataManager.path).Order(StringComparer.Ordinal)];

    /// <summary>Whether anything was saved in a data folder that hasn't been deleted since.</summary>
    public static bool HasLives(string dataFolder) =>
        Playthroughs(Path.Combine(dataFolder, DataManager.Playthroughs))
            .Any(folder => Directory.EnumerateFiles(folder, "*" + Ending, everything).Any());

    /// <summary>Where a life is saved.</summary>
    public static string FolderOf(GameData game) => Path.Combine(DataManager.path, game.folderName);

    /// <summary>The newest save of a playthrough, if it has one. Those beyond the sixth are deleted.</summary>
    public static string? Newest(string folder)
    {
        var files = WithPlaces(folder);
        DeleteAll(files.Skip(Kept).Where(save => save.Place > 0).Select(save => save.File));   // of earlier ones no order is sure
        return files.FirstOrDefault().File;
    }

    /// <summary>The last save before this one, if there is one.</summary>
    public static string? Before(string file) =>
        Saves(Path.GetDirectoryName(file)!).SkipWhile(other => other != file).Skip(1).FirstOrDefault();

    /// <summary>The saves, the one written last first.</summary>
    public static IReadOnlyList<string> Saves(string folder) => [.. WithPlaces(folder).Select(save => save.File)];

    /// <summary>Takes a snapshot at once. The task gives its file when it is safely on the disk, and fails when it isn't.</summary>
    public static async Task<string> Write(GameData game)
    {
        var folder = FolderOf(game);
        var name = $"{Files.SafeName(game.playerCharacter.cNamhe)}_{GameData.TimeText(game.roundCount)}{Ending}";
        var file = await Host.Current.Records.SaveNext(Path.Combine(folder, name), Key, game);
        _ = Host.Current.Workers.Run("old saves", () => CleanupOldSaves(folder, file));
        return file;
    }

    /// <summary>Reads a save, on any thread. Later saves of it go to the folder where it lies now.</summary>
    public static GameData Read(string file)
    {
        var game = Host.Current.Records.Load<GameData>(file, Key);
        game.folderName = Path.GetFileName(Path.GetDirectoryName(file)!);
        return game;
    }

    /// <summary>Takes a spoilt file out of the list. One that a later version of the game can read stays there.</summary>
    public static void SetAside(string file, Exception fault)
    {
        if (fault is not RecordFileException { Fault: not FileFault.Newer }) return;
        try { Files.SetAside(file); }
        catch (Exception refusal) when (Files.IsRefusal(refusal))
        {
            Host.Current.Log.Warning(refusal.Message);
        }
    }

    /// <summary>Deletes a playthrough, all of it or nothing: while another program holds a file of it, the answer is false.</summary>
    public static bool Delete(string folder)
    {
        try
        {
            Directory.CreateDirectory(RubbishBin);
            Directory.Move(folder, Path.Combine(RubbishBin, $"{Guid.NewGuid():N}"));
        }
        catch (Exception fault) when (Files.IsRefusal(fault))
        {
            Host.Current.Log.Warning(fault.Message);
            return false;
        }
        Helper.DeleteFiles(RubbishBin);
        return true;
    }

    /// <summary>Keeps the save that has just been written and the six newest others.</summary>
    public static void CleanupOldSaves(string folder, string written) =>
        DeleteAll(Saves(folder).Where(file => file != written).Skip(Kept));

    static IEnumerable<string> Playthroughs(string path) => !Directory.Exists(path) ? []
        : Directory.GetDirectories(path, "*", everything).Where(folder => Path.GetFileName(folder) != Deleted);

    static IReadOnlyList<(string File, long Place)> WithPlaces(string folder)
    {
        try
        {
            var files = Host.Current.Records.NewestFirst(folder, "*" + Ending);
            return [.. files.Where(save => !Path.GetFileName(save.File).Contains("tmp"))];
        }
        catch (Exception fault) when (Files.IsRefusal(fault))
        {
            Host.Current.Log.Warning(fault.Message);
            return [];
        }
    }

    /// <summary>What can't be deleted stays, and is tried again the next time.</summary>
    static void DeleteAll(IEnumerable<string> files)
    {
        foreach (var file in files)
        {
            try { File.Delete(file); }
            catch (Exception fault) when (Files.IsRefusal(fault))
            {
                Host.Current.Log.Warning(fault.Message);
            }
        }
    }
}
