namespace Canglan.Game.Combat;

/// <summary>Asks whether the player really gives up. Time stands still meanwhile, and to fight on is the easy answer.</summary>
public sealed class RunAwaySheet : Panel
{
    readonly Text consequence = new("", TextStyle.Lead);
    readonly PushButton leaveBtn = new(), stayBtn = new("再战") { Shortcut = Key.Escape, IsMain = true };
    readonly DialogSheet sheet;
    Action? onLeave, onStay;

    public RunAwaySheet()
    {
        Fill();
        SetActive(false);
        this.With(new Veil(), sheet = new(consequence, leaveBtn, stayBtn));
        leaveBtn.Clicked += () => Answer(onLeave);
        stayBtn.Clicked += () => Answer(onStay);
    }

    public void Show(string deed, Action leave, Action stay)
    {
        (sheet.Title, consequence.Content, leaveBtn.Text) = ($"确定{deed}吗", $"如{deed}将被算作失败", deed);
        (onLeave, onStay) = (leave, stay);
        SetActive(true);
    }

    void Answer(Action? then)
    {
        SetActive(false);
        then?.Invoke();
    }
}
