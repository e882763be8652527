namespace Canglan.Stage.Controls;

/// <summary>Shows its children only inside its own rectangle.</summary>
public interface IClipsContent
{
    /// <summary>How far strokes may reach out of it at the sides.</summary>
    float Overhang => 0;
}
