using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>The place that the player wants to go to, and the days that the way takes.</summary>
sealed class TargetSign : WorldNode
{
    const float Side = 80, Gap = 8;

    readonly Text days = new("", new TextStyle(22, Palette.BurntInk, 1.25f));
    readonly MapSlip cost = new() { Top = Side + Gap };
    SKPoint place;

    public TargetSign()
    {
        (Order, Pivot, IsGhost) = (MapLayer.Target, new(0.5f, 0), true);
        Add(new Frame { Width = Side, Height = Side, Top = 0 });
        Add(cost.With(days));
    }

    /// <summary>Without a text it shows only the place.</summary>
    public string Cost
    {
        set
        {
            days.Content = value;
            cost.SetActive(value != "");
            if (cost.ActiveSelf) WorldUiManager.Instance.Tidy();
        }
    }

    public Loc Cell
    {
        set
        {
            var middle = WorldMap.ToPos(value);
            Position = new(middle.X, middle.Y + Side / 2 / LandPictures.Cell * WorldMap.xOffSet);
        }
    }

    /// <summary>The days stand where they hide no other sign, if there is room.</summary>
    internal void Settle(SignRoom room, float unit) =>
        place = room.TakeAround(SignRoom.BoardOf(PlaceAt(unit), Side), cost, Gap, WorldMap.Instance.View.Seen) ?? default;

    /// The days stay readable as long as the place itself can be seen.
    protected override void Update()
    {
        cost.Offset = place;
        var (view, goal, words) = (WorldMap.Instance.View.ScreenBounds(), ScreenBounds(), cost.ScreenBounds());
        if (!view.Contains(goal.MidX, goal.Top + Side / 2)) return;
        cost.Offset += new SKPoint(
            Math.Max(0, view.Left - words.Left) - Math.Max(0, words.Right - view.Right),
            Math.Max(0, view.Top - words.Top) - Math.Max(0, words.Bottom - view.Bottom));
    }
}
