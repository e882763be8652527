namespace Canglan.Game.World;

/// <summary>
/// A place on the map that the player can enter, for as many months as are left. A kind only overrides what it does differently.
/// </summary>
[Kinds(typeof(AdventureData), typeof(QiYuData), typeof(CampQiYuData), typeof(SectTreasureQiYuData),
    typeof(TownActivityData), typeof(SectActivityData), typeof(WuLinDaHuiData))]
[MessagePackObject(true)]
public abstract class InteractionData
{
    public const string TYPE_ADVENTURE = "副本", TYPE_QIYU = "奇遇", TYPE_WULINDAHUI = "武林大会", TYPE_WORLD_ACTIVITY = "世界活动",
        TYPE_TOWN_ACTIVITY = "城镇活动", TYPE_SECT_ACTIVITY = "门派活动";

    /// One of the types above; it decides how the sign is drawn.
    public string advType = "";
    public string sncCode = "";

    /// Only for the log.
    public string advName = "";
    public Loc currentPos;
    public int roundLeft;

    /// Notes of the mission or maze that uses the place.
    public SaveData moreDatas = new();

    /// <summary>The days of the month that entering takes.</summary>
    [IgnoreMember] public virtual int EnterCostRound => 5;

    /// <summary>The player has been there, and there is no way in any more. Only its months still run.</summary>
    [IgnoreMember] public virtual bool IsOver => false;

    /// <summary>What begins when the player enters; none where there is no way in.</summary>
    [IgnoreMember] public virtual Action? OnClickEnter => null;

    public virtual Sprite? GetSprite() => SpriteMgr.GetSprite("世界图标_副本图标");
    public virtual void OnRoundPass() => roundLeft--;

    /// <summary>It is over, and the player was there.</summary>
    public virtual void OnComplet() { }

    public virtual string GetName() => "";
    public virtual string GetDes() => "";
    public virtual string GetDes_Second() => "";
    public virtual string GetTimeLeftText() => roundLeft > MissionBase.LongTime ? "长期" : $"剩余{roundLeft}个月";

    public override string ToString() =>
        $"【InteractionData】 sncCode:{sncCode} advName:{advName} currentPos:{currentPos} roundLeft:{roundLeft}";
}
