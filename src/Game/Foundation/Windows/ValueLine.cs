namespace Canglan.Game.Foundation;

/// <summary>What is counted at the left, and the number at the right.</summary>
public sealed class ValueLine : Row
{
    readonly Text value;

    public ValueLine(string name, float height = 62, float size = 25)
    {
        (Height, Gap) = (height, 14);
        (TakesPointer, Tooltip) = (true, Localization.Explain(name));
        this.With(
            new Text(name, TextStyle.Body.In(Palette.HeavyInk)) { Grow = 1 },
            value = new("", new(size, Palette.BurntInk, 1.3f) { IsBold = true }));
    }

    /// <summary>A thin line below it.</summary>
    public bool IsUnderlined { get; init; }

    /// <summary>May have tags.</summary>
    public string Value
    {
        get => value.Content;
        set => this.value.Content = value;
    }

    protected override void Draw(Painter painter)
    {
        if (IsUnderlined) DrawHairline(painter, Size.Height - 1);
    }
}
