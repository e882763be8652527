namespace Canglan.Game.DevTools;

/// <summary>Short notes above everything else, one under the other. Each goes after its time.</summary>
public sealed class ShowDebug : MonoSingleton<ShowDebug>
{
    readonly Column actions = new() { Left = 24, Top = 24, Gap = 4 };

    public ShowDebug()
    {
        IsGhost = true;
        Add(actions);
    }

    protected override bool OutlivesScenes => true;

    /// <param name="time">In seconds.</param>
    public static void Show(string content, float time)
    {
        var label = new Text(content, TextStyle.Lead) { Markup = false };
        Instance.actions.Add(label);
        label.CallLater("Gone", time, label.Destroy);
    }
}
