namespace Canglan.Game.GameFlow;

/// <summary>The files of a playthrough. Whatever is named "tmp" is unfinished and stays out of it.</summary>
public static class SaveSlots
{
    const int Shown = 6;

    public const string Ending = ".sav";

    /// <summary>The folders of all playthroughs.</summary>
    public static IReadOnlyList<string> GetAllFileNames() =>
        Directory.Exists(DataManager.path) ? [.. Directory.GetDirectories(DataManager.path).Order(StringComparer.Ordinal)] : [];

    /// <summary>The newest save of a playthrough, if it has one. Those beyond the sixth are deleted.</summary>
    public static string? Newest(string folder)
    {
        var files = Files(folder);
        foreach (var old in files.Skip(Shown)) File.Delete(old);
        return files.FirstOrDefault();
    }

    /// <summary>The saves, the newest first. Of several written at the same moment the first counts.</summary>
    public static IReadOnlyList<string> Files(string folder) =>
    [
        .. Directory.GetFiles(folder, "*" + Ending).Where(file => !Path.GetFileName(file).Contains("tmp")).Order(StringComparer.Ordinal)
            .DistinctBy(File.GetLastWriteTimeUtc).OrderByDescending(File.GetLastWriteTimeUtc),
    ];
}
