/*
 * Restores identity after a load, when one record held in two places has come back as two copies.
 * The sect, the followed target, the town and sect activities and each member's gang are pointed
 * at one object again, so a change made through one path shows in the other.
 */
namespace Canglan.Game.GameFlow;

partial class GameData
{
    /// <summary>Once after a load, before anything else: places that shared a record share it again.</summary>
    public void BindSharedRecords()
    {
        if (sect != null) sect = worldData.allSects.Find(known => known.id == sect.id) ?? sect;

        var gangsters = bangPaiSaveData.allBangPai.SelectMany(gang => gang.GetAllMembers()).ToArray();
        currentTrack = loadedTrack == "" ? null
            : currentMissions.Find(mission => mission.sncCode == loadedTrack) as ITrack
            ?? worldData.allCharacters.Find(person => person.character.characterId == loadedTrack)
            ?? Array.Find(gangsters, member => member.characterEntity?.characterId == loadedTrack)?.Behavior;
        // With the code cleared, a track dropped later is saved as "" and not as this old code.
        loadedTrack = "";

        foreach (var activity in worldData.townActivities.Concat<WorldActivityData>(worldData.sectActivities))
        {
            var shown = worldData.allAdventures.FindIndex(place => place.sncCode == activity.sncCode);
            if (shown >= 0) worldData.allAdventures[shown] = activity;
        }
        // Rebuilt only now, because the loop above swaps entries; where two places share a
        // position, the first keeps it.
        worldData.locByAdventure.Clear();
        foreach (var place in worldData.allAdventures) worldData.locByAdventure.TryAdd(place.currentPos, place);

        foreach (var gang in bangPaiSaveData.allBangPai)
            foreach (var member in gang.GetAllMembers()) member.bangPaiData = gang;
    }
}
