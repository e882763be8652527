/*
 * Keeps a value and a chosen state that each click turns over. A button knows nothing of its
 * neighbours, so whoever made them reads hasSelected and Value from each.
 */
namespace Canglan.Game.World;

/// <summary>One of several things of which any number can be chosen.</summary>
public sealed class ChooseBtn<T> : Clickable
{
    readonly Seal selectImage = new("选", 26) { IgnoresLayout = true, Right = -7, Top = -7 };

    public ChooseBtn(T value, float width, params ReadOnlySpan<Node> face)
    {
        (Value, Width, Height, Along, Gap) = (value, width, 74, Align.Centre, 8);
        this.With(face).With(selectImage);
        // Goes through the setter, which hides the seal just added.
        hasSelected = false;
    }

    public T Value { get; }

    public bool hasSelected
    {
        get;
        set
        {
            field = value;
            selectImage.SetActive(value);
        }
    }

    /// <summary>
    /// The face passed to the constructor must have a Text among its direct children, or First
    /// throws.
    /// </summary>
    public override string Label => Children.OfType<Text>().First().Label;
    public override string State => hasSelected ? "选" : "";

    protected override void OnClick() => hasSelected = !hasSelected;

    protected override void Draw(Painter painter)
    {
        // The chosen state outweighs the pointer: IsLit changes the frame only while the button
        // isn't chosen.
        var place = SKRect.Create(Size);
        Patch.Seal.Draw(painter, place, hasSelected ? Tones.Slip : Palette.OldPaper, hasSelected ? 1 : 0.5f);
        if (hasSelected) Patch.Frame.Draw(painter, Around(3, 3), Palette.Grades[5]);
        else Patch.Frame.Draw(painter, place, IsLit ? Palette.BurntInk : Palette.PaleInk, IsLit ? 1 : 0.5f);
    }
}
