namespace Canglan.Game.World;

/// <summary>A camp that a mission has put on the map, with a maze made for it.</summary>
[MessagePackObject(true)]
public sealed class CampQiYuData : QiYuData
{
    public DiscoverData? runtimeDiscoverData;
    public string missionName = "", missionDes = "";

    /// What is said when it is done, and when sneaking in has failed.
    public string completeTalk = "", infiltrateFailTalk = "";
    public CampMissionType campMissionType;

    [IgnoreMember] public override Action? OnClickEnter => () => Enter(runtimeDiscoverData, "营地奇遇数据缺失，无法进入。");

    internal override DiscoverData? Discover => runtimeDiscoverData ?? base.Discover;

    public override string GetName() => missionName;
    public override string GetDes() => missionDes;
    public override string GetDes_Second() => Hidden(runtimeDiscoverData);
}
