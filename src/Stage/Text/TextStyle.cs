namespace Canglan.Stage.Text;

/// <summary>How words look. Windows choose one of these tokens and change at most its colour.</summary>
/// <param name="Size">The height of a character in logical units; on small screens it grows, so that it stays readable.</param>
/// <param name="LineHeight">From line to line, in character heights.</param>
public sealed record TextStyle(float Size, SKColor Color, float LineHeight = 1.45f)
{
    public static readonly TextStyle
        Title = new(56, Palette.BurntInk, 1.1f) { IsBrushed = true },
        Heading = new(36, Palette.BurntInk, 1.2f) { IsBrushed = true },
        Tab = new(30, Palette.HeavyInk, 1.2f) { IsBrushed = true },
        Lead = new(26, Palette.BurntInk, 1.5f),
        Button = new(24, Palette.BurntInk),
        Body = new(21, Palette.BurntInk),
        Note = new(18, Palette.HeavyInk, 1.4f),
        Key = new(17, Palette.BurntInk, 1.3f);

    /// <summary>Written with the brush, as headings are.</summary>
    public bool IsBrushed { get; init; }

    /// <summary>Figures are brushed, too. Unless they are large, a 4 then reads as a 9.</summary>
    public bool BrushesFigures { get; init; }

    public bool IsBold { get; init; }

    /// <summary>A breath of paper behind the words, for texts over a picture.</summary>
    public bool HasHalo { get; init; }

    public TextStyle In(SKColor color) => this with { Color = color };
}
