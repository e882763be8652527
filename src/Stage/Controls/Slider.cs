/*
 * Turns pointer positions and arrow keys into a number between Least and Most. Press, drag and
 * keys all end in Choose, which snaps, clamps and stores the value and then raises Changed.
 * Setting Value from code skips those steps and raises nothing. Draw turns the value back into a
 * place along the line through Share.
 */
namespace Canglan.Stage.Controls;

/// <summary>A value to be drawn along a line. The arrow keys move it while it has the focus.</summary>
public class Slider : Control
{
    const float Knob = 30;

    bool isHeld;

    public Slider(float value = 0) => (TakesPointer, Height, Value) = (true, 36, value);

    /// <summary>Told of what the player changes.</summary>
    public event Action<float>? Changed;

    public float Least { get; set; }
    public float Most { get; set; } = 1;

    /// <summary>Values lie this far apart; 0 lets it take any.</summary>
    public float Step { get; set; }

    public float Value { get; set; }

    public bool Enabled { get; set; } = true;

    public override bool IsEnabled => Enabled;

    public override string Label => $"{Value:0.##}";

    /// <summary>
    /// Clamped, as Value may be set outside the range; an empty range gives 0 instead of dividing
    /// by zero. Least 10, Most 30 and Value 15 give 0.25.
    /// </summary>
    float Share => Most > Least ? Math.Clamp((Value - Least) / (Most - Least), 0, 1) : 0;

    protected override SKSize MeasureContent(SKSize room) => new(MathF.Min(420, room.Width), 36);

    protected internal override void Draw(Painter painter)
    {
        var at = Share * Size.Width;
        var isLit = isHeld || IsHovered || Host.Current.Input.Focused == this;
        Patch.Line.Draw(painter, SKRect.Create(0, 13, Size.Width, 10), Palette.PaleInk);
        var (stroke, knob) = !Enabled ? (Palette.ClearInk, Palette.PaleInk)
            : (Palette.ThickInk, isLit ? Palette.DeepCinnabar : Palette.Cinnabar);
        Patch.Bar.Draw(painter, SKRect.Create(0, 11, Size.Width, 14), stroke, share: Share);
        Patch.Seal.Draw(painter, SKRect.Create(at - Knob / 2, 3, Knob, Knob), knob);
    }

    protected internal override bool OnPress(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Left || !Enabled) return false;
        isHeld = true;
        OnDrag(pointer);
        return true;
    }

    protected internal override void OnDrag(PointerEvent pointer) =>
        Choose(Least + (pointer.Position.X - ScreenBounds().Left) / Size.Width * (Most - Least));

    protected internal override void OnRelease(PointerEvent pointer) => isHeld = false;

    protected internal override bool TakesRepeats => true;

    protected internal override bool OnKey(KeyEvent key)
    {
        var way = key.Key switch { Key.Left => -1, Key.Right => 1, _ => 0 };
        if (way == 0 || Host.Current.Input.Focused != this) return false;
        // Without a Step one press moves a twentieth of the range: 0.05 between 0 and 1.
        Choose(Value + way * (Step > 0 ? Step : (Most - Least) / 20));
        return true;
    }

    /// <summary>
    /// Half the knob sticks out at either end of the line, and a press there must count too.
    /// </summary>
    public override bool Contains(SKPoint point) => SKRect.Create(-Knob / 2, 0, Size.Width + Knob, Size.Height).Contains(point);

    void Choose(float value)
    {
        // Steps count from Least: with Least 5 and Step 10, 18 becomes 15. The clamp comes after,
        // as rounding may overshoot: between 0 and 27, 27 rounds to 30 and returns to 27.
        if (Step > 0) value = Least + MathF.Round((value - Least) / Step) * Step;
        value = Math.Clamp(value, Least, Most);
        if (value == Value) return;
        Value = value;
        Changed?.Invoke(value);
    }
}
