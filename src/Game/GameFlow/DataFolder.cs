namespace Canglan.Game.GameFlow;

/// <summary>Where lives and settings lie, unless the player says otherwise.</summary>
public static class DataFolder
{
    const string Own = "canglan";

    /// <summary>
    /// The account's own folder, which is made if need be. An account that had none has left its lives beside the place of the
    /// start, and goes on with them from there until its own folder holds some.
    /// </summary>
    public static string Find()
    {
        var (own, left) = (OfAccount(Environment.SpecialFolderOption.DoNotVerify), Path.GetFullPath(Own));
        if (!SaveSlots.HasLives(own) && Directory.Exists(Path.Combine(left, DataManager.Playthroughs))) return left;
        if (left != own && SaveSlots.HasLives(left)) new ErrorRecord(own).Add($"Other lives lie in {left}; --data opens them.");
        return OfAccount(Environment.SpecialFolderOption.Create);
    }

    /// <summary>
    /// A game that was killed while it wrote leaves half a file, which nobody needs. Another game may be about to finish what is
    /// there, so it gets a moment.
    /// </summary>
    public static async Task Tidy()
    {
        const double Moment = 3;

        var host = Host.Current;
        string[] folders = [host.Options.DataFolder, .. SaveSlots.GetAllFileNames(), Path.Combine(host.Options.ContentFolder, "world")];
        var left = await host.Workers.Run("unfinished files", () => folders.SelectMany(Files.Unfinished).ToArray());
        if (left.Length == 0) return;
        await Wait.RealSeconds(Moment);
        await host.Workers.Run("unfinished files", () => Array.ForEach(left, Files.DeleteUnfinished));
    }

    static string OfAccount(Environment.SpecialFolderOption option) =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, option), Own);
}
