using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>Marks the cell under the pointer, if one can go there.</summary>
sealed class HoverSign : WorldNode
{
    const float Side = 80, Strength = 0.6f;

    public HoverSign()
    {
        (Order, IsGhost, Opacity) = (MapLayer.Hover, true, 0);
        Add(new Frame(Palette.ThickInk) { Width = Side, Height = Side });
    }

    public Loc? Cell
    {
        set
        {
            Opacity = value == null ? 0 : Strength;
            if (value is { } loc) Position = WorldMap.ToPos(loc);
        }
    }
}
