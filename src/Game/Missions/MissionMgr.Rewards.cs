namespace Canglan.Game.Missions;

/// <summary>Makes missions and what they pay.</summary>
public static partial class MissionMgr
{
    const int CampMissionBookChancePercent = 10;
    const int LeastQuality = 55, MostQuality = 99;

    static readonly string[] allType = ["秘籍", "装备"];

    /// <summary>A reward that suits a title. Without a type it is a manual or a piece of equipment.</summary>
    /// <param name="height">Where in the reach of the title its grade lies: 0 as usual, 1 low, 2 high.</param>
    public static MissionReward? GetMissionReward(string title, string type = "", int height = 0)
    {
        var rarity = height switch
        {
            0 => RarityHelper.GetRarityByTitle(title),
            1 => RarityHelper.GetRarityByTitle_Low(title),
            2 => RarityHelper.GetRarityByTitle_High(title),
            _ => 0,
        };
        return (type == "" ? allType.Random() : type) switch
        {
            "秘籍" => NewManual(rarity),
            "装备" => NewEquipment(rarity),
            _ => null,
        };
    }

    /// <summary>What a raided camp pays, now and then a classic.</summary>
    public static MissionReward GetCampMissionRefreshReward(string title) =>
        (Helper.GetChance(CampMissionBookChancePercent) ? TryBuildCampBookReward(title) : null) ?? GetMissionReward(title)!;

    public static BookReward? TryBuildCampBookReward(string title) => NewBook(RarityHelper.GetRarityByTitle(title));

    public static MijiReward NewManual(int rarity) =>
        new() { rewardType = "秘籍", result = GongFaGenerate.Instance.Generate(rarity, 0) };

    public static EquipmentReward NewEquipment(int rarity) => new()
    {
        rewardType = "装备",
        result = EquipmentFactory.GenerateEquipment(rarity, Helper.Between(LeastQuality, MostQuality)),
    };

    /// <summary>A classic of that grade or the one below.</summary>
    public static BookReward? NewBook(int rarity) =>
        BookItem.GetBook((Rarity)Helper.Between(Math.Max(rarity - 1, 0), rarity), "") is { } book
            ? new() { rewardType = "书籍", result = book }
            : null;
}
