/*
 * Describes a camp mission in two phases, split by isReadyToReport. Before it is set, the mission
 * points to the camp and RestorePlace supplies the place to visit. MarkReadyToReport switches the
 * phase, after which name, location and description send the player back to the town nearest to
 * baseLoc. ReportToYamen then completes the mission.
 */
namespace Canglan.Game.Missions;

/// <summary>A camp to raid or to sneak into. The town that asked for it wants to hear how it went.</summary>
[MessagePackObject(true)]
public sealed class CampMissionData : MissionData, IBoundInteractionMission, IReportableMission, ITaskEncounterMission
{
    public CampMissionType campMissionType;
    public bool isReadyToReport;
    public string campMissionDesc = "", campDiscoverSncCode = "";

    /// <summary>
    /// Another name for campDiscoverSncCode. It is kept out of the saved data because the field
    /// itself is saved.
    /// </summary>
    [IgnoreMember] public string BoundInteractionSncCode
    {
        get => campDiscoverSncCode;
        set => campDiscoverSncCode = value;
    }

    [IgnoreMember] public string PlaceTag => "camp";

    /// <summary>
    /// Computed from campMissionType, so the two can't disagree; a type other than these two counts
    /// as no encounter.
    /// </summary>
    [IgnoreMember] public TaskEncounterType TaskEncounterType => campMissionType switch
    {
        CampMissionType.Raid => TaskEncounterType.Camp_Raid,
        CampMissionType.Infiltrate => TaskEncounterType.Camp_Infiltrate,
        _ => TaskEncounterType.None,
    };
    [IgnoreMember] public string TaskEncounterMissionName => missionName;
    [IgnoreMember] public string TaskEncounterTargetName => "";
    [IgnoreMember] public string TaskEncounterTargetTitle => "";
    [IgnoreMember] public bool DisableExtraRewards => true;

    /// <summary>There is enough to learn in the camp itself.</summary>
    [IgnoreMember] public override (int Min, int Max) LiLianRange => default;

    /// The town with the board.
    CityData? ReportCity => GameData.World.NearestCity(baseLoc);
    /// <summary>
    /// The fallback words stand in when no city is found.
    /// </summary>
    string ReportCityRichName => MissionWhereabouts.Coloured(ReportCity?.CityName ?? "原接取地");
    bool IsInfiltration => campMissionType == CampMissionType.Infiltrate;

    public override Sprite? GetIcon() => SpriteMgr.GetSprite(IsInfiltration ? "mapsign_潜入" : "mapsign_捣毁") ?? base.GetIcon();
    /// <summary>
    /// Once ready, the goal is the town, or baseLoc when no city is found.
    /// </summary>
    public override Loc GetLoc() => isReadyToReport ? ReportCity?.loc ?? baseLoc : targetLoc;
    public override string GetName() => isReadyToReport ? $"返回{ReportCityRichName}复命" : missionName;
    /// <summary>
    /// A location equal to the default counts as having none, so no distance is given.
    /// </summary>
    public override bool HasDistance() => GetLoc() != default;
    public override string GetSubdes() => $"{(IsInfiltration ? "潜入营地" : "破敌机谋")} {ColouredTitle}";
    public override string GetDes() => campMissionDesc + (isReadyToReport ? $"\r\n已完成，请返回{ReportCityRichName}复命。" : "");
    public override bool IsReadyToReport() => isReadyToReport;

    /// <summary>The report completes it.</summary>
    public override bool CanCompleteOnDiscovery(QiYuData place) => false;

    /// <summary>
    /// After the camp is done nothing is restored. Before that, a found place is kept if it is a
    /// CampQiYuData; null or any other kind is replaced by a new one built from this mission's
    /// fields.
    /// </summary>
    public InteractionData? RestorePlace(InteractionData? found) => isReadyToReport ? null : found as CampQiYuData ?? new()
    {
        advType = InteractionData.TYPE_QIYU, roundLeft = exsitTime,
        runtimeDiscoverData = DiscoverData.ForCamp("营地", GetDes(), campMissionType, currentTitle),
        missionName = missionName, missionDes = GetDes(), campMissionType = campMissionType,
        completeTalk = CampMissionTextLibrary.GetRandomCompleteTalk(campMissionType),
    };

    public void MarkReadyToReport()
    {
        // A second call does nothing, so the signs are refreshed only on the change itself.
        if (isReadyToReport) return;
        (isReadyToReport, showSign) = (true, false);
        // Follows the change of showSign, so that the refresh sees the sign switched off.
        AdventureSignManager.Instance.Refresh();
    }

    /// <summary>At the town's office. Too early a report changes nothing.</summary>
    public void ReportToYamen()
    {
        if (isReadyToReport) MissionComplet();
        else MessageUI.Tell("尚未完成营寨任务，无法复命。");
    }

    /// <summary>
    /// The part about the payment appears only if there is a reward.
    /// </summary>
    public override string GetRewardPanelContent() => $"[已完成{missionName}]" + (reward == null ? "" : ",已发放复命奖励");

    protected override void Thank() => Speak("衙役", () =>
        TalkMgr.I.Say(SpriteMgr.GetSprite("衙役"), "衙役", "营寨已清，快来复命领赏。", isLeft: false));
}
