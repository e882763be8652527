/*
 * Draws a name on a lacquered board, in letters that SetName sizes to the board and to the length
 * of the name.
 */
namespace Canglan.Game.Factions;

/// <summary>The lacquered board over a door, with a name that always fits.</summary>
sealed class NameBoard : Row
{
    const float Margin = 0.05f, Largest = 0.7f;

    readonly SKColor color;
    readonly Text word = new() { Markup = false, MaxLines = 1 };

    public NameBoard(float width, float height, SKColor color)
    {
        this.color = color;
        (Width, Height, Along, Name) = (width, height, Align.Centre, "");
        Add(word);
    }

    public void SetName(string name)
    {
        Name = word.Content = name;
        var room = (1 - 2 * Margin) * Width!.Value;
        // Counts each character as wide as it is high. On a board of 546 by 174 the room is 491.4:
        // four characters are held to 0.7 * 174 = 121.8, six shrink to 81.9. The Max keeps an
        // empty name from dividing by zero.
        word.Style = new(Math.Min(Largest * Height!.Value, room / Math.Max(1, name.Length)), Lacquer.Gilt, 1.2f) { IsBrushed = true };
    }

    protected override void Draw(Painter painter) => Lacquer.Draw(painter, Size, color);
}
