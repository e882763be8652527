/*
 * Keeps a scrolling list of log lines, coloured by their kind, on a dark ground; Write adds a line
 * and shortly afterwards moves the view to the end.
 */
namespace Canglan.Game.Foundation;

/// <summary>Lines of the log on dark ink, which follow the newest one.</summary>
public sealed class LogLines : ScrollArea
{
    const int MostLines = 100;

    static readonly SKColor warning = Tones.AtNight(Palette.Grades[5]), fault = Tones.AtNight(Palette.Grades[6]);

    public LogLines()
    {
        (Padding, Gap) = ((26, 22), 10);
        Fill();
    }

    public void Write(string line, LogKind kind)
    {
        var color = kind switch { LogKind.Message => Tones.TipText, LogKind.Warning => warning, _ => fault };
        // With 100 lines present the oldest goes first, so the new one is again the hundredth.
        if (Children.Count == MostLines) Children[0].Destroy();
        // Markup is off so that a message or stack trace is shown as it stands.
        Add(new Text(line, TextStyle.Note.In(color)) { Markup = false });
        CallLater("end", 2 * Clock.FrameLength, () => ScrollTo(float.MaxValue));
    }

    /// <summary>The bar stays beside the ink.</summary>
    protected override void Draw(Painter painter)
    {
        var ink = SKRect.Create(Size.Width - (IsLonger ? 18 : 0), Size.Height);
        Patch.Block.DrawFramed(painter, ink, Tones.TipGround, corner: 40, border: 26);
    }
}
