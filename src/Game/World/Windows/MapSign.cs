using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>Whoever stands higher in this list looks for room first.</summary>
enum SignRank { Place, Town, Words, People, Gathering }

/// <summary>A sign that belongs to a cell. Where mist lies on the cell it can't be seen.</summary>
public abstract class MapSign : WorldNode
{
    const float Lifting = 0.35f;

    protected MapSign() => (TakesPointer, Order) = (true, MapLayer.Signs);

    public Loc Loc { get; private set; }

    /// <summary>Who looks for room first.</summary>
    internal virtual SignRank Rank => SignRank.People;

    /// <summary>How far it may stand from where it belongs, in logical units to the right and down, the best first.</summary>
    private protected virtual ReadOnlySpan<SKPoint> Shifts => stays;

    private protected static readonly SKPoint[] stays = [default];

    /// <summary>The room that it takes, with what sticks out of it.</summary>
    private protected virtual SKRect RoomAt(float unit) => PlaceAt(unit);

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

    /// <summary>Its parts that can be seen, not the corners between them.</summary>
    public override bool Contains(SKPoint point) => ActiveControls().Any(part =>
        part.Opacity > 0 && SKRect.Create(part.Bounds.Location + part.Offset, part.Size).Contains(point));

    /// <summary>Moves a little aside where other signs stand.</summary>
    internal void Settle(SignRoom room, float unit) => Offset = room.Take(RoomAt(unit), Shifts);

    internal bool IsSeen => IsWellKnown || WarFogManager.Instance.IsLifted(Loc);

    protected override void Update()
    {
        if (IsGhost == IsSeen)
        {
            IsGhost = !IsSeen;
            if (IsGhost) Opacity = 0;
            WorldUiManager.Instance.Tidy();
        }
        if (IsGhost) return;
        var step = (float)Host.Current.Clock.Delta / Lifting;
        if (Opacity < 1) Opacity = Math.Min(1, Opacity + step);
        var isCovered = false;
        foreach (var part in ActiveControls())
        {
            isCovered |= WorldUiManager.Instance.IsCovered(part.ScreenBounds());    // words without their board say nothing
            part.Opacity = Math.Clamp(part.Opacity + (isCovered ? -step : step), 0, 1);
        }
    }
}
