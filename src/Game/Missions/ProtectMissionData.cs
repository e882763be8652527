namespace Canglan.Game.Missions;

/// <summary>Valuables to see safely to another town. Robbers know of them.</summary>
[MessagePackObject(true)]
public sealed class ProtectMissionData : CarrireMissionData
{
    const string GuardTalkType = "衙役_押镖完成";

    /// Ambushes suffered so far.
    public int enemyCount;

    public override string GetSubdes() => $"来袭{ColouredTitle}";
    public override string GetDes() =>
        $"将贵重货物运到{targetTownName},路上可能会有匪徒贪图此物品,请一定安全送达,路途遥远.且请侠客务必注意";

    protected override void Thank() => Speak("衙役", () => TalkMgr.I.Say(SpriteMgr.GetSprite("衙役"), "衙役",
        BehaviorMgr.ConverstionMgr(GuardTalkType, isMale: false, isToMale: false, relation: 0), isLeft: false));
}
