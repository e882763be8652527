/*
 * Plays camps and searches to their end, by the goal, by leaving, by defeat or by being noticed
 * too often. EnterCamp and EnterSearch set up the mission and the maze, Raise walks until the
 * guards have noticed enough steps, and TakePrize reaches the goal. The answers come from the
 * properties of MazeScene, so they have to be set before the step that asks. The tests then read
 * the lines noted in Shown, the missions and the list of places.
 */
using Canglan.Game.Exploration;
using Canglan.Game.Items;
using Canglan.Game.Missions;
using Canglan.Game.World;

namespace Canglan.Game.Tests.Exploration;

/// Camps and searches: what becomes of the place, the mission and the training points that fights held back.
public class MazeGoalTests : MazeScene
{
    /// <summary>
    /// The line that MazeScene notes when a fight begins, so counting it counts the fights.
    /// </summary>
    const string Guards = "战";

    [Theory]
    [InlineData(CampMissionType.Raid)]
    [InlineData(CampMissionType.Infiltrate)]
    public void TheGoalOfACampIsReportedToTheTown(CampMissionType type)
    {
        var mission = EnterCamp(type, forTown: true);
        // Nine noticed steps are one short of the alarm, so no fight gets in the way.
        Raise(9);
        TakePrize();

        Assert.True(mission!.IsReadyToReport());
        Assert.True(Map.IsOver);
        // The mission stays in the list until it is reported, though the camp itself is gone.
        Assert.Contains(mission, Life.currentMissions);
        Assert.DoesNotContain(Place, Life.worldData.allAdventures);
        Assert.Single(Shown);       // no guards, and nothing to take
    }

    [Fact]
    public void WhoLeavesACampCanComeBack()
    {
        var mission = EnterCamp(CampMissionType.Raid, forTown: true);
        Step();
        Shown.Clear();
        // Were there a question, this answer would keep the player inside, so the map being over
        // proves that none was asked.
        Agrees = false;
        Map.OnExitDiscoverClick();      // and isn't asked

        Assert.Equal((2, "主动退出", true), (Shown.Count, Shown[^1], Map.IsOver));
        Assert.False(mission!.IsReadyToReport());
        Assert.Contains(Place, Life.worldData.allAdventures);
    }

    [Fact]
    public void TheTenthStepBringsTheGuards()
    {
        EnterCamp(CampMissionType.Raid);
        Raise(9);
        // Walking back over known ground raises no suspicion; otherwise this would be the tenth
        // step.
        StepBack();
        Assert.Empty(Shown);

        Raise(1);
        Assert.Equal([Guards], Shown);
        // The alarm uses up the suspicion and adds one to the danger of the camp.
        Assert.Equal((0, 1), (Map.currentSuspicion, Map.campDangerValue));

        // The item then takes away exactly the three points gathered since the alarm.
        Raise(3);
        Assert.True(Map.TryUseDiscoverItemById(ItemJsonUseHandler.TiShenChaId));
        Assert.Equal(0, Map.currentSuspicion);
        Assert.Contains("可疑度下降3", Map.Contents[^1]);
    }

    [Fact]
    public void ADefeatThrowsThePlayerOutAndTheCampStays()
    {
        EnterCamp(CampMissionType.Raid);
        WinsFight = false;
        // The tenth step brings the fight, and the defeat ends the map, which also ends Raise.
        Raise(10);

        Assert.Equal([Guards, "（敌人势大，我不得不暂退。）"], Shown);
        Assert.True(Map.IsOver);
        Assert.Contains(Place, Life.worldData.allAdventures);
    }

