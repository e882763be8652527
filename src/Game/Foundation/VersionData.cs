namespace Canglan.Game.Foundation;

public static class VersionData
{
    /// <summary>The game's version, a plain number such as 1.0.</summary>
    public static string currentVersion => typeof(VersionData).Assembly.GetName().Version!.ToString(2);
}
