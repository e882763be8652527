namespace Canglan.Studio;

/// <summary>Where the studio stands: it works inside the repository only.</summary>
static class Repository
{
    public static readonly string Content = Path.Combine(Root(), "content");

    static string Root()
    {
        string folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Canglan.slnx")))
            folder = Path.GetDirectoryName(folder)
                ?? throw new DirectoryNotFoundException("the studio works inside the repository only");
        return folder;
    }
}
