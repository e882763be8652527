namespace Canglan.Game.Factions;

partial class CharacterMgrMartialFamily
{
    const int MostAcquaintances = 6, MostAttempts = 50;

    /// <summary>Gives a gang's member, who knows nobody, a few acquaintances. They don't know it.</summary>
    public static void EnsureBangPaiMemberRelations(Character target)
    {
        if (target.allRelations.Count > 0) return;
        MeetStrangers(target, other => AddRelation(target, other));
    }

    /// <summary>Every member knows some people anywhere and one of their own.</summary>
    static void Acquaint(List<Character> members)
    {
        foreach (var member in members)
        {
            MeetStrangers(member, other => KnowEachOther(member, other));
            KnowEachOther(member, members.Where(other => other != member).ToArray().Random());
        }
    }

    /// <summary>Until the person knows a random number of people.</summary>
    static void MeetStrangers(Character person, Action<Character> meet)
    {
        var wanted = Helper.Between(1, MostAcquaintances);
        var people = CharacterMgr.Instance.characters;
        for (var i = 0; i < MostAttempts && people.Count > 0 && person.allRelations.Count < wanted; i++)
        {
            var other = people.Random().character;
            if (other != person) meet(other);
        }
    }

    static void KnowEachOther(Character one, Character other)
    {
        AddRelation(one, other);
        AddRelation(other, one);
    }

    static void AddRelation(Character person, Character known)
    {
        if (!person.allRelations.Contains(known.characterId)) person.allRelations.Add(known.characterId);
    }
}
