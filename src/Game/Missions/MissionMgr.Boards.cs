/*
 * Builds missions for a given title or one drawn from the player's, and returns them without
 * adding them to his list. All but camp missions fill in their own fields and let Post add code,
 * title and reward; the two haulage kinds go through Send first, which needs another town as goal.
 * Difficulty, title and reward height are set separately for each kind, so changing one leaves the
 * others as they are.
 */
namespace Canglan.Game.Missions;

/// What a town's board asks for, about as hard as the player can manage.
static partial class MissionMgr
{
    /// <summary>
    /// Floor for both PayFor and UsualPay. PayFor gives 2500 at strength 1, while strength 0, which
    /// would pay nothing, is lifted to this.
    /// </summary>
    const int LeastPay = 1500;

    static string PlayerTitle => GameData.Player.title;
    static LevelByAdventure Ladder => LevelByAdventure.Instance;

    /// <summary>A den to clear near the town.</summary>
    public static AdventureMissionData Generate(string title, Loc cell, int range)
    {
        var den = Ladder.GetAdventures(title).Random();
        return Post(new AdventureMissionData
        {
            missionName = "捣毁营地", missionDes = den.adventureDes, adventureID = den.advenTureID, diffcult = den.streath,
            missionReward = PayFor(den.streath, 0.65f), diffcultType = MissionDiffcultType.Normal,
            baseLoc = cell, range = range, exsitTime = Helper.Between(7, 16),
        }, title);
    }

    /// <summary>
    /// No targetLoc is set and showSign is off, since the goods are looked for on the player and
    /// not at a place.
    /// </summary>
    public static RequireMissionData Generate(string itemID, int amount, Loc cell, int range) => Post(new RequireMissionData
    {
        missionName = "物资需求", itemID = itemID, requireAmount = amount, missionReward = UsualPay(),
        diffcultType = MissionDiffcultType.Easy, showSign = false,
        baseLoc = cell, range = range, exsitTime = Helper.Between(48, 60),
    }, Ladder.GetRandomTiTle_1(PlayerTitle));

    /// <summary>Null in a world with a single town.</summary>
    public static CarrireMissionData? GenerateCarrireMission(string cityId) => Send(new CarrireMissionData
    {
        missionName = "调运物资", diffcultType = MissionDiffcultType.Easy,
    }, cityId, Ladder.GetRandomTiTle_1(PlayerTitle), height: 1);

    public static CarrireMissionData? GenerateProtectMission(string cityId) => Send(new ProtectMissionData
    {
        missionName = "押送镖货", diffcultType = MissionDiffcultType.Hard,
    }, cityId, Ladder.GetRandomTiTle_Add1(PlayerTitle), height: 2);

    /// <summary>Somebody to hunt down, far out in the land. Null when there is no ground for him.</summary>
    public static FightMissionData? GenerateFight(string title, Loc cell, int range) =>
        MissionPlaces.PickGround(cell, range) is not { } target ? null : Post(new FightMissionData
        {
            missionName = ((string[])["悬红缉凶", "布榜擒恶", "通缉要犯"]).Random(), targetName = $"{NameMgr.Instance.GetLastName()}某人",
            missionReward = UsualPay(), diffcultType = MissionDiffcultType.Easy,
            baseLoc = cell, range = range, targetLoc = target, exsitTime = 24,
        }, title);

    /// <summary>
    /// Sets code and title itself, because Post would replace the reward with one that can't be a
    /// BookReward. No coins are set, so missionReward stays 0.
    /// </summary>
    public static CampMissionData GenerateCampMission(Loc cell, int range, CampMissionType campType)
    {
        var (title, words) = (Ladder.GetTitle(Ladder.GetIndex(PlayerTitle)), CampMissionTextLibrary.GetRandomMissionDesc());
        return new()
        {
            sncCode = Helper.GetSNCCode(), currentTitle = title, reward = GetCampMissionRefreshReward(title),
            missionName = campType == CampMissionType.Infiltrate ? "潜入营地" : "破敌机谋", campMissionType = campType,
            missionDes = words, campMissionDesc = words, diffcultType = MissionDiffcultType.Normal,
            baseLoc = cell, range = range, exsitTime = 16,
        };
    }

    /// The harder the enemy, the more it pays.
    static int PayFor(int strength, float growth) => Math.Max(LeastPay, (int)MathF.Round(MathF.Pow(strength, growth) * 2500));

    /// <summary>
    /// Half of LiLianAmount, rounded down: 10000 pays 5000, and below 3000 the floor of 1500 holds.
    /// </summary>
    static int UsualPay() => Math.Max(LeastPay, GameData.I.LiLianAmount / 2);

    static T? Send<T>(T mission, string cityId, string title, int height) where T : CarrireMissionData
    {
        // The town that asks is left out; with no other to draw, the method returns before
        // anything is written to the mission.
        if (GameData.World.allCities.FindAll(city => city.cityId != cityId).Random() is not { } goal) return null;
        (mission.targetTown, mission.targetLoc) = (goal.cityId, goal.loc);
        (mission.exsitTime, mission.missionReward) = (24, UsualPay());
        return Post(mission, title, height);
    }

    /// <summary>
    /// Last step for a filled-in mission: hands back the same instance under a fresh code, by which
    /// signs and tracking find it.
    /// </summary>
    static T Post<T>(T mission, string title, int height = 0) where T : MissionData
    {
        (mission.sncCode, mission.currentTitle) = (Helper.GetSNCCode(), title);
        mission.reward = GetMissionReward(title, height: height);
        return mission;
    }
}
