using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>
/// The land in the editor. The wheel brings it nearer, dragging and the arrow keys move it; a tool in hand takes the left button
/// for itself, and the middle one still drags.
/// </summary>
sealed class EditorView : WorldView
{
    /// Half the height of what is seen, in units of the world.
    const float Nearest = 3, Farthest = 40;

    /// Units of the world in a second.
    const float camSpeed = 5;

    static readonly Dictionary<Key, SKPoint> ways = new()
    {
        [Key.Left] = new(-1, 0), [Key.Right] = new(1, 0), [Key.Up] = new(0, 1), [Key.Down] = new(0, -1),
    };

    readonly HashSet<Key> steering = [];
    bool isUsed;

    public EditorView() : base(LandPictures.Cell / WorldMap.xOffSet)
    {
        Fill();
        Camera.Limits = new(0, 0, (MapData.WorldWidth - 1) * WorldMap.xOffSet, (MapData.WorldHeight - 1) * WorldMap.xOffSet);
        Camera.Zoom = 1.5f;
    }

    public bool HasTool { get; set; }

    /// <summary>Where the tool is set down, where it is led, and where it leaves the land.</summary>
    public event Action<SKPoint>? Began, Led, Ended;

    protected override void Update()
    {
        steering.RemoveWhere(key => !Host.Current.Input.IsHeld(key));
        var step = camSpeed * (float)Host.Current.Clock.Delta;
        foreach (var key in steering) Camera.Position += new SKPoint(ways[key].X * step, ways[key].Y * step);
        base.Update();
    }

    protected override bool OnPress(PointerEvent pointer)
    {
        if (!HasTool || pointer.Button != PointerButton.Left) return base.OnPress(pointer);
        isUsed = true;
        Began?.Invoke(ToWorld(pointer.Position));
        return true;
    }

    protected override void OnDrag(PointerEvent pointer)
    {
        if (isUsed) Led?.Invoke(ToWorld(pointer.Position));
        else base.OnDrag(pointer);
    }

    protected override void OnRelease(PointerEvent pointer)
    {
        if (!isUsed) base.OnRelease(pointer);
        else if (HasTool && Host.Current.Input.ControlAt(pointer.Position) == this) Ended?.Invoke(ToWorld(pointer.Position));
        isUsed = false;
    }

    protected override bool OnWheel(PointerEvent pointer)
    {
        var size = Camera.View.Height / 2;
        Camera.Zoom *= size / Math.Clamp(size - pointer.Wheel, Nearest, Farthest);
        return true;
    }

    protected override bool OnKey(KeyEvent key)
    {
        if (!ways.ContainsKey(key.Key)) return false;
        steering.Add(key.Key);
        return true;
    }
}
