using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>The place that the player wants to go to, and the days that the way takes.</summary>
sealed class TargetSign : WorldNode
{
    const float Side = 80, Below = 8, Above = 38;

    readonly Text days = new("", new TextStyle(22, Palette.BurntInk, 1.25f));
    readonly MapSlip cost = new();

    public TargetSign()
    {
        (Order, Pivot, IsGhost) = (MapLayer.Target, new(0.5f, 0), true);
        Add(new Frame { Width = Side, Height = Side, Top = Above });
        Add(cost.With(days));
    }

    /// <summary>Without a text it shows only the place.</summary>
    public string Cost
    {
        set
        {
            days.Content = value;
            cost.SetActive(value != "");
        }
    }

    public Loc Cell
    {
        set
        {
            var middle = WorldMap.ToPos(value);
            Position = new(middle.X, middle.Y + (Above + Side / 2) / LandPictures.Cell * WorldMap.xOffSet);
            // A place has its name below.
            cost.Top = AdventureSignManager.Instance.HasAdventureSign(value) ? 0 : Above + Side + Below;
        }
    }
}
