using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Canglan.Game.Exploration;

/// <summary>
/// A square piece of a maze, painted from what is known of its cells and of those around them. Nothing else plays a part, so that
/// the picture gives nothing away.
/// </summary>
public sealed class MazePiece
{
    /// <summary>Cells along each side.</summary>
    public const int Cells = 4;

    const float Side = CellDiscoverUI.Side;

    /// So many cells around it play a part.
    const int Margin = 3, Wide = Cells + 2 * Margin;

    /// How far at most a wall strays from the edge of its cell, and how far a crest reaches down over the top before it.
    const float Wobble = 4, Overlap = 10;

    /// How much the mist hides of walls that are far from any ground, and how far its edge strays.
    const float Veil = 0.42f, Drift = 17;

    static readonly SKColor torchlight = new(0xF2, 0xB4, 0x4A, 0x48), shadow = Palette.BurntInk.Thin(0.5f);

    readonly int left, top;
    readonly Ground[] known = new Ground[Wide * Wide];

    enum Ground : byte { Unseen, Wall, Plain, Lit }

    /// <param name="corner">The cell in the upper left of the whole maze.</param>
    /// <param name="left">How many cells the piece lies to the right of that one, and how many below.</param>
    public MazePiece(DiscoverMapContext maze, Loc corner, int left, int top)
    {
        (this.left, this.top) = (left, top);
        var look = new HashCode();
        for (var i = 0; i < known.Length; i++)
        {
            var place = new Loc(corner.x + left - Margin + i % Wide, corner.y - top + Margin - i / Wide);
            known[i] = maze[place] switch
            {
                null when maze.IsKnownEnd(place) => Ground.Wall,
                null or { current: Statu.Locked } => Ground.Unseen,
                { currentType: CellType.Block } => Ground.Wall,
                { current: Statu.Known, isLightRevealed: true } => Ground.Lit,
                _ => Ground.Plain,
            };
            look.Add(known[i]);
        }
        (Look, IsSeen) = (look.ToHashCode(), known.Any(ground => ground != Ground.Unseen));
    }

    /// <summary>Changes with the picture.</summary>
    public int Look { get; }

    public bool IsSeen { get; }

    /// <param name="picture">Divided as <see cref="MazePicture"/> says.</param>
    public void Paint(SKCanvas canvas, SKImage picture, float scale)
    {
        canvas.Scale(scale);
        canvas.Translate(-left * Side, -top * Side);
        var tiles = new MazeTiles(canvas, picture);
        tiles.LayGround(left, top, Cells);
        using (var lit = Area((x, y) => At(x, y) == Ground.Lit)) Soft(canvas, lit, torchlight, 14);
        if (tiles.HasWalls) BuildWalls(canvas, tiles);
        foreach (var (x, y) in Around())
            if (tiles.HasWalls ? IsAlone(x, y) : IsWall(x, y)) tiles.PutThing(x, y);
        DrawMist(canvas);
    }

    void BuildWalls(SKCanvas canvas, MazeTiles tiles)
    {
        using var walls = Area((x, y) => IsWall(x, y) && !IsAlone(x, y));
        canvas.Translate(3, 12);
        Soft(canvas, walls, shadow, 7);
        canvas.Translate(-3, -12);

        canvas.Save();
        canvas.ClipPath(walls, antialias: true);
        tiles.LayTops(left, top, Cells);
        LayFaces(canvas, tiles);
        canvas.Restore();
        DrawEdges(canvas);
        LayCrests(canvas, tiles);
    }

    void LayFaces(SKCanvas canvas, MazeTiles tiles)
    {
        canvas.Translate(0, Wobble);
        foreach (var (x, y) in Around())
            if (At(x, y) == Ground.Wall && !IsWall(x, y + 1)) tiles.LayFace(x, y);
        canvas.Translate(0, -Wobble);
    }

    void LayCrests(SKCanvas canvas, MazeTiles tiles)
    {
        canvas.Translate(0, Overlap - Side);
        foreach (var (x, y) in Around())
            if (At(x, y) == Ground.Wall && !IsWall(x, y - 1) && !IsAlone(x, y)) tiles.LayCrest(x, y);
        canvas.Translate(0, Side - Overlap);
    }

    Ground At(int x, int y)
    {
        var (column, row) = (x - left + Margin, y - top + Margin);
        return column is < 0 or >= Wide || row is < 0 or >= Wide ? Ground.Unseen : known[row * Wide + column];
    }

    bool IsKnown(int x, int y) => At(x, y) != Ground.Unseen;

    /// What nobody has seen goes on like what lies beside it, until it is lost in the mist.
    bool IsWall(int x, int y)
    {
        if (IsKnown(x, y)) return At(x, y) == Ground.Wall;
        if (IsGround(x - 1, y) || IsGround(x + 1, y) || IsGround(x, y - 1) || IsGround(x, y + 1)) return false;
        for (var i = 0; i < 9; i++)
            if (At(x - 1 + i % 3, y - 1 + i / 3) == Ground.Wall) return true;
        return false;

        bool IsGround(int x, int y) => At(x, y) > Ground.Wall;
    }

    /// A wall of a single cell is no wall.
    bool IsAlone(int x, int y) =>
        IsWall(x, y) && !IsWall(x - 1, y) && !IsWall(x + 1, y) && !IsWall(x, y - 1) && !IsWall(x, y + 1);

