using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Canglan.Game.Foundation;

public static class ExList
{
    /// <summary>Blanks are a text; only nothing is empty.</summary>
    public static bool IsEmpty([NotNullWhen(false)] this string? text) => string.IsNullOrEmpty(text);

    /// <summary>A share as a whole percentage, without its sign: 0.25 is "25".</summary>
    public static string ToPercent(this float share) =>
        ((int)MathF.Round(share * 100, MidpointRounding.AwayFromZero)).ToString("N0", CultureInfo.InvariantCulture);
}
