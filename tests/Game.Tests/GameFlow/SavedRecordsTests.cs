/*
 * Copies game data through Host.Records and checks that nothing is dropped and that references
 * shared before the copy are shared after it. The sharing tests call BindSharedRecords on the copy
 * before they compare, because they judge copy and binding together. Identity is what counts
 * there: an equal but separate object would fail.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Law;
using Canglan.Game.Missions;
using Canglan.Game.World;
using Canglan.Stage.Tests;

namespace Canglan.Game.Tests.GameFlow;

public class SavedRecordsTests : GameTest
{
    [Fact]
    public void EveryFieldOfEveryKindOfRecordIsSaved()
    {
        var game = Sample.Of<GameData>();

        var loaded = Host.Records.Copy(game);

        Assert.Equal([], Sample.Differences(game, loaded));
    }

    [Fact]
    public void NothingIsLostWithoutAWord() => Assert.Empty(SavedTypes.Losses(typeof(GameData)));

    [Fact]
    public void AfterALoadSharedRecordsAreOneAgain()
    {
        var game = new GameData { sect = new() { id = "青城" } };
        game.worldData.allSects.Add(game.sect);
        // Only the list is filled here, so the entry under (3, 4) in locByAdventure has to be
        // found after the load.
        game.worldData.allAdventures.Add(new AdventureData { currentPos = new(3, 4) });
        game.worldData.allCharacters.Add(new() { character = new() { characterId = "friend" } });
        game.bangPaiSaveData.allBangPai.Add(new() { members = { new BangPaiMember() } });
        game.CurrentFollowMission = game.worldData.allCharacters[0];

        var loaded = Host.Records.Copy(game);
        loaded.BindSharedRecords();

        Assert.Same(loaded.worldData.allSects[0], loaded.sect);
        Assert.Same(loaded.worldData.allAdventures[0], loaded.worldData.locByAdventure[new(3, 4)]);
        Assert.Same(loaded.worldData.allCharacters[0], loaded.currentTrack);
        Assert.Same(loaded.bangPaiSaveData.allBangPai[0], loaded.bangPaiSaveData.allBangPai[0].members[0].bangPaiData);
    }

    [Fact]
    public void AFollowedMissionIsTheHeldOneAfterALoad()
    {
        var game = new GameData();
        game.TryAddMission(new GuideMission { sncCode = "first" });
        game.TryAddMission(new GuideMission { sncCode = "second" });
        // The second mission is followed, so a binding that just took the first would be noticed.
        game.CurrentFollowMission = game.currentMissions[1];

        var loaded = Host.Records.Copy(game);
        loaded.BindSharedRecords();

        Assert.Same(loaded.currentMissions[1], loaded.CurrentFollowMission);
    }
}
