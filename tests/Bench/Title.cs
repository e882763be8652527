using Canglan.Stage;
using SkiaSharp;

namespace Canglan.Bench;

/// <summary>What a frame of the title costs on the processor, and what remains of it with no game around the drawing.</summary>
static class Title
{
    const int Frames = 1000;
    const double Settled = 5;

    static readonly SKImageInfo screen = new(1280, 720, SKColorType.Bgra8888, SKAlphaType.Opaque);

    public static void Measure()
    {
        using var data = new ScratchFolder();
        using var host = new Host(new(ContentFolder.Find(), data.Path, Seed: 1));
        host.Screen.Resize(screen.Width, screen.Height);
        Game.GameFlow.Game.Boot(host);
        using var surface = SKSurface.Create(screen);

        do Frame(); while (host.Resources.PicturesLoading > 0 || host.Clock.Time < Settled);
        Figure.Print("frame-title", Figure.SlowestOfMany(Frames, Frame), "ms");

        // The same pictures and texts, with no game around them.
        using var recorder = new SKPictureRecorder();
        host.Draw(recorder.BeginRecording(screen.Rect));
        using var drawing = recorder.EndRecording();
        Figure.Print("frame-bare", Figure.SlowestOfMany(Frames, () => surface.Canvas.DrawPicture(drawing)), "ms");

        void Frame()
        {
            host.Frame();
            host.Draw(surface.Canvas);
        }
    }
}
