namespace Canglan.Game.Law;

/// What people tell of somebody whom the player knows. It says where to look for them.
partial class BangPaiMember
{
    /// Nobody says the same again so soon.
    const int Remembered = 2;

    public const string Walks = "走动", IsBack = "归来", HasWon = "得胜", HasLost = "落败";

    /// <summary>One line a month at most: the last thing that happened.</summary>
    public void Note(string topic)
    {
        if (!hasFound || MapData.I.NearestCity(currentLocation) is not { } town) return;
        var lines = Host.Current.The(() => new TopicLines(Host.Current.Resources.Text("帮派行踪")));
        var month = GameData.CurrentTimeText;
        if (activityLogs is [.., var last] && last.StartsWith(month, StringComparison.Ordinal)) activityLogs.RemoveAt(activityLogs.Count - 1);
        var fresh = lines.GetValueOrDefault(topic, []).Select(line => line.Replace("{地点}", Localization.GetStr(town.des)))
            .Where(line => !activityLogs.TakeLast(Remembered).Any(heard => heard.EndsWith(line, StringComparison.Ordinal))).ToArray();
        if (fresh.Random() is { } news) AddActivityLog($"{month} {news}");
    }
}
