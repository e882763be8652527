using System.Runtime.InteropServices;

namespace Canglan.Game.Foundation;

/// <summary>The machine, as an error report describes it.</summary>
public static class DeviceInfo
{
    const string InstallationKey = "installation";

    /// <summary>Tells one installation from another and says nothing about the machine: a random code, made once.</summary>
    public static string Id
    {
        get
        {
            var preferences = Host.Current.Preferences;
            if (!preferences.Has(InstallationKey)) preferences.Set(InstallationKey, Guid.NewGuid().ToString("N"));
            return preferences.GetString(InstallationKey);
        }
    }

    /// <summary>What a server learns when somebody logs in.</summary>
    public static Dictionary<string, string> ForServer() => new()
    {
        ["version"] = VersionData.currentVersion,
        ["device"] = RuntimeInformation.RuntimeIdentifier,
        ["systemVersion"] = RuntimeInformation.OSDescription,
        ["os"] = OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "macOS" : "Linux",
        ["deviceID"] = Id,
    };

    public static IEnumerable<(string Label, string Value)> Lines() =>
    [
        ("发送时间：", $"{DateTime.Now}"),
        ("设备模型：", RuntimeInformation.RuntimeIdentifier),
        ("设备唯一标识符：", Id),
        ("显卡名称：", Host.Current.Desktop.Card),
        ("系统内存大小（单位：MB）：", $"{GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20}"),
        ("操作系统：", RuntimeInformation.OSDescription),
    ];
}
