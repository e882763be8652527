namespace Canglan.Game.Foundation;

public static class VersionData
{
    /// <summary>A plain number such as 1.0, since newer ones are compared with it.</summary>
    public static string currentVersion => Assembly.ToString(2);

    /// <summary>Counts what is built of one version.</summary>
    public static int BuildVersion => Assembly.Build;

    static Version Assembly => typeof(VersionData).Assembly.GetName().Version!;
}
