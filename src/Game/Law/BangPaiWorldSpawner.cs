/*
 * Turns each row of the gang table into a gang with people, places it on the map and adds it to
 * BangPaiMgr.allBangPai. GenerateBangPai drives this: CreateBangPaiFromConfig fills the ranks
 * through CreateMembers and CreateCharacterForMember, then SpawnBangPaiToWorld hands out the base,
 * the places and the paths. SpawnUnlockedMembers works on a gang that exists already and gives a
 * new person to members who lack one. Member and person are separate: characterEntity can be null
 * and be filled again, while name, rank and gang stay with the member.
 */
namespace Canglan.Game.Law;

/// <summary>Makes the gangs of a world from their table, and scatters their people over the whole land.</summary>
public static partial class BangPaiWorldSpawner
{
    const int KnownMembers = 4;

    static Random Random => Host.Current.Random;

    public static void GenerateBangPai()
    {
        // The list isn't emptied first. A gang joins it only once it is built and placed, so until
        // then a search of the list doesn't find it.
        foreach (var row in Cfg.Instance.BangPaiSystem.DataList)
        {
            var gang = CreateBangPaiFromConfig(row);
            SpawnBangPaiToWorld(gang);
            BangPaiMgr.allBangPai.Add(gang);
        }
    }

    /// <summary>A gang of nineteen, of whom the player knows four. They stand nowhere yet.</summary>
    public static BangPaiData CreateBangPaiFromConfig(GameFlow.CanglanTable.BangPaiData row)
    {
        // The config has to be set before CreateMembers runs, which takes gender and difficulty
        // from it. Strength lies between 0.5 and 1.5, wealth between 500 and 1999, reputation
        // between 50 and 150.
        var gang = new BangPaiData
        {
            bangPaiID = row.Id,
            bangPaiName = row.BangPaiName,
            streagth = 0.5f + Random.NextSingle(),
            wealth = Random.Next(500, 2000),
            reputation = 50 + 100 * Random.NextSingle(),
            bangPaiConfig = new()
            {
                leaderGender = row.LeaderGender,
                zeishouGender = row.ZeishouGender,
                toumuGender = row.ToumuGender,
                memberGender = row.MemberGender,
                memberDifficultyRange = (row.MemberDifficultyMin, row.MemberDifficultyMax),
                toumuDifficultyRange = (row.ToumuDifficultyMin, row.ToumuDifficultyMax),
                zeishouDifficultyRange = (row.ZeishouDifficultyMin, row.ZeishouDifficultyMax),
                leaderDifficultyRange = (row.LeaderDifficulty, row.LeaderDifficulty),
            },
        };
        gang.members.AddRange(CreateMembers(gang, BangPaiCharacterType.Member, 10));
        gang.toumu.AddRange(CreateMembers(gang, BangPaiCharacterType.TouMu, 6));
        gang.zeiShou.AddRange(CreateMembers(gang, BangPaiCharacterType.ZeiShou, 2));
        gang.leader = CreateMembers(gang, BangPaiCharacterType.Leader, 1).First();
        // Picked from the ten ordinary members, so nobody of a higher rank is among the four.
        foreach (var member in gang.members.Picked(KnownMembers)) BangPaiMgr.HandleMemberFound(member);
        return gang;
    }

    public static void SpawnBangPaiToWorld(BangPaiData gang)
    {
        // Base and territory centre start as one place, but the members' own places are drawn
        // without regard to it.
        gang.baseLocation = gang.territoryCenter = GetRandomValidLocation();
        foreach (var member in gang.GetAllMembers())
        {
            member.currentLocation = GetRandomValidLocation();
            member.Note(BangPaiMember.Walks);
            // The leader has a place by now but gets no path, and isMoving is left as it was.
            if (member.type == BangPaiCharacterType.Leader) continue;
            (member.patrolPoints, member.isMoving) = (GenerateRandomPath(member.currentLocation), true);
        }
    }

