using System.Numerics;

namespace Canglan.Game.Foundation;

/// <summary>A plain body: its corners, three of which make a triangle, and the colour of each corner.</summary>
public sealed record Model(Vector3[] Corners, ushort[] Triangles, SKColor[] Colors);

/// <summary>Shows a model on the screen, seen from a few steps before it. x goes right, y up and z away from the eye.</summary>
public class ModelInUI : Control
{
    Quaternion rotation = Quaternion.Identity;

    public ModelInUI(Model? model = null)
    {
        (Width, Height) = (512, 512);
        SetModel(model);
    }

    public Model? targetModel { get; private set; }

    public float distance { get; private set; } = 5;

    /// <summary>From the lower to the upper edge, in degrees.</summary>
    public float fieldOfView { get; init; } = 60;

    public void SetModel(Model? model) => targetModel = model;

    public void SetDistance(float dist) => distance = dist;

    /// <summary>In degrees, first about z, then x, then y.</summary>
    public void SetRotation(float x, float y, float z) => rotation =
        Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(y), float.DegreesToRadians(x), float.DegreesToRadians(z));

    protected override void Draw(Painter painter)
    {
        if (targetModel is not { } model) return;
        Vector3[] seen = [.. model.Corners.Select(corner => Vector3.Transform(corner, rotation) + distance * Vector3.UnitZ)];
        if (seen.Any(corner => corner.Z <= 0)) return;      // the eye is inside

        var place = painter.Device(SKRect.Create(Size));
        var unit = place.Height / 2 / MathF.Tan(float.DegreesToRadians(fieldOfView) / 2);
        SKPoint[] points = [.. seen.Select(corner =>
            new SKPoint(place.MidX + corner.X / corner.Z * unit, place.MidY - corner.Y / corner.Z * unit))];
        ushort[] farFirst = [.. model.Triangles.Chunk(3).OrderByDescending(three => three.Sum(i => seen[i].Z)).SelectMany(three => three)];
        SKColor[] colors = [.. model.Colors.Select(color => painter.Faded(painter.Tone(color)))];
        using var vertices = SKVertices.CreateCopy(SKVertexMode.Triangles, points, null, colors, farFirst);
        using var paint = new SKPaint();
        painter.Canvas.DrawVertices(vertices, SKBlendMode.Dst, paint);
    }
}
