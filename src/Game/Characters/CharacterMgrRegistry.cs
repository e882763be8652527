namespace Canglan.Game.Characters;

/// <summary>Keeps the lists of people and the ranking of the best eight.</summary>
public sealed class CharacterMgrRegistry(CharacterMgr manager)
{
    public const int RankLimit = 8;

    public Character? GetRankCharacterByIndex(int index) => throw new NotImplementedException();
    public int GetPlayerFixedRankIndex() => throw new NotImplementedException();
    public bool TryGetRankIndex(Character character, out int index) =>
        manager.characterIDByRank.TryGetValue(character.characterId, out index);
    public void SetPlayerFixedRank(int rankIndex) => throw new NotImplementedException();
    public void RefreshRankCache() => throw new NotImplementedException();

    /// <summary>Lists somebody who came into the world during play.</summary>
    public void RegisterNewCharacterRuntime(CharacterBehavior person) => throw new NotImplementedException();
}
