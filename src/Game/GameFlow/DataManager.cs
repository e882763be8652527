namespace Canglan.Game.GameFlow;

/// <summary>
/// Begins a life when the game scene comes up, a new one or an old one from its file, and leads back to the title. What the title
/// wishes outlives the scenes.
/// </summary>
public sealed class DataManager : MonoSingleton<DataManager>
{
    /// Before the title comes back.
    public Action? OnBackToMenu;

    public static DataManager I => Instance;

    /// <summary>The folder of all playthroughs, each in a folder of its own.</summary>
    public static string path => Path.Combine(Host.Current.Options.DataFolder, "datas");

    /// <summary>An old life goes on, from <see cref="currentPath"/>.</summary>
    public static bool hasFile
    {
        get => Wished.HasFile;
        set => Wished.HasFile = value;
    }

    public static string currentPath => Wished.File;

    static Wish Wished => Host.Current.The(() => new Wish());

    /// <summary>Chooses the save that the next game scene goes on with.</summary>
    public static void LoadGameFile(string file) => (Wished.File, Wished.HasFile) = (file, true);

    /// <summary>Leaves the game. Nothing of the life remains but its files.</summary>
    public void BackToMenu() => throw new NotImplementedException();

    /// <summary>Keeps the edges of the screen free, as shares of its width.</summary>
    /// <param name="isCustom">The player has set them.</param>
    public void ApplyMainInfoSafeArea(float left, float right, bool isCustom) => throw new NotImplementedException();

    sealed class Wish
    {
        public bool HasFile { get; set; }
        public string File { get; set; } = "";
    }
}
