/*
 * Holds one gathering and its texts; it begins as Preparing, the enum's first value, until
 * SectActivitySystem makes it Active.
 */
namespace Canglan.Game.Factions;

/// <summary>The gathering of a sect, in a town or village.</summary>
[MessagePackObject(true)]
public sealed class SectActivityData : WorldActivityData
{
    public string sectId = "", sectName = "";
    public SectActivityPhase phase;

    [IgnoreMember] public override bool IsOpen => phase == SectActivityPhase.Active;
    [IgnoreMember] public string startMsg => $"今日有消息传出，{sectName}正在{placeName}举办{activityName}。";

    public override string GetSignSubTitle() => sectName;

    public override void EnsureIdentity()
    {
        base.EnsureIdentity();
        advType = TYPE_SECT_ACTIVITY;
    }

    /// <summary>
    /// The general sentence stands in only when no detail was stored with the gathering.
    /// </summary>
    public override string BuildDetail() =>
        encounterDetail != "" ? encounterDetail : $"{sectName}正在{placeName}举行{activityName}，江湖人士云集。";
}
