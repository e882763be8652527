namespace Canglan.Game.Law;

/// <summary>The player's time in prison.</summary>
[MessagePackObject(true)]
public sealed class PlayerPrisonData
{
    public int monthsLeft;
    public string prisonCityId = "";

    /// The month in which it began.
    public int enterRound;
    public int lockpickFailCount;
}
