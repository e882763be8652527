/*
 * Follows missions from a town's notice board to the reward: how boards are filled, how a notice
 * is accepted or given up, and how the kinds of mission are settled. The constructor stocks the
 * boards of all cities before each test. Tests then either post a mission of their own with Post
 * and take it through the windows with Take, or hand it straight to Life.TryTakeOn when the board
 * doesn't matter. Entering the target town is what settles deliveries, escorts and camp reports,
 * while requested goods are settled as soon as the player has them.
 */
using Canglan.Game.Exploration;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Missions;
using Canglan.Game.Tests.World;
using Canglan.Game.World;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Missions;

/// <summary>What towns ask for, from the notice on the wall to the reward.</summary>
public class BoardTests : TownScene
{
    public BoardTests()
    {
        foreach (var city in Life.worldData.allCities) city.RefreshMission();
    }

    /// <summary>
    /// The city shown by CityWindow, so Enter must have been called before this, Post or Take is
    /// used.
    /// </summary>
    static CityData Town => CityWindow.I.current;

    /// <summary>
    /// A first filling may leave a single notice, but the refill brings a board to at least 8 and
    /// keeps it within 16.
    /// </summary>
    [Fact]
    public void BoardsFillUpAndNeverRunEmpty()
    {
        var towns = Life.worldData.allCities;
        foreach (var city in towns)
        {
            Assert.InRange(city.allMissions.Count, 1, 16);
            city.RefillMissionPoolByTwoYear();
            Assert.InRange(city.allMissions.Count, 8, 16);
            var camps = city.allMissions.OfType<CampMissionData>().Select(camp => camp.campMissionType).ToArray();
            // Distinct keeps the first of each type in order, so the two lists differ as soon as a
            // town has two camp missions of one type.
            Assert.Equal(camps.Distinct(), camps);
        }
        // Counted over all towns together, as a single board need not show all six kinds.
        Assert.Equal(6, towns.SelectMany(city => city.allMissions).Select(mission => mission.GetType()).Distinct().Count());

        // Strips one board down to its first notice. Taking that away too must bring in a new one,
        // so the board again holds exactly one, and a different one.
        var one = towns[0];
        while (one.allMissions.Count > 1) one.allMissions.RemoveAt(1);
        var last = one.allMissions[0];
        one.RemoveMissionAndEnsureBarSupply(last);
        Assert.NotSame(last, Assert.Single(one.allMissions));
    }

    [Fact]
    public void WhateverIsAskedForCanBeReachedAndIsWhereItsSignStands()
    {
        var missions = Life.worldData.allCities.SelectMany(city => city.allMissions).ToArray();
        // Assert.All passes on an empty list, so this makes sure that there is something to check.
        Assert.True(missions.Length > 100);
        Assert.All(missions, Whereabouts.Check);
    }

    [Fact]
    public void ANoticeIsReadAcceptedAndGivenUp()
    {
        Enter("city_bailu");
        Player.Click("酒馆");
        Player.Wait(0.5);
        Picture("BarWindow");
        // Two escorts are posted, because the second is needed to run into the limit of one at a
        // time.
        var escort = Post(MissionMgr.GenerateProtectMission(Town.cityId)!);
        var second = Post(MissionMgr.GenerateProtectMission(Town.cityId)!);

        Take(escort);
        Picture("MissionDetial");
        Player.Press(Key.Enter);
        Player.Wait(0.5);
        Assert.Equal([escort], Life.currentMissions);
        // Accepting moves the notice from the board to the player.
        Assert.DoesNotContain(escort, Town.allMissions);

        // The question still appears for the second escort, but the list of missions is the same
        // before and after Enter.
        Take(second);
        Assert.Contains("押镖任务同时只能接收一个", Player.Look());
        Player.Press(Key.Enter);
        Assert.Equal([escort], Life.currentMissions);
        Player.Wait(0.5);

        // Giving up happens in the player's own mission window, through the details, and is
        // reported as a failure.
        MissionWindow.I.Open();
        Player.Wait(0.5);
        Player.Click("详情");
        Player.Wait(0.5);
        Picture("MissionWindow");
        Player.Click("放弃任务");
        Player.Wait(0.5);
        Assert.Empty(Life.currentMissions);
        Assert.Contains("[任务失败]押送镖货", Player.Look());
    }

    [Fact]
    public void TheThirteenthMissionIsTooMuch()
    {
        Enter("city_bailu");
        // Nobody can supply the item "?", so none of these is fulfilled on the spot, and the list
        // fills up to the limit.
        for (var i = 0; i < GameData.MAX_MISSION_AMOUNT; i++)
            Assert.True(Life.TryTakeOn(new RequireMissionData { sncCode = $"{i}", itemID = "?", requireAmount = 1 }));

        Assert.False(Life.TryTakeOn(new RequireMissionData()));
        // A guide mission gets in by TryAddMission even when the list is full, and
        // CurrentMissionCount leaves it out: the count is still the maximum afterwards.
        Assert.True(Life.TryAddMission(new GuideMission { sncCode = "main" }));
        Assert.Equal(GameData.MAX_MISSION_AMOUNT, Life.CurrentMissionCount);
    }

