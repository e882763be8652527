/*
 * Runs single steps of the month's end and checks what they take from the player or give. The
 * constructor puts one PlayerCharacter into the static GameData.I, and the steps reached through
 * Month work on that state, so a test fills the bag or currentMissions, calls a step and reads the
 * same objects again. xUnit builds a new instance for each case, so the bag starts fresh.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Missions;

namespace Canglan.Game.Tests.GameFlow;

public class ConsequencesTests : GameTest
{
    readonly PlayerCharacter player = new() { characterId = Character.CHRARCTER_ID };

    public ConsequencesTests()
    {
        GameData.I = new() { playerCharacter = player };
    }

    static PlayerManager Month => PlayerManager.Instance;

    [Theory]
    [InlineData(-0.1f, 0)]
    [InlineData(19.9f, 1)]
    [InlineData(20.5f, 2)]
    [InlineData(80.5f, 4)]
    public void TheHeavierTheLoadTheMoreIsLostOnTheWay(float excess, int most)
    {
        const int Months = 300;
        // Select is lazy: the 300 months are played while Max enumerates lost, once. The loss
        // varies from month to month, so the largest one is compared.
        var lost = Enumerable.Range(0, Months).Select(_ =>
        {
            player.Inventory.Clear();
            for (var i = 0; i < 4; i++)
            {
                player.AddItem(new MiJiItem(new LianTiData()));
                player.AddItem(new WeaponData());
            }
            // Fills the bag up to the limit plus excess with pieces reckoned at 0.01 each: 20.5
            // means 2050 pieces past the limit, -0.1 stops 10 short of it. They are left out of
            // the count below.
            player.AddItem("残卷_1", (int)MathF.Round(100 * (player.GetWeightLimit() + excess - player.weight)));
            var before = player.allMiji.Count + player.equiomentData.Count;
            Month.CalculateDrop();
            return before - player.allMiji.Count - player.equiomentData.Count;
        });

        Assert.Equal(most, lost.Max());
    }

    [Fact]
    public void OnlyAPartOfAStackIsLostAndNothingThatMatters()
    {
        player.AddItem("菜肴_1", 1000);
        player.AddItem("菜肴_2", 1);
        player.AddItem("残卷_1", 20_000);

        for (var month = 0; month < 20; month++) Month.CalculateDrop();

        Assert.InRange(player.GetItemCount("菜肴_1"), 1, 999);
        Assert.Equal(20_000, player.GetItemCount("残卷_1"));
    }

    [Fact]
    public void GoodsAreHandedInForOneMissionAtATimeTheNewestFirst()
    {
        player.AddItem("菜肴_1", 9);
        RequireMissionData old = Wants(4), recent = Wants(5), greedy = Wants(10);

        // Of nine goods the newest mission wants ten and is passed over; the next takes 5 and
        // leaves 4. The second call hands in those 4, and the third finds nothing it can meet.
        Month.CheckRequireMission();
        Assert.Equal([old, greedy], GameData.I.currentMissions);
        Assert.Equal((4, 100), (player.GetItemCount("菜肴_1"), player.money));
        Month.CheckRequireMission();
        Month.CheckRequireMission();

        Assert.Equal([greedy], GameData.I.currentMissions);
        Assert.Equal((0, 200), (player.GetItemCount("菜肴_1"), player.money));
    }

    [Fact]
    public void EverythingBoundForATownIsDeliveredThere()
    {
        var elsewhere = new CarrireMissionData { sncCode = "c", targetTown = "other" };
        GameData.I.currentMissions.AddRange(
        [
            new CarrireMissionData { sncCode = "a", targetTown = "town" }, elsewhere,
            new ProtectMissionData { sncCode = "b", targetTown = "town" },
        ]);

        Month.CheckCarrireMisison("town");

        Assert.Equal([elsewhere], GameData.I.currentMissions);
    }

    [Fact]
    public void CraftSkillsAreHonouredAboveTheirMark()
    {
        player.jiYiDic["脚程"] = new() { id = "脚程", level = 25 };

        Month.ChengJiuCheck();

        Assert.True(Host.Preferences.Has("achievement.jiaochneg1"));
        Assert.True(Host.Preferences.Has("achievement.jiaochneg2"));
        Assert.False(Host.Preferences.Has("achievement.jiaocheng3"));
    }

    /// <summary>
    /// Appends, so the mission made last is the newest. The equal rewards of 100 let the player's
    /// money tell how many were handed in.
    /// </summary>
    RequireMissionData Wants(int amount)
    {
        var mission = new RequireMissionData
        {
            sncCode = $"{amount}", itemID = "菜肴_1", requireAmount = amount, missionReward = 100,
        };
        GameData.I.currentMissions.Add(mission);
        return mission;
    }
}
