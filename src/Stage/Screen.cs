namespace Canglan.Stage;

/// <summary>
/// The logical screen: 1920 × 1080 units always fit. A wider window shows more at the sides, a taller one more above and below;
/// nothing is ever stretched.
/// </summary>
public sealed class Screen
{
    const float LeastWidth = 1920, LeastHeight = 1080;

    public SKSizeI Pixels { get; private set; } = new(1920, 1080);

    /// <summary>Device pixels in one logical unit.</summary>
    public float Scale { get; private set; } = 1;

    public float Width => Pixels.Width / Scale;

    public float Height => Pixels.Height / Scale;

    public event Action? Resized;

    public void Resize(int width, int height)
    {
        if (width <= 0 || height <= 0 || Pixels == new SKSizeI(width, height)) return;
        Pixels = new(width, height);
        Scale = Math.Min(width / LeastWidth, height / LeastHeight);
        Resized?.Invoke();
    }
}
