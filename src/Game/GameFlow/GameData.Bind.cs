namespace Canglan.Game.GameFlow;

partial class GameData
{
    /// <summary>After a load: lets the places that share a record share it again. Call it once, before anything reads them.</summary>
    public void BindSharedRecords()
    {
        if (sect != null) sect = worldData.allSects.Find(known => known.id == sect.id) ?? sect;

        currentTrack = loadedTrack == "" ? null
            : currentMissions.Find(mission => mission.sncCode == loadedTrack) as ITrack
            ?? worldData.allCharacters.Find(person => person.character.characterId == loadedTrack);
        loadedTrack = "";

        worldData.locByAdventure.Clear();
        foreach (var place in worldData.allAdventures) worldData.locByAdventure.TryAdd(place.currentPos, place);

        foreach (var gang in bangPaiSaveData.allBangPai)
            foreach (var member in gang.GetAllMembers()) member.bangPaiData = gang;
    }
}
