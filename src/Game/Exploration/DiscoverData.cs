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

    /// <summary>The maze of a camp whose people are as strong as bearers of that title, or as the player without one.</summary>
    public static DiscoverData ForCamp(string prefix, string des, CampMissionType type, string title)
    {
        var grade = CharacterTypeMgr.Instance.GetRarity(title == "" ? GameData.Player.title : title);
        var model = AdventureAssetMgr.Instance.discoverByRarity.GetValueOrDefault(grade);
        var camp = model != null ? Host.Current.Records.Copy(model) : new()
        {
            targetRewardAmount = (int)MathF.Round(GameData.I.LiLianAmount * 1.5f),
            mapSizeX = 20, mapSizeY = 12, siPinAmount = 7, wuPinAmount = 8, liuPinAmount = 9, blockCount = 10, minDistarnce = 12,
        };
        (camp.id, camp.des, camp.discoverType) = ($"{prefix}_{Helper.GetSNCCode()}", des, DiscoverType.Camp);
        (camp.campMissionType, camp.targetRarity) = (type, grade);
        if (camp.mapSizeX <= camp.mapSizeY) camp.mapSizeX = camp.mapSizeY + 4;   // always wider than high
        return camp;
    }
}
