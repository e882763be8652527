/*
 * Checks when GameData refuses a mission because the same step of the story is already held. Guide
 * missions and titles are compared with those held, while missions such as ProtectMissionData may
 * repeat. Each test case starts with an empty GameData.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Missions;

namespace Canglan.Game.Tests.GameFlow;

public class HeldMissionsTests : GameTest
{
    readonly GameData game = new();

    /// <summary>
    /// An equal sncCode matches even across types; an equal action, on departure or arrival,
    /// matches within one type whatever the name. Titles match by title. A bare name matches until
    /// the target differs, and two blank missions are not the same.
    /// </summary>
    public static TheoryData<MissionBase, MissionBase, bool> Pairs => new()
    {
        { new GuideMission { sncCode = "a" }, new GuideCharacterTitle { sncCode = "a" }, true },
        { new GuideMission { actionType = "go" }, new GuideMission { actionType = "go", missionName = "other" }, true },
        { new GuideMission { arrived_actionType = "go" }, new GuideMission { arrived_actionType = "go" }, true },
        { new GuideMission { actionType = "go" }, new GuideCharacterTitle { actionType = "go" }, false },
        { new GuideCharacterTitle { title = "江湖新秀" }, new GuideCharacterTitle { title = "江湖新秀" }, true },
        { new GuideMission { missionName = "a" }, new GuideMission { missionName = "a" }, true },
        { new GuideMission { missionName = "a" }, new GuideMission { missionName = "a", targetLoc = new(1, 1) }, false },
        { new GuideMission(), new GuideMission(), false },
    };

    [Theory]
    [MemberData(nameof(Pairs))]
    public void TheSameStepOfTheStoryIsHeldOnce(MissionBase held, MissionBase added, bool same)
    {
        game.TryAddMission(held);

        Assert.Equal(!same, game.TryAddMission(added));

        // Following a refused duplicate leads to the mission that is held, so the followed one is
        // always the object in the list.
        game.CurrentFollowMission = added;
        Assert.Same(same ? held : added, game.CurrentFollowMission);
    }

    [Fact]
    public void OtherMissionsMayBeAlike()
    {
        game.TryAddMission(new ProtectMissionData { sncCode = "a" });

        Assert.True(game.TryAddMission(new ProtectMissionData { sncCode = "a" }));
        Assert.Equal(2, game.CurrentMissionCount);
        Assert.False(game.CanTravel);
    }
}
