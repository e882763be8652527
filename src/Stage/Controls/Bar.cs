namespace Canglan.Stage.Controls;

/// <summary>A stroke as long as its value. What has just changed shows as its coloured end.</summary>
public class Bar : Control
{
    public Bar(SKColor color, float value = 0) => (Color, Value, Height) = (color, value, 18);

    public SKColor Color { get; set; }

    /// <summary>The share that is full, from 0 to 1.</summary>
    public float Value { get; set; }

    /// <summary>How much of the value is new: more than 0 was won, less was lost.</summary>
    public float Change { get; set; }

    public override string Label => $"{Value * 100:0}%";

    /// <summary>Takes the new value and lets the change fade into it.</summary>
    public Tween ChangeTo(float value)
    {
        var change = value - Value;
        Value = value;
        return this.Animate(Motion.BarChange, share => Change = change * (1 - share), Ease.InOut, delay: Motion.BarChange);
    }

    protected override SKSize MeasureContent(SKSize room) => new(MathF.Min(200, room.Width), 18);

    protected internal override void Draw(Painter painter)
    {
        var place = SKRect.Create(Size);
        Patch.Bar.Draw(painter, place, Palette.PaleInk, 0.28f);
        var before = Value - Change;
        var news = Change > 0 ? Palette.Malachite : Palette.Cinnabar;
        if (Change != 0) Patch.Bar.Draw(painter, place, news, share: MathF.Max(Value, before));
        Patch.Bar.Draw(painter, place, Color, share: MathF.Min(Value, before));
    }
}

/// <summary>A brushed ring, closed as far as its value; what it counts stands in its middle.</summary>
public class RadialFill : Control
{
    public RadialFill(SKColor color, float value = 0, float side = 110) =>
        (Color, Value, Width, Height) = (color, value, side, side);

    public SKColor Color { get; set; }

    public float Value { get; set; }

    public override string Label => $"{Value * 100:0}%";

    protected internal override void Draw(Painter painter)
    {
        var place = SKRect.Create(Size);
        Patch.Ring.Draw(painter, place, Palette.ClearInk);
        if (Value <= 0) return;
        var device = painter.Device(place);
        using var wedge = new SKPathBuilder();
        wedge.MoveTo(device.MidX, device.MidY);
        wedge.ArcTo(device, -90, MathF.Min(Value, 0.9999f) * 360, false);
        wedge.Close();
        using var path = wedge.Detach();
        painter.Canvas.Save();
        painter.Canvas.ClipPath(path, antialias: true);
        Patch.Ring.Draw(painter, place, Color);
        painter.Canvas.Restore();
    }
}
