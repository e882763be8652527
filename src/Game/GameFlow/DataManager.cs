namespace Canglan.Game.GameFlow;

/// <summary>What the title hands to the game: a new life, or the file of an old one.</summary>
public sealed class DataManager
{
    public static DataManager I => Host.Current.The(() => new DataManager());

    /// <summary>The folder of all playthroughs, each in a folder of its own.</summary>
    public static string path => Path.Combine(Host.Current.Options.DataFolder, "datas");

    public bool hasFile { get; set; }

    public string currentPath { get; private set; } = "";

    public void LoadGameFile(string file) => (currentPath, hasFile) = (file, true);
}
