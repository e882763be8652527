namespace Canglan.Game.World;

/// <summary>One piece of the land under its mist, made at the size that it has on the screen. A change comes in softly.</summary>
sealed class LandPiece(int column, int row, bool isNight) : IDisposable
{
    const double Lifting = 0.35;

    static readonly SKSamplingOptions Copied = new(SKFilterMode.Nearest), Stretched = new(SKFilterMode.Linear);

    SKImage? ground, picture, before;
    (SKRectI Part, int Mist) made;
    double changedAt;
    bool isBusy, isGone;

    public bool IsReady => picture != null;

    /// How far the newest picture has come.
    double Come => before == null ? 1 : Math.Min(1, (Host.Current.Clock.RealTime - changedAt) / Lifting);

    /// <summary>Makes it anew when the screen or the mist has changed.</summary>
    /// <param name="part">Its place in the whole land, in pixels of the screen.</param>
    public void Want(SKRectI part, float scale)
    {
        if (Come >= 1) before = Drop(before);
        if (isBusy || before != null || made == (part, WarFogManager.Instance.ChangesOf(column, row))) return;
        isBusy = true;
        _ = Make(part, scale);
    }

    public void Draw(Painter painter, SKRectI place, float opacity)
    {
        if (before != null) Draw(before, opacity);
        if (picture != null) Draw(picture, opacity * (float)Come);

        void Draw(SKImage image, float strength)
        {
            using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * strength)) };
            var isExact = image.Width == place.Width && image.Height == place.Height;
            painter.Canvas.DrawImage(image, place, isExact ? Copied : Stretched, paint);
        }
    }

    /// <summary>What is being made for it is dropped when it comes.</summary>
    public void Dispose()
    {
        isGone = true;
        if (!isBusy) (ground, picture, before) = (Drop(ground), Drop(picture), Drop(before));
    }

    async Task Make(SKRectI part, float scale)
    {
        var (host, fog) = (Host.Current, WarFogManager.Instance);
        var (mist, cover) = (fog.ChangesOf(column, row), fog.CoverOf(column, row));
        var (sketch, ornaments) = (LandSketch.Instance, LandOrnaments.I);
        var isSameSize = part.Size == made.Part.Size;
        if (!isSameSize) ground = Drop(ground);

        var (land, whole) = await host.Workers.Run("land", () =>
        {
            var land = cover == MistCover.Whole ? null : ground ?? Read(host, part.Size, ornaments);
            using var unknown = cover == MistCover.None ? null : fog.Painter.Paint(part, scale, isNight);
            return (land, Compose(part.Size, land, unknown, canvas => sketch.Draw(canvas, part, scale, isNight)));
        });

        ground = cover == MistCover.Partly ? land : Drop(land);     // only then it is needed once more
        (before, picture) = (isSameSize && PlayerManager.EffectiveMode ? picture : Drop(picture), whole);
        (made, changedAt, isBusy) = ((part, mist), host.Clock.RealTime, false);
        if (isGone) Dispose();
    }

    SKImage? Read(Host host, SKSizeI size, LandOrnaments ornaments)
    {
        using var file = host.Resources.Open(LandPictures.Piece(column, row, isNight));
        if (file == null) return null;
        using var painted = SKImage.FromEncodedData(file);
        return KeptPictures.Paint(size, (canvas, _) =>
        {
            canvas.DrawResized(painted, SKRect.Create(size));
            canvas.Scale(size.Width / (float)painted.Width, size.Height / (float)painted.Height);
            ornaments.Draw(canvas, host.Resources, column, row, isNight);
        });
    }

    static SKImage Compose(SKSizeI size, SKImage? land, SKImage? unknown, Action<SKCanvas> sketch)
    {
        using var sheet = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        using (var canvas = new SKCanvas(sheet))
        {
            if (land != null) canvas.DrawImage(land, 0, 0, Copied);
            if (unknown != null)
            {
                canvas.SaveLayer();
                canvas.DrawImage(unknown, 0, 0, Copied);
                sketch(canvas);
                canvas.Restore();
            }
        }
        sheet.SetImmutable();
        return SKImage.FromBitmap(sheet);
    }

    /// Giving back so much memory takes longer than drawing a frame.
    static SKImage? Drop(SKImage? image)
    {
        if (image != null) _ = Host.Current.Workers.Run("land", image.Dispose);
        return null;
    }
}
