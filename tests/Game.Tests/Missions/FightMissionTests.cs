/*
 * Plays missions that lead to a fight: an adventure at a marked place, robbers who stop an escort,
 * and a wanted man to be caught. Each test takes a mission on, puts the player in position or
 * provokes the ambush, and answers through keys and clicks. The common question is whether the
 * mission stays in Life.currentMissions: defeat or delay keeps it, success or surrender of the
 * goods removes it. Enter starts the adventure on the player's cell.
 */
using Canglan.Game.Combat;
using Canglan.Game.Exploration;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Game.Tests.World;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Missions;

/// <summary>Missions that are fought out, on the way or at their goal.</summary>
public class FightMissionTests : TownScene
{
    [Fact]
    public void ALostAdventureCanBeTriedAgainAlsoAfterALoad()
    {
        var mission = MissionMgr.Generate("习武布衣", Start, 6);
        Life.TryTakeOn(mission);
        StandOn(mission.targetLoc);
        Enter();
        // Leaves the adventure without success. It happens twice, so that a retry is tested both
        // before and after the place has gone from the map.
        AdventureWindow.I.HandleAdventureEscapeOrLose();
        Player.Wait(1);
        Assert.Equal([mission], Life.currentMissions);
        StandOn(mission.targetLoc);
        Enter();    // it has left the map, but not the mission
        AdventureWindow.I.HandleAdventureEscapeOrLose();
        Player.Wait(1);

        // Replaces the life with a copy, as a load would. The mission must still lead to its
        // adventure, although the object held here belongs to the old life.
        GameData.I = Host.Records.Copy(Life);
        Life.BindSharedRecords();
        Life.worldData.LoadInit();
        StandOn(mission.targetLoc);
        Enter();
        // This time the adventure is completed: a reward is picked, and leaving ends the mission
        // and clears the place.
        AdventureWindow.I.AdventureEnd();
        Player.Wait(1);
        Player.Click("第1张");
        Player.Wait(1);
        Player.Click("离开");
        Player.Wait(1);

        Assert.Empty(Life.currentMissions);
        Assert.Null(Life.worldData.TryGetInteractionAt(mission.targetLoc));
        Assert.Contains("[已完成", Player.Look());
    }

    [Theory]
    [InlineData("交出", "好吧,货就交给你了,告辞")]
    [InlineData("开打", null)]
    public void RobbersStopAnEscortBeforeItArrives(string answer, string? words)
    {
        var escort = MissionMgr.GenerateProtectMission("city_bailu")!;
        // A fixed goal other than the town that posted the escort.
        escort.targetTown = "city_yangxi";
        Life.TryTakeOn(escort);
        // Whether robbers strike is up to chance, so it is tried until they do.
        while (!Ambush.Strikes()) { }
        Player.Wait(0.5);
        Assert.Contains("(第1次劫镖)", Player.Look());
        Assert.False(Ambush.Strikes());     // not in the middle of another

        Player.Press(Key.Space);
        Player.Wait(0.5);
        Player.Click(answer);
        Player.Wait(1);

        if (words == null) Assert.True(BeforeCombatWindow.I.OpenSelf);
        else Assert.Contains(words, Player.Look());
        // Handing over the goods loses the escort; choosing to fight keeps it while the fight is
        // being prepared.
        Assert.Equal(words == null, Life.currentMissions.Contains(escort));
    }

    /// <summary>
    /// With enemyCount already at 5, not one of 500 tries may bring robbers.
    /// </summary>
    [Fact]
    public void FiveAmbushesAreEnoughForOneLoad()
    {
        Life.TryTakeOn(new ProtectMissionData { sncCode = "镖", enemyCount = 5, targetTown = "?" });

        Assert.DoesNotContain(true, Enumerable.Range(0, 500).Select(_ => Ambush.Strikes()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AWantedManWaitsUntilThePlayerIsReadyAndBeatsHim(bool wins)
    {
        CombatSystem.Instance.Screen = null;    // fights are over at once
        // Victory is made certain by nine strong body arts, and Refresh then brings the hero's
        // figures up to date before health is filled.
        for (var i = 0; wins && i < 9; i++) Hero.learnedGongFaDatas.Add(GongFaGenerate.Instance.GetLianTi((int)Rarity.Yipin, 10));
        Hero.Refresh();
        Hero.Statu.currrentHpRate = 1;
        // Defeat is brought about by running away as soon as the fight starts, so it doesn't
        // depend on strength.
        if (!wins) CombatSystem.Instance.onStartTrigger.Add(() => CombatSystem.Instance.RunAway());
        var bounty = MissionMgr.GenerateFight("习武布衣", Start, 10)!;
        Life.TryTakeOn(bounty);
        // On the first visit the player puts the fight off, on the second he accepts. That the
        // question comes up again shows that the man has waited.
        for (var visit = 0; visit < 2; visit++)
        {
            StandOn(bounty.targetLoc);
            PlayerManager.Instance.OnMoveInFinal();
            Player.Wait(0.5);
            Player.Press(Key.Space);
            Player.Wait(0.5);
            Assert.Contains("似乎已经找到了委托目标", Player.Look());
            Player.Click(visit == 0 ? "稍做准备" : "出手缉拿");
            Player.Wait(0.5);
        }

        Assert.Contains(bounty.targetName, Player.Look());
        Player.Press(Key.Space);
        Player.Wait(1);
        Assert.True(BeforeCombatWindow.I.OpenSelf);
        Assert.Equal([bounty], Life.currentMissions);

        // Noted before the fight, so that the difference is the bounty alone: the full reward
        // after a victory, 0 after running away.
        var money = Hero.money;
        Player.Press(Key.Space);
        Player.Wait(3);
        // Space is pressed twice in a row; a doubled key press must not pay twice.
        for (var doubled = 0; doubled < 2; doubled++) Player.Press(Key.Space);
        Player.Wait(3);
        Assert.Equal(wins ? [] : [bounty], Life.currentMissions);
        Assert.Equal(wins ? bounty.missionReward : 0, Hero.money - money);
        Assert.Contains(wins ? $"[已完成{bounty.missionName}]" : "(待我稍做准备,再将他缉拿......)", Player.Look());
    }

    void Enter()
    {
        // Gives the player enough of the round to act, then opens the encounter on his cell and
        // reads past its opening talk.
        Life.currentRoundLeft = 30;
        Player.Wait(0.5);
        Player.Click("遭遇");
        Player.Wait(0.5);
        Player.Press(Key.Space);
        Player.Wait(1);
        Assert.True(AdventureWindow.I.OpenSelf);
    }
}
