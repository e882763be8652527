namespace Canglan.Stage.Theme;

/// <summary>How long things move, in seconds.</summary>
public static class Motion
{
    public const double
        SheetIn = 0.16,
        SheetOut = 0.12,
        StrokeIn = 0.12,
        BarChange = 0.45,
        TipDelay = 0.25;
}
