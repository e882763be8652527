using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;

namespace Canglan.Stage.Windowing;

/// <summary>
/// By default an error of the X server ends the whole process, and a broken OpenGL driver causes one. While this lives they are
/// ignored, so that the window can be opened without the card.
/// </summary>
sealed unsafe partial class XErrors : IDisposable
{
    readonly delegate* unmanaged[Cdecl]<IntPtr, IntPtr, int> before;
    readonly bool isX = SDL3.SDL_GetCurrentVideoDriver() == "x11";

    public XErrors()
    {
        if (isX) before = XSetErrorHandler(&Ignore);
    }

    public void Dispose()
    {
        if (isX) XSetErrorHandler(before);
    }

    [LibraryImport("libX11.so.6")]
    private static partial delegate* unmanaged[Cdecl]<IntPtr, IntPtr, int> XSetErrorHandler(
        delegate* unmanaged[Cdecl]<IntPtr, IntPtr, int> handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Ignore(IntPtr display, IntPtr error) => 0;
}
