using Canglan.Stage.Controls;
using Canglan.Stage.Text;

namespace Canglan.Game.Foundation;

/// <summary>A card for one thing that is given or offered: its cell with its name below. It does nothing until it is told what.</summary>
public class ViewUI : Column
{
    readonly Slot cell;

    public ViewUI(ViewData? view, float side = 122, Action? click = null)
    {
        (Width, Gap, Across) = (side + 28, 8, Align.Centre);
        var face = ThingFace.Of(view);
        Name = face.Name;
        Add(cell = new(face.Icon, face.Grade, side, click) { Name = face.Name, Count = face.Amount, Mark = face.IsStolen ? "赃" : "" });
        Add(new Text(face.Name, TextStyle.Body with { IsBold = true }) { Along = Align.Centre, Color = face.Grade });
    }

    public bool IsChosen
    {
        get => cell.IsChosen;
        set => cell.IsChosen = value;
    }
}
