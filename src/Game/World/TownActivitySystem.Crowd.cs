namespace Canglan.Game.World;

/// Who comes to a fair, and what they do there.
partial class TownActivitySystem
{
    const float StayChance = 0.9f, LeastChance = 0.05f;

    static readonly Draw towns = new(25, 1, 50, 100), villages = new(15, 0.45f, 30, 60);

    /// <summary>Calls the people of the region; whoever travels in company brings it along.</summary>
    static void Gather(TownActivityData fair)
    {
        var draw = fair.isVillage ? villages : towns;
        var area = MapData.I[fair.targetLoc].areaName;
        foreach (var person in CharacterMgr.Instance.characters.ToArray())
        {
            if (person.hasEvent || !CanJoin(person) || MapData.I[person.currentPos].areaName != area) continue;
            if (Loc.Dictence(person.currentPos, fair.targetLoc) > draw.Distance) continue;
            if (Random.NextSingle() > GetAttractChance(draw.Chance, fair.participantIds.Count, draw.Few, draw.Many)) continue;
            foreach (var guest in Company(person))
            {
                guest.MoveTo(fair.targetLoc);
                guest.hasEvent = true;
                AddTo(fair, guest);
            }
        }
    }

    /// <summary>A fair with few people calls louder, and a crowded one puts people off.</summary>
    public static float GetAttractChance(float chance, int people, int few, int many)
    {
        if (people < few) chance *= 1 + 0.5f * (few - people) / few;
        else if (people > many) chance *= 1 - Math.Min(0.8f, (float)(people - many) / many);
        return Math.Clamp(chance, LeastChance, 1);
    }

    /// <summary>Most stay at the stalls, some stroll around them.</summary>
    static void Mill(TownActivityData fair)
    {
        var around = WorldMap.Instance.GetCellDataAroundEight(fair.targetLoc);
        var settled = new HashSet<CharacterBehavior>();
        foreach (var id in fair.participantIds.ToArray())
        {
            if (CharacterMgr.Instance.GetCharacterById(id) is not { } person) continue;
            if (settled.Contains(person) || !IsAbout(person)) continue;
            var goal = Random.NextSingle() < StayChance ? fair.targetLoc : around.Random()!.index;
            if (MapData.I[goal].IsBlock) goal = fair.targetLoc;
            foreach (var guest in Company(person))
            {
                if (guest.currentPos != goal) guest.MoveTo(goal);
                settled.Add(guest);
                AddTo(fair, guest);
            }
        }
    }

    static void Release(TownActivityData fair)
    {
        foreach (var id in fair.participantIds)
            if (CharacterMgr.Instance.GetCharacterById(id) is { } person) person.hasEvent = false;
    }

    static void AddTo(TownActivityData fair, CharacterBehavior guest)
    {
        if (!fair.participantIds.Contains(guest.character.characterId)) fair.participantIds.Add(guest.character.characterId);
    }

    /// <summary>The person and everybody who travels with them.</summary>
    static CharacterBehavior[] Company(CharacterBehavior person) =>
        NpcCompanionSystem.TryGetActiveCompanionLeader(person.character.characterId, out var leader)
            ? [leader, .. NpcCompanionSystem.GetActiveCompanionMembers(leader.character.characterId).Where(CanJoin)]
            : [person];

    static bool IsAbout(CharacterBehavior person) => person.character.health > 0 && !person.IsInPrison();

    static bool CanJoin(CharacterBehavior person) => IsAbout(person) && !FunctionalCharacterHelper.IsFunctional(person.character);

    /// <summary>How far word of a fair gets, and how many people it wants to see.</summary>
    readonly record struct Draw(int Distance, float Chance, int Few, int Many);
}
