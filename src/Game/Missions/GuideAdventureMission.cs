namespace Canglan.Game.Missions;

/// <summary>The story goes on when its adventure is won.</summary>
[MessagePackObject(true)]
public sealed class GuideAdventureMission : GuideMission, IAdventureMission
{
    const int Draws = 100;

    public string adventureID = "";
    public AdventureData? data;

    /// The strength that was told of it, from which the player learns.
    public int diffcult;

    string IAdventureMission.AdventureID => adventureID;
    ref AdventureData? IAdventureMission.Adventure => ref data;

    /// <summary>Anywhere around its home, else around some other spot of the land, or as near to that as can be.</summary>
    Loc? IBoundInteractionMission.PickGround(MissionBase mission)
    {
        var elsewhere = MissionPlaces.Land().Where(loc => WorldData.CanHold(loc) && IsAtHome(loc)).ToArray().Random();
        foreach (var loc in MissionPlaces.Draw(baseLoc, range, Draws).Concat(MissionPlaces.Draw(elsewhere, range, Draws)))
            if (IsOpen(loc)) return loc;
        return WorldData.FindGround(elsewhere, MapData.WorldWidth, IsOpen);

        bool IsAtHome(Loc loc) => MissionPlaces.IsReachable(baseLoc, loc);
        bool IsOpen(Loc loc) => GameData.World.IsEmpty(loc) && IsAtHome(loc);
    }

    /// <summary>What one hears of it is true of another adventure of that title.</summary>
    public void DescribeAs(string title)
    {
        var told = LevelByAdventure.Instance.GetAdventures(title).Random();
        (missionDes, diffcult) = (told.adventureDes, told.streath);
    }

    public override string GetSubdes() => $"危险程度{AdventureAssetMgr.Instance.Get(adventureID)?.streath ?? diffcult}";

    /// <summary>The story has something to say to whoever arrives, each time.</summary>
    public override bool OnCheckMission()
    {
        if (data == null || GameData.I.currentPos != targetLoc || arrived_actionType == "") return false;
        GuideSystem.Instance.Invoke(arrived_actionType);
        return true;
    }

    public override void MissionComplet()
    {
        base.MissionComplet();
        GameData.Player.OnGianJiYiExp(JiYiData.XUESHI, LearnedFrom(diffcult));
    }
}
