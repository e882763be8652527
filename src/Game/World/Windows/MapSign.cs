using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>A sign that belongs to a cell. Where mist lies on the cell it can't be seen.</summary>
public abstract class MapSign : WorldNode
{
    const float Lifting = 0.35f;

    protected MapSign() => (IsGhost, Order) = (true, MapLayer.Signs);

    public Loc Loc { get; private set; }

    /// <summary>It can be seen through the mist as well.</summary>
    protected bool IsWellKnown { get; set; }

    /// <param name="up">How many cells above the middle of its cell it stands.</param>
    protected void PlaceOn(Loc loc, float up = 0)
    {
        Loc = loc;
        var middle = WorldMap.ToPos(loc);
        Position = new(middle.X, middle.Y + up * WorldMap.xOffSet);
        Opacity = IsSeen ? 1 : 0;
    }

    bool IsSeen => IsWellKnown || WarFogManager.Instance.IsLifted(Loc);

    protected override void Update()
    {
        if (Opacity < 1 && IsSeen) Opacity = Math.Min(1, Opacity + (float)Host.Current.Clock.Delta / Lifting);
    }
}
