namespace Canglan.Wire;

/// <summary>Files that only their owner may read, from their first byte on.</summary>
public static class PrivateFile
{
    const UnixFileMode OwnersAlone = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    /// <summary>Replaces the file as a whole: whatever happens meanwhile, it is never half written.</summary>
    public static void Write(string path, byte[] content)
    {
        var unfinished = path + ".tmp";
        try
        {
            File.Delete(unfinished);
            using (var file = Create(unfinished))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            File.Move(unfinished, path, overwrite: true);
        }
        catch
        {
            File.Delete(unfinished);
            throw;
        }
    }

    /// <summary>Takes a file from everybody else, or begins an empty one.</summary>
    public static void Claim(string path)
    {
        if (!File.Exists(path)) Create(path).Dispose();
        else if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(path, OwnersAlone);
    }

    static FileStream Create(string path)
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = OwnersAlone;
        return new(path, options);
    }
}
