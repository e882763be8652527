using SkiaSharp;

namespace Canglan.Studio.Portraits;

/// <summary>
/// Neck and shoulders as a plain front view. <see cref="At"/> swings and tips it with the pose, so a garment is written once.
/// </summary>
sealed class Torso(Pose pose, bool woman, float build)
{
    const float Axis = 3;

    readonly float broad = (woman ? 0.94f : 1.08f) + build;

    public float Neck => (woman ? 24 : 33) + build * 40;

    /// <summary>The side on which the back of the head is, where things on the back show.</summary>
    public int Back => pose.Right ? -1 : 1;

    public SKPoint At(float x, float y)
    {
        float swung = Math.Clamp((y - 112) / 90, 0, 1), side = Math.Clamp(x / 70, -1, 1);
        return new(Axis + x * broad * (1 - 0.15f * pose.Turn * side) + 17 * pose.Turn * swung,
            y + x * (pose.Slope - 0.035f * pose.Turn) + (woman ? 5 * MathF.Abs(side) : 0));
    }
}
