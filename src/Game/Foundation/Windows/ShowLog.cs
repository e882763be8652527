/*
 * Listens to the log from Awake until OnDestroy and passes messages and faults on to its LogLines,
 * leaving warnings out.
 */
namespace Canglan.Game.Foundation;

/// <summary>What the game logs, along the lower edge while it is played.</summary>
public sealed class ShowLog : Panel
{
    readonly LogLines root = [];

    public ShowLog()
    {
        (Left, Bottom, Width, Height) = (24, 24, 900, 240);
        (IsGhost, Opacity) = (true, 0.8f);
        Add(root);
    }

    protected override void Awake() => Host.Current.Log.Written += OnLine;

    protected override void OnDestroy() => Host.Current.Log.Written -= OnLine;

    void OnLine(LogLine line)
    {
        if (line.Kind == LogKind.Warning) return;
        // Only a plain message goes without its stack trace.
        var text = line.Kind == LogKind.Message ? line.Message : $"{line.Message}\n{line.StackTrace}";
        root.Write(text, line.Kind);
    }
}