    /// <summary>
    /// Whoever has come out, or back from the dead, gets a face and a place near the others. Only the leader stays there.
    /// </summary>
    public static void SpawnUnlockedMembers(BangPaiData gang)
    {
        foreach (var member in gang.GetAllMembers())
        {
            // Members who still have a person are passed over, so a second call doesn't move them
            // again.
            if (member is not { hasSpawnedInWorld: true, hasDead: false, characterEntity: null }) continue;
            CreateCharacterForMember(member);
            // The leader stands still, which goes with the zero steps below. Others walk: an
            // ordinary member gets 2 to 4 steps, since Next leaves out its upper bound. The patrol
            // index returns to 0 because the old one belongs to the old path.
            member.isMoving = member.type != BangPaiCharacterType.Leader;
            (member.currentLocation, var steps) = member.type switch
            {
                BangPaiCharacterType.Leader => (AddRandomOffset(gang.baseLocation, 3), 0),
                BangPaiCharacterType.ZeiShou => (AddRandomOffset(gang.baseLocation, 16), 3),
                BangPaiCharacterType.TouMu => (AddRandomOffsetInTerritory(gang, 8), 2),
                _ => (AddRandomOffsetInTerritory(gang, 16), Random.Next(2, 5)),
            };
            (member.patrolPoints, member.patrolIndex) = (GeneratePatrolPath(member.currentLocation, steps), 0);
        }
    }

    /// <summary>Gives somebody without a person one: a new face under their old name.</summary>
    public static void CreateCharacterForMember(BangPaiMember member)
    {
        if (member.characterEntity != null) return;
        var (gang, config) = (member.bangPaiData, member.bangPaiData.bangPaiConfig);
        var (least, most) = config.GetDifficultyRange(member.type);
        var person = new BangPaiCharacter();
        // The callback hands over the person made above, so the lines below write to that same
        // object. They come after generating, so that the member's name and the gang's gender
        // replace what was there.
        CharacterMgr.Instance.GenerateCharacter(Helper.Between(least, most), () => person);
        (person.cNamhe, person.gender) = (member.memberName, config.GetGender(member.type));
        person.iconID = CharacterIcons.Instance.GetSpriteId(person.gender);
        person.characterId = CharacterGenerator.NewId(person);
        person.ApplyBangPaiInfo(gang, member);
        CharacterMgr.Instance.EnsureBangPaiMemberRelations(person);
        (member.characterEntity, member.hasSpawnedInWorld) = (person, true);
        member.EnsureRevealed();
    }

    /// <summary>
    /// Lazy: nobody is made until the caller runs through the result, as AddRange and First do.
    /// Going through it twice would make two sets of people. IndexInList counts from 0 within each
    /// rank.
    /// </summary>
    static IEnumerable<BangPaiMember> CreateMembers(BangPaiData gang, BangPaiCharacterType rank, int count)
    {
        var (speed, experience, money) = Worth(rank);
        for (var place = 0; place < count; place++)
        {
            var member = new BangPaiMember
            {
                bangPaiData = gang,
                bangpaiID = gang.bangPaiID,
                type = rank,
                memberName = NameMgr.Instance.GetName(gang.bangPaiConfig.GetGender(rank)),
                IndexInList = place,
                moveSpeed = speed,
                rewardExp = experience,
                rewardMoney = money,
            };
            member.InitMemberId();
            CreateCharacterForMember(member);
            yield return member;
        }
    }

    static (float Speed, int Experience, int Money) Worth(BangPaiCharacterType rank) => rank switch
    {
        BangPaiCharacterType.Leader => (0.2f, 1000, 10_000),
        BangPaiCharacterType.ZeiShou => (0.3f, 525, 5250),
        BangPaiCharacterType.TouMu => (0.35f, 300, 3000),
        _ => (0.5f, 120, 600),
    };
}
