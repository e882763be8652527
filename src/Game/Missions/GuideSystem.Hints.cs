namespace Canglan.Game.Missions;

/// Hints that wait for their occasion. Each is given once.
partial class GuideSystem
{
    /// <summary>Puts up whatever this life hasn't been told yet.</summary>
    public void OnLoadDataDone()
    {
        var known = GameData.I.guideData;
        foreach (var hint in Host.Current.Content.Assets<GuideHint>("Hints", hint => hint.key))
        {
            if (known.HasTriggerd(hint.key) || OccasionOf(hint.key) is not { } occasion) continue;
            known.Add(hint.key);
            occasion.Add(() => Session.I.Flows.Start(() => Give(hint)));
        }
    }

    static async Task Give(GuideHint hint)
    {
        Session.I.Director.Play("提示", () => GuideWindow.I.Tell(hint.title, hint.text));
        await Task.CompletedTask;
    }

    static TriggerAction? OccasionOf(string key) => key switch
    {
        "技艺" => Window<JiYiViewUI>()?.onOpenPlayerTrigger,
        _ => null,
    };

    static T? Window<T>() where T : Node => Host.Current.Root.Find<T>();
}
