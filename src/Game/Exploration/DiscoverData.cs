namespace Canglan.Game.Exploration;

/// <summary>What a maze is to be like, before it is laid out.</summary>
[MessagePackObject(true)]
public sealed class DiscoverData
{
    /// Also the key of its shown name.
    public string id = "";
    public string des = "";
    public Rarity targetRarity;
    public DiscoverType discoverType = DiscoverType.Normal;
    public CampMissionType campMissionType;
    public int targetRewardAmount;

    /// The grid is twice as large, and so is the distance below.
    public int mapSizeX, mapSizeY;

    /// How many cells get each grade.
    public int siPinAmount, wuPinAmount, liuPinAmount;
    public int blockCount;

    /// The least way from the entrance to the prize.
    public int minDistarnce;
}
