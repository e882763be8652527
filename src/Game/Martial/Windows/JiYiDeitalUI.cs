namespace Canglan.Game.Martial;

/// <summary>One craft skill on a sheet of its own. Until it is told which, it says that there is none.</summary>
public sealed class JiYiDeitalUI : WindowInstance<JiYiDeitalUI>
{
    readonly JiyiUI skill = new();
    readonly Text noneMask = new("尚未选定技艺", TextStyle.Lead) { Along = Align.Centre };

    public JiYiDeitalUI()
    {
        exitButton = new CloseButton();
        Add(new Sheet { Width = 720, Padding = new(50, 50, 90, 50) }.With(new Row { skill }, noneMask, exitButton));
        Init();
    }

    public void Init()
    {
        skill.Parent!.SetActive(false);
        noneMask.SetActive(true);
    }

    public void Show(JiYiSO asset, Character character)
    {
        Open();
        skill.Show(asset, character);
        skill.Parent!.SetActive(true);
        noneMask.SetActive(false);
    }

    protected override void WindowClose() => Init();
}
