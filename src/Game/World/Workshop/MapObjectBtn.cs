using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>
/// The handle of a decoration or a light. Dragging it moves the thing; a click opens what turns, stretches and dims it.
/// </summary>
sealed class MapObjectBtn : WorldNode
{
    const float Side = 44, rotateYSensitivity = 180, alphaSensitivity = 1, DragFrom = 6, Breadth = 390;

    readonly EditorView view;
    readonly Sheet modes = new() { Top = -90, Width = Breadth, Padding = 28, Gap = 10 };
    SKPoint pressed;
    bool isHeld, isDragged;

    public MapObjectBtn(MapPicture go, EditorView view)
    {
        (this.go, this.view, Position) = (go, view, go.Position);
        (Width, Height, Order, TakesPointer) = (Side, Side, 5, true);
        var (_dragSize, rotateYDrag, alphaDrag) = (new DragSize(), new DragSize(), new DragSize());
        _dragSize.onDrag2D = way => Change(() => go.Scaling = new(go.Scaling.x + way.X, go.Scaling.y + way.Y, go.Scaling.z));
        rotateYDrag.onDrag = way => Change(() => go.Rotation = RotationData.Upright(go.Rotation.Turn + rotateYSensitivity * way));
        alphaDrag.onDrag = way => Change(() => go.Alpha = Math.Clamp(go.Alpha + alphaSensitivity * way, 0, 1));
        modes.With(
            new Row { Gap = 18 }.With(
                MapCreater.Narrow(new("翻转", Flip)), MapCreater.Narrow(new("随机", Resize))),
            Strip("大小", _dragSize), Strip("转向", rotateYDrag));
        if (go.IsLight) modes.Add(Strip("明暗", alphaDrag));
        modes.Add(new CloseButton(() => modes.SetActive(false)));
        modes.SetActive(false);
        this.With(new Seal("移", Side), modes);
    }

    /// <summary>What it stands for.</summary>
    public MapPicture go { get; }

    /// <summary>It was dragged or opened, and is the selected one from now on.</summary>
    public Action<MapObjectBtn>? Selected { get; set; }

    public Action? Changed { get; set; }

    /// <summary>The controls stand beside the thing, on the side that has room.</summary>
    public void Open()
    {
        var reach = go.Size.Width / 2 + 30;
        var hasRoom = ScreenBounds().MidX + reach + Breadth < Host.Current.Screen.Width;
        modes.Left = Side / 2 + (hasRoom ? reach : -reach - Breadth);
        modes.SetActive(true);
        SetAsLastSibling();
        Selected?.Invoke(this);
    }

    public void Shut() => modes.SetActive(false);

    protected override bool OnPress(PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Left) return false;
        (isHeld, isDragged, pressed) = (Host.Current.Input.ControlAt(pointer.Position) == this, false, pointer.Position);
        return true;
    }

    protected override void OnDrag(PointerEvent pointer)
    {
        if (!isHeld || (!isDragged && (pointer.Position - pressed).Length < DragFrom)) return;
        isDragged = true;
        Change(() => Position = go.Position = view.ToWorld(pointer.Position));
        Selected?.Invoke(this);
    }

    protected override void OnRelease(PointerEvent pointer)
    {
        if (isHeld && !isDragged) Open();
        isHeld = false;
    }

    protected override void Draw(Painter painter)
    {
        if (!modes.ActiveSelf) return;
        var (width, height) = (go.Size.Width + 16, go.Size.Height + 16);
        Patch.Frame.DrawFramed(painter, SKRect.Create((Side - width) / 2, (Side - height) / 2, width, height), Palette.Cinnabar, 48, 22);
    }

    static Row Strip(string name, DragSize strip) => new Row { Gap = 20 }.With(new Text(name), strip);

    void Flip() => Change(() =>
        go.Rotation = MathF.Abs(go.Rotation.Turn - 180) < 0.01f ? RotationData.None : RotationData.Upright(180));

    void Resize() => Change(() =>
    {
        var size = Host.Current.Random.NextSingle() * 0.6f + 0.7f;
        go.Scaling = new(size, size, go.Scaling.z);
    });

    void Change(Action change)
    {
        change();
        Changed?.Invoke();
    }
}
