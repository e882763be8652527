/*
 * Shows a key's printed name inside a rounded outline. Setting Key drives the rest: it renames the
 * inner text and switches the whole control off for Key.None. MeasureContent sizes the cap around
 * that text, and Draw colours both alike.
 */
namespace Canglan.Stage.Controls;

/// <summary>A key as it is printed on a keyboard.</summary>
public class KeyCap : Control
{
    const float Side = 26;

    readonly Text name = new("", TextStyle.Key);

    public KeyCap(Key key = Key.None)
    {
        Add(name);
        // Goes through the setter, so a cap made without a key starts inactive.
        Key = key;
    }

    public Key Key
    {
        get;
        set
        {
            Set(ref field, value);
            name.Content = NameOf(value);
            SetActive(value != Key.None);
        }
    }

    public SKColor Color { get; set; } = Palette.BurntInk;

    /// <summary>
    /// Digit keys are called D0 to D9, so the first letter is cut off: D5 becomes 5.
    /// </summary>
    public static string NameOf(Key key) => key switch
    {
        Key.None => "",
        Key.Space => "空格",
        Key.Escape => "Esc",
        Key.Enter => "回车",
        Key.Left => "←",
        Key.Right => "→",
        Key.Up => "↑",
        Key.Down => "↓",
        >= Key.D0 and <= Key.D9 => key.ToString()[1..],
        _ => key.ToString(),
    };

    /// In small windows the name shrinks less than its key.
    protected override SKSize MeasureContent(SKSize room)
    {
        var printed = name.Measure(room);
        return new(MathF.Max(Side, printed.Width + 14), MathF.Max(Side, printed.Height));
    }

    protected internal override void Draw(Painter painter)
    {
        name.Color = Color;
        name.Opacity = 0.72f;
        var color = painter.Tone(Color);
        painter.Kept((typeof(KeyCap), color), SKRect.Create(Size), (canvas, size) =>
        {
            // The stroke grows with the drawn height: at 52 it is 3 thick, and the box shrinks by
            // 1.5 so that the stroke stays inside.
            var line = 1.5f * size.Height / Side;
            using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = line, Color = color };
            var box = SKRect.Inflate(SKRect.Create(size), -line / 2, -line / 2);
            canvas.DrawRoundRect(box, line * 3, line * 3, paint);
        }, 0.72f);
    }
}
