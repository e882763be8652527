namespace Canglan.Game.GameFlow;

/// <summary>
/// All that makes a new player, one window after the other: the questions, the experiences, and the name and face. A successor
/// comes into being in the same way, in the world that their predecessor leaves.
/// </summary>
public sealed class StartingWindow : MonoSingleton<StartingWindow>
{
    const double CoverTime = 0.1;

    readonly MCQMgrWindow questions;
    readonly ExperienceWindow experienceWindow;
    readonly LastOverViewWindow overview;
    (Legacy Left, Answer<Task> FirstStep)? succession;

    public StartingWindow()
    {
        overview = new(OnStart);
        experienceWindow = new(overview);
        questions = new(experienceWindow);
        this.With(firstMask, questions, experienceWindow, overview);
    }

    /// <summary>Lies over everything until the first question.</summary>
    public FirstMask firstMask { get; } = new();

    /// <summary>A new life goes on in the world of the last one. Ends when its player stands on the road.</summary>
    public async Task Succeed(Legacy left)
    {
        var firstStep = new Answer<Task>();
        succession = (left, firstStep);
        questions.Open();
        await await firstStep;
    }

    protected override void Awake()
    {
        base.Awake();
        PlayerManager.Instance.NewGame += questions.Open;
    }

    void OnStart()
    {
        LoadingWindow.I.OnLoad();
        CallLater(nameof(Begin), CoverTime, Begin);
    }

    void Begin()
    {
        experienceWindow.Close();
        overview.Close();
        AduioMgr.Instance.ChangeToBackGround();
        if (succession is var (left, firstStep))
        {
            succession = null;
            NewLife.Continue(StartingAttView.ap, left);
            firstStep.Give(PlayerManager.Instance.OnReturnStart());
        }
        else
        {
            NewLife.Begin(StartingAttView.ap);
            PlayerManager.Instance.OnFirstStart();
        }
    }
}
