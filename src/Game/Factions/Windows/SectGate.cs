namespace Canglan.Game.Factions;

/// <summary>The land before a sect, seen through its gate, with the name on the board.</summary>
public sealed class SectGate : Panel
{
    const float BoardAbove = 65;

    readonly Panel land = new();
    readonly NameBoard board = new(248, 94, Lacquer.Night);

    /// <param name="zoom">Above 1 one stands closer to it.</param>
    public SectGate(float zoom = 1, float rise = 0)
    {
        TakesPointer = true;
        Fill();
        var picture = new Picture("scenes/sect-gate") { Fit = PictureFit.Cover };
        foreach (var part in new Control[] { land, picture }) part.Fill();
        (land.Scale, land.Offset) = (zoom, new(0, -rise));
        Add(land.With(picture, board));
    }

    public string SectName
    {
        get => board.Name;
        set => board.SetName(value);
    }

    protected override void Draw(Painter painter) => painter.Fill(SKRect.Create(Size), Palette.Paper);

    /// <summary>The picture grows with a wider window, and its board with it.</summary>
    protected override void ArrangeContent(SKSize size)
    {
        base.ArrangeContent(size);
        board.Scale = Math.Max(size.Width / 1920, size.Height / 1080);
        board.Offset = new(0, -BoardAbove * board.Scale);
    }
}
