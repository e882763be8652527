/*
 * A switch whose state lives in IsOn: the setter moves and relabels the seal, and a click flips it
 * and then raises Changed, which setting IsOn from code doesn't.
 */
namespace Canglan.Stage.Controls;

/// <summary>On or off: a seal that slides along a stroke.</summary>
public class Toggle : Clickable
{
    readonly Seal knob = new("关", 36) { IgnoresLayout = true, Top = 2, Left = 2 };

    public Toggle(bool isOn = false)
    {
        (Width, Height) = (84, 40);
        Add(knob);
        IsOn = isOn;
    }

    /// <summary>Told of what the player changes.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get;
        set
        {
            // 46 mirrors the 2 at the other end: a width of 84, less 36 for the seal, less 2.
            field = value;
            (knob.Text, knob.Left) = value ? ("开", 46) : ("关", 2);
        }
    }

    public override string Label => IsOn ? "开" : "关";

    protected override void OnClick()
    {
        IsOn = !IsOn;
        Changed?.Invoke(IsOn);
    }

    protected internal override void Draw(Painter painter)
    {
        knob.Color = !IsEnabled ? Palette.PaleInk : IsOn ? Palette.BurntInk : IsLit ? Palette.ThickInk : Palette.HeavyInk;
        Patch.Stroke.Draw(painter, Around(4, 0), IsOn && IsEnabled ? Palette.Malachite : Palette.ClearInk);
    }
}
