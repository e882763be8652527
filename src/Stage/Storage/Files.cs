using System.Security.Cryptography;
using System.Text;

namespace Canglan.Stage.Storage;

/// <summary>Files that are never half written, names that any disk takes, and folders that go without harm to others.</summary>
public static class Files
{
    /// <summary>A disk takes 255 bytes; the rest is room for a date and an ending.</summary>
    const int LongestName = 200;

    /// ERROR_HANDLE_DISK_FULL and ERROR_DISK_FULL of Windows; ENOSPC, and EDQUOT of Linux and macOS.
    static readonly int[] diskFull = [unchecked((int)0x80070027), unchecked((int)0x80070070), 28, 122, 69];

    const int UnfinishedLength = 16;
    const string UnfinishedEnding = ".tmp";

    static readonly Guid run = Guid.NewGuid();

    static readonly HashSet<string> Reserved = new(
        ["CON", "PRN", "AUX", "NUL", "CONIN$", "CONOUT$", .. "0123456789¹²³".SelectMany(n => new[] { $"COM{n}", $"LPT{n}" })],
        StringComparer.OrdinalIgnoreCase);

    /// <summary>Replaces the file as a whole: whatever happens meanwhile, it is never half written.</summary>
    public static void Write(string path, Action<Stream> write) =>
        Write(path, write, unfinished => File.Move(unfinished, path, overwrite: true));

    /// <summary>
    /// Writes a file beside those that are there, and gives its path: name.sav, name_1.sav, name_2.sav and so on. Another game
    /// that does the same at the same moment gets another name.
    /// </summary>
    public static string WriteNew(string path, Action<Stream> write)
    {
        var (free, count) = (path, 0);
        Write(path, write, unfinished =>
        {
            while (!TryMove(unfinished, free)) free = $"{path[..^Path.GetExtension(path).Length]}_{++count}{Path.GetExtension(path)}";
        });
        return free;
    }

    /// <summary>What the file is called until it is whole. It is short, however long the name, and each running game has its own.</summary>
    public static string UnfinishedName(string path) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(Path.GetFileName(path) + run)))[..UnfinishedLength] + UnfinishedEnding;

    /// <summary>The files of a folder that aren't whole, whichever game began them.</summary>
    public static IEnumerable<string> Unfinished(string folder) => !Directory.Exists(folder) ? []
        : Directory.GetFiles(folder, "*" + UnfinishedEnding, new EnumerationOptions()).Where(file =>
            Path.GetFileNameWithoutExtension(file) is { Length: UnfinishedLength } name && name.All(char.IsAsciiHexDigitLower));

    /// <summary>Deletes what a killed game has begun. As long as a game is still writing it, it can't be opened.</summary>
    public static void DeleteUnfinished(string file)
    {
        try { new FileStream(file, FileMode.Open, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose).Dispose(); }
        catch (Exception fault) when (IsRefusal(fault)) { }
    }

    /// <summary>The system refuses: the file is held, protected or gone, or the disk is at fault.</summary>
    public static bool IsRefusal(Exception fault) => fault is IOException or UnauthorizedAccessException;

    /// <summary>The write failed because nothing more fits on the disk, or into the user's share of it.</summary>
    public static bool IsDiskFull(Exception fault) => fault is IOException && diskFull.Contains(fault.HResult);

    /// <summary>Turns any text into the name of one file or folder. It never holds "tmp", which marks unfinished files.</summary>
    public static string SafeName(string text)
    {
        var name = new StringBuilder();
        var bytes = 0;
        foreach (var rune in text.Replace("tmp", "t_mp", StringComparison.OrdinalIgnoreCase).EnumerateRunes())
        {
            var safe = IsSafe(rune) ? rune : new Rune('_');
            bytes += safe.Utf8SequenceLength;
            if (bytes > LongestName) break;
            name.Append(safe);
        }
        var trimmed = name.ToString().Trim(' ', '.');
        return trimmed.Length == 0 || Reserved.Contains(trimmed.Split('.')[0].TrimEnd()) ? "_" + trimmed : trimmed;
    }

    /// <summary>Moves a file that can't be read out of the way, so that it is neither lost nor read again.</summary>
    public static void SetAside(string path) => File.Move(path, path + ".damaged", overwrite: true);

    /// <summary>
    /// Deletes a folder with all that is in it; of a link only the link. If a folder inside is to be spared, the one around it
    /// stays too, and the answer is false.
    /// </summary>
    public static bool DeleteFolder(string folder, Func<string, bool>? spares = null)
    {
        var info = new DirectoryInfo(folder);
        if (!info.Exists) return false;
        try
        {
            if (info.LinkTarget != null)
            {
                info.Delete();
                return true;
            }
            foreach (var file in info.EnumerateFiles()) file.Delete();
            foreach (var inner in info.EnumerateDirectories())
                if (spares?.Invoke(inner.Name) != true) DeleteFolder(inner.FullName, spares);
            info.Delete();
            return true;
        }
        catch (Exception fault) when (IsRefusal(fault))
        {
            return false;
        }
    }

    static void Write(string path, Action<Stream> write, Action<string> finish)
    {
        var folder = Path.GetDirectoryName(Path.GetFullPath(path))!;
        Directory.CreateDirectory(folder);
        var unfinished = Path.Combine(folder, UnfinishedName(path));
        try
        {
            using (var stream = File.Create(unfinished))
            {
                write(stream);
                stream.Flush(flushToDisk: true);
            }
            finish(unfinished);
        }
        catch
        {
            File.Delete(unfinished);
            throw;
        }
    }

    /// <summary>Answers false when there is a file of that name.</summary>
    static bool TryMove(string from, string to)
    {
        try
        {
            File.Move(from, to);
            return true;
        }
        catch (IOException) when (File.Exists(to)) { return false; }
    }

    static bool IsSafe(Rune rune) =>
        !Rune.IsControl(rune) && rune != Rune.ReplacementChar && !(rune.IsAscii && "/\\:*?\"<>|".Contains((char)rune.Value));
}