    /// Its cells and those next to them.
    IEnumerable<(int X, int Y)> Around()
    {
        for (var y = top - 1; y <= top + Cells; y++)
            for (var x = left - 1; x <= left + Cells; x++)
                yield return (x, y);
    }

    SKPath Area(Func<int, int, bool> isInside)
    {
        using var path = new SKPathBuilder();
        foreach (var (x, y) in Around())
            if (isInside(x, y))
                path.AddPoly([.. Edge(x, y, 1, 0), .. Edge(x + 1, y, 0, 1), .. Edge(x + 1, y + 1, -1, 0), .. Edge(x, y + 1, 0, -1)],
                    close: true);
        return path.Detach();
    }

    /// Along a cell from one of its corners, as a hand draws it.
    static IEnumerable<SKPoint> Edge(int x, int y, int across, int down)
    {
        const float Parts = 6;
        for (var i = 0; i <= Parts; i++)
        {
            var (atX, atY) = (Side * (x + across * i / Parts), Side * (y + down * i / Parts));
            yield return new(atX + Tremble(atX, atY), atY + Tremble(atY + 500, atX));
        }

        static float Tremble(float x, float y) => (Cloud.At(x * 2, y * 2) - 0.5f) * 2 * Wobble;
    }

    static void Soft(SKCanvas canvas, SKPath path, SKColor color, float blur)
    {
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { Color = color, MaskFilter = filter };
        canvas.DrawPath(path, paint);
    }

    /// Only between cells that are known, and not where a crest stands.
    void DrawEdges(SKCanvas canvas)
    {
        using var path = new SKPathBuilder();
        foreach (var (x, y) in Around())
        {
            if (!IsKnown(x, y) || IsAlone(x, y)) continue;
            if (IsKnown(x + 1, y) && !IsAlone(x + 1, y) && IsWall(x, y) != IsWall(x + 1, y))
                path.AddPoly([.. Edge(x + 1, y, 0, 1)], close: false);
            if (IsKnown(x, y + 1) && IsWall(x, y) && !IsWall(x, y + 1)) path.AddPoly([.. Edge(x, y + 1, 1, 0)], close: false);
        }
        using var edges = path.Detach();
        using var ink = new SKPaint
        {
            Color = Pigments.Ink.Thin(0.85f), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2.4f,
            StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(edges, ink);
    }

    /// It is soft: worked out at every eighth unit and blended between.
    void DrawMist(SKCanvas canvas)
    {
        const int Step = 8, Steps = (int)(Cells * Side) / Step + 2;
        using var mask = new SKBitmap(new SKImageInfo(Steps, Steps, SKColorType.Bgra8888, SKAlphaType.Premul));
        var pixels = MemoryMarshal.Cast<byte, uint>(mask.GetPixelSpan());
        var place = SKRect.Create(left * Side - Step, top * Side - Step, Steps * Step, Steps * Step);
        for (var i = 0; i < pixels.Length; i++)
        {
            var (x, y) = (place.Left + (i % Steps + 0.5f) * Step, place.Top + (i / Steps + 0.5f) * Step);
            pixels[i] = 0x01010101 * (uint)(255 * Clearness(x, y));
        }
        using var image = SKImage.FromBitmap(mask);
        using var paint = new SKPaint { BlendMode = SKBlendMode.DstIn };
        canvas.DrawImage(image, place, MazeTiles.Smooth, paint);
    }

    /// <summary>From 0, where nobody has been near, to 1. Mist also lies on what is far from any ground.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    float Clearness(float x, float y)
    {
        if (IsGroundAt(x - Drift, y - Drift) && IsGroundAt(x + Drift, y - Drift)
            && IsGroundAt(x - Drift, y + Drift) && IsGroundAt(x + Drift, y + Drift)) return 1;
        x += 2 * Drift * (Cloud.At(x * 1.6f + 300, y * 1.6f) - 0.5f);
        y += 2 * Drift * (Cloud.At(x * 1.6f, y * 1.6f + 300) - 0.5f);
        var (column, row) = ((int)MathF.Floor(x / Side), (int)MathF.Floor(y / Side));
        if (At(column, row) > Ground.Wall) return 1;
        var (across, down) = (x / Side - column, y / Side - row);
        float known = 1, ground = 1;
        for (var i = 0; i < 9; i++)
        {
            var (dx, dy) = (i % 3 - 1, i / 3 - 1);
            if (!IsKnown(column + dx, row + dy)) continue;
            var away = new SKPoint(Way(dx, across), Way(dy, down)).Length;
            known = MathF.Min(known, away);
            if (At(column + dx, row + dy) > Ground.Wall) ground = MathF.Min(ground, away);
        }
        var cloud = Curves.Step(0.25f, 0.75f, Cloud.At(x * 1.3f, y * 2));
        return (1 - Curves.Step(0, 0.35f + 0.6f * cloud, known)) * (1 - Veil * Curves.Step(0.5f, 1 + 0.3f * cloud, ground));

        bool IsGroundAt(float x, float y) => At((int)MathF.Floor(x / Side), (int)MathF.Floor(y / Side)) > Ground.Wall;

        static float Way(int side, float at) => side == 0 ? 0 : side > 0 ? 1 - at : at;
    }
}
