using System.Diagnostics;

namespace Canglan.Bench;

/// <summary>Gives the programs started meanwhile a display, where the machine has none of its own.</summary>
sealed class VirtualDisplay : IDisposable
{
    readonly Process? server;

    public VirtualDisplay()
    {
        if (!OperatingSystem.IsLinux() || HasDisplay) return;
        server = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1920x1080x24 -nolisten tcp")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        Environment.SetEnvironmentVariable("DISPLAY", $":{server.StandardOutput.ReadLine()}");
    }

    static bool HasDisplay =>
        !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"))
        || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("WAYLAND_DISPLAY"));

    public void Dispose()
    {
        if (server == null) return;
        server.Kill();
        server.WaitForExit();
        server.Dispose();
        Environment.SetEnvironmentVariable("DISPLAY", null);
    }
}
