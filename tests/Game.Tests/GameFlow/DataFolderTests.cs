using Canglan.Game.GameFlow;

namespace Canglan.Game.Tests.GameFlow;

/// <summary>Where an account keeps its lives that has never had a folder for data.</summary>
public sealed class DataFolderTests : IDisposable
{
    readonly string home = Directory.CreateTempSubdirectory("canglan-").FullName;
    readonly string start = Directory.GetCurrentDirectory();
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

        File.Delete("canglan");
        Directory.CreateDirectory(Path.Combine("canglan", "datas"));
        Assert.Equal(Path.Combine(home, "canglan"), DataFolder.Find());
    }

    public void Dispose()
    {
        Directory.SetCurrentDirectory(start);
        Environment.SetEnvironmentVariable("HOME", before[0]);
        Environment.SetEnvironmentVariable("XDG_DATA_HOME", before[1]);
        Directory.Delete(home, recursive: true);
    }
}
