/*
 * Shows one cell of the tournament bracket as a round portrait with a seal. The constructor places
 * it from the cell's own measures, and Refresh must be called to fill it in, then again whenever
 * somebody arrives or a match ends. It reads the cell each time and keeps no copy of the result.
 */
namespace Canglan.Game.Factions;

/// <summary>One place of the bracket: who has come there, and how it ended for them.</summary>
sealed class DaHuiFace : Panel
{
    const float SealShare = 0.3f;

    readonly FaceRing face;
    readonly Picture open;
    readonly Seal mark;

    public DaHuiFace(DaHui_Cell cell)
    {
        // The cell's x and y are its centre: at x 300 with size 80, Left is 260.
        Cell = cell;
        (Width, Height, Left, Top) = (cell.size, cell.size, cell.x - cell.size / 2, cell.y - cell.size / 2);
        TakesPointer = true;    // for its tooltip
        face = new(cell.size);
        open = new(SpriteMgr.GetSprite("武林大会_问号")) { Width = cell.size / 2, Height = cell.size / 2 };
        mark = new("败", cell.size * SealShare) { Right = 0, Bottom = 0 };
        this.With(new Disc(), face, open, mark);
    }

    public DaHui_Cell Cell { get; }

    public override string Label => Cell.c?.cNamhe ?? "";

    /// <param name="isNext">The player meets them next.</param>
    public void Refresh(bool isNext)
    {
        var isPlayer = Cell.c?.IsPlayer == true;
        open.SetActive(Cell.c == null);
        // The player bears a seal from the start, others only after their match. The text for an
        // open cell is set below too, but stays hidden.
        mark.SetActive(isPlayer || Cell.result != DaHuiResult.Open);
        (mark.Text, mark.Color) = isPlayer ? ("我", ColorMgr.Instance.goldColor)
            : Cell.result == DaHuiResult.Won ? ("胜", ColorMgr.GetRarityColor(Rarity.LiuPin))
            : ("败", Palette.HeavyInk);
        // Others fade once their match is decided, whether won or lost; the player never does.
        face.Opacity = isPlayer || Cell.result == DaHuiResult.Open ? 1 : 0.5f;
        face.RingColor = isPlayer ? ColorMgr.Instance.goldColor : isNext ? Palette.Cinnabar : Palette.ThickInk;
        // An empty cell must drop the old portrait and tooltip, which a previous Refresh may have
        // set.
        if (Cell.c == null)
        {
            (face.Face, Tooltip) = (null, null);
            return;
        }
        face.Face = CharacterPortraitResolver.ResolvePortrait(Cell.c);
        Tooltip = $"{Cell.c.cNamhe}，{CharacterTitleDisplayHelper.GetDisplayTitleForUI(Cell.c)}";
    }

    /// <summary>Paper under the face, so that the yard doesn't shine through.</summary>
    sealed class Disc : Control
    {
        public Disc() => Fill();

        protected override void Draw(Painter painter) => painter.Kept(typeof(Disc), SKRect.Create(Size), (canvas, size) =>
        {
            using var paint = new SKPaint { Color = Palette.Paper, IsAntialias = true };
            canvas.DrawCircle(size.Width / 2f, size.Height / 2f, size.Width * 0.44f, paint);
        });
    }
}
