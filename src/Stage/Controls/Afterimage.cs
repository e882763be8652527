namespace Canglan.Stage.Controls;

/// <summary>
/// What is still to be seen of something that has just gone: a picture of it that fades. It takes neither pointer nor key, and
/// knows nothing of the thing itself, which may already be there again.
/// </summary>
public sealed class Afterimage : Control
{
    readonly SKImage picture;

    Afterimage(SKImage picture) => (this.picture, IsGhost, IgnoresLayout) = (picture, true, true);

    /// <summary>Leaves it in the panel, behind the child with this index. Where nobody looks there is none.</summary>
    public static void Leave(Control gone, Control panel, int index)
    {
        var (host, corner) = (Host.Current, panel.ScreenBounds().Location);
        if (!host.IsWatched || host.Picture(gone) is not var (picture, place)) return;
        var image = new Afterimage(picture)
        {
            Left = place.Left - corner.X, Top = place.Top - corner.Y, Width = place.Width, Height = place.Height,
        };
        panel.Insert(index, image);
        new Tween(image, Theme.Motion.SheetOut, share =>
        {
            image.Opacity = 1 - share;
            if (share >= 1) image.Destroy();
        }) { IsInRealTime = true }.Play();
    }

    protected internal override void Draw(Painter painter)
    {
        var corner = painter.Device(default(SKPoint));
        using var pale = new SKPaint { Color = painter.Faded(SKColors.White) };
        painter.Canvas.DrawImage(picture, corner.X, corner.Y, new SKSamplingOptions(SKFilterMode.Nearest), pale);
    }

    protected override void OnDestroy() => picture.Dispose();
}
