/*
 * Builds a temporary content folder in which only the files under "world" and those at the top are
 * copies; all other folders are symbolic links to the real content. Tests may therefore change
 * files reached through PathOf, but a write into a linked folder would change the real content.
 */
using Canglan.Stage;

namespace Canglan.Game.Tests;

/// <summary>The game's content with a land of its own, which a test may spoil.</summary>
public sealed class OwnContent : IDisposable
{
    const string Land = "world";

    public OwnContent()
    {
        foreach (var folder in Directory.EnumerateDirectories(ContentFolder.Find()).Where(folder => Path.GetFileName(folder) != Land))
            Directory.CreateSymbolicLink(Path.Combine(Folder, Path.GetFileName(folder)), folder);
        foreach (var file in Directory.EnumerateFiles(ContentFolder.Find())) File.Copy(file, Path.Combine(Folder, Path.GetFileName(file)));
        Directory.CreateDirectory(Path.Combine(Folder, Land));
        foreach (var file in Directory.EnumerateFiles(Path.Combine(ContentFolder.Find(), Land)))
            File.Copy(file, PathOf(Path.GetFileName(file)));
    }

    /// <summary>
    /// Set by its initializer, so the folder already exists when the constructor's body fills it.
    /// </summary>
    public string Folder { get; } = Directory.CreateTempSubdirectory("canglan-content-").FullName;

    public string PathOf(string file) => Path.Combine(Folder, Land, file);

    public void Dispose() => Directory.Delete(Folder, recursive: true);
}
