using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>
/// A decoration or a light on the land. Turning it narrows its picture, and past a right angle shows it from behind.
/// </summary>
public sealed class MapPicture : WorldNode
{
    /// Dusk is asked for at every frame.
    readonly Func<float> dusk;
    readonly Picture day, night;

    public MapPicture(string id, bool isLight, Func<float> dusk)
    {
        (Id, IsLight, this.dusk) = (id, isLight, dusk);
        day = new(isLight ? null : Picture(Ornaments.Decoration(id, isNight: false))) { Fit = PictureFit.Stretch };
        night = new(Picture(isLight ? Ornaments.Light(id) : Ornaments.Decoration(id, isNight: true))) { Fit = PictureFit.Stretch };
        day.Fill();
        night.Fill();
        this.With(day, night);
        Scaling = new(1, 1, isLight ? 1 : 0);
    }

    public string Id { get; }

    public bool IsLight { get; }

    public RotationData Rotation { get; set => Set(ref field, value); } = RotationData.None;

    public CLVector2 Scaling { get; set => Set(ref field, value); }

    /// <summary>How strongly a light shines.</summary>
    public float Alpha { get; set; } = 1;

    public static MapPicture Of(MapObject thing, Func<float> dusk) => new(thing.spriteID, isLight: false, dusk)
    {
        Position = thing.pos.ToPos(), Rotation = thing.rotation, Scaling = thing.scale,
    };

    public static MapPicture Of(MapLightObjects light, Func<float> dusk) => new(light.res_ID, isLight: true, dusk)
    {
        Position = light.pos.ToPos(), Rotation = light.rotation, Scaling = light.scale,
        Alpha = light.Strength,
    };

    public MapObject ToObject() => new()
    {
        spriteID = Id, pos = new(Position.X, Position.Y), rotation = Rotation, scale = new(Scaling.x, Scaling.y),
    };

    public MapLightObjects ToLight() => new()
    {
        res_ID = Id, pos = new(Position.X, Position.Y), rotation = Rotation, scale = Scaling, alpha = Alpha, hasAlpha = true,
    };

    protected override SKSize SizeAt(float unit)
    {
        var size = night.Sprite?.Size ?? default;
        var share = unit * WorldMap.xOffSet / LandPictures.Cell;
        var facing = Rotation.Facing;
        day.IsMirrored = night.IsMirrored = facing * Scaling.x < 0;
        return new(size.Width * share * MathF.Abs(Scaling.x * facing), size.Height * share * MathF.Abs(Scaling.y));
    }

    protected override void Draw(Painter painter)
    {
        var dark = dusk();
        night.Opacity = dark * Alpha;
        day.Opacity = dark < 1 ? 1 : 0;
    }

    static Sprite? Picture(string name) => Host.Current.Resources.Sprite(name);
}
