/*
 * Forms travelling groups of two or three out of people who are free when the search is created.
 * The constructor fills the pool, and FindGroups goes through possible leaders, draws companions
 * from FindCandidates and takes each finished group out of the pool. FindGroups is a lazy
 * iterator, so chances are rolled and people removed only while the caller enumerates it.
 */
namespace Canglan.Game.Npc;

/// <summary>Finds company for whoever wants to travel: friends, kin and fellows of their sect, or else strangers.</summary>
sealed class CompanionSearch
{
    const int MaxCompanionStartPerRound = 200;
    const int MaxStartDistance = 20, NearbyCandidateRadius = 10, TitleDiffLimit = 2;

    /// Families and sects go nowhere alone.
    const int StartFactor = 12;

    /// In percent.
    const int OneIsEnough = 65;

    /// <summary>
    /// Keyed by character id, and shrinking as groups form. It keeps the order of CharacterMgr's
    /// characters, so the same random state leads to the same groups.
    /// </summary>
    readonly OrderedDictionary<string, Traveller> free = [];

    /// <param name="taken">Ids of people who are not to be asked.</param>
    public CompanionSearch(IReadOnlySet<string> taken)
    {
        foreach (var person in CharacterMgr.Instance.characters)
        {
            var character = person.character;
            var traveller = new Traveller(person, FamilyCharacterHelper.GetFamilyId(character), TitleStep(character));
            if (!taken.Contains(traveller.Id) && IsFree(traveller)) free.Add(traveller.Id, traveller);
        }
    }

    static Random Random => Host.Current.Random;

    /// <summary>The new groups, each with its leader first.</summary>
    public IEnumerable<CharacterBehavior[]> FindGroups()
    {
        // A copy, because the loop below removes people from the pool.
        Traveller[] leaders = [.. free.Values.Where(traveller => traveller.HasTies)];
        // Without the shuffle, the cut at 200 would favour whoever stands first in the pool.
        if (leaders.Length > MaxCompanionStartPerRound) Random.Shuffle(leaders);
        foreach (var leader in leaders.Take(MaxCompanionStartPerRound))
        {
            // A leader may already have left as companion in an earlier group.
            if (!free.ContainsKey(leader.Id) || !Helper.GetChance(StartFactor * NpcCompanionSystem.GetStartCompanionChance(leader.Person.character))) continue;
            var wanted = Helper.GetChance(OneIsEnough) ? 1 : 2;
            var candidates = FindCandidates(leader, wanted);
            // Someone who wants two companions and finds one stays at home; the group isn't made
            // smaller.
            if (candidates.Length < wanted) continue;
            Random.Shuffle(candidates);
            Traveller[] group = [leader, .. candidates.Take(wanted)];
            // Done before the group is handed out, so that no later leader can choose the same
            // people.
            foreach (var member in group) free.Remove(member.Id);
            yield return [.. group.Select(member => member.Person)];
        }
    }

    /// Strangers only when there are too few others.
    Traveller[] FindCandidates(Traveller leader, int wanted)
    {
        var (place, friends) = (leader.Person.currentPos, leader.Person.character.allRelations);
        Traveller[] suitable = [.. free.Values.Where(IsEqual)];
        // Known people may be up to 20 cells away, strangers only 10. If two are wanted and one
        // friend is 15 cells off, the friend stays a candidate and strangers within 10 join the
        // list. Union keeps a friend who is also that near from counting twice.
        Traveller[] known = [.. suitable.Where(other => IsNear(other, MaxStartDistance) && Knows(other))];
        return known.Length >= wanted ? known : [.. known.Union(suitable.Where(other => IsNear(other, NearbyCandidateRadius)))];

        // The pool still holds the leader, who must not become their own companion. A leader on
        // step 4 accepts steps 2 to 6.
        bool IsEqual(Traveller other) => other != leader && Math.Abs(other.Title - leader.Title) <= TitleDiffLimit;
        bool IsNear(Traveller other, int distance) => Loc.Dictence(other.Person.currentPos, place) <= distance;
        // The checks for "" matter: two people without a family or sect would otherwise pass as
        // kin or fellows.
        bool Knows(Traveller other) => friends.Contains(other.Id)
            || leader.Family != "" && other.Family == leader.Family || leader.Sect != "" && other.Sect == leader.Sect;
    }

    /// <summary>
    /// A negative title step can't be compared with others, so such people are left out.
    /// </summary>
    static bool IsFree(Traveller traveller)
    {
        var (person, character) = (traveller.Person, traveller.Person.character);
        return traveller.Title >= 0 && character.health > 0 && !FunctionalCharacterHelper.IsFunctional(character)
            && !person.hasEvent && person.companionGroupId == "" && !person.IsInPrison()
            && NpcCompanionSystem.GetCompanionCooldownLeft(traveller.Id) == 0;
    }

    /// <summary>
    /// The present title counts first, then the original one; the result is negative if neither is
    /// on the ladder.
    /// </summary>
    static int TitleStep(Character character)
    {
        var ladder = CharacterTypeMgr.Instance;
        return ladder.GetIndex(character.title) is >= 0 and var step ? step : ladder.GetIndex(character.originTitle);
    }

    /// <summary>
    /// Family and title step are fixed when the pool is built, while id and sect are read from the
    /// person each time.
    /// </summary>
    sealed record Traveller(CharacterBehavior Person, string Family, int Title)
    {
        public string Id => Person.character.characterId;
        public string Sect => Person.currentMenPaiID;
        public bool HasPeople => Family != "" || Sect != "";
        public bool HasTies => HasPeople || Person.character.allRelations.Count > 0;
    }
}
