namespace Canglan.Game.GameFlow;

/// How a playthrough gets onto the disk.
partial class GameData
{
    /// <summary>
    /// Writes this moment into a new file of the playthrough's folder. The game may go on at once; <see cref="isSaving"/> says when
    /// the file is safe, and <see cref="saveResult"/> whether it is.
    /// </summary>
    public void Save() => throw new NotImplementedException();
}
