/*
 * Draws the painted icons into one PNG grid, so that the whole set can be judged at a glance.
 * IconBook.Paint calls Save last, with the full-size pictures and not the saved files, so scaling
 * happens here. Each cell holds the large picture, its key, and two small ones side by side.
 */
using SkiaSharp;

namespace Canglan.Studio.Icons;

/// <summary>All icons at 128 and at 48 pixels, on paper and on dark ground: what fails here fails in the game.</summary>
static class ContactSheet
{
    const int Columns = 14, Large = 128, Small = 48, CellWidth = Large + 12, CellHeight = Large + Small + 40;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public static void Save(string file, IReadOnlyList<(string Key, SKBitmap Picture)> icons, string fontFile)
    {
        // Rounds up, so a part-filled last row gets its full height: 15 icons give (15 + 13) / 14
        // = 2 rows.
        int rows = (icons.Count + Columns - 1) / Columns;
        using var sheet = new SKBitmap(Columns * CellWidth, rows * CellHeight);
        using var canvas = new SKCanvas(sheet);
        using var font = new SKFont(SKTypeface.FromFile(fontFile), 15);
        using var ink = new SKPaint { IsAntialias = true, Color = new(0xFF3A3733) };
        canvas.Clear(new SKColor(0xFFF1E8D5));
        for (int i = 0; i < icons.Count; i++)
        {
            // The whole-number division picks the row: icon 15 has its middle at 1.5 * 140 = 210
            // and its top at 216 + 4 = 220.
            float middle = (i % Columns + 0.5f) * CellWidth, top = i / Columns * CellHeight + 4, below = top + Large + 22;
            using var image = SKImage.FromBitmap(icons[i].Picture);
            canvas.DrawImage(image, SKRect.Create(middle - Large / 2, top, Large, Large), Smooth);
            canvas.DrawText(icons[i].Key, middle, top + Large + 15, SKTextAlign.Center, font, ink);
            canvas.DrawImage(image, SKRect.Create(middle - Small - 4, below, Small, Small), Smooth);
            // The dark ground must come before the picture it carries, or it would cover it.
            canvas.DrawRect(middle + 2, below - 2, Small + 4, Small + 4, ink);
            canvas.DrawImage(image, SKRect.Create(middle + 4, below, Small, Small), Smooth);
        }
        using var data = sheet.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
    }
}
