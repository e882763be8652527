using Canglan.Game.Online;

namespace Canglan.Game.GameFlow;

/// What a month's end brings the player, and the missions that are fulfilled by what they carry.
partial class PlayerManager
{
    const int SaleChance = 5, SwindlerChance = 1;

    /// How many manuals of each grade a sect sells off, from 一品 down.
    static readonly (int Least, int Most)[] inheritance = [(2, 3), (3, 5), (4, 7), (4, 7), (5, 9), (6, 11)];

    static readonly (string Skill, int Above, string Achievement)[] craftAchievements =
    [
        (JiYiData.NEIXIU, 9, "neixiu1"), (JiYiData.NEIXIU, 24, "neixiu2"), (JiYiData.NEIXIU, 49, "neixiu3"),
        (JiYiData.NEIXIU, 79, "neixiu4"),
        (JiYiData.ZHIZUO, 9, "zhizuo1"), (JiYiData.ZHIZUO, 29, "zhizuo2"),
        (JiYiData.XUESHI, 9, "xueshi1"), (JiYiData.XUESHI, 24, "xueshi2"), (JiYiData.XUESHI, 49, "xueshi3"),
        (JiYiData.JIAOCHENG, 9, "jiaochneg1"), (JiYiData.JIAOCHENG, 24, "jiaochneg2"), (JiYiData.JIAOCHENG, 49, "jiaocheng3"),
        (JiYiData.SHOUYI, 9, "tou1"), (JiYiData.SHOUYI, 24, "tou2"),
    ];

    /// <summary>The craft skill that the world expects of the player.</summary>
    public int jiYi_Recomoned => (int)MathF.Round(0.3f * MathF.Pow(GameData.Player.WuXue(), 0.65f));

    /// <summary>At most one thing happens in the world, and rarely that.</summary>
    public void RandomEvents()
    {
        if (!Setup.useEvent || SectTreasureEvent.TryTrigger()) return;
        if (Helper.GetChance(SaleChance)) SellInheritance();
        else if (Helper.GetChance(SwindlerChance)) JianghuPianziEvent.TryTrigger();
    }

    /// <summary>Unlocks what the player's craft skills deserve.</summary>
    public void ChengJiuCheck()
    {
        foreach (var (skill, above, achievement) in craftAchievements)
            if (GameData.Player.GetJiYiLevel(skill) > above) NetWorkPlyaerMgr.I.UnLockAc(achievement);
    }

    /// <summary>Hands in the goods of one mission that asks for them, the newest first.</summary>
    public void CheckRequireMission()
    {
        var (player, missions) = (GameData.Player, GameData.I.currentMissions.OfType<RequireMissionData>());
        var ready = missions.LastOrDefault(mission =>
            mission.requireAmount > 0 && player.GetItemCount(mission.itemID) >= mission.requireAmount);
        if (ready == null) return;
        player.MinusItem(ready.itemID, ready.requireAmount);
        ready.MissionComplet();
    }

    /// <summary>Completes the missions whose goods or valuables were bound for this town.</summary>
    public void CheckCarrireMisison(string cityID)
    {
        foreach (var mission in GameData.I.currentMissions.OfType<CarrireMissionData>().ToArray())
            if (mission.targetTown == cityID) mission.MissionComplet();
    }

    /// <summary>Tells a town's office how a camp was dealt with, one at a time.</summary>
    public void ReportCamps(CityData city) => GameData.I.currentMissions.OfType<CampMissionData>()
        .FirstOrDefault(camp => camp.isReadyToReport && camp.GetLoc() == city.loc)?.ReportToYamen();

    public void OnAdventureFinish()
    {
        OnAdventureDone?.Invoke();
        CheckRequireMission();
    }

    /// A sect's last disciple needs money, and a town gets its manuals.
    static void SellInheritance()
    {
        if (GameData.World.allCities.Random() is not { } city) return;
        for (var i = 0; i < inheritance.Length; i++)
        {
            var (least, most) = inheritance[i];
            for (var left = Helper.Between(least, most); left > 0; left--)
                city.allMiJiItems.Add(GongFaGenerate.Instance.Generate((int)Rarity.Yipin - i, 0));
        }
        var news = "某门派末代弟子竟变卖祖产\r\n将本门秘籍随意出售\r\n导致大量秘籍流入民间\r\n真是令人唏嘘\r\n事件地点"
            + ColorMgr.Package(city.CityName, ColorMgr.GetRarityColor(Rarity.LiuPin));
        MessageUI.Tell(news);
        GameData.I.AddHistory(news);
        NetWorkPlyaerMgr.I.UnLockAc("zuchuan");
    }
}
