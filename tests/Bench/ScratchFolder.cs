using Canglan.Stage;

namespace Canglan.Bench;

/// <summary>A data folder for one run, so that no player's saves are touched.</summary>
sealed class ScratchFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("canglan-bench-").FullName;

    public string File(string name) => System.IO.Path.Combine(Path, name);

    /// <summary>A game that keeps its data here and rolls the same dice in every run.</summary>
    public Host NewHost() => new(new(ContentFolder.Find(), Path, Seed: 1));

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
