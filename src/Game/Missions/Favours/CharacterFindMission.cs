/*
 * Carries the common course of errands that lead into a maze and back to the giver. A subclass
 * calls Send, which picks maze and difficulty and has Ask fill in the rest. RestorePlace then sets
 * up the place on the map from the saved values. MarkReadyToReport ends the search: from then on
 * no place is restored and the report can be made.
 */
namespace Canglan.Game.Missions;

/// <summary>Something is to be found in a maze near the giver. Whoever turns back before the goal has failed.</summary>
[MessagePackObject(true)]
public abstract class CharacterFindMission : CharacterReportMission, IBoundInteractionMission, ITaskEncounterMission
{
    public string discoverSncCode = "";

    /// The maze, and how much harder it is made.
    public string discoverId = "";
    /// <summary>
    /// Brought into 0 to 2 when written to the place: 3 becomes 2, and -1 becomes 0.
    /// </summary>
    public int findMissionDifficultyTier;
    public bool isReadyToReport;

    [IgnoreMember] public string BoundInteractionSncCode
    {
        get => discoverSncCode;
        set => discoverSncCode = value;
    }

    [IgnoreMember] public abstract string PlaceTag { get; }
    [IgnoreMember] public abstract TaskEncounterType TaskEncounterType { get; }
    [IgnoreMember] public abstract string TaskEncounterTargetName { get; }
    [IgnoreMember] public virtual string TaskEncounterTargetTitle => "";
    [IgnoreMember] public string TaskEncounterMissionName => missionName;
    [IgnoreMember] public bool DisableExtraRewards => true;

    /// <summary>What the player thinks who has given up.</summary>
    [IgnoreMember] public abstract string Regret { get; }

    protected abstract string Found { get; }

    protected override Loc GoalLoc => targetLoc;

    public override bool IsReadyToReport() => isReadyToReport;

    /// <summary>The report completes it.</summary>
    public override bool CanCompleteOnDiscovery(QiYuData place) => false;

    public void MarkReadyToReport()
    {
        // Keeps the message and the refresh of the signs to the first call.
        if (isReadyToReport) return;
        isReadyToReport = true;
        MessageUI.Tell(Found);
        AdventureSignManager.Instance.Refresh();
    }

    public InteractionData? RestorePlace(InteractionData? found)
    {
        if (isReadyToReport || FindMaze() is not { } maze) return null;
        // A place that already exists keeps its remaining rounds; only a new one takes them from
        // the errand's lifetime.
        var place = found as QiYuData ?? new() { advType = InteractionData.TYPE_QIYU, roundLeft = exsitTime };
        // The id is also written back to the errand, because FindMaze may have had to choose
        // another maze. Without that, the next restore could draw yet another.
        place.discoverID = discoverId = maze.id;
        place.moreDatas.Set(RenQingMissionKeys.MissionFinalOnly, "1");
        place.moreDatas.Set(RenQingMissionKeys.FindMissionDifficultyTier, $"{Math.Clamp(findMissionDifficultyTier, 0, 2)}");
        return place;
    }

    /// <summary>Sends the player into a maze that suits the giver. Null when there is none.</summary>
    protected static T? Send<T>(CharacterBehavior giver, T errand, string name, string words) where T : CharacterFindMission
    {
        var title = giver.character.title;
        // Checked before the errand is touched, so nothing is half filled in when there is no
        // maze.
        if (PickMaze(title) is not { } maze) return null;
        errand.discoverId = maze.id;
        errand.findMissionDifficultyTier = RenQingFindMissionDifficultyHelper.ResolveTierByTitles(title, GameData.Player.title);
        return Ask(giver, errand, name, words);
    }

    /// <summary>
    /// When the saved id is unknown, the substitute is drawn without the giver's title, so its
    /// grade may differ from the first maze's.
    /// </summary>
    DiscoverData? FindMaze() => AdventureAssetMgr.Instance.discoverDic.GetValueOrDefault(discoverId) ?? PickMaze("");

    static DiscoverData? PickMaze(string title)
    {
        var grade = (Rarity)RarityHelper.GetRarityByTitle(title);
        var all = AdventureAssetMgr.Instance.discoverDic.Values;
        DiscoverData[] mazes = [.. all.Where(maze => maze.discoverType == DiscoverType.Normal)];
        // Mazes of the right grade come first, then any of the Normal type. Null is left only when
        // there is no Normal maze at all.
        return Array.FindAll(mazes, maze => maze.targetRarity == grade).Random() ?? mazes.Random();
    }
}
