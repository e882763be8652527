namespace Canglan.Game.Foundation;

public static class VersionData
{
    /// <summary>A plain number such as 1.0, since newer ones are compared with it.</summary>
    public static string currentVersion => typeof(VersionData).Assembly.GetName().Version!.ToString(2);
}
