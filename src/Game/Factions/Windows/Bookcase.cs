/*
 * Draws the bookcase of the library and lays the sect's classics out on it, left to right and
 * shelf by shelf. Show throws away the old books and builds a clickable CangJingGongFaUI for each
 * classic, while Draw paints only the wood behind them. Both place things by the same Pitch, so
 * books and boards must be changed together.
 */
namespace Canglan.Game.Factions;

/// <summary>Five shelves with room for ten classics each.</summary>
public sealed class Bookcase : Panel
{
    /// <summary>
    /// Ten times five equals SectLibrary.Room. A 51st classic would start at 26 + 5 * 184 = 946,
    /// below the last board.
    /// </summary>
    const int Columns = 10, Shelves = 5;
    const float BookWidth = 130.4f, Pitch = 184, Side = 34, FirstShelf = 160, ShelfHeight = 40;

    static readonly SKColor back = new(0xE4, 0xD3, 0xB1), light = new(0x8A, 0x62, 0x42);

    public Bookcase() => (Width, Height) = (1370, 968);

    public void Show(IReadOnlyList<GongFaData> classics, Action<GongFaData> open)
    {
        this.Clear();
        foreach (var (i, classic) in classics.Index())
        {
            // Classic 23 gets shelf 2 and place 3, so Left is 34 + 3 * 130.4 = 425.2 and Top is 26
            // + 2 * 184 = 394.
            var (shelf, place) = Math.DivRem(i, Columns);
            Add(new CangJingGongFaUI(classic, () => open(classic)) { Left = Side + place * BookWidth, Top = 26 + shelf * Pitch });
        }
    }

    protected override void Draw(Painter painter) => painter.Kept(typeof(Bookcase), Around(20, 20), (canvas, _) =>
    {
        canvas.Scale(painter.Scale);
        // Undoes the margin of 20 in the kept area, which leaves room for the shadow.
        canvas.Translate(20, 20);
        var whole = SKRect.Create(Size);
        canvas.DrawShadow(whole, 8, 8);
        Board(canvas, whole, Lacquer.Wood);
        Board(canvas, new(22, 20, Size.Width - 22, Size.Height - 36), back);
        for (var shelf = 0; shelf < Shelves; shelf++)
        {
            var place = SKRect.Create(12, FirstShelf + shelf * Pitch, Size.Width - 24, ShelfHeight);
            canvas.DrawShadow(place, 6, 5);
            Board(canvas, place, Lacquer.Wood);
            Board(canvas, place with { Bottom = place.Top + 4 }, light);
        }
    });

    static void Board(SKCanvas canvas, SKRect place, SKColor color)
    {
        using var rice = RicePaper.Shader();
        using var grain = new SKPaint { Shader = rice };
        canvas.DrawRect(place, grain);
        // Multiplying the colour over the paper drawn before lets its grain show through.
        using var paint = new SKPaint { Color = color, BlendMode = SKBlendMode.Multiply };
        canvas.DrawRect(place, paint);
    }
}

/// <summary>A classic on its shelf, with its name on the board below.</summary>
public sealed class CangJingGongFaUI : Clickable
{
    readonly ThingFace face;

    public CangJingGongFaUI(GongFaData classic, Action open) : base(open)
    {
        face = ThingFace.Of(classic);
        (Width, Height, Along, Across) = (130, 172, Align.Centre, Align.Start);
        // A book starts 26 below the top of the case, so its name lands at 164, on the board that
        // spans 160 to 200.
        this.With(
            new Picture(face.Icon) { Width = 112, Height = 112, Top = 20, IgnoresLayout = true },
            new Text(face.Name, TextStyle.Body with { Color = Lacquer.Gilt }) { IgnoresLayout = true, Top = 138, MaxLines = 1 });
    }

    public override string Label => face.Name;

    protected override void Draw(Painter painter)
    {
        Patch.Wash.Draw(painter, SKRect.Create(0, 8, 130, 124), face.Grade ?? Palette.PaleInk, 0.6f);
        if (IsLit) Patch.Frame.Draw(painter, SKRect.Create(4, 10, 122, 122), Palette.Cinnabar);
    }
}
