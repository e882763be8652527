namespace Canglan.Game.World;

/// <summary>The pieces of the land by day, or by night. They are made ahead of what is seen, and forgotten behind it.</summary>
sealed class LandSheet(bool isNight)
{
    const float Side = LandPictures.Cell * LandPictures.Cells;

    /// So many pieces of paper lie around the land, for the widest screen.
    const int Around = 3;

    /// How far from the screen pieces are made, and from where on they are forgotten, in pieces.
    const float Ahead = 0.7f, Behind = 1.5f;

    static readonly SKColor Mist = new(0xEA, 0xDF, 0xCB), NightMist = new(0x37, 0x46, 0x5E);

    readonly Dictionary<(int Column, int Row), LandPiece> pieces = [];

    /// <summary>Sends for what is missing. True when everything that is seen is there.</summary>
    public bool Prepare(Painter painter)
    {
        var seen = painter.Canvas.DeviceClipBounds;
        var (ahead, behind) = (Within(Ahead), Within(Behind));
        var corner = painter.Device(default(SKPoint));
        var isReady = true;
        for (var column = -Around; column < LandPictures.Columns + Around; column++)
        {
            for (var row = -Around; row < LandPictures.Rows + Around; row++)
            {
                var place = PlaceOf(column, row, painter);
                if (place.IntersectsWith(ahead))
                {
                    if (!pieces.TryGetValue((column, row), out var piece))
                        pieces[(column, row)] = piece = new(column, row, isNight);
                    var part = place;
                    part.Offset(-(int)corner.X, -(int)corner.Y);
                    piece.Want(part, painter.Scale);
                    isReady &= piece.IsReady || !place.IntersectsWith(seen);
                }
                else if (!place.IntersectsWith(behind) && pieces.Remove((column, row), out var old)) old.Dispose();
            }
        }
        return isReady;

        SKRectI Within(float pieces)
        {
            var distance = (int)(pieces * Side * painter.Scale);
            return SKRectI.Inflate(seen, distance, distance);
        }
    }

    public void Draw(Painter painter, float opacity)
    {
        var seen = painter.Canvas.DeviceClipBounds;
        foreach (var ((column, row), piece) in pieces)
        {
            var place = PlaceOf(column, row, painter);
            if (!place.IntersectsWith(seen)) continue;
            if (piece.IsReady) piece.Draw(painter, place, opacity);
            else FillBlank(painter, place, opacity);
        }
    }

    public void Forget()
    {
        foreach (var piece in pieces.Values) piece.Dispose();
        pieces.Clear();
    }

    void FillBlank(Painter painter, SKRectI place, float opacity)
    {
        using var paint = new SKPaint { Color = (isNight ? NightMist : Mist).Thin(opacity) };
        painter.Canvas.DrawRect(place, paint);
    }

    /// Every piece ends where the next one begins, on whole pixels.
    static SKRectI PlaceOf(int column, int row, Painter painter)
    {
        var corner = painter.Device(default(SKPoint));
        var down = LandPictures.Rows - 1 - row;
        return new(
            (int)corner.X + At(column), (int)corner.Y + At(down), (int)corner.X + At(column + 1), (int)corner.Y + At(down + 1));

        int At(int piece) => (int)MathF.Round(piece * Side * painter.Scale);
    }
}
