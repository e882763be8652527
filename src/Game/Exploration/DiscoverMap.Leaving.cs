namespace Canglan.Game.Exploration;

/// The ways out, and what the world hears of them.
partial class DiscoverMap
{
    /// <summary>The mission that sent the player here.</summary>
    ITaskEncounterMission? BoundMission =>
        currentQiYuData is { } place ? MissionPlaces.MissionOf(place) as ITaskEncounterMission : null;

    /// <summary>The place belongs to a search, of which only the goal counts.</summary>
    bool IsSearch => currentQiYuData?.moreDatas.GetBool(RenQingMissionKeys.MissionFinalOnly) == true;
    bool HasReachedGoal => currentQiYuData?.moreDatas.GetBool(RenQingMissionKeys.DiscoveryFinalReward) == true;

    /// <summary>What the player was to find here, and hasn't found yet.</summary>
    CharacterFindMission? OpenSearch => HasReachedGoal ? null : BoundMission as CharacterFindMission;

    /// <summary>A camp stays where it is. So does the place of a search that is no longer the player's.</summary>
    bool IsLostByLeaving => OpenSearch != null || (!IsEnemyCampDiscover && (!IsSearch || HasReachedGoal));

    /// <summary>The player has had enough.</summary>
    public Task OnExitDiscoverClick() => Act(() => Then(async () =>
    {
        var price = OpenSearch == null ? "" : "受托的事也就砸了。";
        if (IsLostByLeaving && !await screen.Ask($"还有{CurrentAmount}步的精力\r\n走了就回不来，{price}真要离开？", "离开", "再走走")) return;
        await screen.Say("（此地不宜久留，先收敛心神离开再说。）");
        await Leave("主动退出");
    }));

    /// <summary>Without any strength the player has to leave.</summary>
    async Task ClickFinished()
    {
        if (!IsExhausted) return;
        await screen.Say("（我已精疲力尽，还是先撤出此地。）");
        await Leave("精力耗尽");
    }

    async Task Leave(string title)
    {
        var collects = IsLostByLeaving;
        if (OpenSearch is { } search)
        {
            search.Fail();
            await screen.Say(search.Regret);
        }
        await LeaveWithRewards(title, collects);
    }

    async Task LeaveWithRewards(string title, bool collects)
    {
        await screen.ShowRewards(title, tempReward);
        Close(collects);
    }

    /// <param name="collects">Nothing is left there: the place is gone, and missions that wanted it are complete.</param>
    void Close(bool collects)
    {
        Session.I.Maze = null;
        if (collects && currentQiYuData != null) GameData.World.OnDiscoveryDone(currentQiYuData);
    }

    /// <summary>Says what the mission wanted.</summary>
    async Task ReachGoal(ITaskEncounterMission mission)
    {
        await screen.Say(TaskEncounterFinalTalkLibrary.BuildFinalTalk(mission));
        mission.MarkReadyToReport();
        Close(collects: true);
    }
}
