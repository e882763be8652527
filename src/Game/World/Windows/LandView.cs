using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>The painted land on the screen, by day and by night.</summary>
sealed class LandView : WorldNode
{
    readonly LandSheet day = new(isNight: false), night = new(isNight: true);
    float darkness;

    public LandView()
    {
        (Order, Pivot) = (MapLayer.Land, new(0, 1));
        Position = new(-WorldMap.xOffSet / 2, -WorldMap.xOffSet / 2);
    }

    /// <summary>All that was last wanted on the screen is there, and in its hour of the day.</summary>
    public bool IsPainted { get; private set; } = true;

    protected override SKSize SizeAt(float unit) =>
        new(LandPictures.Cell * MapData.WorldWidth, LandPictures.Cell * MapData.WorldHeight);

    protected override void Draw(Painter painter)
    {
        var wanted = WorldMap.Instance.Night;
        IsPainted = (wanted == 0 || night.Prepare(painter)) & (wanted == 1 || day.Prepare(painter));
        if (IsPainted) darkness = wanted;     // dusk waits for its pictures
        if (darkness < 1) day.Draw(painter, 1);
        if (darkness > 0) night.Draw(painter, darkness);
        if (darkness == 0 && wanted == 0) night.Forget();
        if (darkness == 1 && wanted == 1) day.Forget();
    }

    protected override void OnDestroy()
    {
        day.Forget();
        night.Forget();
    }
}
