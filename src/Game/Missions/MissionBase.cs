namespace Canglan.Game.Missions;

/// <summary>A task that the player holds or could take. A kind only overrides what it does differently.</summary>
[Kinds(typeof(RequireMissionData), typeof(CarrireMissionData), typeof(ProtectMissionData), typeof(CampMissionData),
    typeof(AdventureMissionData), typeof(FightMissionData),
    typeof(CharacterFindItemMission), typeof(CharacterFindPersonMission), typeof(CharacterTeachLessonMission),
    typeof(CharacterRobItemMission), typeof(CharacterFamilyCampMission), typeof(CharacterSectCampMission),
    typeof(CharacterPrisonRescueMission), typeof(CharacterAdventureMission), typeof(CharacterDeliverLetterMission),
    typeof(CharacterCarrieMission),
    typeof(GuideMission), typeof(GuideCharacterTitle), typeof(GuidePosion), typeof(GuideAdventureMission))]
[MessagePackObject(true)]
public abstract partial class MissionBase : ITrack
{
    /// <summary>Whatever lasts more months than this doesn't end.</summary>
    public const int LongTime = 100;

    public string missionName = "", missionDes = "";

    /// In coins.
    public int missionReward;
    public string sncCode = "";

    /// Months left; more than 100 means that it doesn't end.
    public int exsitTime;

    /// Where it was given, and how far around its goal may lie.
    public Loc baseLoc;
    public int range;
    public Loc targetLoc;

    /// Part of the main story: it counts against no limit and can't be given up.
    public bool isMainMission;

    public SaveData moreDatas = new();

    /// It has a sign of its own on the map.
    public bool showSign = true;
    public bool rewardPanelShown;

    [IgnoreMember] public bool IsRejectedByMainMissionDedup { get; private set; }

    /// <summary>The equal mission that the player held already when this one was refused.</summary>
    [IgnoreMember] public MissionBase? DedupTargetMission { get; private set; }

    [IgnoreMember] public bool IsLong => exsitTime > LongTime;
    [IgnoreMember] public string TimeLeft => IsLong ? "长期" : $"{exsitTime}";
    [IgnoreMember] public string TimeLeftSimple => IsLong ? "长期" : $"{exsitTime}月";

    public void MarkRejectedByMainMissionDedup(MissionBase held) =>
        (IsRejectedByMainMissionDedup, DedupTargetMission) = (true, held);
    public void ClearMainMissionDedupMark() => (IsRejectedByMainMissionDedup, DedupTargetMission) = (false, null);

    /// <summary>What its sign on the map shows.</summary>
    public virtual Sprite? GetIcon() => SpriteMgr.GetSprite("世界图标_任务默认");

    public virtual Loc GetLoc() => targetLoc;
    public virtual string GetName() => IsReadyToReport() ? "返回复命" : missionName;
    public virtual bool HasDistance() => showSign;
    public string GetSncCode() => sncCode;

    /// <summary>In a line: whom or what it is about, and how hard it is.</summary>
    public virtual string GetSubdes() => "";
    public virtual string GetDes() => "";

    /// <summary>Where the player has to go for it, in a line.</summary>
    public virtual string GetWhereabouts()
    {
        var goal = GetLoc() == default ? baseLoc : GetLoc();
        return HasDistance() && goal != default ? $"距离 {Loc.Dictence(GameData.I.currentPos, goal)}里" : "距离 未知";
    }

    /// <summary>What it will bring, line by line.</summary>
    public virtual IEnumerable<string> GetRewardLines() => missionReward > 0 ? [$"金钱 {missionReward}文"] : [];

    /// <summary>The player is hardly up to it.</summary>
    public virtual bool IsDangerous() => false;

    /// <summary>Whoever asked for it will owe the player a favour.</summary>
    public virtual bool HasRenQing() => false;

    /// <summary>The goal is reached, and somebody waits to hear of it.</summary>
    public virtual bool IsReadyToReport() => false;

    public void OnTrack() => AdventureSignManager.Instance.ShowAdventureSelect(sncCode);
    public void OnDisTrack() => AdventureSignManager.Instance.HideAdventureSelect(sncCode);

    /// <summary>After every walk: whether the player has reached its goal.</summary>
    public virtual bool OnCheckMission() => false;

    /// <summary>Whether the place with this code belongs to it.</summary>
    public virtual bool OnCheckMission(string code) =>
        code != "" && this is IBoundInteractionMission bound && bound.BoundInteractionSncCode == code;

    /// <summary>Whether finding the prize of its maze completes it.</summary>
    public virtual bool CanCompleteOnDiscovery(QiYuData place) => true;
}
