namespace Canglan.Game.Foundation;

public static class FormatEx
{
    /// <summary>Large numbers in short: 54321 is 5.43万. The digits are cut, not rounded.</summary>
    public static string FormatCN(int number) => Math.Abs((long)number) switch
    {
        < 1_0000 => $"{number}",
        < 1_0000_0000 => Short(number, 1_0000, "万"),
        _ => Short(number, 1_0000_0000, "亿"),
    };

    static string Short(int number, int unit, string name) =>
        $"{number / unit}.{Math.Abs(number % unit) / (unit / 100):00}{name}";
}
