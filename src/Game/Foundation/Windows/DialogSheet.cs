namespace Canglan.Game.Foundation;

/// <summary>The sheet of all questions: title, words, and under a rule the buttons, of which the last one goes on.</summary>
public sealed class DialogSheet : Sheet
{
    const float FreeEdge = 60;

    public DialogSheet(Control body, params Control[] buttons)
    {
        (Top, Width) = (330, 740);
        this.With(
            new ScrollArea { Grow = 1 }.With(body),
            new Rule(),
            new Row { Along = Align.End, Gap = Space.Buttons }.With(buttons));
    }

    protected override SKSize MeasureContent(SKSize room) => base.MeasureContent(new(room.Width, room.Height - FreeEdge));
}
