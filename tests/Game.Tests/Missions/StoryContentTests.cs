using Canglan.Game.Exploration;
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

    [Fact]
    public void ADenIsAsDangerousAsItsMissionSays()
    {
        foreach (var step in new Story().Steps.Values)
        {
            if (step.next is not GuideAdventureMission next) continue;
            next.DescribeAs(step.nextTitle);
            Assert.Equal($"危险程度{AdventureAssetMgr.Instance.Get(next.adventureID)!.streath}", next.GetSubdes());
        }
    }
}
