using Canglan.Stage.Controls;
using Canglan.Stage.Theme;

namespace Canglan.Game.Foundation;

/// <summary>The sheet of all questions: title, words, and under a rule the buttons, of which the last one goes on.</summary>
public sealed class DialogSheet : Sheet
{
    public DialogSheet(Control body, params Control[] buttons)
    {
        (Top, Width) = (330, 740);
        Add(body);
        Add(new Rule());
        var row = new Row { Along = Align.End, Gap = Space.Buttons };
        foreach (var button in buttons) row.Add(button);
        Add(row);
    }
}
