namespace Canglan.Game.Missions;

/// <summary>A mission whose goal is the prize of its own maze.</summary>
public interface ITaskEncounterMission
{
    /// <summary>What the player says at the goal goes by this and the texts below.</summary>
    TaskEncounterType TaskEncounterType { get; }
    string TaskEncounterMissionName { get; }
    string TaskEncounterTargetName { get; }
    string TaskEncounterTargetTitle { get; }

    /// <summary>The maze ends with what the mission wants, and with nothing else.</summary>
    bool DisableExtraRewards { get; }

    /// <summary>The goal is reached: whoever gave the mission waits to hear of it.</summary>
    void MarkReadyToReport();
}
