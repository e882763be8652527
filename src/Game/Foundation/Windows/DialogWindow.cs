namespace Canglan.Game.Foundation;

/// <summary>
/// A window that asks or tells something. A question that comes right after an answer takes none in its first second, and its
/// buttons are pale meanwhile: a slow double click was only meant for what stood there before.
/// </summary>
public abstract class DialogWindow<T> : WindowInstance<T>, IDialog where T : DialogWindow<T>
{
    const double TimeToRead = 1;

    double readFrom;

    /// <summary>Whatever answers.</summary>
    protected abstract IEnumerable<Clickable> Buttons { get; }

    static double Now => Host.Current.Clock.RealTime;

    static bool FollowsAnAnswer =>
        Host.Current.Input.LastClick is var (button, time) && Now - time < TimeToRead && button.FindAbove<IDialog>() != null;

    /// <summary>Shows the next thing. Only a question can be answered by mistake.</summary>
    protected void Begin(bool isQuestion)
    {
        readFrom = isQuestion && FollowsAnAnswer ? Now + TimeToRead : Now;
        Open();
        Host.Current.Input.AskAnew();
        LetAnswer();
    }

    protected void Answer(Action? callback)
    {
        if (IsClosing) return;
        Close();
        callback?.Invoke();
    }

    protected override void Update() => LetAnswer();

    void LetAnswer()
    {
        foreach (var button in Buttons) button.Enabled = Now >= readFrom;
    }
}

/// <summary>Whatever is clicked in it is an answer.</summary>
interface IDialog;
