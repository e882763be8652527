namespace Canglan.Game.Missions;

/// <summary>Goods to carry to another town, at walking pace. They are handed over at its gate.</summary>
[MessagePackObject(true)]
public class CarrireMissionData : MissionData
{
    /// The id of the town that waits for them.
    public string targetTown = "";

    [IgnoreMember] public string targetTownName => Localization.GetStr(targetTown);

    public override Sprite? GetIcon() => SpriteMgr.GetSprite("世界图标_送货");
    public override string GetDes() => $"将货物运到{targetTownName},路途遥远";
}
