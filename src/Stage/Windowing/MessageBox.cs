using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Canglan.Stage.Windowing;

/// <summary>The system's own box with a text, for when the game has no window to tell it in.</summary>
public static unsafe partial class MessageBox
{
    const uint ErrorIcon = 0x10;

    public static void Show(string title, string text)
    {
        // Windows can tell even that a library is missing.
        if (OperatingSystem.IsWindows()) MessageBoxW(0, text, title, ErrorIcon);
        else SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null);
    }

    [LibraryImport("user32.dll", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBoxW(IntPtr owner, string text, string title, uint kind);
}
