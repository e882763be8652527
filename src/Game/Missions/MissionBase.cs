namespace Canglan.Game.Missions;

/// <summary>A task that the player holds or could take. A kind only overrides what it does differently.</summary>
[Kinds(typeof(RequireMissionData), typeof(CarrireMissionData), typeof(ProtectMissionData), typeof(CampMissionData),
    typeof(GuideMission), typeof(GuideCharacterTitle))]
[MessagePackObject(true)]
public abstract class MissionBase : ITrack
{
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

    [IgnoreMember] public string TimeLeft => exsitTime > 100 ? "长期" : $"{exsitTime}";
    [IgnoreMember] public string TimeLeftSimple => exsitTime > 100 ? "长期" : $"{exsitTime}月";

    public void MarkRejectedByMainMissionDedup(MissionBase held) =>
        (IsRejectedByMainMissionDedup, DedupTargetMission) = (true, held);
    public void ClearMainMissionDedupMark() => (IsRejectedByMainMissionDedup, DedupTargetMission) = (false, null);

    /// <summary>What its sign on the map shows.</summary>
    public virtual Sprite? GetIcon() => SpriteMgr.GetSprite("世界图标_任务默认");

    public virtual Loc GetLoc() => targetLoc;
    public virtual string GetName() => IsReadyToReport() ? "返回复命" : missionName;
    public virtual bool HasDistance() => showSign;
    public void OnDisTrack() => OnDisChangeToThisMission();
    public string GetSncCode() => sncCode;

    /// <summary>Its end earns the giver's favour.</summary>
    public virtual bool HasRenQing() => false;

    /// <summary>The goal is reached, and somebody waits to hear of it.</summary>
    public virtual bool IsReadyToReport() => false;
    public virtual void OnDisChangeToThisMission() { }
    public virtual void RoundPass() => exsitTime--;

    /// <summary>After every walk: whether the player has reached its goal.</summary>
    public virtual bool OnCheckMission() => false;

    /// <summary>Whether the place with this code belongs to it.</summary>
    public virtual bool OnCheckMission(string code) => false;

    /// <summary>Whether finding the prize of its maze completes it.</summary>
    public virtual bool CanCompleteOnDiscovery(QiYuData place) => true;

    /// <summary>Pays the player. The mission is over.</summary>
    public virtual void MissionComplet()
    {
        const float Learned = 1.5f;
        var player = GameData.Player;
        player.OnGianJiYiExp(JiYiData.XUESHI, Learned);
        player.money += missionReward;
        if (missionReward > 0) MessageUI.Tell($"完成“{missionName},获得奖励{missionReward}文钱”");
        GameData.I.currentMissions.Remove(this);
        AdventureSignManager.Instance.CollectAdventureSign(sncCode);
        if (GameData.I.currentTrack?.GetSncCode() == sncCode) GameData.I.CurrentFollowMission = null;
    }
}
