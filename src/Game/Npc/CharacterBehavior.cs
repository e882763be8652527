using System.Globalization;

namespace Canglan.Game.Npc;

/// <summary>A person in the world: who they are, where they stand, and what they are about.</summary>
[MessagePackObject(true)]
public partial class CharacterBehavior : ITrack
{
    const string PRISON = "监狱", PRISON_CITY = "监狱城市";
    const string MERCHANT_STOCK_MONTHS = "商人货物刷新", RENQING_MISSION_ONCE = "RenQingMissionOnce";

    /// Notes about the person; read and write them through the methods below.
    public OrderedDictionary<string, string> npcInfos = [];
    public Character character = null!;
    public CharcterActionType currentAction;

    /// Bound to a mission, an event, a companion or a journey, so they don't move of their own will.
    public bool hasEvent;

    /// Months in a row on the road, and in a town.
    public int outRound, inRound;

    /// Months until they may do it again, or count as beaten no more.
    public int sendGift, recentLose, recentRevange;
    public bool canMove = true;
    public bool hasMoveTarget;
    public Loc moveTarget;
    public int moveTargetRounds;
    public MoveIntent moveIntent;
    public int stayRounds;
    public string companionGroupId = "";
    public int recentLearned;

    public virtual Loc currentPos { get; set; }

    [IgnoreMember] public string currentMenPaiID => character.menPaiID;

    /// <summary>The dead aren't, although they are still found by their id.</summary>
    [IgnoreMember] public virtual bool IsInWorld => CharacterMgr.Instance.characters.Contains(this);

    /// <summary>Nothing keeps them from following a call. Whoever has a trade stays with it.</summary>
    [IgnoreMember] public bool IsFreeToCome =>
        !hasEvent && character.health > 0 && !IsInPrison() && !FunctionalCharacterHelper.IsFunctional(character);

    [IgnoreMember] public int DistanceToPlayer => Loc.Dictence(currentPos, GameData.I.currentPos);

    /// <summary>Empty without such a note.</summary>
    public string GetNPCInfo_String(string key) => npcInfos.GetValueOrDefault(key, "");

    /// <summary>-1 without such a note, 0 when it is no number.</summary>
    public int GetNPCInfo_Int(string key) => !npcInfos.TryGetValue(key, out var note) ? -1
        : int.TryParse(note, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : 0;

    public int GetPrisonMonths() => GetNPCInfo_Int(PRISON);
    public void SetPrisonMonths(int months) => SetMonths(PRISON, months);
    public bool IsInPrison() => GetPrisonMonths() > 0;
    public string GetPrisonCityId() => GetNPCInfo_String(PRISON_CITY);

    public void SetPrisonCityId(string id)
    {
        if (id == "") npcInfos.Remove(PRISON_CITY);
        else npcInfos[PRISON_CITY] = id;
    }

    public void ClearPrisonData()
    {
        SetPrisonMonths(0);
        SetPrisonCityId("");
    }

    public int GetMerchantStockMonths() => GetNPCInfo_Int(MERCHANT_STOCK_MONTHS);
    public void SetMerchantStockMonths(int months) => SetMonths(MERCHANT_STOCK_MONTHS, months);

    public bool HasTriggeredRenQingMissionOnce() => GetNPCInfo_String(RENQING_MISSION_ONCE) == "1";
    public void MarkRenQingMissionOnce() => npcInfos[RENQING_MISSION_ONCE] = "1";

    public Loc GetLoc() => currentPos;
    public string GetName() => character.cNamhe;
    public virtual bool HasDistance() => true;
    public void OnDisTrack() { }
    public string GetSncCode() => character.characterId;

    /// <summary>Counts down a note; it goes with its last month.</summary>
    public void SetMonths(string key, int months)
    {
        if (months <= 0) npcInfos.Remove(key);
        else npcInfos[key] = months.ToString(CultureInfo.InvariantCulture);
    }
}
