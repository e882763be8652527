/*
 * Checks how one life ends and the next begins. Found creates a sect or Inherit adds to the one
 * there is, Settle then clears the old life's affairs and returns what is passed on, and
 * NewLife.Continue starts the heir with it. Tests fill the global GameData with leftovers and
 * check what is kept and what is wiped. The last test runs the whole cycle many times, so that
 * anything carried over by mistake would pile up.
 */
using Canglan.Game.Characters;
using Canglan.Game.Factions;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Game.Npc;
using Canglan.Game.World;

namespace Canglan.Game.Tests.Factions;

public class LifeEndTests : GameTest
{
    readonly GameData life;

    /// <summary>
    /// The global instance is set before Init, and the player gets the fixed id under which the
    /// last test looks them up.
    /// </summary>
    public LifeEndTests()
    {
        GameData.I = life = new() { roundCount = 200 };
        life.Init();
        life.playerCharacter.cNamhe = "沈清和";
        life.playerCharacter.characterId = Character.CHRARCTER_ID;
    }

    static PlayerCharacter Player => GameData.Player;

    /// <summary>
    /// A mastered art counts 49, or 63 when it belongs to a sect, and at level 5 it counts 24. Each
    /// is rounded down before adding, and 3000 comes off the sum: 100 * 49 - 3000 = 1900, and 200 *
    /// 24 - 3000 = 1800. Ten arts make 490, and the result stops at 0.
    /// </summary>
    [Theory]
    [InlineData(10, false, 100, 1900)]
    [InlineData(10, true, 100, 3300)]     // 63 each in place of 63.7
    [InlineData(5, false, 200, 1800)]     // 24 in place of 24.5
    [InlineData(10, false, 10, 0)]
    public void EveryArtIsWorthItsScoreAsFarAsItIsMastered(int level, bool isOfSect, int arts, int points)
    {
        for (var i = 0; i < arts; i++)
            Player.learnedGongFaDatas.Add(new LianTiData { rarity = Rarity.Yipin, Level = level, hasSect = isOfSect });
        Assert.Equal(points, LifeEnd.PointsOfFounding);
    }

    [Fact]
    public void AFounderLeavesASectAndTheirBestGear()
    {
        var friend = new CharacterBehavior { character = new() { relationWithPlayer = 80, renQingToPlayer = 3 } };
        friend.character.shangBingRate[default] = 0.5f;
        life.worldData.allCharacters.Add(friend);
        var outlaw = new Character { relationWithPlayer = -80, renQingToPlayer = 1, relationTagType = RelationTagType.Enemy };
        // This person is known only through the gang and isn't in allCharacters, so clearing one
        // list wouldn't be enough.
        life.bangPaiSaveData.allBangPai.Add(new() { members = { new() { characterEntity = outlaw } } });
        Player.wp = new() { sncCode = "sword" };
        Player.equiomentData.AddRange([new ArmorData { sncCode = "best", rarity = 5 }, new ArmorData { sncCode = "plain", rarity = 4 }]);

        LifeEnd.Found("归云谷", "枪法", ["三年站桩"]);

        var sect = life.sect!;
        Assert.Same(sect, life.worldData.GetSectById(sect.id));
        // The weapon is kept together with the rarer of the two armours; the plain one stays
        // behind.
        Assert.Equal(["sword", "best"], life.lastLifeEquips.Select(piece => piece.sncCode));
        Assert.Equal((Player.characterId, "沈清和"), (sect.currentLeaderID, sect.currentLeaderName));
        Assert.Equal((1, 1, 28), (sect.chuanRenDatas.Count, sect.datas.Count, sect.npcSectMiJi.items.Count));
        // A founder loses both standing and favours with people; an heir's predecessor in the next
        // test loses only the standing.
        Assert.Equal((0, 0), (friend.character.relationWithPlayer, friend.character.renQingToPlayer));
        Assert.Equal((0, 0, RelationTagType.None), (outlaw.relationWithPlayer, outlaw.renQingToPlayer, outlaw.relationTagType));
        Assert.Empty(friend.character.shangBingRate);
    }

    [Fact]
    public void AHeadAddsToTheSectAndKeepsTheFavoursOfPeople()
    {
        var friend = new CharacterBehavior { character = new() { relationWithPlayer = 80, renQingToPlayer = 3 } };
        life.worldData.allCharacters.Add(friend);
        life.sect = new() { legacyPoint = 100, jingDianPoint = 7, chuanRenDatas = [new() { characterName = "祖师" }] };
        Player.learnedGongFaDatas.Add(new LianTiData { rarity = Rarity.Yipin, Level = 10 });

        LifeEnd.Inherit();

        // One mastered art adds its 49 to the 100 there were, the 7 under jingDianPoint are used
        // up or cleared to 0, and the late head joins the founder in the list.
        Assert.Equal((149, 0, 2), (life.sect.legacyPoint, life.sect.jingDianPoint, life.sect.chuanRenDatas.Count));
        Assert.Equal((0, 3), (friend.character.relationWithPlayer, friend.character.renQingToPlayer));
        Assert.Equal("沈清和", life.sect.currentLeaderName);
    }

