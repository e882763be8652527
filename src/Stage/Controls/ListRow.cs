namespace Canglan.Stage.Controls;

/// <summary>A line of a list that can be clicked. Whatever is added to it stands side by side.</summary>
public class ListRow : Clickable
{
    public ListRow(Action? click = null) : base(click) => (Padding, Gap, Height) = ((18, 0), 18, Space.Row);

    public bool IsChosen { get; set; }

    /// <summary>A thin line above it; the first of a list needs none.</summary>
    public bool HasLine { get; set; } = true;

    protected internal override void Draw(Painter painter)
    {
        if (HasLine) DrawHairline(painter, 0);
        if (IsChosen) Patch.Stroke.Draw(painter, Back, Palette.Gold, 0.30f);
        else if (IsLit) Patch.Stroke.Draw(painter, Back, Palette.ClearInk, 0.42f);
    }

    SKRect Back => Around(6, Size.Height * 0.175f);
}
