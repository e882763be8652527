namespace Canglan.Game.Missions;

/// <summary>A den near the town that has to go.</summary>
[MessagePackObject(true)]
public sealed class AdventureMissionData : MissionData, IAdventureMission
{
    public string adventureID = "";
    public AdventureData? data;

    /// The strength of whoever was there when it was posted.
    public int diffcult;

    string IAdventureMission.AdventureID => adventureID;
    ref AdventureData? IAdventureMission.Adventure => ref data;

    Adventure? Den => AdventureAssetMgr.Instance.Get(adventureID);

    public override string GetSubdes() => $"危险程度{Den?.streath ?? diffcult}";
    public override string GetDes() => $"捣毁这处{Den?.adventureName},此途可能凶险异常,还请侠客量力而为";

    /// <summary>Now that one knows where it is, it has a name.</summary>
    public override void OnAcectp()
    {
        if (Den is { } asset) missionName = asset.adventureName;
        base.OnAcectp();
    }

    public override void MissionComplet()
    {
        base.MissionComplet();
        GameData.Player.OnGianJiYiExp(JiYiData.XUESHI, LearnedFrom(diffcult));
    }
}
