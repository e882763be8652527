namespace Canglan.Stage.World;

/// <summary>A picture that belongs to the world: it grows with the zoom.</summary>
public class WorldSprite : WorldNode
{
    readonly Picture picture = new() { Fit = PictureFit.Stretch };

    /// <param name="extent">Its size in units of the world.</param>
    public WorldSprite(Sprite? sprite, SKSize extent)
    {
        (Sprite, Extent) = (sprite, extent);
        picture.Fill();
        Add(picture);
    }

    public SKSize Extent { get; set => Set(ref field, value); }

    public Sprite? Sprite { get => picture.Sprite; set => picture.Sprite = value; }

    /// <summary>A picture that was painted just now; it goes before the sprite.</summary>
    public SKImage? Image { get => picture.Image; set => picture.Image = value; }

    /// <summary>Paints only its shape, in this colour.</summary>
    public SKColor? Tint { get => picture.Tint; set => picture.Tint = value; }

    protected override SKSize SizeAt(float unit) => new(Extent.Width * unit, Extent.Height * unit);
}
