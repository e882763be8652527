/*
 * Scrolls a column of rows through a shorter view. ArrangeContent sets view and length, on which
 * the range, the handle and the fading depend. Wheel, keys and dragging all end in ScrollTo, which
 * keeps target within 0 and Last; Position either jumps there at once or follows in Update. All
 * sums are done as if the list ran down, and Turned swaps the axes on the way in and out when it
 * lies on its side.
 */
namespace Canglan.Stage.Controls;

/// <summary>A column that may be longer than its place: the wheel, its bar and the page keys move it.</summary>
public class ScrollArea : Column, IClipsContent
{
    const float Endless = 1e6f, BarRoom = 28, BarWidth = 10, LeastHandle = 40, WheelStep = 96, MostFading = 36;
    const double GlideTime = 0.05;

    /// <summary>
    /// length is what all rows take, view what can be seen of it, and target where Position is
    /// heading.
    /// </summary>
    float length, view, target;
    /// <summary>
    /// Set by OnPress, at most one of the two, and cleared on release: grabbed is how far below the
    /// handle's top the pointer holds it, pulled is where a drag of the content began.
    /// </summary>
    float? grabbed;
    (float Pointer, float Position)? pulled;

    public ScrollArea() => TakesPointer = true;

    /// <summary>How far down it shows, in logical units.</summary>
    public float Position { get; private set; }

    /// <summary>
    /// Half a unit of tolerance, so that a rounding remainder brings up no bar.
    /// </summary>
    public bool IsLonger => length > view + 0.5f;

    /// <summary>Nothing is left below what it shows.</summary>
    public bool IsAtEnd => target >= Last - 0.5f;

    /// <summary>It lies on its side and scrolls to the right. Only for what arranges its rows itself.</summary>
    protected bool IsAcross { get; init; }

    protected internal override SKPoint ContentOffset => Turned(new SKPoint(0, -Position));

    float IClipsContent.Overhang => 12;

    (float Left, float Top, float Right, float Bottom) IClipsContent.Fading
    {
        get
        {
            // The fading grows with what is hidden on that side: 10 units scrolled fade 10, and
            // from 36 on it stays at 36. At either end that side is sharp.
            var (before, after) = (MathF.Min(MostFading, Position), Math.Clamp(Last - Position, 0, MostFading));
            return IsAcross ? (before, 0, after, 0) : (0, before, 0, after);
        }
    }

    float Last => MathF.Max(0, length - view);

    SKRect Handle
    {
        get
        {
            // The handle is to the view as the view is to the length: 400 of 1600 gives 100. It
            // then has 300 to travel, so Position 600 of 1200 puts it at 150.
            var height = MathF.Max(LeastHandle, view * view / length);
            return SKRect.Create(Turned(Size).Width - BarWidth, (view - height) * Position / MathF.Max(1, Last), BarWidth, height);
        }
    }

    public void ScrollTo(float position, bool glide = false)
    {
        target = Math.Clamp(position, 0, Last);
        if (!glide) Move(target);
    }

    /// <summary>Moves only as far as needed to show the whole stretch.</summary>
    public void Reveal(float top, float height, bool glide = false) =>
        ScrollTo(Math.Clamp(target, top + height - view, MathF.Max(top, top + height - view)), glide);

    protected override SKSize MeasureContent(SKSize room)
    {
        room = Turned(room);
        var size = MeasureRows(room.Width);
        // Rows that fit get just their own size. Otherwise it takes the full height and asks for
        // room for the bar, as far as the width allows.
        return Turned(size.Height <= room.Height ? size : new(MathF.Min(room.Width, size.Width + BarRoom), room.Height));
    }

    protected override void ArrangeContent(SKSize size)
    {
        size = Turned(size);
        var width = size.Width;
        (view, length) = (size.Height, MeasureRows(width).Height);
        // The bar takes its room from the rows, which may then break differently, so their length
        // has to be found again.
        if (IsLonger) length = MeasureRows(width -= BarRoom).Height;
        // The rows may have become shorter or the view taller, so both are brought back into
        // range. OnMoved isn't called for this.
        target = Math.Clamp(target, 0, Last);
        Position = Math.Clamp(Position, 0, Last);
        // Short lists still get the whole view, so that growing rows and Along have room to work
        // with.
        ArrangeRows(new(width, MathF.Max(length, view)));
    }

