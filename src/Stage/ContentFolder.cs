namespace Canglan.Stage;

/// <summary>Finds the authored content: beside a published program, or further up when it runs out of the repository.</summary>
public static class ContentFolder
{
    const string Name = "content", Landmark = "fonts";

    public static string Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, Name, Landmark)))
                return Path.Combine(folder.FullName, Name);
        throw new ContentException(Name, 0, "There is no such folder beside the game.");
    }
}
