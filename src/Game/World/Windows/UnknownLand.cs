/*
 * Paints mist according to which cells HasKnown reports, then the land sketch and the crosses for
 * goal and player. All of it goes once into a kept picture, which Draw merely copies. Only Refresh
 * or a changed width drops that picture, so Refresh must be called when known land, player or goal
 * changes.
 */
namespace Canglan.Game.World;

/// <summary>Blank paper over what the overview may not show yet, and on it the player and the goal.</summary>
sealed class UnknownLand : Control
{
    static readonly SKSamplingOptions copied = new(SKFilterMode.Nearest);

    /// <summary>
    /// Owned by this control and disposed in Refresh; null means that the next Draw paints it.
    /// </summary>
    SKImage? picture;

    /// <summary>It is painted anew when it is next seen.</summary>
    public void Refresh()
    {
        picture?.Dispose();
        picture = null;
    }

    protected override void OnDestroy() => Refresh();

    protected override void Draw(Painter painter)
    {
        // Measured in device pixels, so the picture is copied without being rescaled.
        var place = painter.Device(SKRect.Create(Size));
        if (picture?.Width != (int)place.Width) Refresh();
        picture ??= KeptPictures.Paint(new((int)place.Width, (int)place.Height), Paint);
        // Opacity belongs to the copy, so fading needs no new painting.
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * painter.Opacity)) };
        painter.Canvas.DrawImage(picture, place.Left, place.Top, copied, paint);
    }

    static void Paint(SKCanvas canvas, SKSizeI size)
    {
        var cell = (float)size.Width / MapData.WorldWidth;
        var mist = new FogPainter((x, y) => GameData.I.HasKnown(new(x, y)));
        using var unknown = mist.Paint(SKRectI.Create(size), cell / LandPictures.Cell, isNight: false);
        canvas.DrawImage(unknown, 0, 0, copied);
        LandSketch.Instance.Draw(canvas, SKRectI.Create(size), cell / LandPictures.Cell, isNight: false);

        // From here on one unit is one map cell.
        canvas.Scale(cell);
        if (GameData.I.currentTrack is { } followed && followed.HasDistance()) DrawCross(followed.GetLoc(), Palette.Cinnabar);
        // Drawn last, so the player's cross lies on top where both meet.
        DrawCross(GameData.I.currentPos, Palette.Malachite);

        void DrawCross(Loc loc, SKColor color)
        {
            using var paint = new SKPaint { Color = color, IsAntialias = true };
            // Map rows count upwards, canvas rows downwards: row 0 lands on WorldHeight - 1.
            var (x, y) = (loc.x, MapData.WorldHeight - 1 - loc.y);
            canvas.DrawRect(x - 1, y, 3, 1, paint);
            canvas.DrawRect(x, y - 1, 1, 3, paint);
        }
    }
}
