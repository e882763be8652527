namespace Canglan.Stage.Drawing;

/// <summary>
/// Draws a picture at another size so that fine bristles survive, also when one side shrinks far more than the other.
/// Too slow for every frame: keep the result.
/// </summary>
public static class Resizing
{
    static readonly SKSamplingOptions Quick = new(SKFilterMode.Linear), Fine = new(SKCubicResampler.Mitchell);

    public static void DrawResized(this SKCanvas canvas, SKImage picture, SKRect place, SKPaint? paint = null)
    {
        var current = picture;
        while (true)
        {
            var width = current.Width >= place.Width * 2 ? (current.Width + 1) / 2 : current.Width;
            var height = current.Height >= place.Height * 2 ? (current.Height + 1) / 2 : current.Height;
            if (width == current.Width && height == current.Height) break;
            var smaller = KeptPictures.Paint(new(width, height), (onto, size) =>
                onto.DrawImage(current, SKRect.Create(size), Quick));
            if (current != picture) current.Dispose();
            current = smaller;
        }
        // What fills its whole frame is a scene: large, and without an edge that could suffer.
        canvas.DrawImage(current, place, picture.AlphaType == SKAlphaType.Opaque ? Quick : Fine, paint);
        if (current != picture) current.Dispose();
    }
}
