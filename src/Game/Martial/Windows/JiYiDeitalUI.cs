namespace Canglan.Game.Martial;

/// <summary>One craft skill on a slip below all others. Until it is told which, it says that there is none.</summary>
public sealed class JiYiDeitalUI : WindowInstance<JiYiDeitalUI>
{
    readonly JiyiUI skill = new();
    readonly Text noneMask = new("尚未选定技艺", TextStyle.Lead) { Along = Align.Centre };

    public JiYiDeitalUI()
    {
        exitButton = new CloseButton();
        Add(new Sheet { Left = 10, Bottom = 8, Width = 716, Padding = new(44, 28, 84, 30) }.With(new Row { skill }, noneMask, exitButton));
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
