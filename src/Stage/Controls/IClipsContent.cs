namespace Canglan.Stage.Controls;

/// <summary>Shows its children only inside its own rectangle.</summary>
public interface IClipsContent;
