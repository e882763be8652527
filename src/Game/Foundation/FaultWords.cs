namespace Canglan.Game.Foundation;

/// <summary>What a fault of the game's own files means to the player.</summary>
public static class FaultWords
{
    public static string For(Exception fault) => fault.GetBaseException() switch
    {
        ContentException { Line: 0 } missing => $"缺少游戏文件“{missing.File}”。",
        ContentException damaged => $"游戏文件“{damaged.File}”第{damaged.Line}行有误。",
        DllNotFoundException missing => $"缺少程序库{missing.Message.Split('\'').ElementAtOrDefault(1)}，或者它无法载入。",
        var other => $"{other.GetType().Name}：{other.Message}",
    };
}
