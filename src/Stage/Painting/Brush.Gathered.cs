namespace Canglan.Stage.Painting;

/// Strokes that were gathered in one path (see Strokes) and are inked together. The path is empty afterwards.
public sealed partial class Brush
{
    public void Fill(SKPathBuilder gathered, SKColor color, float blur = 0)
    {
        using var path = gathered.Detach();
        Fill(path, color, blur);
    }

    /// <summary>The colours run from the first height to the second; each stands at its share of the way.</summary>
    public void FillDown(SKPathBuilder gathered, float top, float bottom, params ReadOnlySpan<(float At, SKColor Color)> colors)
    {
        var shares = new float[colors.Length];
        var tones = new SKColor[colors.Length];
        for (int i = 0; i < colors.Length; i++) (shares[i], tones[i]) = colors[i];
        using var path = gathered.Detach();
        using var shader = SKShader.CreateLinearGradient(new(0, top), new(0, bottom), tones, shares, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawPath(path, paint);
    }
}
