namespace Canglan.Game.Missions;

/// <summary>A mission from the board of a town or village.</summary>
[MessagePackObject(true)]
public abstract class MissionData : MissionBase
{
    /// Who can hope to manage it.
    public string currentTitle = "";
    public MissionReward? reward;
    public MissionDiffcultType diffcultType;
    public string miss_Type = "";
}
