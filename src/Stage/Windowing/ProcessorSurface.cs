/*
 * Wraps the window's SDL pixel buffer in a Skia surface, so that Show only has to push it to the
 * screen. The measures come from that buffer, not from the size passed to Begin.
 */
using SDL;
using static SDL.SDL3;

namespace Canglan.Stage.Windowing;

/// <summary>Draws with the processor, straight into the window's own pixels.</summary>
sealed unsafe class ProcessorSurface(SDL_Window* window) : IPictureSurface
{
    SKSurface? surface;
    (IntPtr Pixels, int Width, int Height) wrapped;

    public SKSurface Begin(SKSizeI size)
    {
        var pixels = SDL_GetWindowSurface(window);
        if (pixels == null) throw new InvalidOperationException($"The window can't be drawn: {SDL_GetError()}");
        var current = (pixels->pixels, pixels->w, pixels->h);
        // SDL replaces the buffer when the window is resized; the old wrapper would then draw into
        // memory that is gone.
        if (surface != null && wrapped == current) return surface;
        surface?.Dispose();
        wrapped = current;
        var info = new SKImageInfo(pixels->w, pixels->h, SKColorType.Bgra8888, SKAlphaType.Opaque);
        return surface = SKSurface.Create(info, pixels->pixels, pixels->pitch);
    }

    public void Show() => SDL_UpdateWindowSurface(window);

    public void Dispose() => surface?.Dispose();
}
