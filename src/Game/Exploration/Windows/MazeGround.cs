namespace Canglan.Game.Exploration;

/// <summary>The painted ground and walls of a maze as far as anybody has seen them. Around that, all is lost in mist.</summary>
public sealed class MazeGround : Control
{
    const float Side = MazePiece.Cells * CellDiscoverUI.Side;

    /// How long the mist takes to lift.
    const double LiftTime = 0.35;

    readonly DiscoverMapContext maze;
    readonly Sprite? sheet;
    readonly Loc corner;
    readonly Dictionary<(int Column, int Row), (MazePiece Now, MazePiece Before, double Since)> pieces = [];
    bool isStale = true;

    /// <param name="sheet">What it is laid from, see <see cref="MazePicture"/>.</param>
    /// <param name="corner">The cell in the upper left.</param>
    public MazeGround(DiscoverMapContext maze, Sprite? sheet, Loc corner, SKSize size)
    {
        (this.maze, this.sheet, this.corner) = (maze, sheet, corner);
        (Left, Top, Width, Height, IsGhost) = (0, 0, size.Width, size.Height, true);
    }

    /// <summary>Somebody knows more of a cell, or less.</summary>
    public void Renew() => isStale = true;

    protected override void Update()
    {
        if (!isStale) return;
        isStale = false;
        for (var row = 0; row * Side < Height; row++)
            for (var column = 0; column * Side < Width; column++)
            {
                var piece = new MazePiece(maze, corner, column * MazePiece.Cells, row * MazePiece.Cells);
                var shown = pieces.GetValueOrDefault((column, row), (piece, piece, 0));
                if (shown.Now.Look != piece.Look)
                {
                    if (shown.Before != shown.Now) Host.Current.Kept.Forget(KeyOf(column, row, shown.Before));
                    shown = (piece, shown.Now, Host.Current.Clock.RealTime);
                    isStale = true;
                }
                pieces[(column, row)] = shown;
                if (isStale) return;    // one a frame, since painting takes a while
            }
    }

    protected override void Draw(Painter painter)
    {
        if (sheet?.Picture is not { } picture) return;
        var cell = CellDiscoverUI.Side * painter.Scale;
        var fitted = Host.Current.Kept.Get((typeof(MazeGround), sheet),
            new((int)(MazePicture.Columns * cell), (int)(MazePicture.Columns * cell * picture.Height / picture.Width)),
            size => KeptPictures.Paint(size, (canvas, _) => canvas.DrawResized(picture, SKRect.Create(size))));
        foreach (var ((column, row), (now, before, since)) in pieces)
        {
            var share = (float)Math.Min(1, (Host.Current.Clock.RealTime - since) / LiftTime);
            if (share < 1) Show(before, 1);
            Show(now, share);

            void Show(MazePiece piece, float opacity)
            {
                if (piece.IsSeen)
                    painter.Kept(KeyOf(column, row, piece), SKRect.Create(column * Side, row * Side, Side, Side),
                        (canvas, _) => piece.Paint(canvas, fitted, painter.Scale), opacity);
            }
        }
    }

    object KeyOf(int column, int row, MazePiece piece) => (maze, column, row, piece.Look);
}
