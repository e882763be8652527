namespace Canglan.Game.Foundation;

/// <summary>Notes errors in errors.log beside the saves, for whoever looks for their cause. It tells nothing else.</summary>
public sealed class ErrorRecord(string folder)
{
    const long MostBytes = 1 << 20;

    /// A fault in every frame would fill the disk.
    const int MostInARun = 100;

    int noted;

    public void OnLine(LogLine line)
    {
        if (line.Kind is LogKind.Error or LogKind.Exception && noted++ < MostInARun) Add($"{line.Message}\n{line.StackTrace}");
    }

    public void Add(string error)
    {
        var file = Path.Combine(folder, "errors.log");
        try
        {
            Directory.CreateDirectory(folder);
            if (File.Exists(file) && new FileInfo(file).Length > MostBytes) File.Delete(file);
            File.AppendAllText(file, $"{DateTime.Now:yyyy-MM-dd HH:mm:ss}  {VersionData.currentVersion}\n{error}\n\n");
        }
        catch (Exception fault) when (Files.IsRefusal(fault)) { }   // there is nowhere left to tell it
    }
}
