/*
 * Starts Xvfb on a Linux machine without a display and puts its number into DISPLAY, which
 * processes started later inherit. It must be disposed only after those have ended, since that
 * kills the server.
 */
using System.ComponentModel;
using System.Diagnostics;

namespace Canglan.Bench;

/// <summary>Gives the programs started meanwhile a display, where the machine has none of its own.</summary>
sealed class VirtualDisplay : IDisposable
{
    /// <summary>
    /// Null where no server was needed; Dispose then leaves the environment alone.
    /// </summary>
    readonly Process? server;

    public VirtualDisplay()
    {
        if (!OperatingSystem.IsLinux() || HasDisplay) return;
        server = StartServer();
        // Waits until the server has written the number it picked: "99" becomes ":99".
        Environment.SetEnvironmentVariable("DISPLAY", $":{server.StandardOutput.ReadLine()}");
    }

    static bool HasDisplay =>
        !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"))
        || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("WAYLAND_DISPLAY"));

    /// It has to outlive the first window.
    static Process StartServer()
    {
        var start = new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1920x1080x24 -nolisten tcp -noreset")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        try { return Process.Start(start)!; }
        catch (Win32Exception) { throw new NotSupportedException("Without a display this needs Xvfb: apt install xvfb"); }
    }

    public void Dispose()
    {
        if (server == null) return;
        server.Kill();
        server.WaitForExit();
        server.Dispose();
        // The variable was missing or empty before, so it is removed.
        Environment.SetEnvironmentVariable("DISPLAY", null);
    }
}
