/*
 * Lists the missions held, one MissionViewUI each, and rebuilds the list when the missions differ
 * from the copy in shown. Offer is the common way to take on a mission, used by the tavern and by
 * people's errands.
 */
namespace Canglan.Game.Missions;

/// <summary>What the player has taken on: the main story first, then what is followed.</summary>
public sealed class MissionWindow : WindowInstance<MissionWindow>
{
    readonly ScrollArea root = new() { Grow = 1 };
    readonly Text none = new("眼下没有任务", TextStyle.Lead.In(Palette.HeavyInk)) { Along = Align.Centre };
    List<MissionBase> shown = [];

    public MissionWindow()
    {
        exitButton = new CloseButton();
        Add(new Veil());
        Add(new Sheet { Left = 56, Top = 58, Width = 762, Height = 964, Gap = 12, Padding = new(44, 34, 30, 40) }.With(
            new Text("任务", TextStyle.Title), none, root, exitButton));
    }

    /// <summary>Asks whether to take it on. True if the player has.</summary>
    public static async Task<bool> Offer(MissionBase mission)
    {
        var held = $"当前任务为{GameData.I.CurrentMissionCount}/{GameData.MAX_MISSION_AMOUNT}";
        // TryTakeOn runs only after a yes, and its own refusal also makes the result false, so
        // callers must leave the mission where it was.
        return await FuntionWindows.Ask("是否接受任务", held) && GameData.I.TryTakeOn(mission);
    }

    protected override void WindowOpen()
    {
        base.WindowOpen();
        Fill();
    }

    protected override void WindowClose() => MissionDetial.I.Close();

    protected override void Update()
    {
        if (!GameData.I.currentMissions.SequenceEqual(shown)) Fill();
    }

    void Fill()
    {
        shown = [.. GameData.I.currentMissions];
        root.Clear();
        none.SetActive(shown.Count == 0);
        // Main missions get 0, even a followed one, the followed one 1, others 2; OrderBy is
        // stable, so equals keep the order they were taken on in the list. Following another
        // mission doesn't refill the list, so the order changes at the next Fill.
        foreach (var mission in shown.OrderBy(mission => mission.isMainMission ? 0 : mission == GameData.I.currentTrack ? 1 : 2))
            root.Add(new MissionViewUI(mission) { HasLine = root.Children.Count > 0 });
    }
}
