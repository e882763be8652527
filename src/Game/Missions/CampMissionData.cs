namespace Canglan.Game.Missions;

/// <summary>A camp to raid or to sneak into. The town that asked for it wants to hear how it went.</summary>
[MessagePackObject(true)]
public sealed class CampMissionData : MissionData, IBoundInteractionMission, ITaskEncounterMission
{
    public CampMissionType campMissionType;
    public bool isReadyToReport;
    public string campDiscoverSncCode = "";

    [IgnoreMember] public string BoundInteractionSncCode => campDiscoverSncCode;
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

    public override bool IsReadyToReport() => isReadyToReport;
    public override bool OnCheckMission(string code) => code == campDiscoverSncCode;

    /// The report completes it.
    public override bool CanCompleteOnDiscovery(QiYuData place) => false;

    public InteractionData? RestorePlace(InteractionData? found) =>
        isReadyToReport ? null : found as CampQiYuData ?? BuildCampQiYuData(campDiscoverSncCode);

    public CampQiYuData BuildCampQiYuData(string code) => new()
    {
        advType = InteractionData.TYPE_QIYU, sncCode = code, currentPos = targetLoc, roundLeft = exsitTime,
        runtimeDiscoverData = DiscoverData.ForCamp("营地", missionDes, campMissionType, currentTitle),
        missionName = missionName, missionDes = missionDes, campMissionType = campMissionType,
    };

    public void MarkReadyToReport() => (isReadyToReport, showSign) = (true, false);
}
