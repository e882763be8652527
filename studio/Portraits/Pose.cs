namespace Canglan.Studio.Portraits;

/// <summary>
/// Yaw and Nod turn the head, Lean tips it. Turn swings the shoulders towards the viewer's right, Slope drops the right one.
/// The head looks to the left unless Right is set; the robe itself never mirrors, for it must close to the wearer's right.
/// </summary>
readonly record struct Pose(float Yaw, float Nod, float Lean, float Turn, float Slope, bool Right = false)
{
    public static readonly Pose
        Upright = new(0.3f, 0.05f, 0, -0.25f, 0),
        Open = new(0.15f, 0.05f, 1, 0.1f, 0.01f),
        Turned = new(0.4f, 0.05f, 0, -0.8f, 0.02f),
        Glancing = new(0.38f, 0.07f, -2, 0.8f, -0.03f),
        Bowed = new(0.32f, 0.17f, -4, -0.4f, 0.02f),
        Proud = new(0.32f, -0.05f, 2.5f, 0.5f, -0.02f),
        Tilted = new(0.24f, 0.07f, 6, -0.1f, 0.05f),
        Lowered = new(0.3f, 0.14f, 0, 0.2f, 0);

    public Pose ToRight => this with { Turn = -Turn, Slope = -Slope, Right = true };
}
