namespace Canglan.Game.Missions;

/// <summary>The main story as it was written: its steps, and its scenes with what is said in them.</summary>
public sealed class Story
{
    public OrderedDictionary<string, StoryStep> Steps { get; } =
        Host.Current.Content.AssetsById("MainStory", (StoryStep step) => step.id);

    readonly OrderedDictionary<string, JuQingContent> judic =
        Host.Current.Content.AssetsById("JuQing", (JuQingContent scene) => scene.id);

    /// <summary>A scene that nobody has written is over at once.</summary>
    /// <param name="frame">Another scene whose first and last lines are said in place of its own.</param>
    public async Task Play(string scene, string frame = "")
    {
        if (!TalkMgr.IsReady || !judic.TryGetValue(scene, out var lines)) return;
        await (judic.TryGetValue(frame, out var other) ? lines.FramedBy(other) : lines).Play();
    }

    /// <summary>For whoever wants to see a step without living up to it.</summary>
    public static void Test(string step) => GuideSystem.Instance.Invoke(step);
}
