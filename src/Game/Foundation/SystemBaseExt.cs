using System.Globalization;

namespace Canglan.Game.Foundation;

/// <summary>Very large amounts in short. The unit is chosen before the number is rounded.</summary>
public static class SystemBaseExt
{
    const string Units = "BKMGTP";

    /// <summary>In steps of a thousand: 3456789 is 3.46M.</summary>
    public static string FormatCoin(long amount)
    {
        var (number, unit) = ((double)amount, 0);
        for (; number >= 1000 && unit < Units.Length - 1; unit++) number /= 1000;
        return Math.Round(number, 2).ToString("G15", CultureInfo.InvariantCulture) + Units[unit];
    }

    /// <summary>As it is counted here: 12345 is 1.23万.</summary>
    public static string FormatRMB(long amount) => amount switch
    {
        < 1000 => $"{amount}",
        < 1_0000 => Short(amount, 1000, "千"),
        < 1_0000_0000 => Short(amount, 1_0000, "万"),
        < 1_0000_0000_0000 => Short(amount, 1_0000_0000, "亿"),
        < 1_0000_0000_0000_0000 => Short(amount, 1_0000_0000_0000, "兆"),
        _ => Short(amount, 1_0000_0000_0000_0000, "京"),
    };

    static string Short(decimal amount, long unit, string name) =>
        (amount / unit).ToString("0.##", CultureInfo.InvariantCulture) + name;
}
