namespace Canglan.Stage.Text;

/// <summary>Characters of one colour, ready to be drawn. Without a colour they take that of the control.</summary>
/// <param name="Weight">How many device pixels of ink are added around them.</param>
public readonly record struct Writing(SKTextBlob Blob, SKColor? Color, float Weight);