    [Fact]
    public void AFulfilledMissionPaysOnceAndTheLawForgives()
    {
        var reward = MissionMgr.NewManual(2);
        var mission = new CarrireMissionData
        {
            sncCode = "货", missionName = "调运物资", missionReward = 1600, targetTown = "city_bailu", reward = reward,
            currentTitle = "习武布衣", diffcultType = MissionDiffcultType.Easy,
        };
        // Money, experience and offences are set after the mission is taken, so the sums below
        // hold nothing but the reward.
        Life.TryTakeOn(mission);
        (Hero.money, Hero.liLian, Life.characterEvent.badFrame) = (0, 0, 3);

        // Enters twice on purpose: a second payment would make 3200, and a second pardon would
        // bring badFrame down to 1.
        Enter("city_bailu");
        Enter("city_bailu");
        Player.Wait(0.5);
        Picture("mission-reward");

        Assert.Equal((1600, 2), (Hero.money, Life.characterEvent.badFrame));
        Assert.Contains(reward.result, Hero.allMiji);
        // The experience gained varies, so a range is checked instead of a number.
        Assert.InRange(Hero.liLian, 1375, 2199);
        Assert.Contains("[已完成调运物资],获得1600文钱", Player.Look());
    }

    [Fact]
    public void AnEscortIsThankedBeforeItIsPaid()
    {
        Life.TryTakeOn(new ProtectMissionData { sncCode = "镖", missionName = "押送镖货", missionReward = 1500, targetTown = "city_bailu" });
        Hero.money = 0;

        Enter("city_bailu");
        // Money and mission are settled on entering. What waits for the talk to be read is the
        // message, which appears after Space.
        Assert.Equal((1500, 0), (Hero.money, Life.currentMissions.Count));
        Assert.Contains("衙役", Player.Look());
        Assert.DoesNotContain("[已完成", Player.Look());
        Player.Press(Key.Space);
        Player.Wait(0.5);
        Assert.Contains("[已完成押送镖货]", Player.Look());
    }

    [Fact]
    public void ACampIsReportedToTheTownThatAskedForIt()
    {
        var town = GameData.GetCity("city_bailu");
        var mission = MissionMgr.GenerateCampMission(town.loc, 6, CampMissionType.Raid);
        Life.TryTakeOn(mission);
        var camp = (CampQiYuData)Life.worldData.FindInteractionBySncCode(mission.campDiscoverSncCode)!;
        Enter("city_bailu");
        // Reporting before the camp is cleared changes nothing but the words on the screen; the
        // mission stays.
        mission.ReportToYamen();
        Assert.Contains("尚未完成营寨任务，无法复命。", Player.Look());
        Assert.Equal([mission], Life.currentMissions);

        // Clearing the camp doesn't end the mission but turns it around: GetLoc now points to the
        // town that asked.
        Life.worldData.OnDiscoveryDone(camp);
        Assert.Equal((true, town.loc), (mission.IsReadyToReport(), mission.GetLoc()));
        CityWindow.I.Close();
        Player.Wait(1);
        Assert.Contains($"返回{town.CityName}复命", Player.Look());
        // Another town must not accept the report, so the mission is still there after this visit.
        Enter("city_yangxi");
        Assert.Equal([mission], Life.currentMissions);
        Enter("city_bailu");

        Assert.Empty(Life.currentMissions);
        Assert.Contains("营寨已清，快来复命领赏。", Player.Look());
        Player.Press(Key.Space);
        Player.Wait(0.5);
        Assert.Contains("[已完成破敌机谋],已发放复命奖励", Player.Look());
    }

    [Fact]
    public void GoodsAreTakenAsSoonAsThePlayerHasThem()
    {
        var wanted = MissionMgr.Generate("骨哨", 60, GameData.GetCity("city_bailu").loc, 6);
        var item = Game.Items.ItemAssetMgr.Instance.missionItems.Keys.First();
        // Swaps the requested goods for an item that surely exists among the mission items.
        wanted.itemID = item;
        // Tops up to 59 whatever the player owned before, one short of 60, so that taking the
        // mission on doesn't fulfil it at once.
        Hero.AddItem(item, 59 - Hero.GetItemCount(item));
        Life.TryTakeOn(wanted);
        Assert.Equal([wanted], Life.currentMissions);

        // The 60th piece completes the amount, and the check takes all 60 and ends the mission
        // without a visit to the town.
        Hero.AddItem(item, 1);
        PlayerManager.Instance.CheckRequireMission();
        Player.Wait(0.5);

        Assert.Equal((0, 0), (Hero.GetItemCount(item), Life.currentMissions.Count));
        Assert.Contains("此物正合本县所需，多谢侠士鼎力。", Player.Look());
    }

