using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Canglan.Stage.Windowing;

/// <summary>Some systems hold the main loop while the player drags the window's edge. Even then the picture follows.</summary>
sealed unsafe class LiveResize : IDisposable
{
    readonly Action draw;
    readonly GCHandle self;

    public LiveResize(Action draw)
    {
        this.draw = draw;
        self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&Watch, GCHandle.ToIntPtr(self));
    }

    public void Dispose()
    {
        SDL_RemoveEventWatch(&Watch, GCHandle.ToIntPtr(self));
        self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool Watch(IntPtr self, SDL_Event* e)
    {
        if (e->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && e->window.data1 != 0)
            ((LiveResize)GCHandle.FromIntPtr(self).Target!).draw();
        return true;
    }
}
