using Canglan.Stage.Controls;
using Canglan.Stage.Drawing;
using SkiaSharp;

namespace Canglan.Game.GameFlow;

/// <summary>The game's way onto the stage.</summary>
public static class Game
{
    public static void Boot(Host host)
    {
        var paper = new Paper();
        paper.Fill();
        host.Root.Add(paper);
    }

    sealed class Paper : Control
    {
        protected override void Draw(Painter painter) => painter.Fill(SKRect.Create(Size), new(0xFFF2E8D5));
    }
}
