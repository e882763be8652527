namespace Canglan.Stage.Controls;

/// <summary>Whatever owns the flows that clicks inside it start, such as a window: they end when it is hidden.</summary>
public interface IOwnsFlows
{
    /// <summary>No key reaches what lies below it.</summary>
    bool TakesKeys { get; }
}

/// <summary>A row to click, with the mouse or by its key. While a click's flow is running, it takes no other.</summary>
public class Clickable : Row
{
    Task running = Task.CompletedTask;
    double hoveredSince = double.NegativeInfinity;

    public Clickable(Action? click = null)
    {
        TakesPointer = true;
        if (click != null) Clicked += click;
    }

    public Clickable(Func<Task> click) : this() => Flow = click;

    public event Action? Clicked;

    /// <summary>What a click begins and waits for.</summary>
    public Func<Task>? Flow { get; set; }

    public bool Enabled { get; set; } = true;

    /// <summary>The key that clicks it.</summary>
    public virtual Key Shortcut { get; set; }

    /// <summary>What it does can't be taken back: it takes no press that may have been meant for something else.</summary>
    public bool IsCostly { get; init; }

    public override bool IsEnabled => Enabled && running.IsCompleted;

    protected bool IsPressed { get; private set; }

    bool IsMeant => !IsCostly || !Host.Current.Input.IsDoubtful;

    /// <summary>Hovered, or in focus: the next press clicks it.</summary>
    protected bool IsLit => IsEnabled && (IsHovered || Host.Current.Input.Focused == this);

    /// <summary>Draws a stroke as the hand would, from left to right, when the pointer comes.</summary>
    protected void Brush(Painter painter, Patch patch, SKRect place, SKColor color)
    {
        var share = Math.Min(1, (Host.Current.Clock.RealTime - hoveredSince) / Motion.StrokeIn);
        painter.Canvas.Save();
        painter.Clip(SKRect.Create(place.Left, place.Top, place.Width * (float)share, place.Height));
        patch.Draw(painter, place, color);
        painter.Canvas.Restore();
    }

    public virtual void Click()
    {
        if (!IsEnabled || !IsActive) return;
        Host.Current.Input.RaiseClicked(this);
        OnClick();
        Clicked?.Invoke();
        if (Flow is { } flow) running = (FindAbove<IOwnsFlows>() as Node ?? this).Start(flow);
    }

    /// <summary>For whoever takes the keys in its place.</summary>
    public void ClickByKey()
    {
        if (IsMeant) Click();
    }

    protected virtual void OnClick() { }

    protected internal override void OnHover(bool hovered)
    {
        base.OnHover(hovered);
        if (hovered) hoveredSince = Host.Current.Clock.RealTime;
    }

    protected internal override bool OnPress(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Left) return false;
        IsPressed = IsEnabled && IsMeant;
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
        var isMeant = key.Key == Shortcut || (key.Key is Key.Enter or Key.Space && Host.Current.Input.Focused == this);
        if (!isMeant || key.Key == Key.None || !IsEnabled) return false;
        ClickByKey();
        return true;
    }

    protected override void OnHidden() => IsPressed = false;
}
