/*
 * Checks which folder DataFolder.Find picks, using a temporary home that is also the current
 * directory. The constructor redirects HOME, XDG_DATA_HOME and the current directory, which belong
 * to the whole process, and Dispose puts them back. Save plants a life in a candidate folder,
 * after which Find is asked again.
 */
using Canglan.Game.GameFlow;

namespace Canglan.Game.Tests.GameFlow;

/// <summary>Where an account keeps its lives that has never had a folder for data.</summary>
public sealed class DataFolderTests : IDisposable
{
    readonly string home = Directory.CreateTempSubdirectory("canglan-").FullName;
    readonly string start = Directory.GetCurrentDirectory();
    /// <summary>
    /// Read by the field initialiser, before the constructor changes the variables. Dispose relies
    /// on this order: HOME first, then XDG_DATA_HOME.
    /// </summary>
    readonly string?[] before = [.. new[] { "HOME", "XDG_DATA_HOME" }.Select(Environment.GetEnvironmentVariable)];

    public DataFolderTests()
    {
        Environment.SetEnvironmentVariable("HOME", home);
        Environment.SetEnvironmentVariable("XDG_DATA_HOME", null);
        Directory.SetCurrentDirectory(home);
    }

    [Fact]
    public void ItIsTheAccountsOwnUnlessLivesLieBesideTheStart()
    {
        if (!OperatingSystem.IsLinux()) return;
        var own = Path.Combine(home, ".local", "share", "canglan");
        Assert.Equal(own, DataFolder.Find());
        Assert.True(Directory.Exists(Path.GetDirectoryName(own)));

        File.WriteAllText("canglan", "The published game lies here.");
        Assert.Equal(own, DataFolder.Find());

        // The file has to go first, as a directory can't be created under a name in use.
        File.Delete("canglan");
        Directory.CreateDirectory(Path.Combine("canglan", "datas"));
        Assert.Equal(Path.Combine(home, "canglan"), DataFolder.Find());
    }

    [Fact]
    public void ABackupBesideTheStartHidesNoLives()
    {
        if (!OperatingSystem.IsLinux()) return;
        var (own, backup) = (Path.Combine(home, ".local", "share", "canglan"), Path.Combine(home, "canglan"));
        Save(backup, "林远");
        // A deleted life doesn't count, so the backup is still chosen, without a log entry. Once
        // both folders hold a life, the account's own wins and the log names the other.
        Save(own, ".deleted/1");
        Assert.Equal(backup, DataFolder.Find());
        Assert.False(File.Exists(Path.Combine(own, "errors.log")));

        Save(own, "林远");
        Assert.Equal(own, DataFolder.Find());
        Assert.Contains(backup, File.ReadAllText(Path.Combine(own, "errors.log")));
    }

    static void Save(string folder, string life) =>
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "datas", life)).FullName, "第1年1月.sav"), "");

    public void Dispose()
    {
        // Leaves the temporary home before deleting it, because some systems refuse to remove a
        // current directory.
        Directory.SetCurrentDirectory(start);
        Environment.SetEnvironmentVariable("HOME", before[0]);
        Environment.SetEnvironmentVariable("XDG_DATA_HOME", before[1]);
        Directory.Delete(home, recursive: true);
    }
}
