/*
 * Each test fills a GameData with records that are doubled, outdated or half gone, sends it
 * through Load, and looks at the world that comes out. Load puts a copy in the game field and in
 * GameData.I, so whatever a test made beforehand must be looked up again in game before it is
 * checked. The constructor lays out the map first, because places are set down on its cells. Flags
 * in the initializer mark the life as already renewed, and the test of old lives takes them back.
 */
using Canglan.Game.Characters;
using Canglan.Game.Exploration;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Missions;
using Canglan.Game.Npc;
using Canglan.Game.World;

namespace Canglan.Game.Tests.GameFlow;

/// What a load makes good, on a land of nine by nine cells with a town in its middle.
public class LoadedWorldTests : GameTest
{
    static readonly Loc town = new(4, 4), ground = new(1, 1);

    /// <summary>
    /// Replaced by Load. Both flags are true here so that the renewal of old lives leaves the other
    /// tests' records alone.
    /// </summary>
    GameData game = new()
    {
        playerCharacter = { characterId = Character.CHRARCTER_ID, title = "习武布衣" },
        roundCount = 10, bigUpData = true, characterUpDate = true,
    };

    public LoadedWorldTests()
    {
        MapData.I.CreateNew(9, 9);
        MapData.I[town].type = CellData.Town;
    }

    [Fact]
    public void EveryPlaceHasACodeAndACellOfItsOwn()
    {
        // The second shares its code with the first, the third has no code, and the fourth stands
        // on the first one's cell. Only the fourth has to go, since a code can be given anew.
        game.worldData.allAdventures.AddRange(
            [Encounter("甲", ground), Encounter("甲", new(2, 2)), Encounter("", new(3, 3)), Encounter("丁", ground)]);

        Load();

        var places = game.worldData.allAdventures;
        Assert.Equal([ground, new(2, 2), new(3, 3)], places.Select(place => place.currentPos));
        Assert.Equal("甲", places[0].sncCode);
        // Three different codes that aren't empty: both the doubled and the missing one were
        // replaced, while the first place kept 甲.
        Assert.Equal(3, places.Select(place => place.sncCode).Where(code => code != "").Distinct().Count());
    }

    [Fact]
    public void ARunningFairIsOnTheMapOnce()
    {
        // The running fair is listed twice, among the activities and among the places. The planned
        // one has no active phase and must stay off the map, which the single place below shows as
        // well.
        var fair = new TownActivityData { sncCode = "庙会", targetLoc = ground, endRound = 12, phase = TownActivityPhase.Active };
        var planned = new TownActivityData { sncCode = "灯会", targetLoc = new(7, 7), endRound = 20 };
        game.worldData.townActivities.AddRange([fair, planned]);
        game.worldData.allAdventures.Add(fair);

        Load();

        var live = game.worldData.townActivities[0];
        Assert.Same(live, Assert.Single(game.worldData.allAdventures));
        Assert.Same(live, game.worldData.locByAdventure[ground]);
        // The months left are counted from the end: round 12 less the current round 10 gives 2,
        // though no roundLeft was set.
        Assert.Equal(2, live.roundLeft);
    }

    /// <summary>
    /// The last two numbers are the cell where the camp is found, or null where no camp may return.
    /// In the second row the target is the town cell, and the camp goes to (3, 4), a neighbour of
    /// the home (4, 5).
    /// </summary>
    [Theory]
    [InlineData(false, 1, 1, 1, 1)]
    [InlineData(false, 4, 4, 3, 4)]   // a town has grown there: the nearest ground around the mission's home
    [InlineData(true, 1, 1, null, null)]
    public void AMissionsCampIsThereAgainUnlessItIsDone(bool isDone, int x, int y, int? foundX, int? foundY)
    {
        var mission = new CampMissionData
        {
            missionName = "潜入营地", campDiscoverSncCode = "营", currentTitle = "习武布衣", exsitTime = 5, isReadyToReport = isDone,
            campMissionType = CampMissionType.Infiltrate, baseLoc = new(4, 5), targetLoc = new(x, y),
        };
        game.currentMissions.Add(mission);

        Load();

        var camp = game.worldData.allAdventures.OfType<CampQiYuData>().SingleOrDefault();
        Assert.Equal(isDone, camp == null);
        if (camp == null) return;
        Assert.Equal(new Loc(foundX!.Value, foundY!.Value), camp.currentPos);
        // The mission has to follow its camp to the new cell, or it would lead the player to the
        // town. The camp's months come from the mission's exsitTime of 5.
        Assert.Equal((camp.currentPos, "营", 5), (game.currentMissions[0].targetLoc, camp.sncCode, camp.roundLeft));
        var maze = camp.runtimeDiscoverData!;
        Assert.Equal((DiscoverType.Camp, CampMissionType.Infiltrate), (maze.discoverType, maze.campMissionType));
        Assert.True(maze.mapSizeX > maze.mapSizeY);
    }

