namespace Canglan.Game.Law;

/// <summary>One of a gang. Their person is made only when somebody meets them, and is gone when they die.</summary>
[MessagePackObject(true)]
public sealed partial class BangPaiMember
{
    public static readonly Loc Nowhere = new(-1, -1);

    const int LongestLog = 20, Ids = 99_999;

    public string memberId = "";
    public int bangpaiID;
    public BangPaiCharacterType type;
    public string memberName = "";

    /// The place in the list of their rank.
    public int IndexInList = -1;

    /// The player knows what they are; until then they look like anybody.
    public bool hasFound, isHidden;
    public bool hasDead;

    /// They are about in the world.
    public bool hasSpawnedInWorld;
    public Character? characterEntity;

    /// Notes about the person, such as their months in prison.
    public OrderedDictionary<string, string> npcInfos = [];

    /// (-1, -1) when they are nowhere.
    public Loc currentLocation;

    /// One cell a month.
    public List<Loc> patrolPoints = [];
    public int patrolIndex;
    public float moveSpeed = 0.5f;
    public int stayTurns;
    public bool isMoving;
    public int respawnTurns;
    public int rewardExp = 100, rewardMoney = 500;
    public List<string> rewardItems = [];

    /// Oldest first.
    public List<string> activityLogs = [];

    [IgnoreMember] public BangPaiData bangPaiData = null!;

    BangPaiMemberBehavior? behavior;

    /// <summary>The person as others deal with them: one and the same until they die.</summary>
    [IgnoreMember] public BangPaiMemberBehavior? Behavior =>
        characterEntity == null ? null
        : behavior?.character == characterEntity ? behavior
        : behavior = new(this);

    /// <summary>Anybody can meet them.</summary>
    [IgnoreMember] public bool IsAbout => !hasDead && hasSpawnedInWorld && currentLocation != Nowhere && Behavior?.IsInPrison() != true;

    public void InitMemberId()
    {
        if (memberId == "") memberId = $"{bangpaiID}_{type}_{memberName}_{Host.Current.Random.Next(Ids)}";
    }

    /// <summary>Makes the person look like what the player knows them to be.</summary>
    public bool EnsureRevealed()
    {
        hasFound |= bangPaiData.foundMemberIds.Contains(memberId);
        isHidden = !hasFound;
        if (characterEntity is not { } person) return hasFound;
        person.type = hasFound ? CharacterType.BangPaiMember : CharacterType.Npc;
        if (hasFound) person.iconID = $"BangPai_{bangpaiID}_{type}";
        return hasFound;
    }

    public int GetCombatPower() => characterEntity?.Statu is { } statu
        ? statu.waiAtt + statu.neiAtt + (statu.hpLimit < 1 ? 100 : statu.hpLimit)
        : 0;

    public void AddActivityLog(string line)
    {
        if (line == "") return;
        activityLogs.Add(line);
        if (activityLogs.Count > LongestLog) activityLogs.RemoveAt(0);
    }

    public Loc GetCurrentPatrolTarget() =>
        patrolIndex >= 0 && patrolIndex < patrolPoints.Count ? patrolPoints[patrolIndex] : currentLocation;
}
