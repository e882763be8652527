namespace Canglan.Game.GameFlow;

/// <summary>What starts anew with each day of the player's own calendar.</summary>
[MessagePackObject(true)]
public sealed class DailyData
{
    public DateTime saveTime;
    public int adsAmount, gatherAds;
}
