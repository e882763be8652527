using System.Text;
using Canglan.Game.Online;

namespace Canglan.Game.Foundation;

/// <summary>The debug mode: it leaves a description of the machine in log.txt and shows every exception as it happens.</summary>
public sealed class LocalLog : Panel
{
    readonly LogLines contentRoot = [];

    public LocalLog()
    {
        (Right, Bottom, Width, Height) = (24, 24, 900, 420);
        Add(contentRoot);
        Add(new CloseButton(Collect) { Right = 36 });
        SetActive(false);
    }

    public void OpenDebugMode()
    {
        CloseDebugMode();       // a save may have opened it before a gift code does
        var about = string.Concat(DeviceInfo.Lines().Select(line => $"{line.Label}{line.Value}\n"));
        Files.Write(Path.Combine(Host.Current.Options.DataFolder, "log.txt"), file => file.Write(Encoding.UTF8.GetBytes(about)));
        Host.Current.Log.Written += OnLine;
    }

    public void CloseDebugMode()
    {
        Host.Current.Log.Written -= OnLine;
        SetActive(false);
    }

    protected override void OnDestroy() => CloseDebugMode();

    void OnLine(LogLine line)
    {
        if (line.Kind != LogKind.Exception) return;
        contentRoot.Write($"{line.Message}\n{line.StackTrace}", line.Kind);
        NetWorkPlyaerMgr.I.SendReport($"{line.Message}\n{line.StackTrace}");
        SetActive(true);
        SetAsLastSibling();
    }

    /// <summary>Takes the shown exceptions away until the next one.</summary>
    void Collect()
    {
        foreach (var line in contentRoot.Children.ToArray()) line.Destroy();
        SetActive(false);
    }
}
