namespace Canglan.Game.Missions;

/// <summary>A letter to a place instead of a person. Only old lives still hold one.</summary>
[MessagePackObject(true)]
public sealed class CharacterCarrieMission : CharacterMission
{
    public int distance;

    [IgnoreMember] public override string TalkKey => "运送";

    protected override string LastWords => "这样一来信就送到了吧!";

    public override bool HasRenQing() => false;
    public override Sprite? GetIcon() => SpriteMgr.GetSprite("世界图标_送信") ?? base.GetIcon();
    public override string GetSubdes() => $"任务距离{distance}里";
    public override string GetDes() => "有一份紧急信件需要有人送到指定位置!";

    public override bool OnCheckMission()
    {
        if (GameData.I.currentPos != targetLoc) return false;
        MissionComplet();
        return true;
    }
}
