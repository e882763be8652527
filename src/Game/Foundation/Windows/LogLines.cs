namespace Canglan.Game.Foundation;

/// <summary>The latest lines of the log, the last one on top, for whoever looks for a fault.</summary>
public sealed class LogLines : ScrollArea
{
    const int MostLines = 100;

    public LogLines()
    {
        (Padding, Gap) = (16, 6);
        Fill();
    }

    public void Write(string line, SKColor color)
    {
        if (Children.Count == MostLines) Children[^1].Destroy();
        Insert(0, new Text(line, TextStyle.Note.In(color)) { Markup = false });
    }

    protected override void Draw(Painter painter) => painter.Fill(SKRect.Create(Size), Tones.Slip);
}
