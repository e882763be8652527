namespace Canglan.Game.GameFlow;

/// <summary>Night falls over the map when few days of the month are left, and lasts until the next month has begun.</summary>
public sealed class DayMgr : MonoSingleton<DayMgr>
{
    public bool isNight { get; private set; }
}
