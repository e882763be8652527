namespace Canglan.Game.Characters;

/// <summary>
/// Stands over the people of the world, who themselves live in <see cref="WorldData.allCharacters"/>: it finds them and makes new
/// ones. Its lists are made anew at each load, and the dead stay in them until then, except among the members of sects.
/// </summary>
public sealed partial class CharacterMgr : MonoSingleton<CharacterMgr>
{
    /// How many people the world is to have, before those with a trade and the families.
    public int characterCounts = 400;

    public readonly Dictionary<string, CharacterBehavior> characterById = [];

    /// Everybody but those with a trade, the best fighter first.
    public readonly List<Character> sortedCharacterList = [];

    /// People and the player.
    public readonly Dictionary<string, Character> cById = [];

    /// Living members by their sect's id and their own.
    public readonly Dictionary<string, OrderedDictionary<string, CharacterBehavior>> allSectCharacters = [];

    /// The places of the best eight.
    public readonly Dictionary<string, int> characterIDByRank = [];

    /// Merchants and the bodyguards who wait to be bound to them.
    public readonly List<(CharacterBehavior Leader, CharacterBehavior Follower)> pendingFunctionalCompanions = [];

    public CharacterMgrRegistry Registry => field ??= new(this);

    public List<CharacterBehavior> characters => GameData.World.allCharacters;

    /// <summary>The population, and the people of the gangs.</summary>
    public IEnumerable<CharacterBehavior> Everybody =>
        [.. characters, .. BangPaiMgr.AllMembers.Select(member => member.Behavior).OfType<CharacterBehavior>()];

    /// <summary>Somebody of the population or of a gang.</summary>
    public CharacterBehavior? GetCharacterById(string id) =>
        characterById.GetValueOrDefault(id) ?? BangPaiMgr.GetMemberBehaviorByCharacterId(id);

    public void OnCharacterJoinSect(CharacterBehavior person) => Registry.OnCharacterJoinSect(person);

    /// <summary>They leave the world; whoever asks for them by their id still finds them.</summary>
    public void OnCharacterDead(CharacterBehavior person)
    {
        characters.Remove(person);
        allSectCharacters.GetValueOrDefault(person.currentMenPaiID)?.Remove(person.character.characterId);
        LeaveCell(person);
        if (GameData.I.currentTrack == person) GameData.I.CurrentFollowMission = null;
    }

    /// <summary>Makes the lists after a load.</summary>
    public void InitWithData()
    {
        foreach (var person in characters) person.character.RefreshPersonality();
        Registry.RegisterAll();
        RefreshCharacterInWorld();
    }

    public Character? GetRankCharacterByIndex(int index) => Registry.GetRankCharacterByIndex(index);
    public int GetPlayerFixedRankIndex() => Registry.GetPlayerFixedRankIndex();
    public bool TryGetRankIndex(Character character, out int index) => Registry.TryGetRankIndex(character, out index);
    public void SetPlayerFixedRank(int rankIndex) => Registry.SetPlayerFixedRank(rankIndex);
    public void RefreshRankCache() => Registry.RefreshRankCache();

    /// <summary>Fills the world with people, or adds a new generation to it.</summary>
    public void GenerateCharacters() => PopulationGenerator.Generate(this);

    /// <summary>A new person of a step of the title ladder, counted from 1, who isn't in the world yet.</summary>
    public CharacterBehavior Generate(int diffcult, Func<Character>? factory = null) =>
        new CharacterGenerator(CharacterTypeMgr.Instance.allTitleAssets[diffcult - 1], factory?.Invoke() ?? new()).Generate();

    public Character GenerateCharacter(int diffcult, Func<Character>? factory = null) => Generate(diffcult, factory).character;

    /// <summary>How far somebody of that title has forged a piece. Each call rolls anew.</summary>
    public int GetEquipQiangHua(string title) => CharacterGenerator.GetEquipQiangHua(title);

    public Character GetCharacter(int streath) => CharacterMgrFactory.GetCharacter(streath);

    public RewardData GenerateReward(Character enemy) => CharacterMgrReward.GenerateReward(enemy);
    public RewardData GenerateAdventureReward(Character? enemy, int streath, int enemyCount) =>
        CharacterMgrReward.GenerateAdventureReward(enemy, streath, enemyCount);

    public void ApplyFamilyTitleForCharacter(Character character) =>
        CharacterMgrMartialFamily.ApplyFamilyTitleForCharacter(character);
    public void EnsureBangPaiMemberRelations(Character target) =>
        CharacterMgrMartialFamily.EnsureBangPaiMemberRelations(target);
}
