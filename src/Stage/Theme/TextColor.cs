namespace Canglan.Stage.Theme;

/// <summary>The colours that the game's texts are written in. On paper <see cref="Tones"/> shows most of them as pigments.</summary>
public static class TextColor
{
    public const string
        Blue = "#3256C8", Slate = "#2F5D7E", DeepBlue = "#154D87", InkBlue = "#104993", SkyBlue = "#87CEEB",
        Green = "#00C000", LightGreen = "#90EE90",
        Red = "#C83232", BrightRed = "#FF0000", Crimson = "#C23A3A", Pink = "#FF69B4",
        Copper = "#C86F32", DarkOrange = "#FF8C00", Orange = "#FFA500", Sand = "#F4A460",
        Gold = "#FFD700", Amber = "#F2C66D", Tan = "#C8A36C", Umber = "#4E2A1E",
        Grey = "#808080", DarkGrey = "#6A6A6A", PaleGrey = "#9E9E9E";
}
