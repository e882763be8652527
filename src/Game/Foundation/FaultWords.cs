/*
 * Turns exceptions into sentences for the player: ForWriting tests the causes particular to
 * writing first and leaves the rest to For.
 */
namespace Canglan.Game.Foundation;

/// <summary>What a fault with files means to the player.</summary>
public static class FaultWords
{
    /// <summary>
    /// Judges the innermost exception, so that wrappers don't hide the cause. A library's name is
    /// taken from between the first two apostrophes of the message, and stays blank without them.
    /// </summary>
    public static string For(Exception fault) => fault.GetBaseException() switch
    {
        ContentException { Line: 0 } missing => $"缺少游戏文件“{missing.File}”。",
        ContentException damaged => $"游戏文件“{damaged.File}”第{damaged.Line}行有误。",
        DllNotFoundException missing => $"缺少程序库{missing.Message.Split('\'').ElementAtOrDefault(1)}，或者它无法载入。",
        var other => $"{other.GetType().Name}：{other.Message}",
    };

    /// <summary>Why something couldn't be written, and where.</summary>
    public static string ForWriting(string folder, Exception fault)
    {
        var reason = Files.IsDiskFull(fault) ? "磁盘已经写满，请腾出些空间。"
            : fault is UnauthorizedAccessException ? "没有写入的权限。"
            : For(fault);
        return Markup.Plain($"原因：{reason}\r\n位置：{folder}");
    }
}
