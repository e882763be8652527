namespace Canglan.Game.World;

/// <summary>The people at a fair or gathering: how they are drawn there, how they spend their time, and how they leave.</summary>
public static class ActivityCrowd
{
    const float StayChance = 0.9f, LeastChance = 0.05f;

    /// <summary>An activity with few people calls louder, and a crowded one puts people off.</summary>
    public static float GetAttractChance(float chance, int people, int few, int many)
    {
        if (people < few) chance *= 1 + 0.5f * (few - people) / few;
        else if (people > many) chance *= 1 - Math.Min(0.8f, (float)(people - many) / many);
        return Math.Clamp(chance, LeastChance, 1);
    }

    /// <summary>Somebody comes, and brings along whoever they travel with.</summary>
    public static void Bring(WorldActivityData activity, CharacterBehavior person)
    {
        foreach (var guest in Company(person))
        {
            guest.MoveTo(activity.targetLoc);
            guest.hasEvent = true;
            AddTo(activity, guest);
        }
    }

    /// <summary>Most stay in the middle of it, some stroll around.</summary>
    public static void Mill(WorldActivityData activity)
    {
        var around = WorldMap.Instance.GetCellDataAroundEight(activity.targetLoc);
        var settled = new HashSet<CharacterBehavior>();
        foreach (var id in activity.participantIds.ToArray())
        {
            if (CharacterMgr.Instance.GetCharacterById(id) is not { } person) continue;
            if (settled.Contains(person) || !IsAbout(person)) continue;
            var goal = Host.Current.Random.NextSingle() < StayChance ? activity.targetLoc : around.Random()!.index;
            if (MapData.I[goal].IsBlock) goal = activity.targetLoc;
            foreach (var guest in Company(person))
            {
                if (guest.currentPos != goal) guest.MoveTo(goal);
                settled.Add(guest);
                AddTo(activity, guest);
            }
        }
    }

    public static void Release(WorldActivityData activity)
    {
        foreach (var id in activity.participantIds)
            if (CharacterMgr.Instance.GetCharacterById(id) is { } person) person.hasEvent = false;
    }

    static void AddTo(WorldActivityData activity, CharacterBehavior guest)
    {
        var id = guest.character.characterId;
        if (!activity.participantIds.Contains(id)) activity.participantIds.Add(id);
    }

    /// <summary>The person and everybody who travels with them.</summary>
    static CharacterBehavior[] Company(CharacterBehavior person) =>
        NpcCompanionSystem.TryGetActiveCompanionLeader(person.character.characterId, out var leader)
            ? [leader, .. NpcCompanionSystem.GetActiveCompanionMembers(leader.character.characterId).Where(CanJoin)]
            : [person];

    static bool IsAbout(CharacterBehavior person) => person.character.health > 0 && !person.IsInPrison();

    static bool CanJoin(CharacterBehavior person) => IsAbout(person) && !FunctionalCharacterHelper.IsFunctional(person.character);
}
