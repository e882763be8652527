namespace Canglan.Game.Npc;

/// The errands that a person has for the player.
partial class CharacterBehavior
{
    int missionRound = -1;
    List<CharacterMission> missionCache = [];

    /// <summary>This month's offers: always the same list, from which those that the player takes are gone.</summary>
    public List<CharacterMission> GetMission()
    {
        if (FunctionalCharacterHelper.IsMissionForbidden(character)) return [];
        if (missionRound != GameData.I.roundCount)
            (missionRound, missionCache) = (GameData.I.roundCount, new ErrandOffers(this).Generate());
        return missionCache;
    }
}
