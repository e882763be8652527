namespace Canglan.Stage.Drawing;

public static class Shadows
{
    /// <summary>The soft shadow of a flat thing that hangs a little before the ground.</summary>
    public static void DrawShadow(this SKCanvas canvas, SKRect place, float fall, float blur, byte strength = 0x66)
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { Color = Tones.Shade.WithAlpha(strength), MaskFilter = soft };
        place.Offset(0, fall);
        canvas.DrawRect(place, paint);
    }
}