    /// <summary>The room that all rows take together at that width.</summary>
    protected virtual SKSize MeasureRows(float width) => base.MeasureContent(new(width, Endless));

    protected virtual void ArrangeRows(SKSize size) => base.ArrangeContent(size);

    /// <summary>Between the screen and a list that runs down, as the code here sees every list.</summary>
    protected SKRect Turned(SKRect place) => SKRect.Create(Turned(place.Location), Turned(place.Size));

    /// <summary>
    /// Swapping twice gives back the start, so the same method serves both directions.
    /// </summary>
    protected SKSize Turned(SKSize size) => IsAcross ? new(size.Height, size.Width) : size;

    protected SKPoint Turned(SKPoint point) => IsAcross ? new(point.Y, point.X) : point;

    /// <summary>What is seen has moved.</summary>
    protected virtual void OnMoved() { }

    protected override void Update()
    {
        if (Position == target) return;
        // The distance left shrinks by a factor of the time passed, so the glide is equally fast
        // at any frame rate: after one GlideTime, 96 units have become about 35.
        var left = (target - Position) * (float)Math.Exp(-Host.Current.Clock.RealDelta / GlideTime);
        // Landing exactly on target is what lets the comparison above end the glide.
        Move(MathF.Abs(left) < 0.5f ? target : target - left);
    }

    protected internal override void DrawOver(Painter painter)
    {
        if (!IsLonger) return;
        Patch.Seal.Draw(painter, Turned(SKRect.Create(Turned(Size).Width - BarWidth + 4, 0, 2, view)), Palette.PaleInk, 0.45f);
        Patch.Seal.Draw(painter, Turned(Handle), grabbed == null ? Palette.ThickInk : Palette.BurntInk);
    }

    protected internal override bool OnWheel(PointerEvent pointer)
    {
        if (!IsLonger) return false;
        // Counts from target, not Position, so that quick turns add up while it still glides: two
        // notches down from 0 lead to 192.
        ScrollTo(target - pointer.Wheel * WheelStep, glide: true);
        return true;
    }

    protected internal override bool OnPress(PointerEvent pointer)
    {
        if (!IsLonger || pointer.Button != PointerButton.Left) return false;
        var at = Turned(pointer.Position - ScreenBounds().Location);
        // Left of the bar's room the content itself is pulled.
        if (at.X < Turned(Size).Width - BarRoom) pulled = (at.Y, Position);
        else
        {
            var handle = Handle;
            // On the handle the grip stays where it was taken. Beside it half the height is
            // assumed, so the handle's middle jumps to the pointer through the OnDrag below.
            grabbed = at.Y >= handle.Top && at.Y <= handle.Bottom ? at.Y - handle.Top : handle.Height / 2;
            OnDrag(pointer);
        }
        return true;
    }

    protected internal override void OnDrag(PointerEvent pointer)
    {
        var at = Turned(pointer.Position - ScreenBounds().Location).Y;
        // The content goes along with the pointer: pressed at 200 with Position 100 and drawn up
        // to 150, it shows 150.
        if (pulled is var (from, position)) ScrollTo(position + from - at);
        else if (grabbed is { } hold) ScrollTo((at - hold) / MathF.Max(1, view - Handle.Height) * Last);
    }

    protected internal override void OnRelease(PointerEvent pointer) => (grabbed, pulled) = (null, null);

    protected internal override bool TakesRepeats => true;

    protected internal override bool OnKey(KeyEvent key)
    {
        // A page is nine tenths of the view, so a strip of the old one stays in sight. ScrollTo
        // cuts off what goes past the ends.
        float? wanted = key.Key switch
        {
            Key.PageUp => target - view * 0.9f,
            Key.PageDown => target + view * 0.9f,
            Key.Home => 0,
            Key.End => Last,
            _ => null,
        };
        if (!IsLonger || wanted == null) return false;
        ScrollTo(wanted.Value, glide: true);
        return true;
    }

    void Move(float position)
    {
        Position = position;
        OnMoved();
    }
}
