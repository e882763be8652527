using Canglan.Stage.Input;

namespace Canglan.Stage.Controls;

/// <summary>Whatever owns the flows that clicks inside it start, such as a window: they end when it is hidden.</summary>
public interface IOwnsFlows;

/// <summary>Something to click, with the mouse or by its key. A click whose flow is still running takes no second one.</summary>
public abstract class Clickable : Control
{
    Task running = Task.CompletedTask;

    protected Clickable(Action? click = null)
    {
        TakesPointer = true;
        if (click != null) Clicked += click;
    }

    protected Clickable(Func<Task> click) : this(() => { }) => Flow = click;

    public event Action? Clicked;

    /// <summary>What a click begins and waits for.</summary>
    public Func<Task>? Flow { get; set; }

    public bool Enabled { get; set; } = true;

    /// <summary>The key that clicks it.</summary>
    public Key Shortcut { get; set => Set(ref field, value); }

    public override bool IsEnabled => Enabled && running.IsCompleted;

    protected bool IsPressed { get; private set; }

    /// <summary>Hovered, or in focus: the next press would click it.</summary>
    protected bool IsLit => IsEnabled && (IsHovered || Host.Current.Input.Focused == this);

    public void Click()
    {
        if (!IsEnabled || !IsActive) return;
        Host.Current.Input.RaiseClicked(this);
        var flow = Flow;
        Clicked?.Invoke();
        if (flow != null) running = (FindAbove<IOwnsFlows>() as Node ?? this).Start(flow);
    }

    protected internal override bool OnPress(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Left) return false;
        IsPressed = IsEnabled;
        return true;
    }

    protected internal override void OnRelease(PointerEvent pointer)
    {
        var isClick = IsPressed && IsHovered;
        IsPressed = false;
        if (isClick) Click();
    }

    protected internal override bool OnKey(KeyEvent key)
    {
        var isFocused = Host.Current.Input.Focused == this && key.Key is Key.Enter or Key.Space;
        if (!IsEnabled || key.Key == Key.None || (key.Key != Shortcut && !isFocused)) return false;
        Click();
        return true;
    }

    protected override void OnHidden() => IsPressed = false;
}
