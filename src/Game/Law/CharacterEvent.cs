namespace Canglan.Game.Law;

/// <summary>What the player has done in this life, and how much the law wants them for it.</summary>
[MessagePackObject(true)]
public sealed partial class CharacterEvent
{
    const float StealPenaltyRate = 0.15f;
    const int ChallengeRankCooldownMonths = 12;

    readonly Dictionary<string, int> stealCountByNpc = [], stealArgueCountByNpc = [];
    int stealRecordRound = -1;
    float stealNextPenaltyRate;

    /// Deeds of a life, which its epilogue tells.
    public int stealCount, rabCount, qieCuoCount, xunChou, winCount, missionCount, giftCount, characterMissionCount;

    /// Constables who came, and the rolls without any since.
    public int mingBuCount, mingBuPity;

    /// What everybody likes the player less for theft and robbery.
    public float stealDebuff, rabDebuff;

    /// The month of the last challenge for a person's rank, by their id.
    public OrderedDictionary<string, int> challengeRankRecordByNpc = [];

    /// The wanted value. Change it through <see cref="badFrame"/>.
    public float BadFrame;

    public event Action<float>? BadFrameChanged;

    [IgnoreMember] public float badFrame
    {
        get => BadFrame;
        set
        {
            BadFrame = value;
            BadFrameChanged?.Invoke(value);
        }
    }

    /// <summary>Twice at each month's end: people and the law forget a little, and constables may have found the player.</summary>
    public void OnRoundPass()
    {
        const float Forgiven = 0.5f, Forgotten = 0.2f;
        ResetStealRound(GameData.I.roundCount);
        stealDebuff = Math.Max(0, stealDebuff - Forgiven);
        rabDebuff = Math.Max(0, rabDebuff - Forgiven);
        badFrame = Math.Max(0, badFrame - Forgotten);
        if (PlayerPrisonRoundService.IsPlayerInPrison || badFrame < Wanted) return;
        if (TryTriggerMingBuByDistance(BaseChance())) TryQueueMingBuFight();
    }

    public void ResetStealRound(int round)
    {
        stealRecordRound = round;
        stealCountByNpc.Clear();
        stealArgueCountByNpc.Clear();
        stealNextPenaltyRate = 0;
    }

    /// <summary>The third theft from one person in a month makes the next one harder.</summary>
    public void RecordSteal(string npcId)
    {
        if (Count(stealCountByNpc, npcId) > 2 && stealNextPenaltyRate <= 0) stealNextPenaltyRate = StealPenaltyRate;
    }

    public void RecordStealArgue(string npcId) => Count(stealArgueCountByNpc, npcId);
    public int GetStealCountThisRound(string npcId) => ThisRound(stealCountByNpc, npcId);
    public int GetStealArgueCountThisRound(string npcId) => ThisRound(stealArgueCountByNpc, npcId);

    public float ConsumeStealPenaltyRate()
    {
        var rate = stealNextPenaltyRate;
        stealNextPenaltyRate = 0;
        return rate;
    }

    public bool CanChallengeRank(string npcId, int round, out int leftMonths)
    {
        leftMonths = challengeRankRecordByNpc.TryGetValue(npcId, out var last)
            ? Math.Max(0, last + ChallengeRankCooldownMonths - round)
            : 0;
        return leftMonths == 0;
    }

    public void RecordChallengeRank(string npcId, int round) => challengeRankRecordByNpc[npcId] = round;

    int Count(Dictionary<string, int> record, string npcId)
    {
        if (GameData.I.roundCount != stealRecordRound) ResetStealRound(GameData.I.roundCount);
        return record[npcId] = record.GetValueOrDefault(npcId) + 1;
    }

    int ThisRound(Dictionary<string, int> record, string npcId) =>
        GameData.I.roundCount == stealRecordRound ? record.GetValueOrDefault(npcId) : 0;
}