    [Fact]
    public void ADenIsAsHardAsItsTableSaysNow()
    {
        // 999 plays the part of a difficulty saved under an older table; the load must overwrite
        // it with the table's streath.
        game.worldData.allAdventures.Add(new AdventureData { sncCode = "甲", currentPos = ground, adventureID = "Level_10", diffcult = 999 });

        Load();

        var den = (AdventureData)game.worldData.allAdventures[0];
        Assert.Equal(AdventureAssetMgr.Instance.Get("Level_10")!.streath, den.diffcult);
        // This mission never goes through a load, so its text has to take the difficulty from the
        // den's table entry and not from its own 999.
        var notice = new AdventureMissionData { adventureID = den.adventureID, diffcult = 999 };
        Assert.Equal($"危险程度{den.diffcult}", notice.GetSubdes());
    }

    [Fact]
    public void TheVillainsComeOnce()
    {
        // The second load starts from the result of the first, where the sect is already present,
        // and must not add it again.
        Load();
        Load();

        Assert.Equal("恶侠会", Assert.Single(game.worldData.allSects).sectName);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AnOldLifeIsRenewedOnceAndKeepsTheMainStory(bool isMainFollowed)
    {
        (game.bigUpData, game.characterUpDate) = (false, false);
        // Of the two missions only this one belongs to the main story. The favour is dropped by
        // the renewal, and if it was the one followed, nothing is followed afterwards.
        var guide = new GuideMission { sncCode = "到达山中小村" };
        var favour = new CampMissionData { sncCode = "营" };
        game.currentMissions.AddRange([favour, guide]);
        game.CurrentFollowMission = isMainFollowed ? guide : favour;
        game.worldData.allAdventures.Add(Encounter("甲", ground));
        var sword = new WeaponData { rarity = 6, subType = "剑" };
        var friend = new Character
        {
            characterId = "友", title = "习武布衣", relationWithPlayer = 5,
            wp = sword, learnedGongFaDatas = { new QingGongData { rarity = Rarity.Yipin } },
        };
        game.worldData.allCharacters.Add(new() { character = friend });

        Load();

        Assert.Equal("到达山中小村", Assert.Single(game.currentMissions).sncCode);
        Assert.Equal(isMainFollowed ? game.currentMissions[0] : null, game.CurrentFollowMission);
        Assert.Empty(game.worldData.allAdventures);
        // The friend made above is not the one that was renewed, so the copy is fetched before its
        // filled-in type, weapon attributes, skill effects and belongings are checked.
        friend = game.worldData.allCharacters[0].character;
        Assert.Equal((CharacterType.Npc, true), (friend.type, friend.hasKnownPlayer));
        Assert.Equal(2, friend.wp!.secoundAtt.Count);
        Assert.NotEmpty(((QingGongData)friend.learnedGongFaDatas[0]).effectAmount);
        Assert.NotEmpty(friend.itemByCount);
        Assert.Contains(game.worldData.allCharacters, person => FunctionalCharacterHelper.IsMerchant(person.character));

        // The favour was dropped by the first load. That it survives the second shows that the
        // renewal doesn't run again.
        game.TryAddMission(favour);
        Load();
        Assert.Equal(2, game.currentMissions.Count);
    }

    /// <summary>Everything that a save goes through before play goes on, but for the scene.</summary>
    void Load()
    {
        // The copy becomes the current life before the other steps, so that code reading
        // GameData.I and code given game work on the same object.
        GameData.I = game = Host.Records.Copy(game);
        game.BindSharedRecords();
        OldSaves.Migrate(game);
        game.worldData.LoadInit();
    }

    static QiYuData Encounter(string code, Loc loc) =>
        new() { advType = InteractionData.TYPE_QIYU, sncCode = code, currentPos = loc, roundLeft = 9 };
}