    [Fact]
    public void TheNextLifeFindsNothingOfTheLastOnesAffairs()
    {
        // Leftovers of many kinds follow, each held in a different part of the state, because
        // Settle has to reach them all.
        var place = new AdventureData { sncCode = "place", currentPos = MissionPlaces.PickGround(new(5, 5), 5)!.Value };
        life.worldData.AddAdventure(place);
        life.currentMissions.Add(new AdventureMissionData { sncCode = "mission", data = place });
        life.playerPrisonData.monthsLeft = 20;
        life.characterEvent.badFrame = 30;
        WarFogManager.Instance.Show(new(9, 9));
        life.worldData.nextTownActivityRoundByCity["a"] = 210;
        var guest = new CharacterBehavior { character = new() { characterId = "guest" }, hasEvent = true };
        life.worldData.allCharacters.Add(guest);
        // The guest has to be in the registry before the life ends, since the fair knows its
        // participants only by id.
        CharacterMgr.Instance.Registry.RegisterAll();
        var fair = new TownActivityData { phase = TownActivityPhase.Active, targetLoc = new(7, 7), participantIds = ["guest"] };
        life.worldData.townActivities.Add(fair);
        WorldActivity.RegisterInteraction(fair);
        Player.jiYiDic["学识"] = new() { id = "学识", level = 7, exp = 3 };
        Player.jiYiDic["练武"] = new() { id = "练武", level = 20 };
        Player.jiYiDic["买卖"] = new() { id = "买卖", level = 9 };

        var left = LifeEnd.Settle();

        // In the order of insertion: 7 is halved to 3, 20 falls to 0 and 9 stays whole. The next
        // line shows that the old player's own entry isn't changed by this.
        Assert.Equal([3, 0, 9], left.jiYiDic.Values.Select(craft => craft.level));
        Assert.Equal(20, Player.jiYiDic["练武"].level);
        Assert.Empty(life.currentMissions);
        Assert.Empty(life.worldData.allAdventures);
        Assert.Empty(life.worldData.nextTownActivityRoundByCity);
        Assert.Empty(life.worldData.townActivities);
        // Removing the fair must also release its guests, or they would stay busy with something
        // that no longer exists.
        Assert.False(guest.hasEvent);
        Assert.False(WarFogManager.Instance.IsLifted(new(9, 9)));
        Assert.Equal((0, 0), (life.playerPrisonData.monthsLeft, life.characterEvent.badFrame));
    }

    /// <summary>Heads, founders and heirs, out of prison and out of the ranking: each life is counted once.</summary>
    [Fact]
    public void AWorldSeesManyLivesComeAndGo()
    {
        const int Lives = 200;
        for (var i = 0; i < 12; i++)
        {
            var person = CharacterMgr.Instance.Generate(i % 5 + 1);
            life.worldData.allCharacters.Add(person);
        }
        CharacterMgr.Instance.Registry.RegisterAll();
        for (var ended = 1; ended <= Lives; ended++)
        {
            // The name differs in each life so that the arts can be told apart, and equip is set
            // so that the check on the manuals below has something to catch.
            Player.learnedGongFaDatas.Add(new WuGongData { dataName = $"{ended}", rarity = Rarity.Yipin, Level = 10, equip = true });
            if (ended % 3 == 0) CharacterMgr.Instance.SetPlayerFixedRank(0);
            if (ended % 4 == 0) life.playerPrisonData.monthsLeft = 9;
            Session.I.RoundActions.Add(new(CAvtions.Fight, () => Task.CompletedTask));
            // Counted before the life ends: what earlier lives left plus what is worn now must
            // equal the store afterwards, with nothing lost or doubled.
            var gear = life.lastLifeEquips.Count + Player.allWearEquips.Count(EquiomentData.IsWorn);
            // Only the first life founds a sect. The rest inherit it, which is why a single sect
            // is left at the end.
            if (life.sect == null) LifeEnd.Found("归云谷", "剑法", []);
            else LifeEnd.Inherit();
            // Settling comes after the sect has been founded or inherited, and its result is what
            // the next life starts from.
            var left = LifeEnd.Settle();
            NewLife.Continue(new() { name = $"传人{ended}" }, left);

            Assert.Equal((ended, ended, ended), (life.lunHui, life.allHistortyC.Count, life.sect!.chuanRenDatas.Count));
            // The id is the same in every life, so the registry must point to the new player and
            // not to the dead one.
            Assert.Same(Player, CharacterMgr.Instance.cById[Character.CHRARCTER_ID]);
            Assert.Equal(-1, CharacterMgr.Instance.GetPlayerFixedRankIndex());
            Assert.Equal(gear, life.lastLifeEquips.Count);
            Assert.Equal((0, 0, life.sect.id), (life.playerPrisonData.monthsLeft, Session.I.RoundActions.Count, Player.menPaiID));
            Assert.DoesNotContain(life.worldData.allGongFaMiji, manual => manual.gongFaData is WuGongData { equip: true });
        }
        // The living player always uses the fixed id, so those who are gone need ids of their own
        // in the history.
        Assert.Equal(Lives, life.allHistortyC.Select(past => past.characterId).Distinct().Count());
        Assert.Single(life.worldData.allSects);
    }
}