    [Fact]
    public void ThanksForWhatThePlayerHasAlreadyAreSeenAtOnce()
    {
        Enter("city_bailu");
        Player.Click("酒馆");
        Player.Wait(0.5);
        var wanted = Post(MissionMgr.Generate("杂物_9", 60, Town.loc, 6));
        // The full amount is there before the mission is accepted, so acceptance and fulfilment
        // fall together.
        Hero.AddItem(wanted.itemID, 60);

        Take(wanted);
        Player.Press(Key.Enter);
        Player.Wait(0.5);
        // The thanks must lie above the tavern's window; with a lower sibling index they would be
        // hidden behind it.
        Assert.True(TalkMgr.I.IsActive && TalkMgr.I.SiblingIndex > BarWindow.I.SiblingIndex);
        Player.Press(Key.Space);
        Player.Press(Key.Space);
        Player.Wait(0.5);
        Picture("BarWindow-thanks");

        Assert.DoesNotContain(wanted, Town.allMissions);
        // The window has to drop the notice as well, so its entries are counted against the town's
        // list.
        Assert.Equal(Town.allMissions.Count, BarWindow.I.Subtree().OfType<MissionUI>().Count());
    }

    /// <summary>Content changes, and old lives go on.</summary>
    [Fact]
    public void AMissionWhoseNamesNobodyKnowsAnyMoreCanBeReadAndExpires()
    {
        const string Gone = "没有的";
        // Written straight into the list, past the checks of TryTakeOn. None of these sets
        // exsitTime, which matters for the round at the end.
        Life.currentMissions =
        [
            new RequireMissionData { sncCode = "1", itemID = Gone, requireAmount = 1, currentTitle = Gone },
            new CarrireMissionData { sncCode = "2", targetTown = Gone, currentTitle = Gone },
            new ProtectMissionData { sncCode = "3", targetTown = Gone, currentTitle = Gone },
            new AdventureMissionData { sncCode = "4", adventureID = Gone, currentTitle = Gone },
            new AdventureMissionData { sncCode = "5", adventureID = Gone, data = new() { adventureID = Gone, sncCode = "5x" } },
            new FightMissionData { sncCode = "6", currentTitle = Gone },
            new GuideAdventureMission { sncCode = "7", adventureID = Gone, actionType = Gone },
            new CharacterAdventureMission { sncCode = "8", adventureID = Gone, targetCharacterSnc = Gone },
            new CharacterFindPersonMission { sncCode = "9", discoverId = Gone, targetCharacterSnc = Gone },
            new CharacterFamilyCampMission { sncCode = "10", enemyFamilyTitle = Gone, targetCharacterSnc = Gone },
            new CharacterPrisonRescueMission { sncCode = "11", rescueTargetId = Gone, rescueCityId = Gone },
            new CharacterDeliverLetterMission { sncCode = "12", receiverNpcId = Gone, targetCharacterSnc = Gone },
            new CharacterTeachLessonMission { sncCode = "13", targetNpcId = Gone, targetCharacterSnc = Gone },
        ];
        // Goes through the same steps as a loaded life: copy the records, bind the shared ones,
        // then initialise the world. The signs and windows after that must cope with the unknown
        // names.
        GameData.I = Host.Records.Copy(Life);
        Life.BindSharedRecords();
        Life.worldData.LoadInit();
        AdventureSignManager.Instance.Refresh();
        MissionWindow.I.Open();
        foreach (var mission in Life.currentMissions)
        {
            MissionDetial.I.Show(mission, isInCity: false);
            Player.Wait(0.2);
        }

        // One round is enough to clear away all but the guide mission, which doesn't expire with
        // the others.
        PlayerManager.Instance.ToNewRound(tipweight: false, isPlayerControl: true);
        Player.Wait(3);

        Assert.IsType<GuideAdventureMission>(Assert.Single(Life.currentMissions));
    }

    /// <summary>
    /// Puts the mission first on the board and returns the same object, so a test can look for it
    /// in the lists later.
    /// </summary>
    T Post<T>(T mission) where T : MissionData
    {
        Town.allMissions.Insert(0, mission);
        return mission;
    }

    /// <summary>Up to the question whether to take it.</summary>
    void Take(MissionData mission)
    {
        // With isInCity true the details offer to accept the mission. The question is left open,
        // so the caller has to answer it with Enter.
        MissionDetial.I.Show(mission, isInCity: true);
        Player.Wait(0.5);
        Player.Click("接取任务");
        Player.Wait(0.5);
    }
}
