namespace Canglan.Game.World;

/// <summary>What everybody has heard of the land: its coasts and mountains, in pale ink on the paper that covers what is unknown.</summary>
sealed class LandSketch(Stage.Storage.Resources content)
{
    /// The ink runs dry before the land ends, in cells.
    const int DryEdge = 3;

    static readonly SKColor day = Palette.ThickInk.Thin(0.3f), night = new SKColor(0x10, 0x18, 0x2A).Thin(0.5f);

    readonly Lazy<SKImage?> ink = new(() => Read(content));

    public static LandSketch Instance => Host.Current.The(() => new LandSketch(Host.Current.Resources));

    /// <summary>Draws its part on the mist that is already on the canvas, and only there. Any thread may do so.</summary>
    /// <param name="part">In pixels of the screen, counted from the land's north-west corner.</param>
    public void Draw(SKCanvas canvas, SKRectI part, float scale, bool isNight)
    {
        if (ink.Value is not { } image) return;
        var cell = LandPictures.Cell * scale;
        var land = SKRect.Create(-part.Left, -part.Top, MapData.WorldWidth * cell, MapData.WorldHeight * cell);
        using var paint = new SKPaint { Color = isNight ? night : day, BlendMode = SKBlendMode.SrcATop };
        canvas.DrawImage(image, land, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    /// <summary>Its brightness becomes the strength of the ink, which takes a quarter of the room.</summary>
    static SKImage? Read(Stage.Storage.Resources content)
    {
        using var file = content.Open(LandPictures.Sketch);
        if (file == null) return null;
        using var painted = SKImage.FromEncodedData(file);
        using var strength = new SKBitmap(new SKImageInfo(painted.Width, painted.Height, SKColorType.Alpha8, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(strength))
        {
            using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateLumaColor(), BlendMode = SKBlendMode.Src };
            canvas.DrawImage(painted, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest), paint);
            FadeOut(canvas, new(painted.Width, 0));
            FadeOut(canvas, new(0, painted.Height));
        }
        strength.SetImmutable();
        return SKImage.FromBitmap(strength);
    }

    /// From both ends of a side.
    static void FadeOut(SKCanvas canvas, SKPoint side)
    {
        var dry = DryEdge * LandPictures.Cell * LandPictures.SketchScale / side.Length;
        using var ink = SKShader.CreateLinearGradient(default, side,
            [SKColors.Transparent, SKColors.Black, SKColors.Black, SKColors.Transparent], [0, dry, 1 - dry, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = ink, BlendMode = SKBlendMode.DstIn };
        canvas.DrawPaint(paint);
    }
}
