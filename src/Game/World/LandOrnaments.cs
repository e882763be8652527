namespace Canglan.Game.World;

/// <summary>
/// What was set on the land by hand. It is painted into the pieces of the land, below the mist: decorations always, lights only at
/// night.
/// </summary>
public sealed class LandOrnaments(IEnumerable<MapObject> decorations, IReadOnlyList<MapLightObjects> lights)
{
    readonly MapObject[] decorations = [.. decorations.OrderByDescending(thing => thing.pos.y)];

    public static LandOrnaments I => Host.Current.The(() =>
        new LandOrnaments(MapData.I.mp, Host.Current.Content.Read<MapLightData>("lights").lightObjects));

    /// <summary>May run on any thread.</summary>
    /// <param name="canvas">The piece, with a painted pixel for its unit.</param>
    public void Draw(SKCanvas canvas, Resources resources, int column, int row, bool isNight)
    {
        const float Side = LandPictures.Cell * LandPictures.Cells;
        canvas.Translate(-column * Side, (row + 1) * Side);
        foreach (var thing in decorations)
            Draw(canvas, resources, Ornaments.Decoration(thing.spriteID, isNight), thing.pos, thing.rotation, thing.scale);
        if (!isNight) return;
        foreach (var light in lights)
            Draw(canvas, resources, Ornaments.Light(light.res_ID), light.pos, light.rotation, light.scale, light.Strength);
    }

    static void Draw(
        SKCanvas canvas, Resources resources, string name, CLVector2 pos, RotationData rotation, CLVector2 scale, float strength = 1)
    {
        var size = Ornaments.Largest;
        canvas.Save();
        canvas.Translate((pos.x / WorldMap.xOffSet + 0.5f) * LandPictures.Cell, -(pos.y / WorldMap.xOffSet + 0.5f) * LandPictures.Cell);
        canvas.Scale(scale.x * rotation.Facing, scale.y);
        if (!canvas.QuickReject(SKRect.Create(-size.Width / 2f, -size.Height / 2f, size.Width, size.Height))) Paint();
        canvas.Restore();

        void Paint()
        {
            using var file = resources.Open(name);
            if (file == null) return;
            using var picture = SKImage.FromEncodedData(file);
            using var paint = new SKPaint { Color = SKColors.White.Thin(strength) };
            canvas.DrawImage(picture, -picture.Width / 2f, -picture.Height / 2f, Painter.Prepared, paint);
        }
    }
}
