[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Canglan.Stage.Tests;

/// <summary>A stage with nothing on it, whose clock the test moves. An exception that nobody caught fails the test.</summary>
public abstract class StageTest : IDisposable
{
    readonly List<LogLine> errors = [];

    /// <param name="ownContent">The test writes its own content into its folder instead of using the real one.</param>
    protected StageTest(bool ownContent = false)
    {
        var content = ownContent ? Path.Combine(Folder, "content") : ContentFolder.Find();
        Host = new(new(content, Path.Combine(Folder, "data"), Seed: 1));
        Host.Log.Written += line =>
        {
            if (line.Kind is LogKind.Error or LogKind.Exception) errors.Add(line);
        };
        Host.Screen.Resize(1920, 1080);
    }

    protected Host Host { get; }

    /// <summary>The test's own place on the disk, which goes with it. The game keeps its files in "data".</summary>
    protected string Folder { get; } = Directory.CreateTempSubdirectory("canglan-").FullName;

    /// <summary>What has been logged as an error since the last look; a test that expects one takes it out here.</summary>
    protected IReadOnlyList<LogLine> TakeErrors()
    {
        LogLine[] taken = [.. errors];
        errors.Clear();
        return taken;
    }

    protected T Place<T>(T node) where T : Node
    {
        Host.Root.Add(node);
        return node;
    }

    public void Dispose()
    {
        Host.Dispose();
        Directory.Delete(Folder, recursive: true);
        Assert.Empty(errors);
        GC.SuppressFinalize(this);
    }
}
