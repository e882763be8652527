using System.Diagnostics.CodeAnalysis;

namespace Canglan.Game.GameFlow;

/// What the player has taken on, and what they follow.
partial class GameData
{
    string loadedTrack = "";

    [IgnoreMember] public ITrack? currentTrack;

    /// <summary>Saves hold only the code of what is followed.</summary>
    [Key("currentTrack")] public string TrackCode
    {
        get => currentTrack?.GetSncCode() ?? loadedTrack;
        set => loadedTrack = value;
    }

    [IgnoreMember] public int CurrentMissionCount => currentMissions.Count(mission => !mission.isMainMission);

    /// <summary>With goods to carry one has to walk.</summary>
    [IgnoreMember] public bool CanTravel => !currentMissions.Any(mission => mission is CarrireMissionData);
    [IgnoreMember] public bool ProtectMission => currentMissions.Any(mission => mission is ProtectMissionData);

    [IgnoreMember] public ITrack? CurrentFollowMission
    {
        get => currentTrack;
        set
        {
            var next = NormalizeFollowTrack(value);
            if (next == currentTrack) return;
            currentTrack?.OnDisTrack();
            currentTrack = next;
            next?.OnTrack();
        }
    }

    /// <summary>The player accepts an offer. Whoever has too much to do already is told so.</summary>
    public bool TryTakeOn(MissionBase mission)
    {
        if (CurrentMissionCount >= MAX_MISSION_AMOUNT)
        {
            WarningWindow.Tell("切勿急功近利,还是先完成手头的任务吧");
            return false;
        }
        currentMissions.Add(mission);
        mission.OnAcectp();
        return true;
    }

    /// <summary>Takes a mission on, unless it belongs to the main story and is held already.</summary>
    public bool TryAddMission(MissionBase mission)
    {
        mission.ClearMainMissionDedupMark();
        if (mission.isMainMission && TryGetMainMissionDuplicate(mission, out var held))
        {
            mission.MarkRejectedByMainMissionDedup(held);
            var name = mission.missionName == "" ? mission.GetType().Name : mission.missionName;
            Host.Current.Log.Warning($"[主线引导] 阻止重复主线添加：{name} sncCode={mission.sncCode}");
            return false;
        }
        currentMissions.Add(mission);
        return true;
    }

    public bool TryGetMainMissionDuplicate(MissionBase mission, [NotNullWhen(true)] out MissionBase? existing)
    {
        existing = currentMissions.Find(held => held.isMainMission && IsSameMainMission(mission, held));
        return existing != null;
    }

    public static bool IsSameMainMission(MissionBase a, MissionBase b)
    {
        if (a == b || Same(a.sncCode, b.sncCode)) return true;
        if (a is GuideCharacterTitle one && b is GuideCharacterTitle other && Same(one.title, other.title)) return true;
        if (a.GetType() != b.GetType()) return false;
        return a is GuideMission step && b is GuideMission held
                && (Same(step.actionType, held.actionType) || Same(step.arrived_actionType, held.arrived_actionType))
            || Same(a.missionName, b.missionName) && a.targetLoc == b.targetLoc;

        static bool Same(string x, string y) => x != "" && x == y;
    }

    /// <summary>A refused mission leads to the one that is held in its place.</summary>
    public ITrack? NormalizeFollowTrack(ITrack? target)
    {
        if (target is not MissionBase mission) return target;
        if (mission is { IsRejectedByMainMissionDedup: true, DedupTargetMission: { } held }) return held;
        if (!mission.isMainMission || currentMissions.Contains(mission)) return mission;
        return TryGetMainMissionDuplicate(mission, out held) ? held : mission;
    }
}
