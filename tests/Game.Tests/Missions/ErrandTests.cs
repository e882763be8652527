/*
 * Carries out the errands that people give the player and checks that relation, favour and money
 * rise once. The constructor lets the player meet two people: giver hands out the errands, and
 * other serves as receiver, prisoner or target. Do wraps an errand from the offer to the thanks
 * and leaves the step that fulfils it to a callback. Camp and sect errands also need the enemies
 * that Quarrel sets up, so it has to run before they are generated.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Missions;
using Canglan.Game.Npc;
using Canglan.Game.Tests.Interaction;
using Canglan.Game.World;
using Canglan.Stage.Input;

namespace Canglan.Game.Tests.Missions;

/// <summary>What people ask the player to do, from the offer to their thanks.</summary>
public class ErrandTests : MeetingScene
{
    readonly CharacterBehavior giver, other;

    public ErrandTests()
    {
        (giver, other) = (Meet(), Meet());
        other.character.title = giver.character.title;
        // The starting point for the sums below: an errand adds 5, so one of them leads to 35.
        giver.character.relationWithPlayer = 30;
    }

    /// <summary>
    /// The map cell with the greatest distance from the village, used to put a person out of the
    /// player's reach.
    /// </summary>
    static Loc FarAway => MapData.I.cityDatas.MaxBy(cell => Loc.Dictence(cell.index, Village))!.index;

    [Fact]
    public void WhateverIsDoneForSomebodyPaysOnce()
    {
        // The letter gets a receiver of its own: other is moved far away and made an acquaintance
        // of the giver. Both are undone afterwards, so that the later errands start from the
        // village without relations.
        Quarrel();
        other.MoveTo(FarAway);
        giver.character.allRelations.Add(other.character.characterId);
        Do(CharacterDeliverLetterMission.TryGenerate(giver), letter => Finish(Session.I.Act(() => letter.DeliverToReceiver(other))));
        giver.character.allRelations.Clear();
        other.MoveTo(Village);

        Do(CharacterFindItemMission.TryGenerate(giver), Search);
        Do(CharacterFindPersonMission.TryGenerate(giver), Search);
        Do(CharacterRobItemMission.TryGenerate(giver), errand =>
        {
            var victim = CharacterMgr.Instance.GetCharacterById(errand.targetNpcId)!.character;
            // Each robbery counts for one of needCount, and the errand must not be ready before
            // the last. Reporting twice afterwards shows that the second report pays nothing.
            for (var loss = 0; loss < errand.needCount; loss++)
            {
                Assert.False(errand.IsReadyToReport());
                CharacterRobItemMission.TryRecordRobProgress(victim);
            }
            errand.ReportToGiver();
            errand.ReportToGiver();
        });
        // These three end with the exploration or adventure itself; no report to the giver is
        // needed.
        Do(CharacterFamilyCampMission.TryGenerate(giver), errand => Explore(errand));
        Do(CharacterSectCampMission.TryGenerate(giver), errand => Explore(errand));
        Do(CharacterAdventureMission.TryGenerate(giver), errand => Life.worldData.OnAdventureDone(errand.data!));

        GameData.World.SendNpcToPrison(other);
        other.SetPrisonMonths(5);
        // The errand lengthens the sentence from 5 to 12 months, one more than the 11 it lasts, so
        // the prisoner is still there when its time runs out.
        Do(CharacterPrisonRescueMission.TryGenerate(giver), errand =>
        {
            Assert.Equal((12, 11), (other.GetPrisonMonths(), errand.exsitTime));
            CharacterPrisonRescueMission.CompleteRescue(other.character);
        });

        void Search(CharacterFindMission errand)
        {
            // A report that comes too early must leave the errand in place. After the search
            // GetLoc points back to the giver, and the second of the two final reports must not
            // pay again.
            errand.ReportToGiver();
            Assert.Contains(errand, Life.currentMissions);
            errand.MarkReadyToReport();
            Explore(errand);
            Assert.Equal(giver.currentPos, errand.GetLoc());
            errand.ReportToGiver();
            errand.ReportToGiver();
        }

        // Finds the place on the map that is bound to the errand by its code and marks it as done.
        static void Explore(IBoundInteractionMission errand) =>
            Life.worldData.OnDiscoveryDone((QiYuData)Life.worldData.FindInteractionBySncCode(errand.BoundInteractionSncCode)!);
    }

    [Fact]
    public void ALessonIsTaughtAgainUntilItIsLearned()
    {
        var errand = CharacterTeachLessonMission.TryGenerate(giver)!;
        Life.TryTakeOn(errand);
        Assert.StartsWith("位置 城", errand.GetWhereabouts());
        // The fight is lost first and won second. The check at the top of the second pass proves
        // that a defeat doesn't count as a lesson.
        foreach (var isWon in new[] { false, true })
        {
            Assert.False(errand.IsReadyToReport());
            ConverstionWindow.I.Show(other);
            Player.Wait(0.5);
            Player.Click("教训");
            Player.Press(Key.Space);
            Player.Wait(0.5);
            Player.Press(Key.Space);
            Fight(isWon);
            ReadAll();
        }
        // After the victory the way leads back to the giver, where the errand is reported in
        // conversation.
        Assert.Equal(giver.currentPos, errand.GetLoc());

        ConverstionWindow.I.Show(giver);
        Player.Wait(0.5);
        Player.Click("复命(教训)");
        Player.Wait(1);
        Picture("errand-reward");
        Assert.Empty(Life.currentMissions);
        Assert.Equal((35, 1), (giver.character.relationWithPlayer, giver.character.renQingToPlayer));
    }

    [Fact]
    public void OffersAreTakenUntilThereAreTooMany()
    {
        Quarrel();
        giver.character.relationWithPlayer = 12;
        var friend = Meet();
        friend.MoveTo(FarAway);
        // GetMission hands out the giver's own list, as the counts below show: what is cleared and
        // added here is what the conversation offers.
        var offers = giver.GetMission();
        offers.Clear();
        giver.character.allRelations.Add(friend.character.characterId);
        offers.AddRange([CharacterTeachLessonMission.TryGenerate(giver)!, CharacterDeliverLetterMission.TryGenerate(giver)!,
            CharacterFindItemMission.TryGenerate(giver)!, CharacterFamilyCampMission.TryGenerate(giver)!]);

        ConverstionWindow.I.Show(giver);
        Player.Wait(0.5);
        // The button carries the number of offers, four here.
        Player.Click("任务[4]");
        Player.Wait(1);
        Picture("errands");
        Take("教训某人");
        Assert.IsType<CharacterTeachLessonMission>(Assert.Single(Life.currentMissions));
        Assert.Equal(3, offers.Count);

        // Fills the list up to the limit with dummies, so the next offer is refused and stays with
        // the giver: still three.
        while (Life.CurrentMissionCount < GameData.MAX_MISSION_AMOUNT)
            Life.currentMissions.Add(new RequireMissionData { sncCode = "?" });
        Take("代送书信");
        Assert.Contains("切勿急功近利", Player.Look());
        Assert.Equal(3, offers.Count);

        void Take(string name)
        {
            Player.Click(name);
            Player.Wait(0.5);
            Player.Press(Key.Enter);
            Player.Wait(0.5);
        }
    }

    [Fact]
    public void WhereverTheyLivePeopleSendThePlayerWhereOneCanWalk()
    {
        const int Givers = 300;
        Quarrel();
        // Homes are cells on land that don't block the way. With 300 givers and six kinds of
        // errand, each kind is tried from 50 random places.
        var homes = MissionPlaces.Land().Where(loc => !MapData.I[loc].IsBlock).ToArray();
        Func<CharacterBehavior, CharacterMission?>[] kinds =
        [
            CharacterFindItemMission.TryGenerate, CharacterFindPersonMission.TryGenerate, CharacterFamilyCampMission.TryGenerate,
            CharacterSectCampMission.TryGenerate, CharacterAdventureMission.TryGenerate, CharacterTeachLessonMission.TryGenerate,
        ];
        for (var i = 0; i < Givers; i++)
        {
            // The position is set directly, as the place is all that the generators are to see
            // changed.
            giver.currentPos = homes.Random();
            Whereabouts.Check(kinds[i % kinds.Length](giver)!);
        }
    }

    /// <summary>Takes an errand on, does it, and looks at what it has brought.</summary>
    void Do<T>(T? offer, Action<T> goal) where T : CharacterMission
    {
        // Fails on null too, so an errand that could not be generated doesn't slip through.
        var errand = Assert.IsType<T>(offer);
        var person = giver.character;
        // Noted before the errand is taken, because the reward is checked as a difference; this
        // lets several errands follow one another in one test.
        var (relation, favour, money) = (person.relationWithPlayer, person.renQingToPlayer, Hero.money);
        Assert.True(Life.TryTakeOn(errand));
        Assert.True(CharacterMissionTargetHelper.HasMissionTargetingCharacter(person.characterId));
        goal(errand);

        Assert.Empty(Life.currentMissions);
        Assert.Null(Life.CurrentFollowMission);
        // Favour rises by 1 just for errands that say so through HasRenQing, while relation rises
        // by 5 for all of them. Talks still playing are then read to the end, or they would get in
        // the way of the next errand.
        Assert.Equal((relation + 5, favour + (errand.HasRenQing() ? 1 : 0), money + errand.missionReward),
            (person.relationWithPlayer, person.renQingToPlayer, Hero.money));
        while (Session.I.Director.Playing != null) Next();
    }

    /// <summary>
    /// Keeps pressing Space until the conversation's task has completed.
    /// </summary>
    void Finish(Task talk)
    {
        while (!talk.IsCompleted) Next();
    }

    void Next()
    {
        Player.Press(Key.Space);
        Player.Wait(0.5);
    }

    /// <summary>The giver's house and sect both have an enemy.</summary>
    void Quarrel()
    {
        var world = GameData.World;
        world.martialFamilies.AddRange([
            new MartialFamilyData
            {
                // The giver belongs to the family through its list of members, but to the sect
                // through menPaiID.
                familyId = "own", enemyFamilyId = "enemy", memberCharacterIds = [giver.character.characterId],
            },
            new MartialFamilyData { familyId = "enemy", familyName = "洛水慕容氏" }]);
        world.allSects.AddRange([new Sect { id = "own", enemySectId = "enemy" }, new Sect { id = "enemy", sectName = "铁剑门" }]);
        // Comes after both sects are in the list, so that the refresh covers them.
        world.RefreshSect();
        giver.character.menPaiID = "own";
    }
}
