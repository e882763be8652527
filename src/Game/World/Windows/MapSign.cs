using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>A sign that belongs to a cell. Where mist lies on the cell it can't be seen.</summary>
public abstract class MapSign : WorldNode
{
    const float Lifting = 0.35f;

    protected MapSign() => (TakesPointer, Order) = (true, MapLayer.Signs);

    public Loc Loc { get; private set; }

    /// <summary>Signs of a lower rank look for room first.</summary>
    internal virtual int Rank => 2;

    /// <summary>How far it may stand from where it belongs, in logical units to the right and down, the best first.</summary>
    private protected virtual ReadOnlySpan<SKPoint> Shifts => stays;

    private protected static readonly SKPoint[] stays = [default];

    /// <summary>It can be seen through the mist as well.</summary>
    protected bool IsWellKnown { get; set; }

    /// <param name="up">How many cells above the middle of its cell it stands.</param>
    protected void PlaceOn(Loc loc, float up = 0)
    {
        Loc = loc;
        var middle = WorldMap.ToPos(loc);
        Position = new(middle.X, middle.Y + up * WorldMap.xOffSet);
        Opacity = IsSeen ? 1 : 0;
        IsGhost = !IsSeen;
        WorldUiManager.Instance.Tidy();
    }

    /// <summary>Its parts, not the corners between them.</summary>
    public override bool Contains(SKPoint point) => ActiveControls().Any(part =>
        SKRect.Create(part.Bounds.Location + part.Offset, part.Size).Contains(point));

    /// <summary>Moves a little aside where other signs stand.</summary>
    internal virtual void Settle(SignRoom room, float unit) => Offset = room.Take(PlaceAt(unit), Shifts);

    internal bool IsSeen => IsWellKnown || WarFogManager.Instance.IsLifted(Loc);

    protected override void Update()
    {
        if (IsGhost == IsSeen)
        {
            IsGhost = !IsSeen;
            if (IsGhost) Opacity = 0;
            WorldUiManager.Instance.Tidy();
        }
        if (Opacity < 1 && IsSeen) Opacity = Math.Min(1, Opacity + (float)Host.Current.Clock.Delta / Lifting);
    }
}
