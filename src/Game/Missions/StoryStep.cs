namespace Canglan.Game.Missions;

/// <summary>
/// What follows a main mission, in this order: a scene, gifts, a second scene, warnings, a hint and a lesson. Whatever is left
/// out doesn't happen.
/// </summary>
public sealed class StoryStep
{
    public string id = "";

    /// The chapter that begins here.
    public string lastMainMission = "";

    /// The next mission. An adventure gets its description from another one of that title.
    public GuideMission? next;
    public string nextTitle = "";

    /// The player follows it, whatever he followed before.
    public bool isFollowed;

    /// It brings a manual of this grade, unless the grade is the lowest.
    public Rarity manualOfNext;

    public string scene = "", after = "", lesson = "";

    /// Whoever stands below this title goes on with another step once the first scene is over.
    public string leastTitle = "", otherwise = "";
    public StoryGifts? gifts;
    public bool closesTown;

    /// Told now, and as the next fight begins.
    public List<string> tips = [], fightTips = [];
    public GuideHint? hint;

    /// <summary>The player takes on the next mission.</summary>
    public void Issue()
    {
        if (next == null) return;
        var mission = Host.Current.Records.Copy(next);
        (mission as GuideAdventureMission)?.DescribeAs(nextTitle);
        if (next.missionDes != "")
            mission.missionDes = next.missionDes.Replace("{称号}", BuildColoredTitle(nextTitle), StringComparison.Ordinal);
        if (manualOfNext > Rarity.Qipin) mission.extraManuals.Add(GongFaGenerate.Instance.Generate((int)manualOfNext, 0));
        GameData.I.TryAddMission(mission);
        mission.OnAcectp();
        if (isFollowed) GameData.I.CurrentFollowMission = mission;
    }

    static string BuildColoredTitle(string title) => ColorMgr.Package(title, CharacterTypeMgr.Instance.GetColor(title));
}

/// <summary>Something that a new player should know.</summary>
public sealed class GuideHint
{
    /// A hint with a key is given once in a life.
    public string key = "", title = "", text = "";
}
