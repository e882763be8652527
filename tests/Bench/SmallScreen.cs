using Canglan.Stage;
using SkiaSharp;

namespace Canglan.Bench;

/// <summary>A game that draws on the processor, at the smallest size that counts.</summary>
sealed class SmallScreen : IDisposable
{
    const int Frames = 1000;

    static readonly SKImageInfo info = new(1280, 720, SKColorType.Bgra8888, SKAlphaType.Opaque);

    readonly ScratchFolder data = new();
    readonly SKSurface surface = SKSurface.Create(info);

    public SmallScreen()
    {
        Host = data.NewHost();
        Host.Screen.Resize(info.Width, info.Height);
    }

    public Host Host { get; }

    /// <summary>Until everything that comes of itself is there.</summary>
    public void Settle(double seconds)
    {
        for (var end = Host.Clock.Time + seconds; Host.Workers.IsBusy || Host.Resources.PicturesLoading > 0 || Host.Clock.Time < end;)
            Frame();
    }

    /// <summary>What a frame costs, and what the same pictures and texts cost with no game around them.</summary>
    /// <param name="before">What the player does before each frame.</param>
    public void Print(string name, Action? before = null)
    {
        var (frames, bare) = (new double[Frames], new double[Frames]);
        for (var i = 0; i < Frames; i++)
        {
            frames[i] = Figure.Milliseconds(() =>
            {
                before?.Invoke();
                Frame();
            });
            using var recorder = new SKPictureRecorder();
            Host.Draw(recorder.BeginRecording(info.Rect));
            using var drawing = recorder.EndRecording();
            bare[i] = Figure.Milliseconds(() => surface.Canvas.DrawPicture(drawing));
        }
        Figure.Print(name, Figure.Highest(frames), "ms");
        Figure.Print("frame-bare", Figure.Highest(bare), "ms");
    }

    public void Dispose()
    {
        Host.Dispose();
        surface.Dispose();
        data.Dispose();
    }

    public void Frame()
    {
        Host.Frame();
        Host.Draw(surface.Canvas);
    }
}
