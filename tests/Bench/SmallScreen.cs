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

    /// <param name="before">What the player does before each frame.</param>
    public void Print(string name, Action? before = null)
    {
        Figure.Print(name, Figure.SlowestOfMany(Frames, () =>
        {
            before?.Invoke();
            Frame();
        }), "ms");

        // The same pictures and texts, with no game around them.
        using var recorder = new SKPictureRecorder();
        Host.Draw(recorder.BeginRecording(info.Rect));
        using var drawing = recorder.EndRecording();
        Figure.Print("frame-bare", Figure.SlowestOfMany(Frames, () => surface.Canvas.DrawPicture(drawing)), "ms");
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
