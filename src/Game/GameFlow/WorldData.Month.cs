namespace Canglan.Game.GameFlow;

/// How the world moves on with time.
partial class WorldData
{
    /// <summary>Every month: towns, places to enter, and what runs short.</summary>
    public void OnRoundPass() => throw new NotImplementedException();

    /// <summary>Every twelfth month, things grow again where they were gathered.</summary>
    public void YearPass() => throw new NotImplementedException();

    /// <summary>Every twenty-fourth month, new encounters take the place of the old.</summary>
    public void OnTwoYearPass() => throw new NotImplementedException();

    /// <summary>There are no tournaments yet.</summary>
    public void UpdateWuLinDaHuiSeason(int round) { }
}
