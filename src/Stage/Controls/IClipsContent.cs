namespace Canglan.Stage.Controls;

/// <summary>Shows its children only inside its own rectangle.</summary>
public interface IClipsContent
{
    /// <summary>How far strokes may reach out of it at the sides.</summary>
    float Overhang => 0;

    /// <summary>From which sides, and how far, its content fades out, since it goes on there.</summary>
    (float Left, float Top, float Right, float Bottom) Fading => default;
}
