namespace Canglan.Game.Missions;

/// <summary>The main story as it was written: its steps, and its scenes with what is said in them.</summary>
public sealed class Story
{
    public OrderedDictionary<string, StoryStep> Steps { get; } =
        Host.Current.Content.AssetsById("MainStory", (StoryStep step) => step.id);

    readonly OrderedDictionary<string, JuQingContent> judic =
        Host.Current.Content.AssetsById("JuQing", (JuQingContent scene) => scene.id);

    /// <summary>A scene that nobody has written is over at once.</summary>
    public async Task Play(string scene)
    {
        if (TalkMgr.IsReady && judic.TryGetValue(scene, out var lines)) await lines.Play();
    }
}
