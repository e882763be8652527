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
    Legacy? legacy;

    public StartingWindow()
    {
        overview = new(OnStart);
        experienceWindow = new(overview);
        questions = new(experienceWindow);
        this.With(firstMask, questions, experienceWindow, overview);
    }

    /// <summary>Lies over everything until the first question.</summary>
    public FirstMask firstMask { get; } = new();

    /// <param name="left">What the last life leaves, when the new one goes on in its world.</param>
    public void Open(Legacy? left = null)
    {
        legacy = left;
        questions.Open();
    }

    protected override void Awake()
    {
        base.Awake();
        PlayerManager.Instance.NewGame += () => Open();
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
        if (legacy == null)
        {
            NewLife.Begin(StartingAttView.ap);
            PlayerManager.Instance.OnFirstStart();
        }
        else
        {
            NewLife.Continue(StartingAttView.ap, legacy);
            PlayerManager.Instance.OnReturnStart();
        }
    }
}
