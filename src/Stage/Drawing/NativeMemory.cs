using System.Runtime.InteropServices;

namespace Canglan.Stage.Drawing;

/// <summary>Where the pixels of pictures lie.</summary>
static partial class NativeMemory
{
    /// What mallopt calls the size from which on each piece is asked of the system, and goes back to it.
    const int MapThreshold = -3;

    const int LeastPicture = 512 << 10;

    /// <summary>On Linux, the room of a picture would else stay with the process long after it is gone.</summary>
    public static void GiveBackPictures() => Ask(() => SetAllocation(MapThreshold, LeastPicture));

    /// <summary>Gives back at once what smaller pieces have left.</summary>
    public static void Trim() => Ask(() => TrimHeap(0));

    static void Ask(Func<int> ask)
    {
        if (!OperatingSystem.IsLinux()) return;
        try { _ = ask(); }
        catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException) { }   // another C library
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetAllocation(int option, int value);

    [LibraryImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static partial int TrimHeap(nuint spare);
}
