namespace Canglan.Stage.Painting;

/// <summary>
/// The paper's tooth and fibres, laid over a finished picture: the step that ties it together.
/// They show most in half-dark ink, little on bare paper and in solid black.
/// </summary>
public static class PaperGrain
{
    const int Size = 1024; // the grain repeats after this many pixels; nobody sees it

    static readonly sbyte[] Tooth = Make();

    /// <summary>Left and top place the bitmap on the whole sheet, so that the pieces of a large picture join.</summary>
    public static unsafe void Apply(SKBitmap bitmap, int left = 0, int top = 0, float strength = 1)
    {
        nint pixels = bitmap.GetPixels();
        int stride = bitmap.RowBytes, width = bitmap.Width, force = (int)(strength * 256);
        for (int y = 0; y < bitmap.Height; y++)
        {
            byte* pixel = (byte*)pixels + y * stride;
            int row = (y + top & Size - 1) * Size;
            for (int x = 0; x < width; x++, pixel += 4)
            {
                int alpha = pixel[3];
                if (alpha == 0) continue;
                int half = 255 - Math.Abs(2 * pixel[1] - 255);
                int push = Tooth[row + (x + left & Size - 1)] * (87 + half / 2) * force * alpha / (255 * 256 * 256);
                pixel[0] = (byte)Math.Clamp(pixel[0] + push, 0, alpha);
                pixel[1] = (byte)Math.Clamp(pixel[1] + push, 0, alpha);
                pixel[2] = (byte)Math.Clamp(pixel[2] + push, 0, alpha);
            }
        }
    }

    static sbyte[] Make()
    {
        using var fibres = Fibres();
        var drawn = fibres.GetPixelSpan();
        var tooth = new sbyte[Size * Size];
        for (int y = 0; y < Size; y++)
            for (int x = 0; x < Size; x++)
            {
                float speck = Noise.Hash(x, y, 91) / (float)uint.MaxValue;
                float grain = Noise.Hash(x / 2, y / 2, 92) / (float)uint.MaxValue;
                float value = (speck + grain - 1) * 13 + (drawn[y * fibres.RowBytes + x] - 128) * 0.34f;
                tooth[y * Size + x] = (sbyte)Math.Clamp(value, -127, 127);
            }
        return tooth;
    }

    static SKBitmap Fibres()
    {
        var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Gray8, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(new SKColor(128, 128, 128));
        using var paint = new SKPaint { IsAntialias = true, StrokeWidth = 0.9f };
        var dice = new Dice(5);
        for (int i = 0; i < 2600; i++)
        {
            float x = dice.Range(0, Size), y = dice.Range(0, Size), length = dice.Range(10, 60), rise = dice.Around(10);
            paint.Color = (dice.Chance(0.5f) ? SKColors.White : SKColors.Black).Thin(dice.Range(0.05f, 0.2f));
            foreach (int wrapped in (int[])[0, -Size]) // fibres that leave on the right come back on the left
                canvas.DrawLine(x + wrapped, y, x + wrapped + length, y + rise, paint);
        }
        return bitmap;
    }
}
