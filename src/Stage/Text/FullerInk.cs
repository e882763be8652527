namespace Canglan.Stage.Text;

/// <summary>
/// Small characters that carry more ink than their font gives them. Darker edges look like wider strokes, but a character drawn for
/// the first time is there in a third of the time.
/// </summary>
static class FullerInk
{
    const float Step = 0.25f, Most = 1.5f;

    static readonly SKMaskFilter[] filters = [.. Enumerable.Range(0, (int)(Most / Step) + 1).Select(i => Darken(i * Step))];

    /// <summary>Null if that takes real strokes.</summary>
    /// <param name="weight">The device pixels that a stroke around them would have.</param>
    public static SKMaskFilter? Of(float weight, SKColor color)
    {
        const float Black = 30;     // pale edges carry less, so they need more

        var light = 0.21f * color.Red + 0.72f * color.Green + 0.07f * color.Blue;
        var step = (int)MathF.Round((3.2f * weight - 0.44f + (light - Black) / 125) / Step);
        return step < filters.Length ? filters[Math.Max(0, step)] : null;
    }

    static SKMaskFilter Darken(float by) => SKMaskFilter.CreateTable(
        [.. Enumerable.Range(0, 256).Select(ink => (byte)Math.Min(255, ink + by * ink * (255 - ink) / 255))]);
}
