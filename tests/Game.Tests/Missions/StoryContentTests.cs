using Canglan.Game.Exploration;
using Canglan.Game.Items;
using Canglan.Game.Missions;

namespace Canglan.Game.Tests.Missions;

public class StoryContentTests : GameTest
{
    /// A typo in one name would end the story there for good.
    [Fact]
    public void EveryStepLeadsOnToOneThatIsWritten()
    {
        var steps = new Story().Steps;
        var scenes = Host.Content.Assets<JuQingContent>("JuQing").Select(scene => scene.id).ToHashSet();
        var missions = steps.Values.Select(step => step.next).OfType<GuideMission>().ToArray();

        Assert.All(missions, mission => Assert.Contains(mission.actionType, steps.Keys));
        Assert.All(missions.Where(mission => mission.arrived_actionType != ""),
            mission => Assert.Contains(mission.arrived_actionType, steps.Keys));
        Assert.All(missions.OfType<GuideAdventureMission>(),
            mission => Assert.NotNull(AdventureAssetMgr.Instance.Get(mission.adventureID)));
        Assert.All(steps.Values.SelectMany(step => new[] { step.scene, step.after }).Where(scene => scene != ""),
            scene => Assert.Contains(scene, scenes));
        Assert.All(steps.Values.SelectMany(step => step.gifts?.items.Keys ?? Enumerable.Empty<string>()),
            item => Assert.NotNull(ItemAssetMgr.Instance.GetItem(item)));
    }
}
