using Canglan.Game.Missions;

namespace Canglan.Game.Tests.Missions;

public class StoryContentTests : GameTest
{
    /// A mission that leads nowhere would end the story there for good. Without a code, nobody follows it after a load.
    [Fact]
    public void EveryMissionLeadsOnAndCanBeFollowed()
    {
        var steps = new Story().Steps;
        Assert.All(steps.Values.Select(step => step.next).OfType<GuideMission>(), mission =>
        {
            Assert.Contains(mission.actionType, steps.Keys);
            Assert.NotEqual("", mission.sncCode);
        });
    }
}
