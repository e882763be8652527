/*
 * Lays a maze out on a ground that is shifted behind its frame by ContentOffset. Show builds the
 * ground, the light, the cells and the player's sign. Update then compares the map's current cell
 * with the one last shown, calls Follow when they differ, and lets offset glide towards target. A
 * drag sets both at once, the wheel only target. Cells count y upwards while the screen counts it
 * downwards, so PlaceOf turns it round.
 */
namespace Canglan.Game.Exploration;

/// <summary>The cells of a maze, as many as there is room for. It follows the player, and can be pulled along.</summary>
public sealed class DiscoverGrid : Panel, IClipsContent
{
    const float Side = CellDiscoverUI.Side, SignSide = 88, WheelStep = 2 * Side;

    /// Cells of darkness around the maze, and how many cells around the player are always to be seen.
    const int Margin = 2;
    const double GlideTime = 0.09, StepTime = 0.16;

    FaceRing playerSign = new(SignSide);
    Light light = new();
    DiscoverMap? map;
    /// <summary>
    /// The cell last followed. Show sets it to null, which makes the next Follow jump there instead
    /// of walking.
    /// </summary>
    CellDiscover? shown;
    Loc corner;
    SKSize content, arranged;
    SKPoint offset, target;
    (SKPoint Pointer, SKPoint Offset)? pulled;

    public DiscoverGrid() => TakesPointer = true;

    protected override SKPoint ContentOffset => offset;

    /// <param name="sheet">What its ground and its walls are laid from.</param>
    public void Show(DiscoverMap newMap, Sprite? sheet)
    {
        Clear();
        (map, shown) = (newMap, null);
        var cells = map.Context.Map;
        // The cell at the top left: least x, greatest y. For x from 0 to 4 the margin gives -2 to
        // 6, so nine cells, 648 wide.
        corner = new(cells.Min(cell => cell.pos.x) - Margin, cells.Max(cell => cell.pos.y) + Margin);
        var opposite = new Loc(cells.Max(cell => cell.pos.x) + Margin, cells.Min(cell => cell.pos.y) - Margin);
        content = new(Side * (opposite.x - corner.x + 1), Side * (corner.y - opposite.y + 1));
        var ground = new MazeGround(map.Context, sheet, corner, content);
        this.With(ground, light = new());
        foreach (var cell in cells)
        {
            var at = PlaceOf(cell);
            Add(new CellDiscoverUI(map, cell, ground.Renew) { Left = at.X, Top = at.Y });
        }
        Add(playerSign = new(SignSide, CharacterPortraitResolver.ResolvePortrait(GameData.Player))
        {
            Left = 0, Top = 0, IsGhost = true, RingColor = Palette.Cinnabar,
        });
    }

    protected override void Update()
    {
        if (map == null) return;
        if (shown != map.currentPlayerCell) Follow(map.currentPlayerCell);
        light.Offset = playerSign.Offset;
        // Takes the elapsed time into account, so the glide is equally fast at any frame rate:
        // about 63% of the way is covered in 0.09 seconds.
        var share = 1 - (float)Math.Exp(-Host.Current.Clock.RealDelta / GlideTime);
        offset += new SKPoint((target.X - offset.X) * share, (target.Y - offset.Y) * share);
    }

    protected override void ArrangeContent(SKSize size)
    {
        base.ArrangeContent(size);
        // Centring on every arrangement would undo what the player has pulled, so only a new size
        // does it.
        if (size == arranged) return;
        arranged = size;
        Center();
    }

    protected override bool OnPress(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Left) pulled = (pointer.Position, target);
        return pulled != null;
    }

    protected override void OnDrag(PointerEvent pointer)
    {
        // Counts from where the press began, so nothing adds up between events. Setting offset too
        // keeps the ground under the pointer, without a glide.
        if (pulled is var (from, before)) offset = target = Clamp(before + pointer.Position - from);
    }

    protected override void OnRelease(PointerEvent pointer) => pulled = null;

    protected override bool OnWheel(PointerEvent pointer)
    {
        target = Clamp(target + new SKPoint(0, pointer.Wheel * WheelStep));
        return true;
    }

    void Follow(CellDiscover cell)
    {
        var isFirst = shown == null;
        shown = cell;
        var place = PlaceOf(cell);
        // The sign is larger than its cell: it is moved by -8 and -16, to stand centred on the
        // cell's lower edge.
        var signPlace = place + new SKPoint((Side - SignSide) / 2, Side - SignSide);
        if (isFirst)
        {
            playerSign.Offset = signPlace;
            Center();
            return;
        }
        playerSign.MoveTo(signPlace, StepTime);
        AduioMgr.Instance.PlayFootStep();
        var ahead = Margin * Side;
        // The player's place in view is place plus target, and stays two cells (144) from the
        // edges. At place 720 in a width of 1000, target may lie between -576 and 64. The view
        // must measure at least 360 both ways, as Math.Clamp throws when its bounds cross.
        target = Clamp(new(
            Math.Clamp(target.X, ahead - place.X, Size.Width - Side - ahead - place.X),
            Math.Clamp(target.Y, ahead - place.Y, Size.Height - Side - ahead - place.Y)));
    }

    void Center()
    {
        if (shown == null) return;
        var place = PlaceOf(shown);
        offset = target = Clamp(new((Size.Width - Side) / 2 - place.X, (Size.Height - Side) / 2 - place.Y));
    }

    /// <summary>What is smaller than its room stands in the middle.</summary>
    SKPoint Clamp(SKPoint wanted) =>
        new(Clamp(wanted.X, Size.Width - content.Width), Clamp(wanted.Y, Size.Height - content.Height));

    /// <summary>
    /// Free is the room left over. With 100 the content starts at 50; with -200 it may shift from
    /// -200 to 0, so no edge comes inside the view.
    /// </summary>
    static float Clamp(float wanted, float free) => free >= 0 ? free / 2 : Math.Clamp(wanted, free, 0);

    SKPoint PlaceOf(CellDiscover cell) => new(Side * (cell.pos.x - corner.x), Side * (corner.y - cell.pos.y));

    /// <summary>The player carries a light.</summary>
    sealed class Light : Control
    {
        const float Reach = 260;

        static readonly SKColor glow = new(0xFF, 0xC8, 0x6E, 0x68);

        public Light() => (Left, Top, Width, Height, IsGhost) = (0, 0, SignSide, SignSide, true);

        protected override void Draw(Painter painter) => painter.Kept(typeof(Light), Around(Reach, Reach), (canvas, size) =>
            new Brush(canvas, 1).Glow(size.Width / 2f, size.Height / 2f, size.Width / 2f, size.Height / 2f, glow));
    }
}
