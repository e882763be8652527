namespace Canglan.Game.GameFlow;

/// <summary>The files of a playthrough. Whatever is named "tmp" is unfinished and stays out of it.</summary>
public static class SaveSlots
{
    const int Kept = 6;
    const string Key = "mainFile";

    public const string Ending = ".sav";

    /// <summary>The folders of all playthroughs.</summary>
    public static IReadOnlyList<string> GetAllFileNames() =>
        Directory.Exists(DataManager.path) ? [.. Directory.GetDirectories(DataManager.path).Order(StringComparer.Ordinal)] : [];

    /// <summary>The newest save of a playthrough, if it has one. Those beyond the sixth are deleted.</summary>
    public static string? Newest(string folder)
    {
        var files = Saves(folder);
        foreach (var old in files.Skip(Kept)) File.Delete(old);
        return files.FirstOrDefault();
    }

    /// <summary>The last save before this one, if there is one.</summary>
    public static string? Before(string file) => Saves(Path.GetDirectoryName(file)!)
        .FirstOrDefault(other => other != file && File.GetLastWriteTimeUtc(other) <= File.GetLastWriteTimeUtc(file));

    /// <summary>The saves, the newest first. Of several written at the same moment the first counts.</summary>
    public static IReadOnlyList<string> Saves(string folder)
    {
        if (!Directory.Exists(folder)) return [];
        var files = Directory.GetFiles(folder, "*" + Ending).Where(file => !Path.GetFileName(file).Contains("tmp"));
        var moments = files.Order(StringComparer.Ordinal).DistinctBy(File.GetLastWriteTimeUtc);
        return [.. moments.OrderByDescending(File.GetLastWriteTimeUtc)];
    }

    /// <summary>Takes a snapshot at once. The task ends when it is safely on the disk, and fails when it isn't.</summary>
    public static async Task Write(GameData game)
    {
        var folder = Path.Combine(DataManager.path, game.folderName);
        var file = FreeName(folder, $"{Files.SafeName(game.playerCharacter.cNamhe)}_{GameData.TimeText(game.roundCount)}");
        await Host.Current.Records.Save(file, Key, game);
        _ = Host.Current.Workers.Run("old saves", () => CleanupOldSaves(folder, file));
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
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            Host.Current.Log.Warning(refusal.Message);
        }
    }

    /// <summary>Keeps the save that has just been written and the six newest others.</summary>
    public static void CleanupOldSaves(string folder, string written)
    {
        foreach (var old in Saves(folder).Where(file => file != written).Skip(Kept)) File.Delete(old);
    }

    static string FreeName(string folder, string name)
    {
        var free = Path.Combine(folder, name + Ending);
        for (var count = 1; File.Exists(free); count++) free = Path.Combine(folder, $"{name}_{count}{Ending}");
        return free;
    }
}
