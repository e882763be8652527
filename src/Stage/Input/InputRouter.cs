namespace Canglan.Stage.Input;

/// <summary>
/// Brings what the player does to the control that it is meant for. The window and the play tool call the same methods,
/// so a test clicks on the same path as the mouse.
/// </summary>
public sealed class InputRouter(Node root)
{
    readonly DoubledPresses doubled = new(root);
    readonly HashSet<Key> down = [];
    Control? pressed, keyed, focused;
    bool isCovered;
    long deafFrame = -1, keyFrame = -1;
    PointerButton held;

    public SKPoint Position { get; private set; }

    public Control? Hovered { get; private set; }

    /// <summary>Gets typed text and the keys first. While a window lies over it, there is none, and afterwards it is back.</summary>
    public Control? Focused => isCovered ? null : focused;

    /// <summary>Told of every control that was clicked, also by its key: tutorials and sounds listen here.</summary>
    public event Action<Control>? Clicked;

    /// <summary>The last of these, and when that was in real time.</summary>
    public (Control Control, double Time)? LastClick { get; private set; }

    /// <summary>The newest press may have been meant for what was there a moment ago.</summary>
    internal bool IsDoubtful => doubled.IsDoubtful;

    bool IsDeaf => deafFrame == Host.Current.Clock.Frame;

    /// <summary>The next frame shows something new: whatever is pressed until then would miss it.</summary>
    public void IgnorePresses() => deafFrame = Host.Current.Clock.Frame;

    /// <summary>A window asks or tells the next thing: a doubled press was only meant for the last one.</summary>
    public void AskAnew() => doubled.AskAnew();

    public void Move(SKPoint position)
    {
        Position = position;
        Hover(ControlAt(position));
        if (pressed is { IsActive: true }) pressed.OnDrag(new(position));
    }

    public void Press(PointerButton button, int clicks = 1)
    {
        if (pressed is { IsActive: true } && button != held) return;   // the other button can't interrupt a drag
        held = button;
        var target = ControlAt(Position);
        if (IsDeaf || doubled.IsStray(button, Position, target)) return;
        var pointer = new PointerEvent(Position, button, Clicks: clicks);
        if (Focused != null && Focused != target) Focus(null);
        pressed = FirstAbove(target, control => control.OnPress(pointer));
        if (pressed == null && button == PointerButton.Right) PressKey(new(Key.Escape));
    }

    public void Release(PointerButton button)
    {
        if (button != held) return;
        var target = pressed;
        pressed = null;
        if (target is { IsActive: true }) target.OnRelease(new(Position, button));
    }

    public void Turn(float wheel)
    {
        var pointer = new PointerEvent(Position, Wheel: wheel);
        FirstAbove(ControlAt(Position), control => control.OnWheel(pointer));
    }

    /// <summary>It was pressed and not let go since, whoever took it.</summary>
    public bool IsHeld(Key key) => down.Contains(key);

    public void ReleaseKey(Key key) => down.Remove(key);

    /// <summary>A held key goes on only where it began, and only to write, move or scroll: it never clicks.</summary>
    public bool PressKey(KeyEvent key)
    {
        down.Add(key.Key);
        keyFrame = Host.Current.Clock.Frame;
        if (key.IsRepeat) return keyed is { IsActive: true, TakesRepeats: true } && keyed.OnKey(key);
        keyed = IsDeaf || doubled.IsStray(key.Key, default) ? null
            : Focused is { IsActive: true } && Focused.OnKey(key) ? Focused
            : FromTheTop(root, key);
        return keyed != null;
    }

    /// <summary>What a key writes comes with it or a frame later, and only where the key went. Input methods write without one.</summary>
    public void Type(string text)
    {
        var hasKey = Host.Current.Clock.Frame - keyFrame <= 1;
        if (!IsDeaf && (!hasKey || keyed == Focused)) (Focused as ITextTarget)?.Type(text);
    }

    public void Focus(Control? control)
    {
        isCovered = false;
        if (focused == control) return;
        var before = focused;
        focused = control;
        (before as ITextTarget)?.OnFocus(false);
        (control as ITextTarget)?.OnFocus(true);
    }

    /// <summary>The topmost control that takes the pointer there.</summary>
    public Control? ControlAt(SKPoint position) => At(root, position);

    internal void RaiseClicked(Control control)
    {
        LastClick = (control, Host.Current.Clock.RealTime);
        Clicked?.Invoke(control);
    }

    /// <summary>Called once a frame: what moved under a resting pointer is hovered too.</summary>
    internal void Run()
    {
        Hover(ControlAt(Position));
        if (focused is { IsActive: false }) Focus(null);
        isCovered = focused != null && Topmost(root, node => node == focused || node is Veil || DoubledPresses.IsWindow(node)) != focused;
    }

    /// <summary>The topmost node of that kind on the screen. What lies in a node lies above it.</summary>
    internal static Node? Topmost(Node node, Func<Node, bool> isMeant)
    {
        if (!node.IsActive) return null;
        for (var i = node.Children.Count - 1; i >= 0; i--)
            if (Topmost(node.Children[i], isMeant) is { } found)
                return found;
        return isMeant(node) ? node : null;
    }

    void Hover(Control? control)
    {
        if (Hovered == control) return;
        var (before, now) = (WithAllAbove(Hovered), WithAllAbove(control));
        Hovered = control;
        foreach (var left in before.Except(now)) left.OnHover(false);
        foreach (var entered in now.Except(before)) entered.OnHover(true);
    }

    static Control[] WithAllAbove(Control? control)
    {
        var all = new List<Control>();
        for (; control != null; control = control.FindAbove<Control>()) all.Add(control);
        return [.. all];
    }

    static Control? At(Node node, SKPoint position)
    {
        if (!node.IsActive || node is Control { IsGhost: true }) return null;
        var inside = position;
        if (node is Control control)
        {
            var own = position - control.Bounds.Location - control.Offset;
            if (control is IClipsContent && !SKRect.Create(control.Size).Contains(own)) return null;
            inside = own - control.ContentOffset;
        }
        for (var i = node.Children.Count - 1; i >= 0; i--)
            if (At(node.Children[i], inside) is { } found)
                return found;
        if (node is not Control { TakesPointer: true } self) return null;
        return self.Contains(position - self.Bounds.Location - self.Offset) ? self : null;
    }

    static Control? FirstAbove(Control? control, Func<Control, bool> takes)
    {
        for (; control != null; control = control.FindAbove<Control>())
            if (takes(control))
                return control;
        return null;
    }

    /// <summary>Who took the key. What lies under a veil gets none.</summary>
    static Control? FromTheTop(Node node, KeyEvent key)
    {
        if (!node.IsActive) return null;
        for (var i = node.Children.Count - 1; i >= 0; i--)
            if (FromTheTop(node.Children[i], key) is { } taker)
                return taker;
        if (node is Control control && control.OnKey(key)) return control;
        return node.Children.OfType<Veil>().FirstOrDefault(veil => veil.IsActive);
    }
}
