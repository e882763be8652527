using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>The painted land in the editor, at any distance: its pieces from near, one small picture from afar.</summary>
sealed class EditorLand
{
    /// From here on the pieces would be too many.
    const float AfarBelow = 0.6f;

    readonly WorldSprite whole = Piece(0, 0, LandPictures.Columns, LandPictures.Rows);
    readonly Dictionary<(int Column, int Row), WorldSprite> pieces = [];

    public EditorLand(WorldView view)
    {
        view.Add(whole);
        for (var column = 0; column < LandPictures.Columns; column++)
            for (var row = 0; row < LandPictures.Rows; row++) view.Add(pieces[(column, row)] = Piece(column, row, 1, 1));
        IsNight = false;
    }

    public bool IsNight
    {
        get;
        set
        {
            field = value;
            whole.Sprite = Host.Current.Resources.Sprite(LandPictures.Overview(value));
            foreach (var ((column, row), piece) in pieces)
                piece.Sprite = Host.Current.Resources.Sprite(LandPictures.Piece(column, row, value));
        }
    }

    public void ShowAt(float zoom)
    {
        whole.SetActive(zoom < AfarBelow);      // from near it would be larger than all memory for pictures
        foreach (var piece in pieces.Values) piece.SetActive(zoom >= AfarBelow);
    }

    static WorldSprite Piece(int column, int row, int columns, int rows)
    {
        const float Side = LandPictures.Cells * WorldMap.xOffSet;
        return new(null, new(columns * Side, rows * Side))
        {
            Pivot = new(0, 1), Position = new(column * Side - WorldMap.xOffSet / 2, row * Side - WorldMap.xOffSet / 2),
        };
    }
}
