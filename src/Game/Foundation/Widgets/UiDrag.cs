/*
 * Turns a press into a drag once the pointer has gone far enough, and counts as disabled from then
 * until release or hiding, which keeps the release from being a click.
 */
namespace Canglan.Game.Foundation;

/// <summary>A button that can be dragged over its free panel. Letting it go there is no click.</summary>
public class UiDrag(string text, Action? click = null) : PushButton(text, click)
{
    const float DragFrom = 6;

    SKPoint pressed;
    bool isDragged;

    public override bool IsEnabled => !isDragged && base.IsEnabled;

    protected override bool OnPress(PointerEvent pointer)
    {
        pressed = pointer.Position;
        return base.OnPress(pointer);
    }

    protected override void OnDrag(PointerEvent pointer)
    {
        // Once set it stays set, even if the pointer comes back: a move of (3, 4) is 5 long and
        // still a press, (6, 0) starts the drag.
        isDragged |= (pointer.Position - pressed).Length >= DragFrom;
        if (!isDragged) return;
        var corner = pointer.Position - ((Control)Parent!).ScreenBounds().Location;
        (Left, Top) = (corner.X - Size.Width / 2, corner.Y - Size.Height / 2);
    }

    protected override void OnRelease(PointerEvent pointer)
    {
        // The base has to handle the release first, while the flag still disables the button.
        base.OnRelease(pointer);
        isDragged = false;
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        isDragged = false;
    }
}
