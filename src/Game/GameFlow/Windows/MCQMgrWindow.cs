/*
 * Asks the childhood questions one by one and adds up the points in StartingAttView.ap.answers,
 * which is static and outlives the window. Opening clears that sum and starts AskAll, which
 * unrolls the scroll, waits for the answer, books and announces its points, and rolls up again.
 * After the last question it gives way to the window passed in.
 */
namespace Canglan.Game.GameFlow;

/// <summary>
/// Five questions about the player's childhood, on a handscroll that closes and opens between them. The answers are the player's
/// first points.
/// </summary>
public sealed class MCQMgrWindow : CreationWindow
{
    public const float Mist = 0.4f;
    const double RollTime = 0.35, NewsTime = 5;

    readonly ScrollSheet scroll = new() { Width = 1620, Height = 764, Unrolled = 0 };
    readonly Strip news = new("", "得", Palette.Malachite) { Top = 34, Opacity = 0 };
    readonly MCQElements[] allMcq;
    readonly WindowUI nextWindow;

    public MCQMgrWindow(WindowUI nextWindow) : base(new("new-life", Mist))
    {
        this.nextWindow = nextWindow;
        allMcq = [.. Host.Current.Content.Read<Questions>("MCQMgrWindow").allMcq.Select(question => new MCQElements(question))];
        this.With(scroll.With(allMcq), news);
    }

    /// <summary>Forgets the answers of the last new life.</summary>
    public static void ClearAtts() => StartingAttView.ap.answers = default;

    protected override void WindowOpen()
    {
        base.WindowOpen();
        // Must come before AskAll, which only adds: otherwise a second opening would count on top
        // of the first.
        ClearAtts();
        Start(AskAll);
    }

    async Task AskAll()
    {
        foreach (var question in allMcq)
        {
            await Roll(from: 0, to: 1);
            var option = await question.Ask();
            var points = McqAnswers.Of(question.Number, option);
            StartingAttView.ap.answers += points;
            ShowNews(points.BuildAttChangeMessage());
            AduioMgr.Instance.PlayJuanZhou();
            await Roll(from: 1, to: 0);
        }
        Close();
        nextWindow.Open();
    }

    /// <summary>
    /// Works both ways: from 1 to 0, a share of 0.25 leaves 0.75 unrolled.
    /// </summary>
    Tween Roll(float from, float to) =>
        scroll.Animate(RollTime, share => scroll.Unrolled = from + (to - from) * share, Ease.InOut);

    void ShowNews(string text)
    {
        news.Words.Content = text;
        news.Enter();
        // An answer within five seconds of the last would otherwise have its news faded by the
        // earlier call.
        CancelCalls(nameof(news));
        CallLater(nameof(news), NewsTime, () => news.FadeTo(0, FadeTime));
    }

    sealed class Questions
    {
        public List<Question> allMcq = [];
    }
}
