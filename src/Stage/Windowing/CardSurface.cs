using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Canglan.Stage.Windowing;

/// <summary>Draws with a real graphics card through OpenGL.</summary>
sealed unsafe class CardSurface : IPictureSurface
{
    const uint NameOfRenderer = 0x1F01, EightBitColour = 0x8058;

    /// <summary>Renderers that only pretend to be a card. Drawing on the processor ourselves is about twice as fast.</summary>
    static readonly string[] pretenders = ["llvmpipe", "softpipe", "SwiftShader", "Basic Render"];

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly GRContext card;
    GRBackendRenderTarget? target;
    SKSurface? surface;

    CardSurface(SDL_Window* window, SDL_GLContextState* context, GRContext card, string name)
    {
        this.window = window;
        this.context = context;
        this.card = card;
        Card = name;
    }

    public string Card { get; }

    /// <summary>Returns null where there is no card, or its driver fails; the window is then of no further use.</summary>
    public static CardSurface? TryCreate(SDL_Window* window)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null) return null;
        if (NameOfCard() is { } name && !pretenders.Any(name.Contains) && Connect() is { } card)
        {
            SDL_GL_SetSwapInterval(1);
            return new(window, context, card, name);
        }
        SDL_GL_DestroyContext(context);
        return null;
    }

    public SKSurface Begin(SKSizeI size)
    {
        if (surface != null && target!.Size == size) return surface;
        surface?.Dispose();
        target?.Dispose();
        target = new(size.Width, size.Height, 0, 8, new GRGlFramebufferInfo(0, EightBitColour));
        return surface = SKSurface.Create(card, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
            ?? throw new InvalidOperationException("The graphics card can't draw the window.");
    }

    public void Show()
    {
        card.Flush();
        SDL_GL_SwapWindow(window);
    }

    public void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        card.Dispose();
        SDL_GL_DestroyContext(context);
    }

    static string? NameOfCard()
    {
        var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        return getString == null ? null : Marshal.PtrToStringUTF8((IntPtr)getString(NameOfRenderer));
    }

    static GRContext? Connect()
    {
        // Asked for an egl function, the drawing library would call it without a display and crash.
        using var functions = GRGlInterface.Create(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        return functions == null ? null : GRContext.CreateGl(functions);
    }
}
