namespace Canglan.Game.Foundation;

/// <summary>
/// A card for one thing that is given or offered: its cell with its name below. A click shows all about the thing, unless whoever
/// made the card wants something else.
/// </summary>
public class ViewUI : Column
{
    readonly Slot cell;
    Action? ac;

    public ViewUI(ViewData? view, float side = 122)
    {
        (Width, Gap, Across) = (side + 28, 8, Align.Centre);
        var face = ThingFace.Of(view);
        Name = face.Name;
        Add(cell = new(face.Icon, face.Grade, side, () => ac?.Invoke())
        {
            Name = face.Name, Count = face.Amount, Mark = face.IsStolen ? "赃" : "",
        });
        Add(new Text(face.Name, TextStyle.Body with { IsBold = true }) { Along = Align.Centre, Color = face.Grade });
        OverrideClick(face.ShowDetial);
    }

    public bool IsChosen
    {
        get => cell.IsChosen;
        set => cell.IsChosen = value;
    }

    public void OverrideClick(Action? action)
    {
        ac = action;
        cell.IsGhost = action == null;
    }

    public void ClearClick() => OverrideClick(null);
}
