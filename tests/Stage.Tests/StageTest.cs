using Canglan.Stage;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Canglan.Stage.Tests;

/// <summary>A stage with nothing on it, whose clock the test moves. An exception that nobody caught fails the test.</summary>
public abstract class StageTest : IDisposable
{
    readonly List<LogLine> errors = [];

    protected StageTest()
    {
        Host = new(new(ContentFolder.Find(), Path.Combine(Path.GetTempPath(), "canglan-tests"), Seed: 1));
        Host.Log.Written += line =>
        {
            if (line.Kind is LogKind.Error or LogKind.Exception) errors.Add(line);
        };
        Host.Screen.Resize(1920, 1080);
    }

    protected Host Host { get; }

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
        Assert.Empty(errors);
        GC.SuppressFinalize(this);
    }
}