    [Theory]
    [InlineData(CampMissionType.Infiltrate, true)]
    [InlineData(CampMissionType.Raid, false)]
    public void TheEighthTimeNobodySneaksAnyMore(CampMissionType type, bool isOver)
    {
        EnterCamp(type);
        // Eighty steps make eight alarms of ten. Infiltrating, the eighth ends the attempt without
        // a fight, so seven are counted; a raid fights all eight.
        Raise(80);

        Assert.Equal((isOver, isOver ? "潜入失败" : Guards), (Map.IsOver, Shown[^1]));
        Assert.Equal(isOver ? 7 : 8, Shown.Count(line => line == Guards));
        Assert.Contains(Place, Life.worldData.allAdventures);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void InACampOfEnemiesThePlayerMayStayAfterTheGoal(bool leaves)
    {
        EnterCamp(CampMissionType.Infiltrate);
        Agrees = leaves;
        Pays = 13;
        Raise(10);
        // Read after the fight, in which 3 of the 13 points were paid, so the difference below is
        // just the 10 held back until the goal.
        var before = Life.playerCharacter.liLian;
        TakePrize();

        Assert.Equal(before + 10, Life.playerCharacter.liLian);     // 3 came at once
        Assert.Single(Map.TempReward);
        Assert.Equal(leaves, Map.IsOver);
        // Only leaving removes the camp. Who stays keeps both the map and the place.
        Assert.Equal(leaves, !Life.worldData.allAdventures.Contains(Place));
        Assert.Equal(leaves ? "任务完成" : "任务已完成，是否继续留在奇遇中？", Shown[^1]);
        Assert.Equal("任务完成", Heading);
    }

    /// <summary>
    /// The grade depends on the camp and on how many fights came before: camp 1 still sends Qipin
    /// at fight 4 and LiuPin at fight 5.
    /// </summary>
    [Theory]
    [InlineData(6, 0, Rarity.SiPin)]
    [InlineData(6, 3, Rarity.SanPin)]
    [InlineData(6, 5, Rarity.Yipin)]
    [InlineData(1, 4, Rarity.Qipin)]
    [InlineData(1, 5, Rarity.LiuPin)]
    public void TheGuardsGetBetterFromFightToFight(int camp, int fight, Rarity grade) =>
        Assert.Equal(grade, CampGuards.GradeIn(fight, (Rarity)camp));

    /// <summary>
    /// The text of regret names the thing or person sought, so each mission comes with its own.
    /// </summary>
    public static TheoryData<CharacterFindMission, string> Searches => new()
    {
        { new CharacterFindItemMission { missionName = "寻回遗物", targetItemName = "玉佩" }, "（玉佩仍无着落，只得先行折返，日后再寻。）" },
        { new CharacterFindPersonMission { missionName = "寻访故人", targetPersonName = "阿宁" }, "（阿宁的踪迹仍未寻得，此行终究有负所托。）" },
    };

    [Theory]
    [MemberData(nameof(Searches))]
    public void ASearchEndsAtItsGoalOrFails(CharacterFindMission mission, string regret)
    {
        EnterSearch(mission);
        TakePrize();
        Assert.True(mission.IsReadyToReport());
        // A brace left in the text would mean that a placeholder was not filled in.
        Assert.DoesNotContain('{', Assert.Single(Shown));
        Assert.Empty(Map.TempReward);
        Assert.Contains(mission, Life.currentMissions);
        Assert.DoesNotContain(Place, Life.worldData.allAdventures);

        Shown.Clear();
        // The same mission is used again for the failure, so its success has to be taken back
        // first.
        mission.isReadyToReport = false;
        EnterSearch(mission);
        Life.CurrentFollowMission = mission;
        Map.OnExitDiscoverClick();
        // The player agrees by default, so after this warning the search is given up, and the
        // mission goes along with the place.
        Assert.Contains("受托的事也就砸了", Shown[0]);
        Assert.Equal([regret, "主动退出"], Shown[^2..]);
        Assert.Empty(Life.currentMissions);
        Assert.Null(Life.CurrentFollowMission);
        Assert.DoesNotContain(Place, Life.worldData.allAdventures);
    }

    void EnterSearch(CharacterFindMission mission)
    {
        mission.discoverSncCode = "maze";
        Life.currentMissions = [mission];
        // The mission makes its own place, which ties the two together; a plain place would leave
        // the mission untouched.
        Enter((QiYuData)mission.RestorePlace(null)!);
    }

    /// <summary>
    /// Returns null unless the camp is meant for the town; then no mission is open and the camp
    /// counts as one of enemies.
    /// </summary>
    CampMissionData? EnterCamp(CampMissionType type, bool forTown = false)
    {
        var mission = forTown ? new CampMissionData { campMissionType = type, campDiscoverSncCode = "maze", exsitTime = 9 } : null;
        Life.currentMissions = mission == null ? [] : [mission];
        var data = DiscoverData.ForCamp("营地", "", type, "在世传奇");
        Enter(new CampQiYuData { runtimeDiscoverData = data, campMissionType = type }, data);
        return mission;
    }

    /// <summary>Takes steps that the guards notice, as many as there may be cells for.</summary>
    void Raise(int steps)
    {
        // Only steps onto new cells are counted. When none is within reach the player walks back
        // at random until one is, and the prize is avoided because it would end the visit. A map
        // that is over stops the loop early.
        for (; steps > 0 && !Map.IsOver; steps--)
        {
            while (!Map.Context.Map.Any(cell => cell.current == Statu.Discover && cell.currentType != CellType.Great)) StepBack();
            Step();
        }
    }
}
