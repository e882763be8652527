/*
 * Fills the lookup lists that CharacterMgr owns and works out who holds the best eight places.
 * RegisterAll enters the people, sorts them by WuXue and then calls RefreshRankCache, which turns
 * positions into places by id. The player is never sorted in: a place they have won is laid over
 * the sorted list when it is read.
 */
namespace Canglan.Game.Characters;

/// <summary>Keeps the lists of people and the ranking of the best eight.</summary>
public sealed class CharacterMgrRegistry(CharacterMgr manager)
{
    public const int RankLimit = 8;

    static PlayerCharacter Player => GameData.Player;

    /// <summary>Places beyond the eighth are answered too.</summary>
    public Character? GetRankCharacterByIndex(int index) =>
        index >= 0 && index == GetPlayerFixedRankIndex() ? Player : manager.sortedCharacterList.ElementAtOrDefault(index);

    /// <summary>-1 when the player has won no place.</summary>
    public int GetPlayerFixedRankIndex() => Player.hasFixedRank ? Math.Clamp(Player.fixedRankIndex, 0, RankLimit - 1) : -1;

    /// <summary>
    /// Answers from the cache, so it is only as fresh as the last RefreshRankCache. When it returns
    /// false the index is 0, which is also the first place, so the result must be tested.
    /// </summary>
    public bool TryGetRankIndex(Character character, out int index) =>
        manager.characterIDByRank.TryGetValue(character.characterId, out index);

    /// <summary>
    /// The place must be stored first, because the refresh reads it back from the player.
    /// </summary>
    public void SetPlayerFixedRank(int rankIndex)
    {
        Player.SetFixedRank(rankIndex);
        RefreshRankCache();
    }

    /// <summary>Whoever holds the place that the player has won drops out; nobody moves down.</summary>
    public void RefreshRankCache()
    {
        // If the player holds index 2, whoever is sorted there gets no entry, and the person at
        // index 3 keeps 3.
        manager.characterIDByRank.Clear();
        for (var place = 0; place < RankLimit; place++)
            if (GetRankCharacterByIndex(place) is { } character) manager.characterIDByRank.TryAdd(character.characterId, place);
    }

    /// <summary>Lists everybody who isn't listed yet.</summary>
    public void RegisterAll()
    {
        // Assigning by key lets a repeated call replace the player, where Add would throw.
        manager.cById[Character.CHRARCTER_ID] = Player;
        foreach (var person in manager.characters) Register(person);
        // Places are positions in this list, so the sort has to come before the refresh.
        manager.sortedCharacterList.SortOb(character => character.WuXue());
        RefreshRankCache();
    }

    /// <summary>
    /// The first member creates the sect's list; joining again changes nothing.
    /// </summary>
    public void OnCharacterJoinSect(CharacterBehavior person)
    {
        if (!manager.allSectCharacters.TryGetValue(person.currentMenPaiID, out var members))
            manager.allSectCharacters.Add(person.currentMenPaiID, members = []);
        members.TryAdd(person.character.characterId, person);
    }

    void Register(CharacterBehavior person)
    {
        var character = person.character;
        // This guards the steps below: somebody already listed returns here, so a repeated
        // RegisterAll neither throws at cById.Add nor ranks them twice. A different person with
        // the same id is logged and left out.
        if (!manager.characterById.TryAdd(character.characterId, person))
        {
            if (manager.characterById[character.characterId] != person)
                Host.Current.Log.Warning($"[CharacterMgr] 角色ID重复，跳过缓存注册：{character.characterId}");
            return;
        }
        manager.cById.Add(character.characterId, character);
        // People with a trade can be found by id but never enter the ranking.
        if (!FunctionalCharacterHelper.IsFunctional(character)) manager.sortedCharacterList.Add(character);
        if (character.menPaiID != "") OnCharacterJoinSect(person);
    }
}
