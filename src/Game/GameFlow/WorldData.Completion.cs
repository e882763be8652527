namespace Canglan.Game.GameFlow;

/// What becomes of a place, and of the missions that lead there, when the player has been inside.
partial class WorldData
{
    /// <summary>The player has won through: missions that wanted it are complete, and the place is gone.</summary>
    public void OnAdventureDone(AdventureData place)
    {
        CompleteMissions(place.sncCode, _ => true);
        OnAdventureExpired(place);
    }

    /// <summary>The player has fled or lost: the place is gone.</summary>
    public void OnAdventureExpired(InteractionData place)
    {
        RemoveAdv(place);
        AdventureSignManager.Instance.CollectAdventureSign(place);
    }

    /// <summary>The player has found the prize of a maze.</summary>
    public void OnDiscoveryDone(QiYuData place)
    {
        if (place is CampQiYuData) MarkCampMissionReady(place.sncCode);
        CompleteMissions(place.sncCode, mission => mission.CanCompleteOnDiscovery(place));
        OnAdventureExpired(place);
    }

    static void MarkCampMissionReady(string code)
    {
        var camp = GameData.I.currentMissions.OfType<CampMissionData>().FirstOrDefault(mission => mission.OnCheckMission(code));
        camp?.MarkReadyToReport();
    }

    static void CompleteMissions(string code, Func<MissionBase, bool> canComplete)
    {
        foreach (var mission in GameData.I.currentMissions.ToArray())
            if (canComplete(mission) && mission.OnCheckMission(code)) mission.MissionComplet();
    }
}
