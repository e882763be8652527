/*
 * Paints the game's icon and saves it as canglan.ico in the given folder. Paint shapes and colours
 * an uneven stone, lets Carve set the character on top, and hands the picture as PNG bytes to
 * WriteIcon, which puts the icon headers before them.
 */
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Studio.Window;

/// <summary>The seal that stands for the game on the desktop: one white character in cinnabar, to be known at 16 pixels too.</summary>
static class ProgramIcon
{
    /// <summary>
    /// WriteIcon states the size as 0, which stands for 256, so another value here needs a change
    /// there too.
    /// </summary>
    const int Size = 256;

    public static void Paint(string folder)
    {
        using var picture = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Bgra8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(picture))
        {
            var brush = new Brush(canvas, seed: 5);
            using var stone = Curves.Shape(Corners(brush.Dice));
            brush.Fill(stone, Palette.Cinnabar);
            brush.Wash(stone, Palette.DeepCinnabar.Thin(0.55f), cloudy: 1);
            Carve(canvas);
        }
        // The canvas is disposed by now, so the drawing is finished before the bitmap is encoded.
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        WriteIcon(Path.Combine(folder, "canglan.ico"), png.ToArray());
    }

    /// The edge of a stone that was cut by hand.
    static SKPoint[] Corners(Dice dice)
    {
        // Before the scatter the stone reaches from 10 to 246, and its outline starts at (32, 10)
        // and runs clockwise.
        const float near = 10, far = Size - near, cut = 22, middle = Size / 2;
        SKPoint[] even =
        [
            new(near + cut, near), new(middle, near), new(far - cut, near), new(far, near + cut), new(far, middle), new(far, far - cut),
            new(far - cut, far), new(middle, far), new(near + cut, far), new(near, far - cut), new(near, middle), new(near, near + cut),
        ];
        return [.. even.Select(corner => new SKPoint(corner.X + dice.Around(3), corner.Y + dice.Around(3)))];
    }

    static void Carve(SKCanvas canvas)
    {
        using var face = SKTypeface.FromFile(Path.Combine(Repository.Content, "fonts", "MaShanZheng.ttf"));
        using var font = new SKFont(face, 226) { Edging = SKFontEdging.Antialias };
        using var character = font.GetTextPath("苍");
        var bounds = character.TightBounds;
        using var paint = new SKPaint
        {
            Color = Palette.Paper, IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 3, StrokeJoin = SKStrokeJoin.Round,
        };
        // Centres the drawn outline itself, not the font's box, on (128, 128). The shift stays on
        // the canvas, so whatever was drawn later would move too.
        canvas.Translate(Size / 2 - bounds.MidX, Size / 2 - bounds.MidY);
        canvas.DrawPath(character, paint);
    }

    /// An icon file with one picture in it.
    static void WriteIcon(string path, byte[] png)
    {
        const short icon = 1, pictures = 1, planes = 1, bits = 32;
        const int headers = 6 + 16;
        using var file = new BinaryWriter(File.Create(path));
        // BinaryWriter chooses the width by type: three shorts make the 6 bytes of the file
        // header; an int, two shorts and two ints make the 16 of the entry. Another type would
        // move the picture away from offset 22.
        foreach (var part in (short[])[0, icon, pictures]) file.Write(part);
        file.Write(0);  // width and height, where 0 means 256, and no table of colours
        file.Write(planes);
        file.Write(bits);
        file.Write(png.Length);
        file.Write(headers);
        file.Write(png);
    }
}
