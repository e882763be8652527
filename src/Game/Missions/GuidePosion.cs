namespace Canglan.Game.Missions;

/// <summary>The story goes on when the player stops at its target.</summary>
[MessagePackObject(true)]
public sealed class GuidePosion : GuideMission
{
    public override bool OnCheckMission()
    {
        if (GameData.I.currentPos != targetLoc) return false;
        MissionComplet();
        return true;
    }
}
