namespace Canglan.Game.Law;

/// <summary>One of a gang. Their person is made only when somebody meets them, and is gone when they die.</summary>
[MessagePackObject(true)]
public sealed class BangPaiMember
{
    const int LongestLog = 20;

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

    [IgnoreMember] public BangPaiData? bangPaiData;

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
