namespace Canglan.Game.GameFlow;

/// People in prison: they stay in the world, but on no cell of the map. The player's own prison is another matter.
partial class WorldData
{
    const int MinPrisonMonths = 12, MaxPrisonMonths = 36, PrisonReleaseSearchRadius = 10;

    /// <summary>
    /// Jails somebody in the nearest town, for a year at least. The player, the dead and the jailed are left alone.
    /// </summary>
    public void SendNpcToPrison(CharacterBehavior person)
    {
        var character = person.character;
        if (character.IsPlayer || character.health < 1 || person.IsInPrison()) return;
        var id = character.characterId;

        person.SetPrisonMonths(Helper.Between(MinPrisonMonths, MaxPrisonMonths));
        var prison = FindNearestPrisonCity(person.currentPos);
        person.SetPrisonCityId(prison?.cityId ?? "");
        prison?.prisonNpcIds.Add(id);

        WorldActivity.InterruptCharacterActivity(person);
        NpcCompanionSystem.CancelGroupForInterrupt(person);
        person.companionGroupId = "";
        (person.hasMoveTarget, person.moveIntent) = (false, MoveIntent.None);
        RemoveNpcFromWorld(person);
        if (person is BangPaiMemberBehavior { member: var member })
            (member.hasSpawnedInWorld, member.isMoving, member.currentLocation) = (false, false, BangPaiMember.Nowhere);
        character.AddNpcMemory(NpcMemorySourceType.Npc, (int)NpcMemoryActionType.PrisonIn);
    }

    /// <summary>Counts down a month. True when the person spent it in prison, the month of the release included.</summary>
    public bool TryHandleNpcPrisonRound(CharacterBehavior person)
    {
        if (person.GetPrisonMonths() < 0) return false;
        person.SetPrisonMonths(person.GetPrisonMonths() - 1);
        if (!person.IsInPrison()) ReleaseNpcFromPrison(person);
        return true;
    }

    /// <summary>False when the person isn't in prison any more.</summary>
    public bool TryRescueNpcFromPrison(CharacterBehavior person)
    {
        if (!person.IsInPrison()) return false;
        ReleaseNpcFromPrison(person);
        return true;
    }

    public void ReleaseNpcFromPrison(CharacterBehavior person)
    {
        var id = person.character.characterId;
        var prison = cityDatas.GetValueOrDefault(person.GetPrisonCityId()) ?? FindNearestPrisonCity(person.currentPos);
        foreach (var city in cityDatas.Values) city.prisonNpcIds.Remove(id);
        person.ClearPrisonData();
        if (prison != null) Free(person, FindReleaseLocNearCity(prison.loc));
        person.character.AddNpcMemory(NpcMemorySourceType.Npc, (int)NpcMemoryActionType.PrisonOut);
    }

    static void RemoveNpcFromWorld(CharacterBehavior person)
    {
        CharacterMgr.Instance.LeaveCell(person);
        PlayerManager.Instance.currentCellCharacter.Remove(person);
        WorldUiManager.Instance.RefreshCharacterSignAtLoc(person.currentPos);
    }

    static void Free(CharacterBehavior person, Loc place)
    {
        person.MoveTo(place);
        if (person is not BangPaiMemberBehavior { member: var member }) return;
        (member.hasSpawnedInWorld, member.isMoving) = (true, true);
        if (member.patrolPoints.Count > 0) return;
        member.patrolPoints.Add(place);
        member.patrolIndex = 0;
    }

    /// <summary>One of the same region, if there is any.</summary>
    public CityData? FindNearestPrisonCity(Loc from)
    {
        var area = MapData.I[from].areaName;
        return cityDatas.Values.Where(city => MapData.I[city.loc].areaName == area).MinBy(city => Loc.Dictence(city.loc, from))
            ?? NearestCity(from);
    }

    static Loc FindReleaseLocNearCity(Loc city)
    {
        foreach (var loc in Loc.GetRoundLoc(city, PrisonReleaseSearchRadius))
            if (CanHold(loc)) return loc;
        return city;
    }
}
